// What Tivvy wishes and dreams: her hint bubble and its pictures, her dream bubble and its scenes.
import { puffy } from '../../../src/kit/path.ts';
import type { Feeling } from '../../../src/library/characters/feelings.ts';
import { fill, form, line, oval, type Pictures, pen, picture, shine, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { dazoz, pink, rainbow, zaveda, zazor } from '../../palette.ts';
import { at, both, spots } from '../../places.ts';
import { dazozStanding, zavedaDancing } from '../../portraits.ts';
import { ballerina } from '../../shapes/ballerina.ts';
import { limb } from '../../shapes/body.ts';
import { tivvysHead } from '../../shapes/feelings.ts';
import { hand, handPoses } from '../../shapes/hands.ts';
import { cloud, cloudWhite, flower, sparkle } from '../../shapes/nature.ts';
import { standing } from '../../shapes/nightdress.ts';
import { box, groundShadow } from '../../shapes/room.ts';
import { openHand } from '../screens/props.ts';
import { bed, blanket } from './bed.ts';

// Small whole figures. (0, 0) lies at the throat; the head reaches up to -195, the feet down to 245.

function inNightdress(feels?: Feeling): string {
  // The hand sits at (-62, 88), the very point where the limb ends, so the two have to be moved
  // together.
  const arm = limb([-40, 44, 9], [-62, 88, 7]) + at(-62, 88, { scale: [-1, 1] }, hand(handPoses.rest));
  // What comes later is painted over what came before: the nightdress over the upper ends of the
  // arms, the head over its neckline.
  return both(arm) + at(0, 20, standing()) + at(0, -81, tivvysHead(feels));
}

const stars = (places: readonly (readonly [x: number, y: number, size: number])[]) =>
  places.map(([x, y, size]) => at(x, y, sparkle(size))).join('');

/**
 * She stands on the left leg, its ankle at y 214; the other ankle is drawn up beside it to 184.
 */
const onOneLeg = ballerina({
  left: { elbow: [-78, 44], wrist: [-116, 14], hand: 'dancing', bend: 10 },
  leftLeg: { knee: [-8, 176], ankle: [-5, 214] },
  rightLeg: { knee: [-52, 156], ankle: [-14, 184], turn: -58 },
  feels: 'glad',
});

/** High over the clouds she dances among the fairies, who are pictures of their own. The dream cloud shows the middle. */
function dream(): string {
  // Painted from back to front. The bows are whole ovals, each 12 narrower than the last but 12.5
  // thick, so that no gap shows between two colours. The clouds come after them and stand before
  // their feet.
  return [
    fill(box(0, 0, 516, 516), downwards('#6a5fd0', '#a88cf0', '#ffb6e0', '#ffe3c0')),
    fill(oval(258, 250, 190), around('#fff6cc', 0.95)),
    ...rainbow.map((colour, i) => line(oval(258, 420, 250 - i * 12, 262 - i * 12), colour, 12.5, 0.45)),
    stars(spots('70 170 15, 440 180 16, 150 130 11, 372 128 12, 258 112 10, 40 270 10, 476 280 10')),
    ...spots('70 440 190, 446 440 190, 258 484 330').map(([x, y, width]) =>
      at(x, y, fill(cloud(width, width * 0.42), cloudWhite)),
    ),
    groundShadow(258, 438, 70, 12, 0.35),
  ].join('');
}

/** Where she danced: the fairies' garden. She stands in front of its middle herself. */
function dreamGarden(): string {
  // Where the blossoms sit. They stand in pairs 100 and 76 to either side of the middle at x 206,
  // which leaves room there for her.
  const tall: readonly (readonly [x: number, y: number, size: number, tone: Tone])[] = [
    [106, 156, 25, pink],
    [130, 200, 18, zazor.dress],
    [306, 156, 25, dazoz.dress],
    [282, 202, 18, pink],
  ];
  // The hills must follow the rainbow: they cover the lower halves of its ovals. Each stem is
  // drawn before its blossom and runs down to y 280, on the near meadow.
  return [
    fill(box(0, 0, 411, 286), downwards('#8ecbff', '#cfe8ff', '#ffe6f2')),
    fill(oval(206, 130, 150), around('#fffbe0', 0.95)),
    ...rainbow.map((colour, i) => line(oval(206, 220, 190 - i * 9, 186 - i * 9), colour, 9.5, 0.55)),
    at(80, 62, fill(cloud(110, 46), cloudWhite)),
    at(332, 58, fill(cloud(120, 50), cloudWhite)),
    fill('M0 196C60 160 130 172 206 188C282 170 350 162 411 194V286H0z', '#a6e88e'),
    fill('M0 226C90 200 300 200 411 228V286H0z', downwards('#7ed46a', '#43ac55')),
    fill(oval(206, 244, 96, 18), around('#fffbe0', 0.9)),
    ...tall.map(
      ([x, y, size, tone]) =>
        line(`M${x} ${y}Q${x + 4} ${y + 30} ${x} 280`, zaveda.dress[2], 5) + at(x, y, flower(size, tone)),
    ),
    stars(spots('136 96 10, 276 92 10, 206 48 9')),
  ].join('');
}

const thought = ['#ffffff', '#f6f0ff', '#d9c8f6', '#8d74c8'] as const;

function dreamBubble(): string {
  // The white line below repeats this shape with 134 and 96 for 138 and 100, so it runs 4 inside
  // the edge. The 11 has to stay alike in both, or their bulges would part.
  const cloudy = puffy(180, 140, 138, 100, 11);
  return [
    ...spots('88 292 22, 52 322 14, 30 344 8.5').map(([x, y, r]) => form(oval(x, y, r, r * 0.86), thought, 4)),
    form(cloudy, thought, 4.5),
    line(puffy(180, 140, 134, 96, 11), '#ffffff', 6, 0.9),
  ].join('');
}

/** An oval window of light with a tail towards the lower left corner, where it grows from whoever wishes. */
function hintBubble(tail = 'C54 146 30 154 8 154C24 146 34 134 37 118'): string {
  // A tail takes over at (71, 132) and must end at (37, 118), where the oval goes on; otherwise
  // its left side is dented. The tips lie at y 154 and 229, 5 above the foot of their pictures.
  const outline = `M113 5C172 5 219 32 219 72C219 111 172 137 113 137C98 137 84 135 71 132${tail}C18 106 7 90 7 72C7 32 54 5 113 5z`;
  // The white ground is needed because the blue over it begins wholly clear in the middle and
  // grows solid only at the rim.
  return [
    fill(outline, '#ffffff'),
    fill(outline, around('#ffffff', 0, ['#eafaff', 0.6], ['#a8e6f2', 1])),
    fill(oval(113, 71, 92, 55), around('#fffdf0', 1, ['#ffffff', 1], ['#ffffff', 0])),
    line(outline, '#17a2b4', pen / 0.603 + 1),
    line('M113 10C168 10 213 35 213 72M12 72C12 36 56 10 106 10', '#ffffff', 2.6, 0.9),
    shine('M28 48C36 32 54 22 74 17', 5, 0.95),
  ].join('');
}

/**
 * Scales are chosen by the figure's reach of -195 to 245: Bitmap47 at 0.51 from y 100 spans about
 * 0.6 to 225 of its 227. The sleeper in fsgg has no arms, and her picture ends some 150 below the
 * throat.
 */
export default {
  _147: picture(225, 159, hintBubble()),
  'hint bubble with a long tail': picture(225, 234, hintBubble('C56 158 34 196 8 229C20 190 32 152 37 118')),
  Bitmap46: picture(231, 145, at(-109, -38, { scale: 0.43 }, ...bed(), ...blanket(0.5, 0.44))),
  Bitmap47: picture(160, 227, at(80, 100, { scale: 0.51 }, inNightdress('glad'))),
  fsgg: picture(191, 270, at(95.5, 160, { scale: 0.73 }, at(0, 20, standing()), at(0, -81, tivvysHead('asleep')))),
  Hand1212: picture(104, 141, at(52, 60, { scale: 1.9, turn: 60 }, openHand)),

  _1007: picture(358, 356, dreamBubble()),
  dream: picture(516, 516, dream()),
  dreamtZaveda: picture(200, 200, at(100, 104, { scale: 0.66 }, zavedaDancing)),
  dreamtDazoz: picture(200, 200, at(100, 104, { scale: 0.68 }, dazozStanding)),
  dreamtTivvy: picture(200, 260, at(100, 115, { scale: 0.52 }, onOneLeg)),
  dddd: picture(411, 286, dreamGarden()),
} satisfies Pictures;
