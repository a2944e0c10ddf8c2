// All of Tivvy in her ballet dress as she turns about herself: half to the side, half away, and from behind. Her origin lies
// at her chest, as in her front view (ballerina.ts), and she is as tall.
import { fill, form, line, type Point, shine } from '../drawing.ts';
import { dresses, gold, shoes, skin, tivvy } from '../palette.ts';
import { at, both, inside, mirrored } from '../places.ts';
import { babyMouth } from './baby-mouths.ts';
import { foot, limb, slipper, trunk } from './body.ts';
import { bow } from './dress.ts';
import { babyIris, eye, pupil } from './eyes.ts';
import { balletDress } from './gowns.ts';
import { beads, bunch, strands } from './hair.ts';
import { hand, handPoses } from './hands.ts';
import {
  bunchOnBead,
  ear,
  face,
  outline as faceOutline,
  farBlush,
  hair as hairAside,
  head as headAside,
  turnedBack,
  turnedBody,
  turnedFeature,
} from './turned.ts';

const [pink] = dresses as [(typeof dresses)[number]];
const { hair, gloss } = tivvy;
const lash = hair[3];
const ribbonBead = form('M-8.5 0a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0z', beads);

/** Parted down the middle and combed into the two bunches, which hang a little closer to her neck. */
function backOfHead(): string {
  // Its top lies at -114, that of the turned heads at -134. `fromBehind` evens this out: -81.5 -
  // 114 * 0.966 and -62 - 134 * 0.966 both give about -191.5, so her height stays the same as she
  // turns.
  const crown =
    'M0-114C46-114 78-92 88-48C98-12 92 34 72 62C58 84 30 96 0 96C-30 96-58 84-72 62C-92 34-98-12-88-48C-78-92-46-114 0-114z';
  const ear = 'M-75 37C-86 31-92.5 40-91.8 54C-91 68-86 80-78 80C-73 80-70 76-70 70z';
  // Bunches and ears come first, so the crown hides where they join the head; the beads come last,
  // to sit on top of the hair.
  return [
    both(at(0, 0, { scale: [0.96, 1] }, bunch(hair, gloss)), form(ear, skin)),
    form(crown, hair),
    inside(crown, [
      line('M1-114C-3-70 3-20 0 30C-1 56 1 80 0 97', hair[3], 2.2, 0.8),
      both(
        strands(
          'M-3-92C-34-88-64-72-84-48M-3-60C-34-60-62-52-86-44M-2-24C-30-24-62-30-86-40M-2 14C-30 8-62-12-84-36M-2 50C-34 44-66 14-82-28M-8 82C-44 70-74 34-80-16',
          hair,
          1.6,
        ),
        shine('M-60-62C-50-82-32-92-12-94', 7, 0.55, gloss),
      ),
    ]),
    both(at(-84, -45, ribbonBead, shine('M-4-2q1-3 4-4', 2.2, 0.8))),
  ].join('');
}

/**
 * Placed at y 213, its upper edge lies at 208 to 210, above the leg's end at 211, so it must be
 * drawn after the leg to cover that end.
 */
const heel = form(
  'M-8.6-5C-10 2-13.5 9-13 17C-12.4 24-7 27 0 27C7 27 12.4 24 13 17C13.5 9 10 2 8.6-5Q0-1-8.6-5z',
  shoes[0]!,
);

/**
 * The lower leg comes second and starts a little larger than the thigh ends, 12.3 against 11.5, so
 * that it covers the joint.
 */
const legFromBehind = (hip: number, knee: number, ankle: number) =>
  [
    limb([hip, 126, 15], [knee, 168, 11.5], { closed: true }),
    limb([knee, 168, 12.3], [ankle, 211, 7.5], { bulge: 2.4 }),
    at(ankle, 213, heel, shine('M-6 14q1 5 5 7', 2.4, 0.55)),
  ].join('');

/**
 * The hand comes first, so that the wrist, ending at (-58, 112), covers its top edge at y 111.
 */
const armFromBehind =
  form('M-63 111C-67 118-68 128-62 132C-56 135-50 130-51 122C-51 117-52 113-53 111z', skin) +
  limb([-35, 33, 8.5], [-61, 66, 7.2], { closed: true }) +
  limb([-61, 66, 7.5], [-58, 112, 5.5], { bulge: 1.9 });

const dressFromBehind = () => balletDress() + at(0, 26, { scale: 1.35 }, bow(pink.trim, gold));

export const fromBehind = () =>
  [
    both(legFromBehind(-22, -27, -30), armFromBehind),
    at(0, 20, trunk()),
    at(0, 64.4, dressFromBehind()),
    at(0, -81.5, { scale: 0.966 }, backOfHead()),
  ].join('');

// Half turned, she looks to the left of the screen.

const legAside = (hip: number, ankle: number, turn: number) =>
  [
    limb([hip, 128, 14], [(hip + ankle) / 2 - 1, 168, 11], { closed: true }),
    limb([(hip + ankle) / 2 - 1, 168, 11.8], [ankle, 211, 7.4], { bulge: 2.4 }),
    at(ankle, 211, { turn }, foot(), slipper(shoes[0]!)),
  ].join('');

