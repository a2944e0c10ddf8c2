// The royal house: small as a cottage and proud as a palace. Ballet slippers over the door tell what is done in it.
import { radians } from '../../../src/kit/matrix.ts';
import { cord, fill, form, line, oval, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold, shoes } from '../../palette.ts';
import { anchored, at, both, inside, times } from '../../places.ts';
import { blossoms, chance } from '../../shapes/dreamland.ts';
import { leafGreen } from '../../shapes/garden.ts';
import { crown, flower, heart, leaf, star } from '../../shapes/nature.ts';

// In the picture's own points. (0, 0) lies in the middle of its upper edge, the ground at 337.

const wall: Tone = ['#fffdf6', '#ffeedb', '#f2cdb4', '#b98a78'];
/**
 * The closed door and the open wings take their colours from here as well, so they change along
 * with the roof.
 */
const roof: Tone = ['#ffc4de', '#ff8fbd', '#d95a98', '#a13a74'];
const violet: Tone = ['#ecd9ff', '#c49af0', '#8f5fcf', '#63409c'];
const stone: Tone = ['#ffffff', '#f0e6f6', '#cbb8dc', '#9a84b2'];
const thin = 2.2;

/**
 * Clips and outlines the door both closed and open. The two only fit over each other while they
 * share this path.
 */
const archway = 'M-46 302V190C-46 156-26 138 0 138C26 138 46 156 46 190V302z';

/**
 * Stands on the right; `both` supplies its twin. The grey band under the cone reaches y = 164 in
 * the middle and the cone 162, so only a narrow shadow is left to see.
 */
const turret = [
  form('M84 300V156H124V300z', wall, thin),
  form(oval(104, 206, 9, 14), ['#fff6c4', '#ffe07a', '#ffc04a', '#a8680f'], 1.8),
  line('M104 192V220M95 206H113', '#a8680f', 1.4),
  fill('M80 150H128V160Q104 168 80 160z', stone[2]),
  form('M74 156C90 146 100 110 104 74C108 110 118 146 134 156Q104 168 74 156z', violet, thin),
  line('M104 74V58', gold[2], 2.6),
  at(104, 54, form(star(9), gold, 1.3)),
].join('');

/** Tiles in rows that follow the roof down. */
const tiles = [86, 102, 118, 134]
  .map((y, row) => times(15, (i) => `M${-112 + i * 16 + (row % 2) * 8} ${y}q8 11 16 0`).join(''))
  .join('');

/**
 * Serves as outline and as clip, because the rows of tiles run out beyond it. Its lower edge is
 * the same curve as the gold cord in `house`; change both together.
 */
const mainRoof =
  'M-100 140C-72 128-54 92-44 58C-38 40-22 34 0 34C22 34 38 40 44 58C54 92 72 128 100 140Q0 164-100 140z';

const slippers = both(
  at(9, 8, { turn: -24 }, [
    form('M-5-9C-7 0-6 12-2 17Q1 19 4 16C7 8 7-2 5-9Q0-13-5-9z', shoes[0]!, 1.6),
    fill('M-3.6-8Q0-11 3.6-8Q4-1 0 1Q-4-1-3.6-8z', shoes[0]![3], 0.6),
  ]),
);

/**
 * `openDoor` repeats panel, heart and knob as paths on the left wing, the knob again around (-6.5,
 * 246). What is moved here must be moved there.
 */
const door = [
  fill(archway, lit(roof[0], roof[1], roof[2])),
  line('M0 140V300', roof[3], 2.4),
  both(
    line('M10 296V194C10 174 20 164 34 172C38 178 38 186 38 194V296z', '#ffe3f0', 2, 0.85),
    at(24, 226, fill(heart(17), '#fff0f7', 0.9)),
    form(oval(6.5, 246, 3.8), gold, 1.4),
  ),
].join('');

