// Any symbol of the library, playing, with the real pictures: /look.html?symbol=Btvyeye&label=sob&level=5
import { Clock, runWithPage } from '../src/kit/clock.ts';
import { type Entry, load, openBytes } from '../src/kit/loader.ts';
import type { Bounds } from '../src/kit/matrix.ts';
import { type Packed, Shelf } from '../src/kit/pictures.ts';
import { Stage } from '../src/kit/stage.ts';
import { plans } from '../src/library/index.ts';
import { showQuietly } from '../tools/quiet-game.ts';

const find = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;
const [search, names, labels] = [
  find<HTMLInputElement>('search'),
  find<HTMLSelectElement>('names'),
  find<HTMLSelectElement>('labels'),
];
const [pause, step, frame] = [find<HTMLButtonElement>('pause'), find<HTMLButtonElement>('step'), find('frame')];
const canvas = find<HTMLCanvasElement>('canvas');

const pictures = new Map<string, Packed>();
const shelf = new Shelf();
const { manifest } = (await (await fetch('manifest.json')).json()) as { manifest: Entry[] };
// The manifest lists sounds as well, but the quiet game plays none, so only the images are
// fetched. Everything below waits for this, because the list of names is built from the ids that
// arrived.
await load(
  manifest.filter(({ src }) => src.startsWith('images/')),
  {
    open: openBytes,
    file: ({ id }, bytes) => pictures.set(id, shelf.take(bytes)),
    missing: ({ src }) => console.warn(`${src} could not be loaded`),
    progress: (part) => {
      frame.textContent = `Loading ${Math.round(part * 100)} %`;
    },
    reached: async () => {},
  },
);
const all = [...plans.keys(), ...pictures.keys()].sort((one, other) => one.localeCompare(other));

const address = new URLSearchParams(location.search);
/**
 * show() assigns this variable, so it has to be declared before the first call. The clock and the
 * buttons read stage and clip afresh each time and so follow whatever show() put there last.
 */
let stage = new Stage(canvas, 800, 480);
let clip = show();

/** Puts the symbol that the address names on a new stage, large and in the middle. */
function show() {
  const asked = address.get('symbol') ?? '';
  const symbol = all.includes(asked) ? asked : all[0]!;
  // A name that is not in the library becomes the search text, so that list() offers what contains
  // it at the start, while the first symbol of all plays.
  if (symbol !== asked) search.value = asked;
  stage = new Stage(canvas, 800, 480);
  const level = { currentLevel: Number(address.get('level') ?? 1) };
  const shown = showQuietly(stage, symbol, (id) => pictures.get(id), level);
  stage.step();
  shown.playFrom(address.get('label') ?? '');
  // The entry with the empty value stands for no label; choose() then takes the label out of the
  // address.
  labels.replaceChildren(
    ...['', ...Object.keys(shown.plan.labels)].map((label) => new Option(label || 'from the start', label)),
  );
  labels.value = address.get('label') ?? '';
  document.title = symbol;
  return shown;
}

function choose(changes: Record<string, string>) {
  // What is not named in the changes stays in the address, such as the level.
  for (const [name, value] of Object.entries(changes)) value ? address.set(name, value) : address.delete(name);
  history.replaceState(null, '', `?${address}`);
  clip = show();
}

function list() {
  const wanted = all.filter((name) => name.toLowerCase().includes(search.value.toLowerCase()));
  names.replaceChildren(...wanted.map((name) => new Option(name)));
  names.value = clip.symbol;
}

search.oninput = list;
// The label goes too, since it belonged to the symbol before.
names.onchange = () => choose({ symbol: names.value, label: '' });
labels.onchange = () => choose({ label: labels.value });
list();

let paused = false;
pause.onclick = () => {
  paused = !paused;
  pause.textContent = paused ? 'Play' : 'Pause';
};
step.onclick = () => {
  if (!paused) pause.click();
  stage.step();
};

/** A scene parks things beside the stage; with them in sight the rest would be tiny. */
const frameOf = (extent: Bounds): Bounds => (extent[2] > 1200 || extent[3] > 900 ? [0, 0, 800, 480] : extent);

const clock = new Clock();
clock.ticking(() => {
  // Only the ticks stop in a pause. Drawing goes on, so a single step or a resized window still
  // shows.
  if (!paused) stage.step();
});
runWithPage(clock, () => {
  canvas.width = canvas.clientWidth * devicePixelRatio;
  canvas.height = canvas.clientHeight * devicePixelRatio;
  // This comes before measuring, because the quiet game dresses Tivvy when the stage is looked at.
  stage.look();
  const [left, top, width, height] = frameOf(clip.extent() ?? [0, 0, 1, 1]);
  // The tenth left over is the margin. A clip of 200 by 100 at 50,20 on a canvas of 1000 by 600
  // gets min(5, 6) * 0.9 = 4.5; x is then 500 - 150 * 4.5 = -175, which puts its left edge at 50
  // and its right at 950.
  const scale = Math.min(canvas.width / width, canvas.height / height) * 0.9;
  const [x, y] = [canvas.width / 2 - (left + width / 2) * scale, canvas.height / 2 - (top + height / 2) * scale];
  stage.renderOn(canvas.getContext('2d')!, scale, x, y);
  frame.textContent = `frame ${clip.frame} of ${clip.plan.frames}`;
});
