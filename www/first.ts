// What the built page begins with, written into the page itself so that it cannot get lost: the picture of Tivvy first, and
// then the game's script, asked for until it comes. (While developing, the page names www/main.ts.)
import { openBytes, retry, wait } from '../src/kit/loader.ts';

declare const game: string;

const picture = document.querySelector<HTMLImageElement>('#preloader_tivvy img')!;
const seen = retry(async () => {
  if (picture.complete && !picture.naturalWidth) picture.src += '';
  await picture.decode();
});
await Promise.race([seen, wait(3000)]);

const script = document.createElement('script');
script.type = 'module';
script.textContent = new TextDecoder().decode(await retry((tries) => openBytes(game, tries)));
document.head.append(script);
