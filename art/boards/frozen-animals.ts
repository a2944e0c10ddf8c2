// Who comes to the frozen garden when Dazoz plays, put together from their pieces, and what the hint bubbles there show.
import type { Boards, Part, Place } from '../boards.ts';
import { clip } from '../symbols.ts';

/**
 * For a piece that is turned and at most scaled evenly; without a scale it keeps its size.
 */
const turned = (x: number, y: number, turn: number, scale: Place['scale'] = 1): Place => ({ x, y, turn, scale });
/**
 * Mirrors a piece left to right about its own origin. The skew stands after the spread, so nothing
 * in `scales` can undo the mirroring.
 */
const flip = (x: number, y: number, scales: Place = {}): Place => ({ x, y, ...scales, skewY: 180 });

/**
 * Three kinds of piece, each laid once for either eye, from back to front. They are measured from
 * an origin of their own, so that both cats can place the pair as one part.
 */
const catEyes: Part[] = [
  clip('Symbol162', { x: -22.9, y: 9.1 }),
  clip('Symbol162', flip(21.5, 2.6, { scaleX: 1.015, scaleY: 1.03 })),
  clip('Symbol156', { x: -17.7, y: 11.5 }),
  clip('Symbol156', { x: 19, y: 4.7, scale: 1.105 }),
  clip('Symbol165', { x: -25.1, y: -8 }),
  clip('Symbol165', { x: 11.7, y: -15.1, scale: 1.071 }),
];
/**
 * From back to front: the legs listed before the body are the far ones, those after it the near
 * ones. The eyes are not fastened to the face but only share its turn of 7.2, so whoever turns the
 * face must turn them as well. The last picture is shrunk about its pivot in a group of its own,
 * and the group is then mirrored.
 */
const catSitting: Part[] = [
  clip('shadowcat', { x: 15, y: 62.3 }),
  clip('catlegstand', { x: -17.1, y: 56.5 }),
  clip('catbackleg', { x: 12.8, y: 45.3 }),
  clip('cattealstan', { x: 17.5, y: 26.1 }),
  clip('catbodystand', { x: 0.9, y: 37.4 }),
  clip('catbackleg', { x: 30, y: 46.6 }),
  clip('catlegstand', { x: -1.4, y: 59 }),
  clip('catface', turned(-21.5, -17.5, 7.2)),
  [catEyes, turned(-23.5, -6.2, 7.2)],
  [[['_695', { scale: 0.3, pivotX: 37.5, pivotY: 24 }]], flip(-25.6, 20.3, { scaleX: 0.974, scaleY: 1.003 })],
];
/**
 * The same order of pieces as in `catSitting`. The shadow keeps its spot on the ground but shrinks
 * to 0.74 and fades to 0.6, which is what lifts the cat into the air. Face and eyes again carry
 * equal scales and an equal turn.
 */
const catLeaping: Part[] = [
  clip('shadowcat', { x: 15, y: 62.3, scale: 0.74, opacity: 0.6 }),
  clip('catlegstand', { x: -53.5, y: -53.7, scaleX: 1.1, scaleY: 1.09, turn: 104 }),
  clip('catbackleg', { x: 7, y: -22.2, scaleX: 1.15, scaleY: 1.05, turn: -9.4 }),
  clip('cattealstancopy', { x: 4.1, y: -55.9, scaleX: 0.95, scaleY: 1.07, turn: 51.7 }),
  clip('catbodystand', { x: -11.2, y: -42.1, scaleX: 1.13, scaleY: 1.07, turn: 23.3 }),
  clip('catlegstand', { x: -43.7, y: -42.4, scaleX: 1.1, scaleY: 1.09, turn: 102 }),
  clip('catbackleg', { x: 25.1, y: -22.9, scaleX: 1.15, scaleY: 1.05, turn: -13.4 }),
  clip('catface', { x: -29.1, y: -103.5, scaleX: 1.07, scaleY: 1.03, turn: 25.4 }),
  [catEyes, { x: -34.6, y: -93.1, scaleX: 1.07, scaleY: 1.03, turn: 25.4 }],
  [[['_696', { scale: 0.2, pivotX: 49, pivotY: 29.5 }]], { x: -44.7, y: -67.6, scale: 1.04, skewX: 17, skewY: -160.4 }],
];

