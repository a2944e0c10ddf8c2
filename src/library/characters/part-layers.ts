// A part may show several symbols in its time. Each of them becomes a layer of the clip, which is there while it is shown:
//
//   { show: 'A', shows: { 5: 'B', 9: null } }      makes two, A on frames 0 to 4 and B on 5 to 8

import type { Key, Layer, Numbers } from '../../kit/plan.ts';
import { type Part, type Showing, showing } from './figure.ts';
import type { Place } from './motion.ts';

/** `keysWith` gives the places that the part passes, at least those on some frames. */
export function layersOf(part: Part, keysWith: (frames: readonly number[]) => Map<number, Place>): Layer[] {
  const { rides, joint, grows, raised, raisedShow, stretched, sizes, behind, twinOf, shows, from, to, ...layer } = part;
  const spans = spansOf(part);
  let places = keysWith(spans.map((span) => span.from));
  if (places.size === 0 && spans.length === 1) {
    return [sizes ? { ...layer, ...grown(layer, sizes[layer.start ?? 0]) } : layer];
  }
  const last = Math.max(...places.keys());
  const swells = sizes ? spans.slice(1).flatMap(({ from }) => [from - swelling, from, from + swelling]) : [];
  if (places.size && swells.length) places = keysWith(swells.filter((frame) => frame > 0 && frame <= last));
  if (layer.keys) throw new Error(`${layer.show} has keys of its own, so a pose cannot move or change it`);
  const frames = [...new Set([...places.keys(), ...spans.map((span) => span.from)])].sort((one, other) => one - other);
  const symbols = [...new Set(spans.flatMap(({ shown }) => (shown ? [shown.show] : [])))];
  return symbols.map((show) => {
    const keys: Record<number, Key> = {};
    let name: string | undefined;
    let was = true;
    for (const frame of frames) {
      const span = spans.findLast((at) => at.from <= frame)!;
      const on = span.shown?.show === show;
      if (on) {
        const { mode = 'own', start = 0, loop = true } = span.shown!;
        name ??= span.shown!.name;
        // A clip in step counts from its latest key.
        keys[frame] = { on, mode, loop, start: mode === 'synched' ? start + frame - span.from : start };
      } else if (was) keys[frame] = { on };
      if (on || was) Object.assign(keys[frame]!, places.get(frame));
      if (on && sizes)
        Object.assign(
          keys[frame]!,
          grown(places.get(frame) ?? layer, leastAt(frame, spans, sizes, places.size ? swelling : 0)),
        );
      was = on;
    }
    return { ...layer, show, name, keys };
  });
}

/** So many frames before and after it shows something else, it grows or shrinks to the size of that, if it moves at all. */
const swelling = 2;

function leastAt(frame: number, spans: readonly Span[], sizes: NonNullable<Part['sizes']>, by: number): number {
  const sizeOf = (span: Span) => sizes[span.shown?.start ?? 0] ?? 1;
  const now = spans.findLastIndex((span) => span.from <= frame);
  const next = spans.findIndex(({ from }, index) => index > 0 && Math.abs(frame - from) < by);
  if (next < 0 || !spans[next]!.shown || !spans[next - 1]!.shown) return sizeOf(spans[now]!);
  const [before, after] = [sizeOf(spans[next - 1]!), sizeOf(spans[next]!)];
  return before + ((after - before) * (frame - spans[next]!.from + by)) / (2 * by);
}

/** At least that large, in whatever proportions it has. */
function grown({ scale = 1, scaleX = scale, scaleY = scale }: Numbers, least = 0): Numbers {
  const by = Math.max(1, least / Math.max(scaleX, scaleY));
  return { scaleX: scaleX * by, scaleY: scaleY * by };
}

interface Span {
  from: number;
  shown: (Showing & { show: string | undefined }) | null;
}

const unsaid = { show: undefined, name: undefined, mode: undefined, start: undefined, loop: undefined };

function spansOf({ show, name, mode, start, loop, shows = {}, from = 0, to }: Part): Span[] {
  let last = { show, name, mode, start, loop };
  let first: Span['shown'] = last;
  const later: Span[] = [];
  for (const [frame, told] of Object.entries(shows)) {
    const shown = showing(told);
    const other = shown?.show && shown.show !== last.show;
    if (shown) last = { ...(other ? unsaid : last), ...shown };
    const now = shown && last;
    if (Number(frame) > from) later.push({ from: Number(frame), shown: now });
    else first = now;
  }
  return [
    ...(from > 0 ? [{ from: 0, shown: null }] : []),
    { from, shown: first },
    ...later,
    ...(to === undefined ? [] : [{ from: to + 1, shown: null }]),
  ];
}