/**
 * `legAside` puts the knee one unit left of halfway, so it bends the way she looks: -15 and -21
 * give -19. The near leg comes second, over the other.
 */
const legsAside = legAside(-15, -21, 30) + legAside(14, 13, 26);

/** Lifted a little, as the turn lifts them. */
const armAside = (shoulder: Point, elbow: Point, wrist: Point, palm: string) =>
  limb([...shoulder, 8.2], [...elbow, 7], { closed: true }) +
  limb([...elbow, 7.3], [...wrist, 5.4], { bulge: 1.9 }) +
  palm;

const openHand = (x: number, y: number, turn: number) => at(x, y, { turn }, hand(handPoses.dancing));

/**
 * The far pupil sits inside the narrowed group and shrinks with its eye. The near one is placed by
 * itself, because the negative scale that flips its eye would flip the pupil too.
 */
const eyesAside = [
  at(-48, 14, { scale: [0.74, 1] }, eye('open', lash), at(0, 0, { scale: babyIris }, pupil(tivvy.iris))),
  at(14, 13, { scale: [-0.97, 1] }, eye('open', lash)),
  at(14, 13, { scale: babyIris }, pupil(tivvy.iris)),
  line('M-58-26Q-49-32-40-28M2-29Q14-35 26-27', lash, 2.8),
].join('');

/**
 * The far arm goes under the trunk, the near one over it, and the dress over both. A hand must be
 * placed where its wrist ends; `mirrored` takes (92, 92) to (-92, 92). `turnedBody` narrows the
 * front view unevenly: x -50 becomes -29, x 50 becomes 47.5. The eyes follow the hair, so no lock
 * covers them.
 */
export const halfAside = () =>
  [
    armAside([-30, 32], [-66, 58], [-92, 92], mirrored(openHand(92, 92, -22))),
    legsAside,
    at(-4, 20, turnedBody(trunk())),
    armAside([24, 36], [50, 68], [80, 98], openHand(80, 98, -30)),
    at(-4, 64.4, turnedBody(balletDress())),
    at(-14, -62, { scale: 0.966 }, headAside(), hairAside(), at(-26, 54, turnedFeature(babyMouth('smile'))), eyesAside),
  ].join('');

// Half turned away, she looks past the left edge of the screen: hair, one ear, and the cheek that still shows beyond it.

function headAway(): string {
  // Serves as the shadow on the cheek, as the hair itself and as the cut for the parting.
  const combed =
    'M-76-4C-86-2-91-8-91-20C-94-74-62-134 8-134C68-134 102-96 101-44C101 8 92 52 66 76C46 94 2 96-20 84C-30 66-36 48-40 32C-46 14-56 0-76-4z';
  // The right bunch goes behind the head, the left one on top. The ear must follow the hair:
  // mirrored and moved by 36, its 59 to 88 across becomes about -52 to -23, where hair meets
  // cheek.
  return [
    at(84, -60, { scale: [-0.74, 0.94] }, bunchOnBead()),
    face(farBlush),
    inside(faceOutline, at(-2, 5, fill(combed, skin[3], 0.3))),
    form(combed, hair),
    inside(combed, line('M26-134C44-90 54-30 50 20C48 50 42 74 34 92', hair[3], 2.2, 0.8)),
    strands(
      'M22-126C-14-122-44-92-56-58M38-92C4-92-34-76-54-52M48-48C14-50-26-52-52-46M52-4C20-6-24-22-52-42M48 40C18 34-16 8-44-30M38 78C12 62-12 34-32-4M32-128C62-112 82-80 88-54M52-60C66-62 80-58 92-48M52 6C66 0 82-14 94-32',
      hair,
    ),
    shine('M-66-84C-52-106-30-118-6-121', 7, 0.55, gloss),
    at(36, 6, mirrored(ear)),
    at(-54, -46, bunchOnBead()),
  ].join('');
}

const footAway = (x: number) =>
  at(x, 213, form('M-4 6C-14 8-22 14-21 21C-20 27-10 27-2 24z', shoes[0]!), heel, shine('M-6 14q1 5 5 7', 2.4, 0.55));

const legAway = (hip: number, ankle: number) =>
  limb([hip, 126, 14], [(hip + ankle) / 2, 168, 11], { closed: true }) +
  limb([(hip + ankle) / 2, 168, 11.8], [ankle, 211, 7.4], { bulge: 2.4 }) +
  footAway(ankle);

/**
 * Here the right side leads away, so its arm and leg come first and the left ones lie over them;
 * `turnedBack` narrows the right half to 0.58.
 */
export const halfAway = () =>
  [
    armAside([32, 32], [62, 60], [88, 92], openHand(88, 92, -36)),
    legAway(15, 20),
    legAway(-13, -12),
    at(4, 20, turnedBack(trunk())),
    armAside([-26, 36], [-54, 66], [-84, 94], mirrored(openHand(84, 94, -34))),
    at(4, 64.4, turnedBack(dressFromBehind())),
    at(6, -62, { scale: 0.966 }, headAway()),
  ].join('');
