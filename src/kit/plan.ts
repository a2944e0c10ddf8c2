// How a clip is written down. A plan names its frames, labels, layers (front to back) and frame scripts:
//
//   {
//     frames: 24,
//     labels: { wave: 12 },
//     layers: [
//       { name: 'hand', show: 'paw', x: 40, y: 12, keys: { 11: { turn: 8 }, 23: { turn: 0 } } },
//       { show: '_148', x: 30, scale: 0.3 },
//     ],
//     scripts: { 23: (me, game) => game.waved() },
//   }
//
// What a layer says itself holds from frame 0. A key says what is different from its frame on; what it does not name
// stays as it was. Numbers move evenly from key to key; everything else changes on the frame of its key.

import type { Clip } from './clip.ts';
import type { Note } from './display.ts';
import type { Glow } from './kept.ts';
import type { Bounds } from './matrix.ts';
import type { Outline, Writing } from './still.ts';

/** What frame scripts are handed. The kit knows no game: whoever uses it says what belongs here. */
// biome-ignore lint/suspicious/noEmptyInterface: filled in by the game
export interface World {}

export type Script = (me: Clip, game: World) => void;

/** own: plays by itself, scripts included. single: shows its start frame. synched: its start frame plus the frames
 * that have passed since its parent's current key. The last two run no scripts and cannot be sent anywhere. */
export type Mode = 'own' | 'single' | 'synched';

export interface Numbers {
  x?: number;
  y?: number;
  /** Both scales at once. */
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  turn?: number;
  skewX?: number;
  skewY?: number;
  pivotX?: number;
  pivotY?: number;
  /** By how much its lower edge is spread, like the hem of a skirt; see `flaresFrom`. */
  flare?: number;
  opacity?: number;
}

export interface Changes {
  mode?: Mode;
  /** A key that only moves a synched clip has to say how far that is by then, or it begins again. */
  start?: number;
  /** Whether a synched clip begins again after its last frame; else it holds it. */
  loop?: boolean;
  on?: boolean;
  /** Counted like the layers, front to back: 2.5 lies between the third and the fourth. */
  order?: number;
  draw?: readonly Outline[];
}

export interface Key extends Numbers, Changes {
  /** How the movement that ends at this key is spread: −1 starts slowly, 1 ends slowly. */
  ease?: number;
  /** Nothing moves towards this key; all of it changes at once. */
  jump?: boolean;
}

/** An outline that clips a layer and is never drawn; by frame where it changes. null clips nothing, '' everything. */
export type Mask = string | Readonly<Record<number, string | null>>;

export interface Layer extends Numbers, Changes {
  /** Under this name its clip can be reached. */
  name?: string;
  /** Which part of a figure it is. */
  role?: string;
  /** Which other part of the figure carries it. */
  carrier?: string;
  note?: Note;
  /** The symbol it shows; or else an outline to `draw`, or some `text`. */
  show?: string;
  text?: Writing;
  /** First and last frame on which it is there. */
  from?: number;
  to?: number;
  keys?: Readonly<Record<number, Key>>;
  mask?: Mask;
  glow?: Glow;
  brightness?: number;
  /** Kept as a picture. With a number of pixels to a point, it need not be drawn anew while a view comes closer. */
  cached?: boolean | number;
  /** What lies above that line, in its own points, is never spread. */
  flaresFrom?: number;
  /** It is there only while its clip is `subdued`, or only while that is not. */
  subdued?: boolean;
  /** Takes no press, nor does anything in it. */
  closed?: boolean;
  /** Its middle, not its corner, lies at its place. */
  centred?: boolean;
}

export interface Plan {
  /** As many as keys, labels and scripts need, if not told. */
  frames?: number;
  /** What its layers do may take longer than its frames: they go on for so many rounds. */
  rounds?: number;
  /** There may be several such things, told one after the other. They come by turns, the next one also when the clip is brought on
   * anew. While the clip is `subdued`, the first ones, which are `lively`, are left out. */
  byTurns?: { count: number; lively?: number };
  labels?: Readonly<Record<string, number>>;
  layers?: readonly Layer[];
  /** By frame number or label. */
  scripts?: Readonly<Record<string | number, Script>>;
  /** A size that is published with its name. New clips need none. */
  bounds?: Bounds;
  /** Presses on its children report the clip itself. */
  whole?: boolean;
  /** Its children are figures of one character: whoever comes on begins where the parts of the last one are, and is where
   * she belongs after so many ticks, or four. */
  flows?: boolean | number;
}

/** Runs one script after the other. */
export const inTurn = (first: Script | undefined, second: Script): Script =>
  first
    ? (me, game) => {
        first(me, game);
        second(me, game);
      }
    : second;

