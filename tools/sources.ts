// Where a name comes from. Many are put together in code, so that nobody finds them by searching. It has to run before the
// library does, as `npm run look` lets it: it watches what each file enters.
import { picturesByFile } from '../art/render.ts';
import { plans } from '../src/library/symbols.ts';

const entered = new Map<string, string>();

const enter = plans.set.bind(plans);
Error.stackTraceLimit = 50;
plans.set = (name, plan) => {
  // The last one called the others: a file that is just being read.
  const file = new Error().stack!.match(/src\/library\/(?!symbols\.ts)[^:)]*/g)?.at(-1);
  if (file) entered.set(name, file);
  return enter(name, plan);
};

/** The file that makes a symbol or draws a picture. */
export async function sourceOf(name: string): Promise<string | undefined> {
  const drawn = [...(await picturesByFile())].find(([, pictures]) => name in pictures);
  return entered.get(name) ?? (drawn && `art/pictures/${drawn[0]}`);
}
