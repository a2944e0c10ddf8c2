// How fairies wait: each feeling is a posture of her own, held for as long as it lasts, with one breath in it that goes round
// and round. Whoever rests has a second posture for as long as she is subdued, beside somebody sad: that of one who worries.
//
//   const waits = waiting(dazoz, dazozs);
//   clip(dazozRests, waits({ eyes: 'laylaeyewatch' }));
//   clip(dazozWorries, waits({ does: 'worries', eyes: 'laylaeye_tence', mouth: sad }));
import { turnedBy } from '../../../kit/matrix.ts';
import type { Layer, Plan } from '../../../kit/plan.ts';
import type { Act, Pose } from '../act.ts';
import { heldAs } from '../act-moves.ts';
import { type Build, type Part, still } from '../figure.ts';
import { isOfForearm } from '../limbs.ts';
import { pose, resting, sway } from '../rig.ts';
import type { Manner } from './acts.ts';

/** The same figure with her hands before all else: before her face, or in front of her chest. */
export const handsFirst = (build: Build): Build => {
  const parts = Object.entries(build);
  return Object.fromEntries([
    ...parts.filter(([name]) => isOfForearm(name)),
    ...parts.filter(([name]) => !isOfForearm(name)),
  ]);
};

/** On the ground she leans from her feet up, so a third as far; and they stand flat. */
export function grounded({ body: { y = 0, joint } = {} }: Build, { height: { body, ...height }, ...act }: Act): Act {
  if (!body) return { ...act, height };
  const lean = (body.turn ?? 0) / 3;
  if (!joint) return { ...act, height: { ...height, body: { ...body, turn: lean } } };
  const { turn, ...stays } = body;
  const above = y - joint[1];
  const to = turnedBy({ x: 0, y: above }, lean);
  const leans = { skewX: lean, x: to.x, y: (body.y ?? 0) + to.y - above };
  return { ...act, height: { ...height, body: { ...stays, ...leans } } };
}

interface Held {
  /** If she does more than rest, as is her manner. */
  does?: Act | Exclude<keyof Manner, 'waits' | 'rocks'> | 'sobs';
  /** What she does otherwise here: friends may stand close. */
  but?: Pose;
  eyes?: string;
  /** A number is a frame of her own mouth. */
  mouth?: number | Part;
  looks?: Readonly<Record<string, Part>>;
  /** How long a breath takes, and what moves with it, if not what always does. */
  ticks?: number;
  moved?: Pose;
}
type Waiting = Held & Omit<Plan, 'layers'>;

/** Sobbing is worry with her head hung. */
const bowed = ({ height: { head, body, ...height }, ...act }: Act): Act => ({
  ...act,
  height: { ...height, head: { ...head, y: (head?.y ?? 0) + 9 }, body: { ...body, y: (body?.y ?? 0) + 3 } },
});

/** She sighs; or her shoulders heave. */
const sighs: Pose = { head: { turn: 2.5, y: -1 }, body: { y: -0.4 } };
const heaves: Pose = { head: { turn: 4, x: 1, y: -3 }, body: { y: -2 }, wings: { y: -2 } };

function handsIn({ hands }: Act): Record<string, Part> {
  if (hands === undefined) return {};
  const [right, left] = typeof hands === 'number' ? [hands, hands] : hands;
  return { rightHand: still(right), leftHand: still(left) };
}

function held(
  build: Build,
  hers: Manner,
  { does = 'rests', but, eyes, mouth, looks, ticks = 24, moved }: Held,
): Layer[] {
  const manner = does === 'sobs' ? bowed(hers.worries) : typeof does === 'string' ? hers[does] : does;
  const act = { ...manner, height: { ...manner.height, ...but } };
  const breaths: Partial<Record<string, Pose>> = { worries: sighs, sobs: heaves, laughs: hers.rocks };
  const breath = moved ?? breaths[String(does)] ?? hers.waits;
  const moves = Object.fromEntries(Object.entries(breath).filter(([part]) => build[part]));
  const half = Math.floor(ticks / 2);
  return pose(
    resting(build, heldAs(build, grounded(build, act))),
    {
      ...(build.leftHand && handsIn(act)),
      ...(eyes && { eyes: { show: eyes } }),
      ...(mouth !== undefined && { mouth: typeof mouth === 'number' ? still(mouth) : mouth }),
      ...looks,
    },
    sway(half, ticks, moves),
    // What hangs behind her head follows late, and swings farther.
    ...(build.backHair
      ? [sway(half + Math.ceil(ticks / 8), ticks, { backHair: { turn: 1.5 * (breath.head?.turn ?? 0) } })]
      : []),
  );
}

/** `laughing` is what she looks like when she laughs. */
export const waiting =
  (build: Build, hers: Manner, laughing: Held = {}) =>
  (waiting: Waiting) =>
  (): Plan => {
    const look = { ...(waiting.does === 'laughs' && laughing), ...waiting };
    const { does = 'rests', but, eyes, mouth, looks, ticks, moved, ...plan } = look;
    const layers = held(build, hers, look);
    if (does !== 'rests' || moved) return { ...plan, layers };
    const quiet = held(build, hers, { does: 'worries', eyes, mouth, looks, ticks });
    return {
      ...plan,
      layers: [
        ...layers.map((layer) => ({ ...layer, subdued: false })),
        ...quiet.map((layer) => ({ ...layer, subdued: true })),
      ],
    };
  };
