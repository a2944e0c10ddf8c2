// How fairies fly: a flight carries clips of hers along a way, with sparkles streaming behind, and leads on when it ends.
//
//   clip('gfgfgfcopy3', {
//     layers: [
//       flies({ show: takesOff, to: 18, keys: way({ 0: [-11.5, 5.7], 18: [321.5, -156.1, 0.4, -7] }) }),
//       sparkles({ 0: [-12, 60, 0.3, 0.4, 150], 18: [264, -167, 0.3, 0.4, 150] }),
//     ],
//     scripts: { 19: ends((game) => game.zazorGoneOut()) },
//   });
import type { Key, Layer } from '../../../kit/plan.ts';

type Size = number | readonly [across: number, down: number];
type Stop = readonly [x: number, y: number, size?: Size, turn?: number, ease?: number];

/** By frame: where she is, how large and how she leans, and how the way there is spread. Mirrored, she faces the other way. */
export const way = (stops: Readonly<Record<number, Stop>>, facing: 'as drawn' | 'mirrored' = 'as drawn') =>
  Object.fromEntries(
    Object.entries(stops).map(([frame, [x, y, size = 1, turn = 0, ease = 0]]): [number, Key] => {
      const [scaleX, scaleY] = typeof size === 'number' ? [size, size] : size;
      const skewY = facing === 'mirrored' ? turn - 180 : turn;
      return [Number(frame), { x, y, scaleX, scaleY, skewX: turn, skewY, ease }];
    }),
  );

/** Ways one after the other. Where she turns to face the other way she is narrow for a moment, like a figure of paper. */
export function turning(...ways: readonly Readonly<Record<number, Key>>[]): Record<number, Key> {
  const keys: Record<number, Key> = Object.assign({}, ...ways);
  const stops = Object.entries(keys).map(([frame, key]) => ({ ...key, frame: Number(frame) }));
  const whole = (frame: number) => {
    const next = stops.findIndex((stop) => stop.frame > frame);
    const [from, to] = [stops[next - 1]!, stops[next]!];
    const share = (frame - from.frame) / (to.frame - from.frame);
    const between = (number: 'x' | 'y' | 'scaleX' | 'scaleY' | 'skewX' | 'skewY') =>
      from[number]! + (to[number]! - from[number]!) * share;
    return {
      x: between('x'),
      y: between('y'),
      scaleX: between('scaleX'),
      scaleY: between('scaleY'),
      skewX: between('skewX'),
      skewY: between('skewY'),
    };
  };
  const turned = { ...keys };
  stops.slice(1).forEach((to, index) => {
    const from = stops[index]!;
    if (Math.abs(from.skewY! - from.skewX! - to.skewY! + to.skewX!) < 90) return;
    turned[from.frame - 2] = whole(from.frame - 2);
    turned[from.frame] = { ...keys[from.frame], scaleX: from.scaleX! * 0.15 };
    turned[to.frame] = { ...keys[to.frame], scaleX: to.scaleX! * 0.15, jump: true };
    turned[to.frame + 2] = whole(to.frame + 2);
  });
  return turned;
}

/** What she does in the air goes on once, frame by frame, however many stops her way has. */
export function flies({ from = 0, start = 0, keys = {}, ...layer }: Layer): Layer {
  const stops = Object.entries(keys).map(([frame, key]) => [frame, { ...key, start: start + Number(frame) - from }]);
  return { ...layer, mode: 'synched', loop: false, ...(from > 0 && { from }), start, keys: Object.fromEntries(stops) };
}

/** Sparkles that stream behind her: where they lie, how far they are drawn out, and how they slant. */
export function sparkles(
  stops: Readonly<
    Record<
      number,
      readonly [x: number, y: number, long: number, wide: number, skewX: number, skewY?: number, ease?: number]
    >
  >,
): Layer {
  const frames = Object.keys(stops).map(Number);
  const [from, to] = [Math.min(...frames), Math.max(...frames)];
  const keys = Object.entries(stops).map(([frame, [x, y, scaleX, scaleY, skewX, skewY = skewX, ease = 0]]) => [
    frame,
    { x, y, scaleX, scaleY, skewX, skewY, ease },
  ]);
  return { show: 'uyuy7jjjy', ...(from > 0 && { from }), to, keys: Object.fromEntries(keys) };
}
