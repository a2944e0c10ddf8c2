// Duvad, the princess among the fairies: caramel hair, a coral gown and a golden crown. She looks to the left of the
// screen. The statue is the same figure, frozen.
import type { Pose } from '../../../src/library/characters/act.ts';
import { fill, form, line, type Pictures, type Point, picture, type Shapes, shine, type Tone } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { duvad, gold, pink, skin } from '../../palette.ts';
import { anchored, asShown, at, both, inside, put } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { folds, skirt } from '../../shapes/dress.ts';
import { fairyAside, fairyHand, neck, puff, resized, slipper, twofold } from '../../shapes/fairies.ts';
import { strands } from '../../shapes/hair.ts';
import { crown, heart } from '../../shapes/nature.ts';

const { hair, dress, gloss } = duvad;
const [light, mid, dark, edge] = dress;

/** She is smaller than the others, who are drawn in full size. */
const onFace = (...shapes: Shapes[]) => at(-2, -51.5, resized(0.7, ...shapes));
/**
 * A point (x, y) of the chest drawing comes to (-3 + 0.73x, 6.7 + 0.73y) in the figure: the long
 * hem at 98 lies at about 78. The arms below are not drawn through this; their numbers are already
 * those of the figure.
 */
const onChest = (...shapes: Shapes[]) => at(-3, 6.7, resized(0.73, ...shapes));

/**
 * The hairline from (-40, -10) to (34, -15) is repeated in the shadow in head, so the two must be
 * reshaped together.
 */
const fringe =
  'M8-62C-34-64-55-34-52-2C-51 12-51 24-47 34C-42 24-43 4-40-10C-38-17-34-23-28-28C-22-19-14-16-5-16C-3-22-2-27-2-33C8-22 21-17 34-15C38 0 36 10 38 22C40 32 35 40 41 48C53 42 59 24 57 2C54-34 40-61 8-62z';

/** Her head with its hair. */
const head = [
  fairyAside('duvad'),
  at(1, 3.4, [
    fill(
      'M-40-10C-38-17-34-23-28-28C-22-19-14-16-5-16C-3-22-2-27-2-33C8-22 21-17 34-15C37-2 37 8 38 22L40-36L-38-36z',
      skin[3],
      0.28,
    ),
  ]),
  form(fringe, hair),
  strands(
    'M-2-34C-8-46-22-50-36-38M-4-32C-12-38-24-38-30-30M0-36C14-46 36-40 46-16M2-32C14-30 30-26 40-8M44 6C48 18 43 30 46 42M51 2C54 16 50 28 50 36',
    hair,
    1.2,
  ),
  shine('M-36-36C-28-48-14-54 0-55', 4, 0.6, gloss),
  shine('M14-54Q22-52 28-47', 3.6, 0.5, gloss),
].join('');

const backHair = 'M5-62C-34-62-52-34-48 2C-47 18-45 26-36 32C-10 38 30 39 46 34C57 26 60 10 57-4C53-40 36-62 5-62z';

const bodice = twofold(
  'M0-14C7-16 13-20 18-25C20-27 23.5-26 24.5-23C23-14 21.5-8 20-2C18 5 16.5 10 15.5 17C9 20 4 20 0 20',
);
/**
 * Takes the outline colour of the dress, so that collar and gown have the same line.
 */
const cream: Tone = ['#ffffff', '#fff2e2', '#ffd9c4', edge];

const long = { waist: [15, 15], hem: [37, 98], sag: 7, scallops: 6 } as const;
/**
 * Shorter than the skirt beneath, 70 against 98, so the cream shows below it. Its sag has the
 * opposite sign.
 */
const over = { waist: [15, 15], hem: [34, 70], sag: -16, scallops: 5 } as const;

/**
 * Each skirt gets its outline after its folds, which would otherwise run over it. The gold line
 * reaches to 44 on either side, further than the hem's 37, and is therefore clipped to the skirt.
 */
const gown = onChest(
  neck(),
  fill(skirt(long), downwards(cream[0], cream[1], cream[2])),
  folds(long, dark),
  inside(skirt(long), line('M-44 90Q0 106 44 90', gold[1], 2.4)),
  line(skirt(long), edge),
  form(skirt(over), dress),
  folds(over, edge),
  line(skirt(over), edge),
  form(bodice, dress),
  shine('M-15-11Q-15-2-12.5 6', 3, 0.5),
  form(
    'M-20.5-26C-12-17-5-15 0-15C5-15 12-17 20.5-26C23.5-24 24-20 22-17C14-9 7-8 0-8C-7-8-14-9-22-17C-24-20-23.5-24-20.5-26z',
    cream,
  ),
  form('M-16 12.5Q0 17.5 16 12.5L16.5 18.5Q0 24-16.5 18.5z', gold),
  at(0, 19.5, form(heart(11), pink, 1.6)),
);

/**
 * Moves the sleeve by (-20, -10) before shrinking it, so that it is scaled about the shoulder and
 * then set down on the given joint.
 */
const shoulder = (...place: [number, number]) =>
  at(...place, resized(0.7, at(-20, -10, form(puff.sleeve, dress), line(puff.hem, cream[0], 2.4))));

/**
 * Shoulder, elbow and wrist here and in the next line are the points in near. If they differ, the
 * arm comes apart as soon as it turns.
 */
const nearUpper = limb([15.6, -7.3, 3.9], [24.5, 8, 3.5], { closed: true }) + shoulder(15.6, -7);
const nearForearm = limb([24.5, 8, 3.5], [31, 30.3, 3]);
/**
 * Drawn with the elbow at (0, 0), then mirrored and moved. The shoulder (-8.5, -14.6) thus comes
 * to (-30 + 8.5, 7.6 - 14.6) = (-21.5, -7), the first point in far.
 */
