// Takes the game's letters out of their font, so that the game itself loads none:
//
//   npx tsx art/lettering-font.ts        writes src/library/text/alphabet.ts
//
// Needed only when the game shall speak with another hand, or when a letter is missing.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import opentype from 'opentype.js';

const letters = `ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789 .,:;!?’“”…–-()&+×`;
/** Letters are drawn on a grid so fine. */
const size = 1000;

const file = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const bytes = readFileSync(file('../node_modules/@fontsource/grandstander/files/grandstander-latin-600-normal.woff'));
const font = opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length));

/** The outline of a letter, every step told from where the last one ended. */
function outlineOf(letter: string): string {
  let path = '';
  let last = '';
  let [x, y, startX, startY] = [0, 0, 0, 0];
  for (const step of font.charToGlyph(letter).getPath(0, 0, size).commands) {
    if (step.type === 'Z') {
      path += last = 'z';
      [x, y] = [startX, startY];
      continue;
    }
    if (step.type === 'C') throw new Error('Only the curves of TrueType fonts are known here');
    const [toX, toY] = [Math.round(step.x), Math.round(step.y)];
    if (step.type === 'L' && toX === x && toY === y) continue;
    const numbers = [
      ...(step.type === 'Q' ? [Math.round(step.x1) - x, Math.round(step.y1) - y] : []),
      toX - x,
      toY - y,
    ];
    const command = step.type.toLowerCase();
    path += (command === last ? ' ' : command) + numbers.join(' ');
    last = command;
    [x, y] = [toX, toY];
    if (step.type === 'M') [startX, startY] = [toX, toY];
  }
  return path.replaceAll(' -', '-');
}

const width = (text: string) => Math.round(font.getAdvanceWidth(text, size));

const outlines = [...letters].map((letter) => `  '${letter}': '${width(letter)}${outlineOf(letter)}',`);
const pairs = [...letters].flatMap((one) =>
  [...letters].flatMap((other) => {
    const nearer = width(one + other) - width(one) - width(other);
    return Math.abs(nearer) < 10 ? [] : [`${one}${other}${nearer}`];
  }),
);

const alphabet = file('../src/library/text/alphabet.ts');
writeFileSync(
  alphabet,
  `// Made by art/lettering-font.ts from Grandstander, © 2020 The Grandstander Project Authors, SIL Open Font License 1.1.

/** How many units high a line of letters is. */
export const size = ${size};

/** Width and outline of each letter: '287m207 8q-17 0-41-1z'. */
export const alphabet: Readonly<Record<string, string>> = {
${outlines.join('\n')}
};

/** Pairs of letters that stand closer together than others, or farther apart, and by how much: 'AT-27|AV-21'. */
export const pairs =
  '${pairs.join('|')}';
`,
);
execFileSync('npx', ['biome', 'format', '--write', alphabet]);
console.log(`${letters.length} letters, ${pairs.length} pairs`);
