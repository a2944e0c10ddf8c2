// The jar of butterflies. It comes in through the room and lands on its table; touched, it swells, its lid pops off, and
// eight butterflies fly away across the room, each on a ribbon of its own colour.

import { degrees } from '../../../kit/matrix.ts';
import type { Layer } from '../../../kit/plan.ts';
import type { Outline, Paint } from '../../../kit/still.ts';
import { shades } from '../../art/art.ts';
import { type Build, inStep, type Moves, still } from '../../characters/figure.ts';
import { pose } from '../../characters/rig.ts';
import { sails, setsOut, swarm } from '../../screens/butterflies.ts';
import { ends } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { thing } from '../places.ts';
import { wonderBegins } from './light.ts';

// In the jar they sit still and beat their wings.

const sits = (name: string, wings: string) => clip(name, { layers: [{ show: wings, ...setsOut }] });
sits('gbfgfe4u7copy', 'betterdsdsj');
sits('gbfgfe4u7copy10', 'betterdsdsjcopy8');
sits('gbfgfe4u7copy11', 'betterdsdsjcopy9');
sits('gbfgfe4u7copy12', 'betterdsdsjcopy10');
sits('gbfgfe4u7copy13', 'betterdsdsjcopy11');
sits('gbfgfe4u7copy14', 'betterdsdsjcopy12');

/** All over the glass, so that each can be seen. */
const inJar = (
  [
    ['gbfgfe4u7copy', 14, 10, 0.8, 8],
    ['gbfgfe4u7copy10', 17, -30, 0.62, 14],
    ['gbfgfe4u7copy14', 56, -8, 0.62, -16],
    ['gbfgfe4u7copy13', -25, -8, 0.62, -8],
    ['gbfgfe4u7copy11', 54, 34, 0.62, 20],
    ['gbfgfe4u7copy12', -22, 36, 0.62, -22],
    ['gbfgfe4u7copy11', 16, 52, 0.56, -10],
  ] as const
).map(([show, x, y, scale, turn]): Layer => ({ show, x, y, scale, turn }));
const [empty, full] = [0, 1];
clip('jarani', {
  layers: [
    { show: 'Bitmap258', x: -103, y: -78, scale: 0.67 },
    ...inJar.map((butterfly): Layer => ({ ...butterfly, mode: 'single', from: full })),
  ],
});

// Out of it they fly to the far end of the room.

/** From the jar to the butterfly: a soft bow that is lost behind it. */
function ribbon(colour: string, bow: number): Outline[] {
  const bent = (wide: number, opacity: number, fill: Paint): Outline => ({
    path: `M0 0C-24 ${bow - wide}-66 ${bow - wide}-100 0C-66 ${bow + wide}-24 ${bow + wide} 0 0z`,
    fill,
    opacity,
  });
  const light = shades([-100, 0], [0, 0], `rgba(${colour},0)`, `rgba(${colour},0.6)`, `rgb(${colour})`);
  return [bent(66, 0.45, light), bent(33, 0.9, light), bent(6, 0.55, '#ffffff')];
}

function flies(name: string, wings: string, colour: string, x: number, y: number) {
  const { last, ease } = sails(name, wings, x, y);
  const [across, down] = [x - setsOut.x, y - setsOut.y];
  clip(`ribbon of ${name}`, {
    layers: [
      {
        draw: ribbon(colour, ease === 1 ? 90 : -90),
        ...setsOut,
        scaleX: 0,
        turn: degrees(Math.atan2(down, across)),
        keys: { [last]: { x, y, ease, scaleX: Math.hypot(across, down) / 100 } },
      },
    ],
  });
}
flies('gbfgfe4u7copy3', 'betterdsdsjcopy2', '255,150,70', 1500.1, -428.9);
flies('gbfgfe4u7copy6', 'betterdsdsjcopy5', '255,190,60', 1740, -645);
flies('gbfgfe4u7copy7', 'betterdsdsjcopy6', '110,225,120', 1500.1, -428.9);
flies('gbfgfe4u7copy5', 'betterdsdsjcopy4', '255,110,180', 1497.1, -1005.2);
flies('gbfgfe4u7', 'betterdsdsj', '90,190,255', 1378.7, -685.7);
flies('gbfgfe4u7copy8', 'betterdsdsjcopy7', '120,240,220', 1500.1, -428.9);
flies('gbfgfe4u7copy2', 'betterdsdsjcopy', '190,130,255', 2250, -645);
flies('gbfgfe4u7copy4', 'betterdsdsjcopy3', '255,100,110', 1754.2, -416.8);

const outOfJar = swarm(
  ...['gbfgfe4u7copy3', 'gbfgfe4u7copy6', 'gbfgfe4u7copy7', 'gbfgfe4u7copy5'],
  ...['gbfgfe4u7', 'gbfgfe4u7copy8', 'gbfgfe4u7copy2', 'gbfgfe4u7copy4'],
);

/** They lie behind whoever stands in the room, so that her face stays clear. */
clip('ribbons of butterflies', {
  layers: outOfJar.map((butterfly) => ({ ...butterfly, show: `ribbon of ${butterfly.show}` })),
});

// The jar. Its lid goes with it until it pops off.

const [lands, swells, pops, gone] = [16, 18, 23, 125];
const closedJar: Build = {
  lid: { show: 'dwew', x: 11.1, y: -51.3, from: 1, to: pops - 1, rides: 'jar' },
  jar: { show: 'jarani', ...still(full), x: 0.2, y: 17.8, from: 1, to: gone - 1, shows: { [pops]: still(empty) } },
};
const comesAndOpens: Moves = {
  1: { jar: { x: -405.5, y: -2.6 } },
  7: { jar: { x: 43.1, y: -19.8, turn: 14, ease: 1 } },
  11: { jar: { x: -5.6, y: -2.9, turn: -6.7 } },
  14: { jar: { x: 1.8, y: -1, turn: 3.8 } },
  [lands]: {},
  [swells]: {},
  22: { lid: { y: -10.7, scaleY: 1.59, ease: 1 }, jar: { y: -11.8, scaleY: 1.16, ease: 1 } },
  [pops]: { jar: { y: 8.2, scaleY: 0.89 } },
  27: { jar: { y: -2.8, scaleY: 1.04, ease: 1 } },
  29: {},
  [gone - 7]: {},
  [gone - 1]: { jar: { opacity: 0 } },
};

thing('jar001', {
  labels: { butterFlyCame: lands, bfc: lands + 1 },
  layers: [
    // The jar goes out with a last spark.
    { show: 'bubbleGlints', pivotX: 70, pivotY: -88, from: gone - 12, to: gone - 1 },
    { show: 'dust of butterflies', x: -20, y: -80, from: pops, to: gone - 1 },
    ...outOfJar.map((butterfly) => ({ ...butterfly, ...inStep(), from: pops, to: gone - 1 })),
    {
      show: 'dwew',
      x: 11.1,
      y: -120.9,
      from: pops,
      to: 33,
      keys: { 25: { x: -72.4, y: -308.2, turn: 610.2 }, 33: { x: -366.6, y: -122.2, turn: 720 } },
    },
    ...pose(closedJar, {}, comesAndOpens),
  ],
  scripts: {
    butterFlyCame: ends((game) => {
      game.playSound('Surprise_Frondisel');
      game.currentBaby?.stopAt('look_butterFlyJar');
    }),
    [swells]: wonderBegins('jar'),
    [gone]: (me, game) => {
      game.butterFlyGone();
      me.stopAt(0);
    },
  },
});
