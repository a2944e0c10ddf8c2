// Whatever is chosen for Tivvy has to show on the body that she shows, and on no other.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../tools/canvas.ts';
import type { Clip } from '../kit/clip.ts';
import { Container } from '../kit/display.ts';
import type { Plan } from '../kit/plan.ts';
import { Symbols } from '../kit/symbols.ts';
import type { Game } from '../library/game.ts';
import { plans } from '../library/index.ts';
import { startState } from './state.ts';
import { wardrobe } from './wardrobe.ts';

drawInNode();
const drawn = drawnPictures();

const bodies: Record<string, Plan> = {
  dance: { layers: [{ name: 'baby', show: 'bodyBabynormal_look_poster' }] },
  // One of the bodies with her own shoes, and legs that are already drawn.
  'own shoes': {
    layers: [
      { name: 'Dress', show: 'swim_dress_all_without_necklace' },
      { name: 'LThigh', show: 'B_leg1copy2_1' },
      { name: 'LShoe', show: 'B_leg3_1' },
    ],
  },
};

function dressingRoom() {
  const game = startState() as Game;
  const symbols = new Symbols(new Map([...plans, ...Object.entries(bodies)]), (id) => drawn(id) ?? null, game);
  Object.assign(game, wardrobe({ game, build: (symbol) => symbols.build(symbol) }));
  /** Dresses a new body, as a clip does that comes on. */
  const show = (name: string, choices: Partial<Game> = {}) => {
    game.innerBaby = symbols.build(name);
    Object.assign(game, choices);
    game.changeD();
    return game.innerBaby;
  };
  return { game, show };
}

/** The pieces in the places of a body, as "place: symbol". */
function worn(body: Clip): string[] {
  const places = [
    ['head', 'bow'],
    ['head', 'rubber'],
    ['head', 'hairStyle'],
    ['head', 'LEarRing'],
    ['head', 'REarRing'],
    ['Dress', 'dress'],
    ['Dress', 'necklace'],
    ...['LThigh', 'RThigh', 'LLeg', 'RLeg'].map((leg) => [leg]),
    ...['LShoe', 'RShoe'].flatMap((foot) => [
      [foot, 'socks'],
      [foot, 'shoe'],
    ]),
  ];
  const rig = body.find('baby') ?? body;
  return places.flatMap((path) => {
    const place = path.reduce((clip, name) => clip.part(name), rig);
    return place.children.map((piece) => `${path.join('.')}: ${(piece as Clip).symbol}`);
  });
}

const everything = {
  currentDress: 'Dress4',
  currentStocking: 'Stocking5',
  currentShoe: 'Shoe6',
  currentHair: 'Hair3',
  currentHairBow: 'HairBow2',
  currentHairRubber: 'HairRubber6',
  currentEarRing: 'EarRing10',
  currentNecklace: 'Necklace7',
};

const standing = 'bodyBabynormal_look_poster';

for (const body of [standing, 'dance']) {
  test(`each piece hangs in its own place on ${body}`, () => {
    const { game, show } = dressingRoom();
    const tivvy = show(body);
    assert.deepEqual(worn(tivvy), [
      'head.hairStyle: TivvyHair1',
      'Dress.dress: Tivvy_Dress1',
      'LThigh: Tivvy_Thigh1',
      'RThigh: Tivvy_Thigh1',
      'LLeg: Tivvy_Stocking1',
      'RLeg: Tivvy_Stocking1',
    ]);
    Object.assign(game, everything);
    game.changeD();
    assert.deepEqual(worn(tivvy), [
      'head.bow: TivvyHairBow2',
      'head.rubber: TivvyHairRubber6',
      'head.hairStyle: TivvyHair3',
      'head.LEarRing: TivvyEarRing10',
      'head.REarRing: TivvyEarRing10',
      'Dress.dress: Tivvy_Dress4',
      'Dress.necklace: Tivvy_Necklace7',
      'LThigh: Tivvy_Thigh5',
      'RThigh: Tivvy_Thigh5',
      'LLeg: Tivvy_Stocking5',
      'RLeg: Tivvy_Stocking5',
      'LShoe.socks: Tivvy_Socks5',
      'LShoe.shoe: TivvyShoe6',
      'RShoe.socks: Tivvy_Socks5',
      'RShoe.shoe: TivvyShoe6',
    ]);
  });

  test(`the feet of ${body} go with shoes and stockings, in whatever order they change`, () => {
    const { game, show } = dressingRoom();
    const tivvy = show(body);
    const foot = (tivvy.find('baby') ?? tivvy).part('RShoe');
    const own = 1;
    const cases = [
      { currentStocking: 'Stocking1', currentShoe: 'Shoe1', frame: own, on: [] },
      { currentStocking: 'Stocking1', currentShoe: 'Shoe5', frame: 0, on: ['TivvyShoe5'] },
      { currentStocking: 'Stocking3', currentShoe: 'Shoe1', frame: own, on: ['Tivvy_Socks3'] },
      { currentStocking: 'Stocking3', currentShoe: 'Shoe2', frame: 0, on: ['Tivvy_Socks3', 'TivvyShoe2'] },
      { currentStocking: 'Stocking1', currentShoe: 'Shoe1', frame: own, on: [] },
    ];
    for (const { frame, on, ...choices } of cases) {
      Object.assign(game, choices);
      game.changeD();
      const pieces = ['socks', 'shoe'].flatMap((place) => foot.part(place).children.map((it) => (it as Clip).symbol));
      assert.deepEqual({ frame: foot.frame, on: pieces }, { frame, on }, JSON.stringify(choices));
    }
  });
}

test('her clothes leave the body that showed before, and none are made for the next one', () => {
  const { game, show } = dressingRoom();
  const first = show(standing, everything);
  const clothes = worn(first);
  const second = show(standing);
  assert.deepEqual(worn(first), []);
  assert.deepEqual(worn(second), clothes);
  const { id } = new Container();
  game.changeD();
  assert.equal(new Container().id, id + 1, 'dressing made something');
});

test('what a body has no place for is not worn', () => {
  const { game, show } = dressingRoom();
  const ownHair = show(standing, { ...everything, currentHair: 'Hair1' });
  assert.deepEqual(ownHair.part('head').part('bow').children, []);

  const tivvy = show('own shoes', everything);
  const on = (name: string) => tivvy.part(name).children.map((piece) => (piece as Clip).symbol);
  assert.deepEqual([on('Dress'), on('LThigh')], [['Tivvy_Dress4'], ['Tivvy_Thigh5']]);
  assert.equal(tivvy.part('LShoe').frame, 0);
  game.innerBaby = null;
  game.changeD();
});

test('the lips keep the shade that is being tried on', () => {
  const { game, show } = dressingRoom();
  const tivvy = show(standing, { currentLipstick: 'Lipstick2' });
  assert.equal(tivvy.part('lips').label, 'Lipstick2');
  tivvy.part('lips').stopAt('Lipstick5');
  game.currentBaby = { label: 'apply_lipstick' } as Clip;
  game.changeD();
  assert.equal(tivvy.part('lips').label, 'Lipstick5');
});