/** `shut` in a blink. Its head's middle lies at (0, 0). */
const rabbitEyes = (shut = false): Part[] => [
  ...(shut
    ? [clip('Symbol197', { x: -23, y: -4 }), clip('Symbol197', flip(11, -4))]
    : [
        clip('Symbol198', { x: -23, y: -6 }),
        clip('Symbol198', flip(11, -6)),
        clip('Symbol199', { x: -24, y: -5, scale: 0.882 }),
        clip('Symbol199', { x: 10, y: -5 }),
      ]),
  clip('Symbol196', { x: -23, y: -24 }),
  clip('Symbol196', { x: 13, y: -25, turn: 12 }),
];

/**
 * Lays a picture by its middle: the inner part shrinks it about half its width and height, the
 * outer one places and turns it about that point. `_664`, 196 wide at 0.3, is 58.8 wide; at x 24
 * it reaches from -5.4 to 53.4. A scale in `place` would multiply with `scale`. The width and
 * height are those of the unscaled picture, so a picture redrawn in another size needs new numbers
 * here.
 */
const picked = (id: string, width: number, height: number, scale: number, place: Place): Part => [
  [[id, { scale, pivotX: width / 2, pivotY: height / 2 }]],
  place,
];

/**
 * One ear comes before the face and is hidden by it where they meet, the other comes after. The
 * first is mirrored as well as turned: its skews, 14 and 194, lie 180 apart. The eyes take the
 * very place of the face, since their origin is the middle of the head.
 */
const rabbitSitting: Part[] = [
  clip('shadow000', { x: 2, y: 76, scaleX: 1.073, scaleY: 1.318 }),
  picked('_664', 196, 199, 0.3, { x: 24, y: 44 }),
  clip('Mc_rabbit_arm', { x: -44, y: 52 }),
  clip('Mc_Rabbit_teal', { x: 66, y: 4, turn: 18 }),
  picked('_665', 125, 123, 0.3, { x: -26, y: 60 }),
  clip('Mc_Rabbit_bodycopy', { x: 6, y: 22 }),
  clip('Mc_Rabbit_ear', { x: -62, y: -56, skewX: 14, skewY: 194 }),
  clip('Mc_Rabbit_facecopy', { x: -46, y: -26 }),
  [rabbitEyes(), { x: -46, y: -26 }],
  picked('_666', 111, 87, 0.3, { x: -52, y: 1 }),
  clip('Mc_Rabbit_ear', { x: -26, y: -56, turn: -8 }),
  picked('_665', 125, 123, 0.3, { x: -42, y: 62 }),
  picked('_664', 196, 199, 0.3, { x: 42, y: 46 }),
];
/**
 * Other pictures stand in for the legs here, and the eyes are shut. The shadow is smaller and
 * paler than in `rabbitSitting`. As there, face and eyes must keep the same place and turn.
 */
const rabbitLeaping: Part[] = [
  clip('shadow000', { x: 2, y: 86, scaleX: 0.7, scaleY: 0.87, opacity: 0.4 }),
  picked('_669', 102, 171, 0.446, { x: 52, y: 40, turn: -46 }),
  picked('_668', 119, 71, 0.3, { x: -50, y: 30, turn: 8 }),
  clip('Mc_Rabbit_teal', { x: 66, y: 2, turn: 40 }),
  clip('Mc_Rabbit_bodycopy', { x: 6, y: 14, scaleX: 1.1, scaleY: 0.92, turn: 10 }),
  clip('Mc_Rabbit_ear', { x: -52, y: -60, skewX: 50, skewY: 230 }),
  clip('Mc_Rabbit_facecopy', { x: -42, y: -30, turn: 10 }),
  [rabbitEyes(true), { x: -42, y: -30, turn: 10 }],
  picked('_667', 120, 96, 0.3, { x: -53, y: -3, turn: 10 }),
  clip('Mc_Rabbit_ear', { x: -18, y: -54, turn: 30 }),
  picked('_668', 119, 71, 0.3, { x: -42, y: 38, turn: -4 }),
  picked('_669', 102, 171, 0.446, { x: 62, y: 44, turn: -52 }),
];

/**
 * The two eyes are built alike but from separate pieces, those for 'copy' being the near eye's.
 */
