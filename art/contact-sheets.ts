// All pictures side by side, folder by folder, each with its edge and its id: cut-off, empty and foreign ones stand out.
import type { Boards, Part, Place } from './board.ts';
import { fill, line, type Picture, type Pictures, picture } from './drawing.ts';
import { times } from './places.ts';

const columns = 8;
const rows = 5;
const cell = { width: 190, height: 164 };
const room = { width: cell.width - 20, height: cell.height - 30 };
/** Halfway between light and dark, so that white ones and glows can be seen as well as outlines. */
const ground = '#8fa3ad';
/** Small ones are shown larger, but not so much that their lines mislead. */
const largest = 2;

export function contactSheets(files: ReadonlyMap<string, Pictures>, wanted: readonly string[]): Boards {
  const folders = new Map<string, [string, Picture][]>();
  for (const [file, pictures] of files) {
    const folder = file.replace(/\.ts$/, '').split('/')[0]!;
    if (wanted.length && !wanted.includes(folder)) continue;
    folders.set(folder, [...(folders.get(folder) ?? []), ...Object.entries(pictures)]);
  }
  return Object.fromEntries(
    [...folders].flatMap(([folder, pictures]) =>
      times(Math.ceil(pictures.length / (columns * rows)), (sheet) => {
        const shown = pictures.slice(sheet * columns * rows, (sheet + 1) * columns * rows);
        const height = Math.ceil(shown.length / columns) * cell.height;
        return [`all-${folder}-${sheet + 1}`, { width: columns * cell.width, height, ground, parts: shown.map(place) }];
      }),
    ),
  );
}

function place([id, drawn]: [string, Picture], index: number): Part {
  const { width, height } = drawn;
  const scale = Math.min(largest, room.width / width, room.height / height);
  const frame = `M0 0H${width}V${height}H0z`;
  const label = `<text x="${cell.width / 2}" y="${cell.height - 7}" font-family="sans-serif" font-size="11" text-anchor="middle" fill="#1b2a33">${id}</text>`;
  const edge = picture(width, height, fill(frame, '#fff', 0.1), line(frame, '#fff', 0.7 / scale, 0.6));
  // What its edge cuts off shows faintly around it.
  const whole = { ...drawn, svg: drawn.svg.replace('<svg ', '<svg overflow="visible" ') };
  const at: Place = { x: (cell.width - width * scale) / 2, y: 6, scale };
  return [
    [
      [{ width, height, svg: label }],
      [[[whole, { ...at, opacity: 0.35 }]], { mask: `M0 0H${cell.width}V${cell.height - 18}H0z` }],
      [[[edge], [drawn]], at],
    ],
    { x: (index % columns) * cell.width, y: Math.floor(index / columns) * cell.height },
  ];
}
