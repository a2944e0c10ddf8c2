// What Tivvy wears. Every piece exists once and lasts as long as the game. Before each picture is drawn the chosen ones move
// onto the body that can be seen in it, wherever that is: in a dance that changes bodies midway, in a ship, on the last
// screen. No clip has to dress her, and nothing is left on a body that is hidden.
//
//   game.currentDress = 'Dress4';   // She wears it in the next picture.
//   game.innerBaby?.find('eyes');   // The eyes of the body that shows now.
//
// A body is whatever has a place for a dress (characters/slots.ts). Where she is to be seen twice, the second one is a
// figure of characters/preview.ts, which holds pieces of its own.

import { Clip } from '../kit/clip.ts';
import type { Container } from '../kit/container.ts';
import type { Display } from '../kit/display.ts';
import { radians } from '../kit/matrix.ts';
import { type Choice, cosmetics, dressHolders, type Wardrobe } from '../library/game.ts';
import type { Setting } from './setting.ts';

/** The first part of the pieces' names, their symbols, and the numbers of both. */
const pieces: readonly (readonly [name: string, symbol: string, first: number, last: number])[] = [
  ['objDress', 'Tivvy_Dress', 1, 9],
  ['objLStocking', 'Tivvy_Stocking', 1, 9],
  ['objRStocking', 'Tivvy_Stocking', 1, 9],
  ['objLThighStocking', 'Tivvy_Thigh', 1, 9],
  ['objRThighStocking', 'Tivvy_Thigh', 1, 9],
  ['objLShoeStocking', 'Tivvy_Socks', 2, 9],
  ['objRShoeStocking', 'Tivvy_Socks', 2, 9],
  ['objLShoe', 'TivvyShoe', 1, 9],
  ['objRShoe', 'TivvyShoe', 1, 9],
  ['objNecklace', 'Tivvy_Necklace', 1, 10],
  ['objLEarRing', 'TivvyEarRing', 1, 10],
  ['objREarRing', 'TivvyEarRing', 1, 10],
  ['objHairBow', 'TivvyHairBow', 1, 6],
  ['objHairRubber', 'TivvyHairRubber', 1, 6],
  ['objHair', 'TivvyHair', 1, 7],
  ['objTiedHair', 'TivvyTiedHair', 1, 1],
  ['objTiedHair', 'TivvyTiedHair', 6, 7],
];

const sides = ['R', 'L'] as const;

/** The frontmost body of Tivvy's that can be seen in something. */
export function bodyIn(within: Container): Clip | null {
  for (let index = within.children.length - 1; index >= 0; index--) {
    const child = within.children[index]!;
    if (!(child instanceof Clip) || child.isHidden) continue;
    if (dressHolders.has(child.symbol)) return within as Clip;
    const body = bodyIn(child);
    if (body) return body;
  }
  return null;
}

/** Sends every lid and lip to its shade, in whatever state it is; what has no such label stays as it is. */
function makeUp(part: Container, shades: readonly string[]) {
  for (const child of part.children) {
    if (!(child instanceof Clip)) continue;
    for (const shade of shades) child.stopAt(shade);
    makeUp(child, shades);
  }
}

/** Poses swing two light bunches. Long hair is heavier and swings less far, or it would stand out from her head like oars. */
function letHang(bunch: Clip) {
  const [hair] = bunch.children;
  const swung = bunch.turn + bunch.skewX;
  const mirrored = Math.cos(radians(bunch.skewY)) < 0;
  if (hair) hair.turn = 0.6 * (mirrored ? swung : -swung);
}

