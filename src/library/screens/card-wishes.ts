// What awaits the child in each chapter, for those who cannot read its card yet: three things in bubbles under the words.

import { oval } from '../../kit/path.ts';
import type { Layer } from '../../kit/plan.ts';
import { shades } from '../art/art.ts';
import { crowns } from '../art/crowns.ts';
import { still } from '../characters/figure.ts';
import { tabletOnTable } from '../scenes/bedroom/tablet.ts';
import { clip } from '../symbols.ts';
import { wordsEnd } from '../text/pages.ts';
import { flyingBee } from './animals.ts';
import { tulip } from './props.ts';

const soap = shades([-14, -16, 4], [0, 0, 46], '#ffffff', [0.7, 'rgba(255,236,250,0.85)'], 'rgba(214,226,255,0.9)');
clip('cardBubble', {
  layers: [
    {
      draw: [
        { path: oval(0, 0, 46), fill: soap, line: '#FFFFFF', width: 2.5 },
        { path: 'M-34-16Q-28-30-14-36', line: '#FFFFFF', width: 5 },
      ],
    },
  ],
});

/**
 * Its arcs are drawn about x = 0 already, so it opts out of the centring that the wishes otherwise
 * get.
 */
const rainbow: Layer = {
  centred: false,
  draw: ['#FF7F9F', '#FFB067', '#FFE26B', '#8FDC7A', '#6FC3F2', '#B68CF0'].map((line, index) => {
    const radius = 33 - index * 4;
    return { path: `M${-radius} 14A${radius} ${radius} 0 0 1 ${radius} 14`, line, width: 4.4 };
  }),
};

/** Her shoe with its hollow behind it. */
clip('emptyShoe', {
  layers: [
    { show: '_283', x: -16.3, y: -17.4, scale: 0.3 },
    { show: '_402', x: -9.4, y: -19.5, scale: 0.3 },
  ],
});
// The second shoe's skews lie 180 degrees apart, which mirrors it, so the two lean as a pair.
clip('cardShoes', {
  layers: [
    { show: 'emptyShoe', x: -17, turn: 22 },
    { show: 'emptyShoe', x: 17, skewX: -22, skewY: 158 },
  ],
});

/** Lying on a table, as it does in her room. */
clip('cardTablet', { layers: [{ show: tabletOnTable, scaleX: 0.56, scaleY: 0.86, skewX: 63.6, skewY: 17.1 }] });

const violet = shades([-6, -24, 2], [0, 0, 40], '#C79BFF', [0.6, '#8A4FE0'], '#6A2BB0');
const ink = { line: '#6A2BB0', width: 2 };
const notes: Layer = {
  draw: [
    { path: 'M-11 16V-20L19-27V10M-11-9L19-16', ...ink, width: 5 },
    { path: 'M-13-22L21-30V-18L-13-10z', fill: violet, ...ink },
    {
      path: 'M-27 18a9 7 -18 1 0 17-5a9 7 -18 1 0-17 5zM3 12a9 7 -18 1 0 17-5a9 7 -18 1 0-17 5z',
      fill: violet,
      ...ink,
    },
  ],
};

/** Each hangs in the middle of its bubble, or a little lower. */
const wishes: readonly (readonly Layer[])[] = [
  [{ show: 'tv1', ...still(1), scale: 0.56, y: 4 }, { show: 'cardTablet', scale: 0.85 }, notes],
  [{ show: 'mc_parrot2' }, { show: crowns.small }, { show: tulip, ...still(1), scale: 0.3 }],
  [{ show: 'Tivvy_Dress4', scale: 0.42 }, { show: crowns.small }, { show: 'cardShoes', scale: 1.2 }],
  [
    { show: flyingBee, scale: 2.6 },
    { show: 'Tivvy_Necklace3', scale: 0.85, y: 10 },
    { show: 'TivvyHairBow2', scale: 0.9 },
  ],
  [rainbow, { show: crowns.small }, { show: tulip, ...still(1), scale: 0.3 }],
];

/** Where the card's own space ends. */
const foot = 425;
wishes.forEach((things, page) => {
  // Half the height between the last words and the foot, so foot - room is the middle of that
  // space.
  const room = (foot - wordsEnd[page]!) / 2;
  // A bubble reaches about 51 from its middle: radius 46, half its line and a drift of 4. From a
  // room of 55 it keeps full size; words ending at 335 leave 45, hence 0.82.
  const size = Math.min(1, room / 55);
  // LevelInstruction shows these by number, one for each entry of its company, so both lists must
  // keep the same length and order.
  clip(`cardWishes${page + 1}`, {
    layers: things.flatMap((thing, index) => {
      // Columns stand at x 282, 400 and 518, the middle one drifting against its neighbours.
      // Frames 0 and 96 agree, so the loop closes without a jump.
      const floats = ({ y: lower = 0, scale = 1, ...layer }: Layer): Layer => {
        const y = foot - room + lower;
        const drifts = index % 2 ? -4 : 4;
        const keys = { 0: { y: y - drifts }, 48: { y: y + drifts }, 96: { y: y - drifts } };
        return { centred: true, ...layer, x: 400 + (index - 1) * 118, scale: scale * size, keys };
      };
      // Earlier layers lie in front, so the bubble comes second; sharing the index, both drift
      // together.
      return [floats(thing), floats({ show: 'cardBubble' })];
    }),
  });
});