const farUpper = at(-30, 7.6, { scale: [-1, 1] }, [
  limb([-8.5, -14.6, 3.8], [0, 0, 3.4], { closed: true }) + shoulder(-8.5, -14.3),
]);

const palm = (pose: Parameters<typeof fairyHand>[0], turn = -8) => at(31, 30.3, fairyHand(pose, turn, 0.58, 3));
const nearHand = put(34.7, 41.2, 0.773);
/**
 * All hands share one size and one placing, so one pose can replace another without the wrist
 * jumping.
 */
const handPicture = (...shapes: Shapes[]) => picture(130, 120, asShown([nearHand, put(-24.3, -23.1, 0.3)], ...shapes));

const slippers = onChest(at(0, -1.5, both(slipper([light, mid, dark, edge]))));

/** The same arm on the far side, as her figure shows it. */
const farArm = (...shapes: Shapes[]) => at(-6.7, -0.1, { scale: [-0.951, 0.951] }, ...shapes);

const behindHead = onFace(form(backHair, [hair[1], hair[2], hair[2], hair[3]]));

/** What hangs at a joint, turned so far. */
const hinged = ([x, y]: Point, turn: number, ...shapes: Shapes[]) => at(x, y, { turn }, at(-x, -y, ...shapes));
const neckJoint: Point = [-2, -20];
const near: readonly Point[] = [
  [15.6, -7.3],
  [24.5, 8],
  [31, 30.3],
];
/**
 * Elbow and wrist are those of near as farArm mirrors them: the wrist (31, 30.3) comes to about
 * (-36.2, 28.7).
 */
const far: readonly Point[] = [
  [-21.5, -7],
  [-30, 7.6],
  [-36.2, 28.6],
];

/** All of her in one drawing, in a pose of the game's; what lies on her face is given. */
export function posedDuvad(pose: Pose = {}, face: Shapes = ''): string {
  // A part that the pose does not name stays unturned, so an empty pose gives the figure at rest.
  const turned = (part: string) => pose[part]?.turn ?? 0;
  // Back hair and face both go through here, since the gown is painted between them and they must
  // still move as one. The shift in y lies inside the turn, so it follows the tilt of the head.
  const onNeck = (...shapes: Shapes[]) => hinged(neckJoint, turned('head'), at(0, pose.head?.y ?? 0, ...shapes));
  const upper = (side: 'left' | 'right', [shoulder]: readonly Point[], ...shapes: Shapes[]) =>
    hinged(shoulder!, turned(`${side}Arm`), ...shapes);
  const lower = (side: 'left' | 'right', joints: readonly Point[], forearm: string, hand: string) => {
    const [arm, elbow, wrist] = [`${side}Arm`, `${side}Forearm`, `${side}Hand`].map(turned) as [number, number, number];
    // The turns in a pose are measured from upright, but nested hinges add up, so each joint turns
    // only by its difference from the one before. With arm 20, forearm 50 and hand 35, the hinges
    // turn by 20, 30 and -15.
    return upper(side, joints, hinged(joints[1]!, elbow - arm, forearm, hinged(joints[2]!, wrist - elbow, hand)));
  };
  // The order is the depth: far upper arm and back hair behind the gown, both forearms in front of
  // it. The given face is turned with the head but not passed through onFace, so it must already
  // be in the figure's measure.
  return [
    slippers,
    upper('right', far, farUpper),
    onNeck(behindHead),
    gown,
    upper('left', near, nearUpper),
    onNeck(onFace(head), face),
    lower('right', far, farArm(nearForearm), farArm(palm('dancing'))),
    lower('left', near, nearForearm, palm('dancing')),
  ].join('');
}

const crownOnHead = (width: number, height: number) =>
  picture(width, height, at(width / 2, height - 4, { scale: [0.98, 0.82] }, crown()));

/**
 * Shared by all pictures of the head, so that they sit alike in the figure.
 */
const headAt = put(-0.1, -61.1);

/**
 * _585 and _630 are drawn alike and should be changed together.
 */
export default {
  _199: picture(149, 187, asShown([headAt, put(-40, -60, 0.555)], onFace(head))),
  _585: picture(269, 271, asShown([headAt, put(-41, -37, 0.3)], onFace(head))),
  _200: picture(151, 177, asShown([put(-0.1, -58.8), put(-43, -62, 0.557)], behindHead)),
  _194: picture(200, 320, asShown([put(-4.7, 8.4, 0.773), put(-42.3, -35.5, 0.445)], gown)),
  _195: picture(59, 81, asShown([put(19.7, -2.9, 0.773), put(-12, -15, 0.444)], nearUpper)),
  _196: picture(65, 96, asShown([put(29.4, 18.1, 0.773), put(-13.8, -21.5, 0.449, [1.2, 0])], nearForearm)),
  _198: picture(95, 127, asShown([put(-25.4, -2.9, 0.735, [0, 180]), put(-12, -14, 0.3)], farUpper)),
  _197: handPicture(palm('dancing')),
  _580: handPicture(palm('overRim', 10)),
  _582: handPicture(palm('overRim')),
  Bitmap51: picture(121, 171, asShown([put(-26, 40, [0.375, 0.364])], slippers)),

  // The head that wears the crown, and the crown itself, worn and carried.
  _630: picture(269, 271, asShown([headAt, put(-41, -37, 0.3)], onFace(head))),
  Bitmap15: crownOnHead(77, 38),
  _581: anchored(422, 223, [211, 198], 0.152, at(0, 0, { scale: [0.92, 0.76] }, crown())),
} satisfies Pictures;