const birdEye = (side: '' | 'copy'): Part[] => {
  const near = side === 'copy';
  // Both pictures are pinned by their pivots to the origin of the group, so they stay centred on
  // each other whatever their scales.
  return [
    [near ? '_127pngcopy' : '_127', { scale: 0.199, pivotX: 45.5, pivotY: 47.5 }],
    [near ? '_128pngcopy' : '_128', { scale: 0.064, pivotX: 88, pivotY: 47.5 }],
    clip(
      near ? 'eyeballcopy' : 'eyeball',
      near ? { x: -3.7, y: 2.7 } : { x: 2.1, y: -0.1, scaleX: 1.333, scaleY: 1.01 },
    ),
    clip(near ? 'Symbol22copy' : 'Symbol22_1', { x: -4.3, y: -7.5 }),
  ];
};
/**
 * The two wing pictures have different offsets but share one pivot, so raised and lowered wing
 * hang from the same point. The pivot is written after the spread and wins over one given in
 * `place`.
 */
const wingAt = (raised: boolean, place: Place): Part => [
  [raised ? ['_682', { x: -148.5, y: -148.5 }] : ['_683', { x: -155, y: -170 }]],
  { ...place, pivotX: -138.8, pivotY: 61.6 },
];
/**
 * `raised` goes to both wings, so they beat together. The far wing lies behind the body, the near
 * one comes last and covers all the rest. Both eyes lie over the face, and the first of them is
 * mirrored.
 */
const parrotFlying = (raised: boolean): Part[] => [
  clip('birdtail', { x: -2.8, y: 7.8, turn: 0.9, pivotX: -22.1, pivotY: -35.4 }),
  clip('bird_feet', { x: -24, y: 24.3, scale: 0.81, turn: -124.6, pivotX: 4.7, pivotY: -7.3 }),
  clip('bird_legzxzxzx', { x: -32.6, y: 8.9, scale: 0.81, skewX: -17, skewY: 163, pivotX: 1.7, pivotY: -9.3 }),
  clip('bird_feet', { x: -12.3, y: 23.2, turn: -129.8, pivotX: 6, pivotY: -6.8 }),
  wingAt(raised, { x: -41.2, y: -20, scaleX: 0.308, scaleY: 0.372, skewX: 28.2, skewY: 208.2 }),
  clip('birdbodycopy', { x: -19.3, y: -12.8 }),
  clip('birdfacecc', { x: -39.6, y: -55.6, turn: -6.2 }),
  [birdEye(''), { x: -56.4, y: -50.6, scaleX: 0.67, scaleY: 1.013, skewX: -23.3, skewY: 154.1 }],
  clip('bird_legzxzxzx', { x: -20.1, y: 4.3, skewX: -4, skewY: 176, pivotX: 1.8, pivotY: -9.3 }),
  [birdEye('copy'), { x: -34.3, y: -57.3, turn: 0.3 }],
  picked('ppp5', 65, 60, 0.37, { x: -40.2, y: -39.1, turn: -0.8 }),
  wingAt(raised, { x: -18.7, y: -24.7, scaleX: 0.325, scaleY: 0.409, turn: -24 }),
];

/**
 * Id, width, height and scale. `bubbleWith` centres the picture on (69, -52), the middle of its
 * mask: the first lies at x 69 - 162 × 0.33 / 2 = 42.27. Because of `as const` it accepts only
 * these very rows, so the ones written out in `small` have to agree with them.
 */
const hints = [
  ['Bitmap218', 162, 203, 0.33],
  ['Bitmap219', 214, 300, 0.25],
  ['Bitmap220', 249, 362, 0.25],
  ['Bitmap221', 262, 323, 0.25],
  ['Bitmap222', 211, 317, 0.25],
  ['Bitmap223', 286, 364, 0.25],
  ['Bitmap224', 265, 317, 0.25],
] as const;
/** What it shows is cut to the bubble's inside. */
const bubbleWith = ([id, width, height, scale]: (typeof hints)[number]): Part[] => [
  clip('hintshapecopy', { x: 68.2, y: -37.9, scale: 0.729, skewY: 180 }),
  [
    [[id, { x: 69 - (width * scale) / 2, y: -52 - (height * scale) / 2, scale }]],
    { mask: 'M1-52A68 42 0 1 0 137-52A68 42 0 1 0 1-52z' },
  ],
];

