// How Tivvy's eyes are put together, bare or made up, from the front and from the side:
//
//   clip('Eyefrontblinkgrandapa', eyes({ gaze: [-0.6, -6.5] }));   // looks up
//
// All pairs that many clips show stand in pairs-of-eyes.ts.

import type { Layer, Plan } from '../../kit/plan.ts';
import { iris } from '../art/tivvy.ts';
import { cut, type Eye, eyeIn, type Gaze, inTurn, type Piece, type Pieces, type Socket, withLids } from './eyes.ts';

/** What can be seen of the eyeball, in the head's points: it is drawn so, and the pupil is cut to it. */
export const openings = {
  open: 'M-21 1.5C-21-9.5-12-14.8 0-14.8C12-14.8 20.5-9.5 20.5 .5C20.5 11.5 12 17.8 0 17.8C-12 17.8-21 11.5-21 1.5z',
  half: 'M-20.4 7.6C-16.6-.8-9.4-5 0-5C9.4-5 16.4-1.2 19.8 5.4C17.8 13.4 10.6 17.8 0 17.8C-10.8 17.8-18.4 13.6-20.4 7.6z',
  wide: 'M-22 .4C-22-12.6-13-19.6 0-19.6C13-19.6 21.5-12.6 21.5 0C21.5 12.4 13 19 0 19C-13 19-22 12.4-22 .4z',
};
/** A face from the front shows its eyes 1.387 times as large, and its head 0.966 times. */
export const headPoint = 0.966 / 1.387;
export const inHead = (path: string) => cut({ x: 0, y: 0, across: headPoint, down: headPoint }, path);
/** A picture that was drawn in the head's points. */
export const drawn = { centred: true, scale: 0.4 * headPoint };

export type Sockets = readonly Socket[];
export const front: Sockets = [
  { x: -28.2, y: 9.1 },
  { x: 21.9, y: 9, across: -1 },
];
/** Of a head that is turned to the left of the screen. */
export const aside: Sockets = [
  { x: -28.7, y: 16.3, across: 1.12, down: 1.51 },
  { x: 36.3, y: 15.9, across: -1.47, down: 1.51 },
];

/** Where her face slides over her head, her nose goes with her eyes; so it is a part of them. */
export const nose: Layer = { ...drawn, show: 'noseFront', x: -3.1, y: 21.6 };

/** 0 is her right eye, on the left of the screen. */
export type Side = 0 | 1;
export const bothEyes = (eye: (side: Side) => Eye, gaze: Gaze = {}, sockets = front): Layer[] => [
  ...sockets.flatMap((socket) => eyeIn(socket, eye((socket.across ?? 1) < 0 ? 1 : 0), gaze)),
  ...(sockets === front ? [nose] : []),
];

/** It wells up under the eye, rolls over her cheek and falls; the left one comes later. */
export const rollingTear = (side: Side) => ({
  show: side ? 'tearRollsLater' : 'tearRolls',
  x: -8.4,
  y: 15.9,
  scale: headPoint,
});

const brows = {
  calm: { show: 'Symbol__G5', x: -0.9, y: -31 },
  worried: { show: 'Symbol1', x: -1.6, y: -28 },
  tense: { show: 'Symbol18', x: -1.6, y: -28.2 },
};

export interface Look extends Gaze {
  brow?: keyof typeof brows;
  /** How far her brows are down all the time. */
  frowns?: number;
  tears?: boolean;
}
/** The lower lid goes along with a look up, or much white would show: a stare. */
const liftedLid = ({ gaze = [0, 0] }: Gaze, size = 1): Piece => ({
  ...drawn,
  scale: drawn.scale * size,
  show: 'liftedLid',
  lids: 'open',
  note: { lid: { looking: 'up', shows: [0.4, 0.7] } },
  opacity: gaze[1] <= -3 ? 1 : 0,
});

/** What is about an eye that looks like that. */
const faceOf = (
  { brow = 'calm', frowns = 0, tears }: Look,
  side: Side,
): Pick<Eye, 'brow' | 'mood'> & { over: Pieces } => ({
  // Whoever frowns has made up her mind.
  mood: frowns ? 'own' : brow === 'calm' ? 'calm' : 'sad',
  brow: { ...brows[brow], y: brows[brow].y + frowns },
  over: [tears && rollingTear(side), tears && { show: 'QDteardrop_1', x: 1, y: 11.4, scale: 0.57 }],
});

/** So far into a look down, another upper lid takes over. Never are both half seen: that would be a bruise. */
const [comesDown, atOnce] = [0.6, 1e-6];

