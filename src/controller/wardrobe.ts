// What Tivvy wears. Every piece exists once and lasts as long as the game. Dressing moves the chosen ones onto the body
// that shows now, and so takes them off the one that showed before.

import type { Clip } from '../kit/clip.ts';
import type { Display } from '../kit/display.ts';
import type { Wardrobe } from '../library/game.ts';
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
];

const sides = ['R', 'L'] as const;

/** Makes all her clothes and the function that dresses her. */
export function wardrobe({ game, build }: Pick<Setting, 'game' | 'build'>): Partial<Wardrobe> {
  const clothes: Record<string, Display> = {};
  for (const [name, symbol, first, last] of pieces) {
    for (let number = first; number <= last; number++) clothes[`${name}${number}`] = build(`${symbol}${number}`);
  }

  /** Leaves just this piece in a place for clothes; '' empties it. Many bodies lack some of the places. */
  function put(piece: string, into: Clip | undefined) {
    const worn = into?.children[0];
    const wanted = clothes[piece];
    if (!into || worn === wanted) return;
    if (worn) into.remove(worn);
    if (wanted) into.add(wanted);
  }

  const chosen = (kind: string, choice: string) => choice && `obj${kind}${choice}`;

  function changeD() {
    const { innerBaby, currentBaby } = game;
    if (!innerBaby) return;
    // Dances and flights hold the body once more inside.
    const body = innerBaby.find('baby') ?? innerBaby;

    const head = body.find('head');
    const ownHair = game.currentHair === 'Hair1';
    put(ownHair ? '' : chosen('', game.currentHairBow), head?.find('bow'));
    if (!ownHair) put(chosen('', game.currentHairRubber), head?.find('rubber'));
    put(chosen('', game.currentHair), head?.find('hairStyle'));

    const dress = body.find('Dress');
    put(chosen('', game.currentDress), dress?.find('dress') ?? dress);
    put(chosen('', game.currentNecklace), dress?.find('necklace'));

    for (const side of sides) {
      put(chosen(side, game.currentEarRing), head?.find(`${side}EarRing`));
      put(chosen(`${side}Thigh`, game.currentStocking), body.find(`${side}Thigh`));
      put(chosen(side, game.currentStocking), body.find(`${side}Leg`));
      const foot = body.find(`${side}Shoe`);
      const shoe = foot?.find('shoe');
      if (!foot || !shoe) continue;
      // The foot itself draws the shoe that she came in; bare legs end without a sock.
      const ownShoe = game.currentShoe === 'Shoe1';
      foot.stopAt(ownShoe ? 1 : 0);
      put(chosen(`${side}Shoe`, game.currentStocking), foot.find('socks'));
      put(ownShoe ? '' : chosen(side, game.currentShoe), shoe);
    }

    const eyes = body.find('eyes');
    const place = currentBaby?.label;
    const shadows = ['shadow2R', 'shadow2L'];
    if (place === 'apply_eyeLiner') shadows.push('shadow1', 'shadow2', 'eyeshadow1', 'eyeshadow2');
    for (const shadow of shadows) eyes?.find(shadow)?.stopAt(game.currentEyeShadow);
    if (place !== 'apply_lipstick') body.find('lips')?.stopAt(game.currentLipstick);
  }

  return { ...clothes, changeD } as Partial<Wardrobe>;
}
