// The make-up that Tivvy wears: lashes, liner, shadow and lipstick, each drawn for one state of her eyes or mouth. Every
// layer has a frame for each shade, 0 being the bare face, and finds the shade that was chosen by itself.

import { times } from '../../kit/list.ts';
import type { Layer, Script } from '../../kit/plan.ts';
import { type Album, counted, type Page, showChosen } from '../album.ts';
import type { Cosmetic } from '../game.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

/** Her make-up belongs to the dream: on the last morning, at home, she is bare-faced. Whatever was chosen stays chosen for the
 * end. */
const lastMorning = 13;
const worn = (cosmetic: Cosmetic): Script => {
  const chosen = showChosen(`current${cosmetic}`);
  return (me, game) => (game.currentLevel === lastMorning ? me.stopAt(`${cosmetic}0`) : chosen(me, game));
};

/** One page a shade. Whatever comes in `behind` lies under all of them. */
export const shades = (cosmetic: Cosmetic, pages: readonly Page[], ...behind: Layer[]): Album => ({
  pages,
  labels: counted(cosmetic, 0, 6),
  scripts: { 0: worn(cosmetic) },
  layers: behind,
});

/** Pictures that count up or down, one a shade. */
export const bitmaps = (first: number, last: number, look: Layer = {}): Layer[] =>
  times(Math.abs(last - first) + 1, (step) => ({
    show: `Bitmap${first + step * Math.sign(last - first)}`,
    centred: true,
    ...look,
  }));

/** Shades that can be reached by name, so that a single one can be faded in. */
const named = (cosmetic: Cosmetic, from: number, symbols: readonly string[]): Layer[] =>
  symbols.map((show, index) => ({ name: `${cosmetic}${from + index}`, show }));

/** Lashes, the bare ones first. Under liner or eye shadow these have a finer lid: with the everyday one, so much colour would
 * weigh on her eyes. The wardrobe sends each part of her face all that she wears, so they know. */
export function lashes(name: string, [bare, ...painted]: readonly Layer[], fine: string) {
  const colours = [1, 2, 3, 4, 5, 6].flatMap((shade) => [`EyeLiner${shade}`, `EyeShadow${shade}`]);
  clip(`${name}Bare`, {
    pages: [bare!, { ...bare, show: fine }],
    labels: { EyeLiner0: 0, ...Object.fromEntries(colours.map((colour) => [colour, 1])) },
    scripts: { 0: stopHere },
  });
  clip(name, shades('Mascara', [{ show: `${name}Bare` }, ...painted]));
}

const lid = { scale: 0.4 };
lashes('juyuyu', bitmaps(286, 292, lid), 'lid-open-fine');
lashes('eyel02', bitmaps(394, 400, lid), 'lid-quarter-fine');
clip('eyel03', shades('Mascara', bitmaps(401, 407, lid)));

clip('eyeliner2', shades('EyeLiner', bitmaps(293, 299, lid)));
clip('eyeliner3', shades('EyeLiner', bitmaps(380, 386, lid)));
const onShutLids = [
  ...named('EyeLiner', 0, ['liner0', 'Symbol116', 'liner2', 'liner3']),
  ...bitmaps(391, 391, { scale: 0.5 }),
  ...named('EyeLiner', 5, ['liner5', 'liner6']),
];
clip(
  'eyeliner4',
  shades(
    'EyeLiner',
    onShutLids.map((line) => ({ ...line, y: 8.1 })),
  ),
);

const halfLids = bitmaps(300, 306, lid);
clip('eyes01', shades('EyeShadow', [...halfLids.slice(0, 6), [halfLids[6]!, halfLids[0]!]]));
clip(
  'eyes02',
  shades(
    'EyeShadow',
    named('EyeShadow', 0, ['Symbol10', 'Symbol13', 'Symbol16', 'Symbol63', 'Symbol64', 'Symbol66', 'Symbol67']),
    { show: 'eye000pngcopy', scaleX: 0.09, scaleY: 0.088, centred: true },
  ),
);

const patches = ['shadowpink', 'shadowpurple', 'shadowskyblue', 'shadowgreen', 'Symbol102', 'Symbol103'];
/** The powder always glitters a little, and glimmers now here, now there. */
const glint = (x: number, y: number, from: number): Layer => ({
  show: 'lidGlint',
  centred: true,
  x,
  y,
  scale: 0.35,
  opacity: 0.5,
  keys: { [from]: { opacity: 0.5 }, [from + 7]: { opacity: 1, turn: 20 }, [from + 18]: { opacity: 0.5, turn: 45 } },
});
clip('lidGlimmers', { frames: 66, layers: [glint(-7.4, -8, 0), glint(6.4, -8.8, 22), glint(-1, -10.6, 44)] });
const bareLid = { show: 'Bitmap315', scaleX: 0.33, scaleY: 0.338, centred: true };
const powdered = named('EyeShadow', 1, patches).map((patch) => [{ show: 'lidGlimmers' }, patch]);
clip('eyeshadow1', shades('EyeShadow', [null, ...powdered], bareLid));
clip('eyeshadow2', shades('EyeShadow', [{ show: 'Symbol108' }, ...powdered], bareLid));
