// A crown that Tivvy has won stays on her head. A second one, all light, comes out from behind it and flies to the empty place
// among those that are counted above the stage.

import { times } from '../../kit/list.ts';
import { oval } from '../../kit/path.ts';
import { eased, type Layer, type World } from '../../kit/plan.ts';
import { shades } from '../art/art.ts';
import { crowns } from '../art/crowns.ts';
import { everyFrame } from '../keys.ts';
import { ends, stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import type { Part } from './figure.ts';
import { bothHands } from './reach.ts';

/** Where the second one sits on her head. */
export const onHerHead = { x: 0, y: -188, scale: 1.8, rides: 'head' } as const;
clip('crown of level 5', {
  pages: [null, { show: crowns.small }],
  scripts: { 0: stopHere },
});
/** For a clip that plays on other levels, too, where she has not just won it: her wardrobe knows. */
export const secondCrown: Part = { name: 'secondCrown', show: 'crown of level 5', ...onHerHead };

/** The one for which all the others were won. Its middle lies a little beside its own point. */
export const lastCrown: Part = { show: crowns.worn, x: 0, y: -184, pivotX: -15.5, scale: 0.34, rides: 'head' };

/** It rises out of her hands and sinks down on her head: beside her cheeks, they are open for it. */
export const awaits = (y: number) => bothHands(-98, y, { scale: 1.3 });

/** Four long rays. */
export const ray = 'M0-12C1.500-3 3-1.500 12 0C3 1.500 1.500 3 0 12C-1.500 3-3 1.500-12 0C-3-1.500-1.500-3 0-12z';

const shining = shades([-16, 0, 0], [-16, 0, 330], '#ffffff', [0.3, 'rgba(255,250,224,0.9)'], 'rgba(255,244,214,0)');
clip('crown of light', {
  layers: [{ show: crowns.worn }, { draw: [{ path: oval(-16, 0, 330), fill: shining }] }],
});

interface Place {
  x: number;
  y: number;
  size: number;
}
interface Flight {
  /** Of the three that are counted, the one whose place is empty. */
  number: number;
  /** From behind the one on her head to that place, in the points of her clip. */
  from: Place;
  to: Place;
  /** How far a bow leads it aside, or the two crowns would stand on each other. */
  aside: number;
  /** So many ticks it flies. */
  ticks: number;
  done: (game: World) => void;
}

/** Stars hang in the air where it has been, and burst where it has arrived. */
export function crownFliesUp(name: string, { number, from, to, aside, ticks, done }: Flight) {
  /** Up there it slows down, and grows small only at the end. */
  const aloft = (frame: number) => {
    const way = eased(frame / ticks, 0.7);
    return {
      x: from.x + (to.x - from.x) * way + aside * Math.sin(Math.PI * way),
      y: from.y + (to.y - from.y) * way,
      scale: from.size + (to.size - from.size) * way ** 3,
      turn: 14 * Math.sin(2 * Math.PI * way),
    };
  };
  const gone = ticks + 8;
  clip(name, {
    layers: [
      ...times(12, (index): Layer => {
        const angle = (index / 12) * 2 * Math.PI;
        const [x, y] = [Math.cos(angle), Math.sin(angle)];
        return {
          draw: [{ path: ray, fill: index % 2 ? '#ffffff' : '#ffe35e' }],
          x: to.x + 17 * x,
          y: to.y + 17 * y,
          scale: 1.4,
          from: ticks,
          to: gone,
          keys: { [gone]: { x: to.x + 80 * x, y: to.y + 67 * y, scale: 0.3, ease: 0.7 } },
        };
      }),
      {
        show: 'crown of light',
        ...aloft(0),
        opacity: 0,
        to: ticks,
        keys: everyFrame(1, ticks, (frame) => ({ ...aloft(frame), opacity: Math.min(1, frame / 5) })),
      },
      ...times(Math.floor(ticks / 2) - 3, (index): Layer => {
        const comes = 3 + 2 * index;
        const { x, y } = aloft(comes);
        return {
          draw: [{ path: ray, fill: index % 3 ? '#fff3a6' : '#ffffff', line: '#f2b430', width: 1 }],
          x: x + (index % 2 ? 16 : -18),
          y,
          scale: index % 3 ? 2 : 2.8,
          from: comes,
          to: comes + 12,
          keys: { [comes + 12]: { y: y + 40, scale: 0.2, turn: 60 } },
        };
      }),
    ],
    scripts: {
      [ticks]: (_me, game) => {
        const place = game.currentStep?.find('crownCollected')?.find(`crown${number}`);
        if (place) place.opacity = 1;
        game.playSound('CrownCollected_Frondisel');
      },
      [gone]: ends(done),
    },
  });
}