/**
 * Two wings lie behind the body and two in front of it. Skews that differ by 180, such as 60 and
 * -120, mean a wing both turned and mirrored.
 */
const firefly: Part[] = [
  clip('fireflywings', { x: 2, y: -14, scale: 0.189, skewX: 60, skewY: -120 }),
  clip('fireflywings', { x: -1, y: -16, scale: 0.189, skewX: 15, skewY: -165 }),
  clip('fxdgdf'),
  clip('fireflywings', { x: 5, y: -10, scaleX: 0.252, scaleY: 0.106, skewX: 5.3, skewY: -174.7 }),
  clip('fireflywings', { x: 8, y: -12, scale: 0.193, skewX: -61.8, skewY: 162.4 }),
];
/**
 * The body has no place and so lies at the origin, from which the wings are measured.
 */
const bee: Part[] = [
  clip('godabody'),
  clip('godawing', { x: 6, y: -10 }),
  clip('godawing1', { x: 2, y: -12, turn: 0 }),
];

/**
 * In `small` the first pictures stand three to a row, and the list 0, 24, 29 lowers them by
 * column: index 4 lies at x 110, y 10 + 90 + 24 = 124. The bubbles stand five to a row, so the
 * sixth begins a second row at y 390. In `animals` the column at x 250 repeats one pose of each
 * animal at a much smaller scale.
 */
export default {
  small: {
    width: 900,
    height: 420,
    ground: '#c4eed8',
    parts: [
      ...['Bitmap196', 'Bitmap197', 'Bitmap198', 'Bitmap199', 'Bitmap200', 'Bitmap201'].map(
        (id, i): Part => [
          id,
          { x: 10 + (i % 3) * 100, y: 10 + Math.floor(i / 3) * 90 + [0, 24, 29][i % 3]!, scale: 0.32 },
        ],
      ),
      [firefly, { x: 360, y: 60, scale: 1.6 }],
      [bee, { x: 440, y: 60, scale: 1.6 }],
      clip('xfghljdfx', { x: 510, y: 60, scale: 2 }),
      ['_676', { x: 560, y: 10, scale: 0.6, turn: 0 }],
      ['_677', { x: 660, y: 20, scale: 0.6 }],
      ...['Bitmap184', 'Bitmap185', 'Bitmap186'].map((id, i): Part => [id, { x: 330 + i * 90, y: 120, scale: 1 }]),
      ...['Bitmap177', 'Bitmap178', 'Bitmap179', 'Bitmap180', 'Bitmap181', 'Bitmap182'].map(
        (id, i): Part => [id, { x: 333 + i * 90, y: 143, scale: 1 }],
      ),
      ...(
        [
          ['Bitmap218', 162, 203, 0.33],
          ['Bitmap219', 214, 300, 0.25],
          ['Bitmap220', 249, 362, 0.25],
          ['Bitmap221', 262, 323, 0.25],
          ['Bitmap222', 211, 317, 0.25],
          ['Bitmap223', 286, 364, 0.25],
          ['Bitmap224', 265, 317, 0.25],
        ] as const
      ).map(
        (hint, i): Part => [bubbleWith(hint), { x: (i % 5) * 175 + 10, y: 300 + Math.floor(i / 5) * 90, scale: 0.9 }],
      ),
    ],
  },
  animals: {
    width: 900,
    height: 400,
    ground: '#c4eed8',
    parts: [
      [catSitting, { x: 110, y: 110, scale: 1.3 }],
      [catLeaping, { x: 110, y: 340, scale: 1.1 }],
      [catSitting, { x: 250, y: 100, scale: 0.478, skewY: 180 }],
      [rabbitSitting, { x: 400, y: 120 }],
      [rabbitLeaping, { x: 400, y: 320 }],
      [rabbitSitting, { x: 250, y: 200, scale: 0.36 }],
      [parrotFlying(true), { x: 620, y: 110 }],
      [parrotFlying(false), { x: 620, y: 300 }],
      [parrotFlying(true), { x: 250, y: 290, scale: 0.343 }],
    ],
  },
} satisfies Boards;
