// Plain symbols that show one picture at its place, or one fill, or nothing: an empty place for something to come.
//
//   art({
//     Tivvy_Dress1: { picture: '_280', scale: 0.67, bounds: [-80, -42, 158.3, 159.7] },
//     [`${crowns.won} crowna`]: { picture: crowns.plain, scale: 0.45 },
//   });
//
// The picture lies in the middle of its bounds, or else of the symbol. Several names: the same again under each.

import type { Bounds } from '../../kit/matrix.ts';
import { box } from '../../kit/path.ts';
import type { Key, Layer, Numbers } from '../../kit/plan.ts';
import type { Gradient } from '../../kit/still.ts';
import { clips } from '../symbols.ts';

interface Art extends Numbers {
  picture?: string;
  /** Fills the bounds. So thin that nobody sees it, it is a place to press. */
  fill?: string;
  bounds?: Bounds;
  frames?: number;
  /** The last frame on which the picture shows. */
  to?: number;
  keys?: Record<number, Key>;
  /** It is pressed as one, under its own name. */
  whole?: boolean;
}

export function art(symbols: Record<string, Art>) {
  for (const [names, { picture, fill, bounds, frames, whole, ...more }] of Object.entries(symbols)) {
    const [left, top, width, height] = bounds ?? [0, 0, 0, 0];
    const place = more.x === undefined && { centred: true, x: left + width / 2, y: top + height / 2 };
    const content: Layer = picture
      ? { show: picture, ...place, ...more }
      : { draw: [{ path: box([left, top, width, height]), fill }] };
    clips(names.split(' '), { frames, layers: picture || fill ? [content] : [], bounds, whole });
  }
}

/** Fills the gaps in a thing's outline for the finger, and for nobody's eye. */
export const touchable = (path: string): Layer => ({ draw: [{ path, fill: 'rgba(255,255,255,0.008)' }] });

/** Colours from one point to another, or with radii from one circle to another: evenly, or each where it is told to be. */
export const shades = (
  from: Gradient['from'],
  to: Gradient['to'],
  ...colours: readonly (string | readonly [part: number, colour: string])[]
): Gradient => ({
  from,
  to,
  stops: colours.map((colour, index) => (typeof colour === 'string' ? [index / (colours.length - 1), colour] : colour)),
});
