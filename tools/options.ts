// What a tool is told on its command line. Whoever asks for --help reads the head of its file.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type ParseArgsConfig, parseArgs } from 'node:util';

type Options = NonNullable<ParseArgsConfig['options']>;

export function readOptions<const Told extends Options>(file: string, options: Told) {
  if (process.argv.includes('--help')) {
    const [head] = /^(\/\/.*\n)+/.exec(readFileSync(fileURLToPath(file), 'utf8'))!;
    console.log(head.replace(/^\/\/ ?/gm, '').trimEnd());
    process.exit();
  }
  try {
    return parseArgs({ allowPositionals: true, options });
  } catch (error) {
    console.error(`${(error as Error).message}\n--help tells what there is.`);
    process.exit(1);
  }
}
