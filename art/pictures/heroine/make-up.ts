// Tivvy's eyes in layers, each in every shade that can be put on it. One eye is drawn, the one on the left of the screen;
// all states of it lie over one another, with the middle of the eyeball in the middle of the picture.
import { fill, line, oval, type Pictures, type Point, type Tone } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { eyeLiners, eyeShadows, mascaras, skin } from '../../palette.ts';
import { anchored, at, centred, inside, numbered } from '../../places.ts';
import { bareLinerOf, eyeballOf, lashesOf, lidOf, linerOf, type Opening, wash } from '../../shapes/eyes.ts';
import { star } from '../../shapes/nature.ts';

/** How large a head shows the points of its eyes, and what lies on them; lids reach around the eyeball. */
const eyes = 1.387 / 0.966;
const size = 0.8 * eyes;
const lidSize = 0.86 * eyes;
/** The middle of the eyeball as seen from the pupil. */
const middle: Point = [-0.25, -0.5];

const layer = (width: number, height: number, [across, down]: Point, shape: string, [x, y]: Point = middle) =>
  centred(width, height, [across, down], at(-x, -y, shape));

const lidLayer = (shape: string, shown = size) => layer(160, 140, [0.4 * shown, 0.4 * shown], shape);

/** `first` is shade 0. */
const shades = (first: number, draw: (shade: number) => string, shown = size): Pictures =>
  numbered(`Bitmap${first}`, [0, 1, 2, 3, 4, 5, 6], (shade) => lidLayer(draw(shade), shown));

const lashes = (first: number, opening: Opening) =>
  shades(first, (shade) => lashesOf(opening, mascaras[shade]!, shade > 0));
/** Lids that only feelings bring about. */
const felt = ['wide', 'bow', 'squeezed'] as const;
const feltLids: readonly Pictures[] = felt.map((opening) => ({
  ...numbered(`lid-${opening}-0`, mascaras, (colour, shade) => lidLayer(lashesOf(opening, colour, shade > 0))),
  ...numbered(`liner-${opening}-1`, eyeLiners.slice(1), (colour) => lidLayer(linerOf(opening, colour))),
}));
/** Bare lids under liner or eye shadow, or while they wait for mascara. */
const fineLids = (['open', 'quarter', ...felt] as const).map((opening) => ({
  [`lid-${opening}-fine`]: lidLayer(lashesOf(opening, mascaras[0], false, true)),
}));
const liners = (first: number, opening: 'open' | 'quarter') =>
  shades(first, (shade) => (shade ? linerOf(opening, eyeLiners[shade]!) : bareLinerOf(opening, eyeLiners[0])));

const lidColour = (shade: number) => (shade ? eyeShadows[shade] : undefined);

/** The stroke on the shut eye stands about its own middle. */
const shutLiner = (colour: string, shade: number) =>
  centred(65, 19, 0.5 * size, [
    shade
      ? fill('M-17-3.6C-12-.8-6 0 1 0C7 0 12-1 16.4-3C12 2.6 7 3.8 1 3.8C-6 3.8-12.6 1.8-17-3.6z', colour)
      : line('M-12 2.6Q1 5.2 13 2.6', colour, 1),
  ]);

const shutLids = [
  'eye000pngcopy',
  'eye001pngcopy',
  'eye002pngcopy',
  'eye003pngcopy',
  'eye004pngcopy2',
  'eye005pngcopy2',
  'eye006pngcopy2',
];

/** What an open eye leaves free of it. One picture serves both eyes, so its halves are alike. */
const aroundEye = (tone: Tone) => at(0, 8, inside('M-28-36H28V-8Q27 4 18 8H-18Q-27 4-28-8z', wash(tone)));

export default {
  ...lashes(286, 'open'),
  ...lashes(394, 'quarter'),
  ...lashes(401, 'shut'),
  ...(Object.assign({}, ...feltLids, ...fineLids) as Pictures),
  ...liners(293, 'open'),
  ...liners(380, 'quarter'),
  ...numbered('Bitmap387', eyeLiners, shutLiner),
  ...shades(300, (shade) => lidOf('quarter', lidColour(shade)), lidSize),
  ...Object.fromEntries(
    shutLids.map((id, shade) => [
      id,
      layer(435, 403, [0.09 * lidSize, 0.088 * lidSize], lidOf('shut', lidColour(shade))),
    ]),
  ),
  ...numbered('Bitmap309', eyeShadows.slice(1), (tone) => centred(38, 39, eyes, aroundEye(tone))),
  lidGlint: centred(20, 20, 0.35 * eyes, fill(star(4, 4, 0.22), '#fff') + fill(oval(0, 0, 4.6), around('#fff', 0.6))),
  Bitmap315: centred(104, 104, [0.33 * eyes, 0.338 * eyes], fill(oval(0, 8, 12, 9), skin[2])),
  Bitmap307: anchored(60, 28, [29.7, -18.8], [0.33 * eyes, 0.423 * eyes], line('M-7 14.2Q0 15.8 7 14.2', '#fff', 1.4)),
  Bitmap308: anchored(102, 86, [51.5, 43.5], [0.33 * eyes, 0.341 * eyes], eyeballOf()),
} satisfies Pictures;
