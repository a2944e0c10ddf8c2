// A stage for the kit's tests, with one clip on it and a diary for its scripts to write in:
//
//   const { clip, diary, run } = show({ it: { frames: 3, scripts: { 2: () => diary.push('there') } } });
//   run(3);
import { newCanvas } from '../src/kit/canvas.ts';
import type { Plan, World } from '../src/kit/plan.ts';
import { Stage } from '../src/kit/stage.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { drawInNode } from '../tools/canvas.ts';

drawInNode();

/** Four colours, so that mirrored and turned show: red, green over blue, white. */
export const card = newCanvas(20, 20);
for (const [x, y, colour] of [
  [0, 0, '#f00'],
  [10, 0, '#0f0'],
  [0, 10, '#00f'],
  [10, 10, '#fff'],
] as const) {
  const pen = card.getContext('2d')!;
  pen.fillStyle = colour;
  pen.fillRect(x, y, 10, 10);
}

export function show(plans: Record<string, Plan>, name = 'it') {
  const diary: string[] = [];
  const pictures = new Map([['card', card]]);
  const symbols = new Symbols(new Map(Object.entries(plans)), (id) => pictures.get(id), {} as World);
  const stage = new Stage(newCanvas(100, 100), 100, 100);
  const clip = stage.add(symbols.build(name));
  const run = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) stage.step();
  };
  return { stage, clip, symbols, diary, run };
}

export const square = (size = 20, fill = '#f00') => [{ path: `M0 0h${size}v${size}h${-size}z`, fill }];

/** The colour at a stage point, or '' where there is none. */
export function colour(stage: Stage, x: number, y: number): string {
  stage.render();
  return drawnAt(stage, x, y);
}

/** The same as it was last drawn. */
export function drawnAt(stage: Stage, x: number, y: number): string {
  const [red, green, blue, ink] = stage.canvas.getContext('2d')!.getImageData(x, y, 1, 1).data;
  return ink ? [red, green, blue].map((part) => part! >> 4).join(' ') : '';
}
export const red = '15 0 0';
export const green = '0 15 0';
export const blue = '0 0 15';