/** Makes all her clothes and the function that dresses her; from then on she is dressed whenever the stage is looked at. */
export function wardrobe({ game, build, stage }: Pick<Setting, 'game' | 'build' | 'stage'>): Partial<Wardrobe> {
  const clothes: Record<string, Display> = {};
  for (const [name, symbol, first, last] of pieces) {
    for (let number = first; number <= last; number++) clothes[`${name}${number}`] = build(`${symbol}${number}`);
  }

  let lastSeen: Clip | null = null;
  Object.defineProperty(game, 'innerBaby', {
    configurable: true,
    enumerable: true,
    get: () => {
      lastSeen = bodyIn(stage) ?? lastSeen;
      return lastSeen;
    },
    set: (body: Clip | null) => {
      lastSeen = body;
    },
  });

  /** Leaves just this piece in a place for clothes; '' empties it. Many bodies lack some of the places. */
  function put(piece: string, into: Clip | undefined) {
    const worn = into?.children[0];
    const wanted = clothes[piece];
    if (!into || worn === wanted) return;
    if (worn) into.remove(worn);
    if (wanted) into.add(wanted);
  }

  /** The piece of a choice; some choices have several, each for its own place. */
  const piece = (choice: Choice, place = '') => game[`current${choice}`] && `obj${place}${game[`current${choice}`]}`;
  const nothing = '';

  /** What lies in each place for clothes. Her own hair and her own shoes are drawn by the body itself. */
  function outfit(isTied: boolean): [place: string, piece: string][] {
    const [ownHair, ownShoe] = [game.currentHair === 'Hair1', game.currentShoe === 'Shoe1'];
    return [
      ['Dress/dress', piece('Dress')],
      ['Dress/necklace', piece('Necklace')],
      ['head/hairStyle', piece('Hair', isTied ? 'Tied' : '')],
      ['head/bow', ownHair ? nothing : piece('HairBow')],
      ...(ownHair ? [] : [['head/rubber', piece('HairRubber')] as [string, string]]),
      ...sides.flatMap((side): [string, string][] => [
        [`head/${side}EarRing`, piece('EarRing', side)],
        [`${side}Thigh`, piece('Stocking', `${side}Thigh`)],
        [`${side}Leg`, piece('Stocking', side)],
        [`${side}Shoe/socks`, piece('Stocking', `${side}Shoe`)],
        [`${side}Shoe/shoe`, ownShoe ? nothing : piece('Shoe', side)],
      ]),
    ];
  }

  function changeD() {
    const { innerBaby } = game;
    if (!innerBaby) return;
    // Dances and flights hold the body once more inside.
    const body = innerBaby.find('baby') ?? innerBaby;
    const bunches = ['RBunch', 'LBunch'].flatMap((bunch) => body.find(bunch) ?? []);
    for (const bunch of bunches) {
      bunch.stopAt(game.currentHair);
      if (game.currentHair !== 'Hair1') letHang(bunch);
    }
    // On frame 1 a foot wears the shoe that she came in.
    for (const side of sides) {
      const foot = body.find(`${side}Shoe`);
      if (foot?.find('shoe')) foot.stopAt(game.currentShoe === 'Shoe1' ? 1 : 0);
    }
    body
      .find('head')
      ?.find('flowerCrown')
      ?.stopAt(game.hasFlowerCrown ? 1 : 0);
    body.find('secondCrown')?.stopAt(game.currentLevel === 5 ? 1 : 0);

    const isTied = bunches.length > 0 && `objTied${game.currentHair}` in clothes;
    for (const [place, piece] of outfit(isTied)) {
      const [part, inside] = place.split('/') as [string, string?];
      const holder = body.find(part);
      // Some bodies are dressed in the place itself.
      put(piece, place === 'Dress/dress' ? (holder?.find('dress') ?? holder) : inside ? holder?.find(inside) : holder);
    }

    // What is being painted on her shows the shade on the brush.
    const painted = game.currentBaby?.label.toLowerCase();
    const worn = cosmetics.filter((cosmetic) => painted !== `apply_${cosmetic.toLowerCase()}`);
    makeUp(
      body,
      worn.map((cosmetic) => game[`current${cosmetic}`] || `${cosmetic}0`),
    );
  }

  stage.on('look', changeD);
  return { ...clothes, changeD } as Partial<Wardrobe>;
}