/** Spreads a movement: `part` is the share of the time that has passed. */
export const eased = (part: number, ease: number) =>
  ease >= 0 ? part * (1 + ease * (1 - part)) : part * (1 + ease - ease * part);

// What follows turns a plan into something that plays fast. It happens once a plan, when its symbol is first built.

const properties = [
  'x',
  'y',
  'scaleX',
  'scaleY',
  'turn',
  'skewX',
  'skewY',
  'pivotX',
  'pivotY',
  'flare',
  'opacity',
] as const satisfies (keyof Numbers)[];
type Property = (typeof properties)[number];

interface Track {
  property: Property;
  /** One value a key. */
  values: number[];
}

export interface Step extends Required<Omit<Changes, 'draw'>> {
  frame: number;
  ease: number;
  jump: boolean;
  draw: readonly Outline[] | null;
}

export interface PreparedLayer {
  layer: Omit<Layer, 'keys'>;
  /** Where it stands from the start; only what its keys change is written again later. */
  rest: Record<Property, number>;
  steps: Step[];
  moving: Track[];
}

export interface Prepared {
  frames: number;
  rounds: number;
  byTurns: NonNullable<Plan['byTurns']>;
  labels: Readonly<Record<string, number>>;
  /** Labels in the order of their frames. */
  marks: [string, number][];
  layers: PreparedLayer[];
  scripts: Map<number, Script>;
  bounds: Bounds | null;
  whole: boolean;
  flows: number;
}

const resting: Record<Property, number> = {
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  turn: 0,
  skewX: 0,
  skewY: 0,
  pivotX: 0,
  pivotY: 0,
  flare: 0,
  opacity: 1,
};

const stated = (numbers: Numbers, property: Property): number | undefined =>
  numbers[property] ?? (property === 'scaleX' || property === 'scaleY' ? numbers.scale : undefined);

function prepareLayer({ keys: told, ...layer }: Layer, order: number): PreparedLayer {
  const keys: Record<number, Key> = { 0: {}, ...told };
  if (layer.from) {
    keys[0] = { ...keys[0], on: false };
    keys[layer.from] = { on: true, ...keys[layer.from] };
  }
  if (layer.to !== undefined) keys[layer.to + 1] = { on: false, ...keys[layer.to + 1] };
  const frames = Object.keys(keys).map(Number);
  const rest = { ...resting };
  for (const property of properties) {
    rest[property] = stated(keys[0]!, property) ?? stated(layer, property) ?? resting[property];
  }
  const moving: Track[] = [];
  for (const property of properties) {
    let value = rest[property];
    const values = frames.map((frame) => {
      value = stated(keys[frame]!, property) ?? value;
      return value;
    });
    if (values.some((other) => other !== rest[property])) moving.push({ property, values });
  }
  const { mode = 'own', start = 0, loop = true, on = true, draw = null } = layer;
  let now = { mode, start, loop, on, order: layer.order ?? order, draw };
  const steps = frames.map((frame): Step => {
    const { ease = 0, jump = false, ...key } = keys[frame]!;
    now = {
      mode: key.mode ?? now.mode,
      start: key.start ?? now.start,
      loop: key.loop ?? now.loop,
      on: key.on ?? now.on,
      order: key.order ?? now.order,
      draw: key.draw ?? now.draw,
    };
    return { frame, ease, jump, ...now };
  });
  return { layer, rest, steps, moving };
}

export function prepare(plan: Plan): Prepared {
  const { labels = {}, layers = [], scripts = {}, bounds = null, whole = false, flows = false } = plan;
  const { rounds = 1, byTurns = { count: 1 } } = plan;
  const scripted = new Map<number, Script>();
  for (const [at, script] of Object.entries(scripts)) {
    const frame = labels[at] ?? Number(at);
    if (Number.isNaN(frame)) throw new Error(`there is a script at "${at}", but no such label`);
    scripted.set(frame, inTurn(scripted.get(frame), script));
  }
  const lastTold = () => Math.max(0, ...Object.values(labels), ...scripted.keys(), ...layers.flatMap(framesOf));
  return {
    frames: plan.frames ?? lastTold() + 1,
    rounds,
    byTurns,
    labels,
    marks: Object.entries(labels).sort((one, other) => one[1] - other[1]),
    layers: layers.map(prepareLayer),
    scripts: scripted,
    bounds,
    whole,
    flows: flows === true ? 4 : Number(flows),
  };
}

const framesOf = ({ from = 0, to = 0, keys = {} }: Layer) => [from, to, ...Object.keys(keys).map(Number)];