const climbing = (() => {
  const random = chance(12);
  return times(17, (i) => {
    // Since y grows downwards, angles from π to 2π give the upper half of the ellipse. The middle
    // leaf, i = 8, comes to (0, 126), just above the stone frame.
    const angle = Math.PI * (1 + (i + 0.5) / 17);
    const [x, y] = [Math.cos(angle) * 58, 190 + Math.sin(angle) * 64];
    // Even leaves carry a flower, in two colours by turns. They take three draws and odd ones a
    // single draw, so changing which leaves bloom rearranges the rest.
    return (
      at(x, y, { turn: random() * 360 }, leaf(15, 8, leafGreen)) +
      (i % 2 ? '' : at(x + random() * 4, y, flower(6.5 + random() * 2, blossoms[i % 4 ? 0 : 2]!, 5)))
    );
  }).join('');
})();

/**
 * From back to front: the turrets go behind the wall, the stone frame is laid down before the door
 * fills its opening, and the steps come late to cover the feet of wall, frame and door at 302.
 */
const house = [
  both(turret),
  form('M-86 302V136H86V302z', wall, thin),
  inside('M-86 302V136H86V302z', [
    fill('M-90 138H90V158Q0 182-90 158z', '#b98a78', 0.25),
    fill('M40 130H90V302H52z', '#d9a08a', 0.16),
  ]),
  ...[-70, 70].map((x) =>
    [
      form(`M${x - 10} 238V206A10 12 0 0 1 ${x + 10} 206V238z`, ['#fff6c4', '#ffe48a', '#ffc65a', '#a8680f'], 1.8),
      line(`M${x} 194V238M${x - 10} 218H${x + 10}`, '#a8680f', 1.3),
      fill(`M${x - 14} 238h28v6h-28z`, stone[2]),
      ...[-9, 0, 9].map((dx, i) => at(x + dx, 237, flower(5.5, blossoms[i]!, 5))),
    ].join(''),
  ),
  form(mainRoof, roof, thin),
  inside(mainRoof, line(tiles, roof[3], 1.5, 0.45), fill('M30 30C50 80 80 120 110 140V40z', roof[3], 0.14)),
  cord('M-100 140Q0 164 100 140', gold, 7.5, 4.6),
  shine('M-78 120C-60 104-50 80-44 62', 4.5, 0.55),
  at(0, 88, { scale: 0.94 }, [
    form(oval(0, 0, 22), ['#ffffff', '#fff2f8', '#ffd3e6', '#a13a74'], 2.2),
    slippers,
    at(0, -13, fill(heart(9), shoes[0]![2])),
  ]),
  at(0, 36, { scale: 0.84 }, crown()),
  form('M-54 302V190C-54 150-31 130 0 130C31 130 54 150 54 190V302z', stone, thin),
  inside(archway, door),
  line(archway, stone[3], 2),
  climbing,
  form('M-62 300H62Q66 300 66 305V314H-66V305Q-66 300-62 300z', stone, 1.9),
  form('M-78 313H78Q83 313 83 318V332Q0 340-83 332V318Q-83 313-78 313z', stone, 1.9),
  both(
    at(
      98,
      330,
      [-10, 8, 22].map(
        (x, i) =>
          at(x, 0, { turn: x * 2 }, leaf(26, 12, leafGreen)) + at(x, -18 - (i % 2) * 5, flower(8, blossoms[i]!, 6)),
      ),
    ),
  ),
].join('');

/** Seen in perspective: where something on the left wing of the door is when that has turned into the room by so many degrees. */
const turnedIn = (degrees: number) => {
  const [cos, sin] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
  // Only pairs written as two numbers with a space between them are turned. A path given to it
  // therefore needs absolute M, L and C; H, V or relative steps would come out wrong.
  return (path: string) =>
    path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => {
      // The hinge is at x = -46, so x + 46 is the distance from it, and its sine part is the
      // depth. On the hinge the depth is 0 and the factor 1, so the hinge stays put at every
      // angle.
      const near = 170 / (170 + (Number(x) + 46) * sin);
      // Everything shrinks towards (0, 244). At 90 degrees the top of the wing's free edge, (0,
      // 138), has the factor 170 / 216 = 0.787 and lands near (-36.2, 160.6).
      return `${((Number(x) + 46) * cos - 46) * near} ${244 + (Number(y) - 244) * near}`;
    });
};