/** Eyes without make-up. */
export function eyes(look: Look = {}, sockets = front): Plan {
  const { frames = 40, blink = { 5: 'half', 6: 'shut', 8: 'open' }, gaze = [0, 0], brow = 'calm', tears } = look;
  const lid = { x: -4.8, y: -8.6 };
  const looksDown = gaze[1] >= 3 ? 1 : 0;
  const eye = (side: Side): Eye => {
    const { over, ...about } = faceOf(look, side);
    return {
      ...about,
      over: [...over, liftedLid(look)],
      pupil: { show: iris, opening: { open: inHead(openings.open), half: inHead(openings.half) } },
      under: [
        // The upper lid goes along with a look down.
        {
          ...lid,
          show: 'eyeDown',
          lids: 'open',
          note: { lid: { looking: 'down', shows: [comesDown, comesDown + atOnce] } },
          opacity: looksDown,
        },
        ...inTurn({
          open: {
            ...lid,
            show: 'Symbol__G1',
            note: { lid: { looking: 'down', shows: [comesDown + atOnce, comesDown] } },
            opacity: 1 - looksDown,
          },
          half: { ...lid, show: 'Symbol__G2' },
          shut: { ...lid, show: 'Symbol__G3' },
        }),
      ],
    };
  };
  const [top, height] = brow === 'calm' ? [-24.9, 47.8] : [-23.9, 46.8];
  return {
    frames,
    ...(sockets === front && { bounds: [-54.1, top, 102, tears ? 50.3 : height] }),
    layers: bothEyes(eye, { ...look, blink }, sockets),
  };
}

// With make-up: all that she wears lies on the bare eyeball

/** About its middle. */
export const onEye: Piece = { x: -0.2, y: -0.4, scale: 0.8 };
/** Lids reach around it. */
export const onLid: Piece = { ...onEye, scale: 0.86 };

/** How far the upper lid comes down with a look down. */
const lowers = 3.6;
const lowered = { note: { lid: { looking: 'down', moves: lowers } } } as const;

/** How much of the eye shadow above an eye is left while its lid takes the colour down. */
const tint = { open: 1, half: 1, shut: 0.3 };

/** The eye shadow around an eye that blinks so. */
export const shadowAround = (side: Side, gaze: Gaze = {}, name = `shadow2${'RL'[side]}`): Piece => ({
  ...lowered,
  name,
  show: side ? 'eyeshadow1' : 'eyeshadow2',
  x: -0.3,
  y: -5.6,
  keys: withLids(gaze, (lids) => ({ jump: true, opacity: tint[lids] })),
});

/** Clips that blink in step with the eye. */
type Worn = readonly [lashes: string, liner: string, shadow: string];

interface MadeUp extends Partial<Omit<Eye, 'pupil'>> {
  worn?: Worn;
  pupil?: Layer;
  wide?: boolean;
}
export function madeUp(
  side: Side,
  { worn, wide, pupil, over = [], under = [shadowAround(side)], ...eye }: MadeUp,
): Eye {
  const [own, mode] = ['RL'[side], 'synched'] as const;
  return {
    brow: brows.calm,
    ...eye,
    over: [
      ...over,
      liftedLid({}, wide ? 1.1 : 1),
      worn && { ...onEye, ...lowered, mode, name: `eyeLid${own}`, show: worn[0] },
      worn && { ...onEye, ...lowered, mode, name: `Eyeliner${own}`, show: worn[1] },
      worn && { ...onLid, mode, show: worn[2] },
      // Between the lashes and their old place, a look down shows the lid.
      worn && {
        ...onLid,
        y: (wide ? -3.8 : -0.4) - lowers,
        show: 'eyes01',
        lids: 'open',
        note: { lid: { looking: 'down', shows: [0, 0.05], moves: lowers } },
        opacity: 0,
      },
      { show: 'Bitmap307', centred: true, y: 13.8, scaleX: 0.33, scaleY: 0.423 },
    ],
    // Wide eyes narrow as they blink.
    pupil: {
      show: iris,
      ...pupil,
      opening: { open: inHead(openings[wide ? 'wide' : 'open']), half: inHead(openings.open) },
    },
    under: [
      wide && { ...drawn, show: 'ballWide', lids: 'open' },
      { show: 'Bitmap308', centred: true, x: -0.2, scaleX: 0.33, scaleY: 0.341 },
      ...under,
    ],
  };
}

export interface MadeUpLook extends Look {
  worn: Worn;
  /** If her right eye wears other clips. */
  wornRight?: Worn;
}
export const madeUpEyes = ({ worn, wornRight = worn, ...look }: MadeUpLook): Plan => ({
  frames: look.frames ?? 40,
  // All else begins anew with each blink, and finds its shade.
  scripts: {
    0: (me, game) => {
      for (const shadow of ['shadow2L', 'shadow2R']) me.part(shadow).stopAt(game.currentEyeShadow || 'EyeShadow0');
    },
  },
  layers: bothEyes(
    (side) => madeUp(side, { ...faceOf(look, side), worn: side ? worn : wornRight, under: [shadowAround(side, look)] }),
    look,
  ),
});
