// The library of symbols: builds any clip or picture by its exact name, and nothing before it is asked for.

import type { Image } from './canvas.ts';
import { Clip, type How } from './clip.ts';
import type { Display } from './display.ts';
import { isPath } from './path.ts';
import { type Plan, type Prepared, prepare, type Step, type World } from './plan.ts';
import { type Outline, Picture } from './still.ts';

/** Where pictures come from: undefined for an id that does not exist, null for one that could not be loaded. */
export type Images = (id: string) => Image | null | undefined;

type Plans = ReadonlyMap<string, Plan | (() => Plan)>;

/** A canvas says nothing about them: it stops in the middle of such a path, and takes the colour before such a colour. */
function slipsIn({ path, fill, line }: Outline): string[] {
  const colours = [fill, line].flatMap((paint) =>
    typeof paint === 'object' ? paint.stops.map(([, colour]) => colour) : (paint ?? []),
  );
  const odd = colours.filter((colour) => /^#(?!([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$)/i.test(colour));
  return [...(isPath(path) ? [] : [`path ${path}`]), ...odd.map((colour) => `colour ${colour}`)];
}

export class Symbols {
  readonly world: World;
  private readonly plans: Plans;
  private readonly images: Images;
  private readonly prepared = new Map<string, Prepared>();

  constructor(plans: Plans, images: Images, world: World) {
    this.plans = plans;
    this.images = images;
    this.world = world;
  }

  build(name: string, how?: How): Clip {
    return new Clip(name, this.planOf(name), this, how);
  }

  /** Like build, but a mere picture comes without a clip around it. */
  buildPart(name: string, how?: How): Display {
    const image = this.plans.has(name) ? undefined : this.images(name);
    return image === undefined ? this.build(name, how) : new Picture(image, name);
  }

  /** Walks through all that a symbol can show, and hands over what is a picture. Each step readies one plan more, so that
   * the symbol is built quickly afterwards. */
  *contents(name: string, seen = new Set<string>()): Generator<Image | null> {
    if (seen.has(name)) return;
    seen.add(name);
    if (!this.plans.has(name)) return yield this.images(name) ?? null;
    const { layers } = this.planOf(name);
    yield null;
    for (const { layer } of layers) if (layer.show !== undefined) yield* this.contents(layer.show, seen);
  }

  planOf(name: string): Prepared {
    let found = this.prepared.get(name);
    if (!found) {
      const plan = this.plans.get(name) ?? this.picturePlan(name);
      if (!plan)
        throw new Error(`There is no symbol or picture named ${name}. Is its file imported, or its picture drawn?`);
      try {
        found = prepare(typeof plan === 'function' ? plan() : plan);
      } catch (error) {
        throw new Error(`${name}: ${(error as Error).message}`, { cause: error });
      }
      if (this.plans.has(name) && found.layers.some(({ layer }) => layer.show === name))
        throw new Error(`${name} shows itself: the clip needs another name than the picture in it`);
      this.prepared.set(name, found);
    }
    return found;
  }

  private picturePlan(name: string): Plan | null {
    const image = this.images(name);
    if (image === undefined) return null;
    return { frames: 1, layers: [{ show: name }], ...(image && { bounds: [0, 0, image.width, image.height] }) };
  }

  /** Every mistake that a plan can make about others, in words that name both. */
  faults(): string[] {
    const faults: string[] = [];
    for (const name of this.plans.keys()) {
      try {
        const { frames, rounds, byTurns, labels, scripts, layers } = this.planOf(name);
        const later = (byTurns.count * rounds - 1) * frames;
        // A movement may lead to the frame after the last, which is the first one of the next round.
        const moves = layers.flatMap(({ steps }) => steps.map(({ frame }) => frame - 1 - later));
        const last = Math.max(...Object.values(labels), ...scripts.keys(), ...moves);
        if (last >= frames) faults.push(`${name} is over after ${frames} frames, but something is told for later ones`);
        for (const { layer, steps } of layers) faults.push(...this.faultsOf(name, layer.show, steps));
        const drawn = layers.flatMap(({ steps }) => steps.flatMap(({ draw }) => draw ?? []));
        const masks = layers.flatMap(({ layer: { mask } }) =>
          typeof mask === 'string' ? mask : Object.values(mask ?? {}),
        );
        const outlines = new Set([...drawn, ...masks.map((path) => ({ path: path ?? '' }))]);
        for (const slip of [...outlines].flatMap(slipsIn)) faults.push(`${name} has a slip in the ${slip}`);
      } catch (error) {
        faults.push((error as Error).message);
      }
    }
    // Whatever shows a faulty clip comes upon the same fault.
    return [...new Set(faults)];
  }

  private faultsOf(name: string, show: string | undefined, steps: readonly Step[]): string[] {
    if (!show) return [];
    if (!this.plans.has(show)) {
      return this.images(show) === undefined ? [`${name} shows ${show}, but there is no such symbol or picture`] : [];
    }
    // What has one frame only always shows that.
    const { frames } = this.planOf(show);
    const missing = steps.find(({ mode, start }) => mode === 'single' && frames > 1 && start >= frames);
    return missing ? [`${name} shows frame ${missing.start} of ${show}, which has only ${frames}`] : [];
  }
}