/** Warm light, a barre and a mirror: the room to practise in. Its doors open inwards. */
const openDoor = (degrees: number) => {
  const turned = turnedIn(degrees);
  // The left half of `archway` with every point written out as a pair, as `turned` needs it.
  const wing = turned('M-46 302L-46 190C-46 156 -26 138 0 138L0 302z');
  // The room is painted first and the wings over it. The dark layer on a wing grows with the
  // angle, from 0.07 at 13 degrees to 0.4 at 76.
  return [
    inside(archway, [
      fill('M-50 130H50V302H-50z', downwards('#ffd9a8', '#ffedc4', '#fff8e0')),
      fill(oval(0, 200, 44, 60), around('#ffffff', 0.95)),
      fill('M-50 268L50 268V302H-50z', downwards('#f3b67c', '#d9905a')),
      form('M-17 186a17 20 0 0 1 34 0V250H-17z', ['#ffffff', '#e2f7ff', '#b5dcf5', '#a8680f'], 2),
      fill('M-10 244L6 178H13L-3 244z', '#ffffff', 0.8),
      line('M-34 236H34', '#a8683c', 3),
      line('M-30 236V268M30 236V268', '#a8683c', 2.2),
      both(
        fill(wing, lit(roof[0], roof[1], roof[2])),
        fill(wing, roof[3], degrees / 190),
        line(turned('M0 138L0 302L-46 302'), roof[3], 2),
        line(turned('M-10 296L-10 194C-10 174 -20 164 -34 172C-38 178 -38 186 -38 194L-38 296z'), '#ffe3f0', 1.8, 0.8),
        fill(
          turned(
            'M-24 235C-36 226 -33 217 -28 217C-25 217 -24 220 -24 221C-24 220 -23 217 -20 217C-15 217 -12 226 -24 235z',
          ),
          '#fff0f7',
          0.9,
        ),
        fill(turned('M-10 246C-10 241 -3 241 -3 246C-3 251 -10 251 -10 246z'), gold[2]),
      ),
    ]),
    line(archway, stone[3], 2),
  ].join('');
};
/**
 * The window starts at (-47.5, 136) and measures about 96 by 166 points, which frames the archway
 * closely. A wider arch would be cut off.
 */
const doorway = (degrees: number) => anchored(144, 249, [47.5 / 0.667, -136 / 0.667], 0.667, openDoor(degrees));

const glow = (() => {
  // Sixteen rays at 22.5 degrees close the circle, long narrow ones alternating with shorter broad
  // ones. They fade out towards their far ends.
  const rays = times(16, (i) =>
    at(332, 329, { turn: i * 22.5 }, [
      fill(
        i % 2 ? 'M-9-40L-34-300H34L9-40z' : 'M-9-40L-20-326H20L9-40z',
        downwards(['#ffe98a', 0], ['#ffe98a', 0.7], ['#fff6c4', 0.95]),
      ),
    ]),
  );
  const random = chance(4);
  const sparks = times(26, () => {
    // The sparks keep 170 to 310 points from the centre, which leaves the middle free for the
    // rays.
    const [angle, far] = [random() * Math.PI * 2, 170 + random() * 140];
    return at(332 + Math.cos(angle) * far, 329 + Math.sin(angle) * far, [
      fill(star(8 + random() * 12, 4, 0.18), '#ffffff', 0.95),
    ]);
  });
  return [
    fill(oval(332, 329, 328), around('#fffbe0', 1, ['#ffeea0', 0.75], ['#ffd6ea', 0.35], ['#ffd6ea', 0])),
    ...rays,
    ...sparks,
  ].join('');
})();

/**
 * The angles grow by 14, 14, 13, 11 and 7, and by a last 4 to the 76 of `_269`, so the swing slows
 * down towards the end. Names count from 1: `doorway-1` is 13 degrees, `doorway-6` is 72.
 */
export default {
  Bitmap27: anchored(287, 337, [143.5, 0], 1, house),
  _269: doorway(76),
  ...Object.fromEntries([13, 27, 41, 54, 65, 72].map((degrees, step) => [`doorway-${step + 1}`, doorway(degrees)])),
  _268: picture(665, 659, glow),
} satisfies Pictures;
