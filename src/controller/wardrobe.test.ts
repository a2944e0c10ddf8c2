// Whatever is chosen for Tivvy has to show on the body that she shows, and on no other.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../tools/canvas.ts';
import { newCanvas } from '../kit/canvas.ts';
import { Clip } from '../kit/clip.ts';
import { Container } from '../kit/container.ts';
import type { Plan } from '../kit/plan.ts';
import { Stage } from '../kit/stage.ts';
import { Symbols } from '../kit/symbols.ts';
import { inTivvysStates } from '../library/characters/states.ts';
import type { Game } from '../library/game.ts';
import { plans } from '../library/index.ts';
import { startState } from './state.ts';
import { bodyIn, wardrobe } from './wardrobe.ts';

drawInNode();
const drawn = drawnPictures();

/**
 * Their symbols differ, so a test can tell by the symbol alone which body is showing.
 */
const [standing, laughing, greeting] = ['bodyBabynormal_look_poster', 'bodyBabylaughdressclipcopy5', 'bodyBabyhifi'];
const bodies: Record<string, Plan> = {
  dance: { layers: [{ name: 'baby', show: standing }] },
  'dance of three': {
    layers: [
      { name: 'baby', show: laughing, to: 3 },
      { name: 'baby1', show: greeting, from: 4, to: 6 },
      { name: 'baby2', show: standing, from: 7 },
    ],
    frames: 10,
  },
  tivvy: inTivvysStates(
    [
      {},
      { label: 'normal', show: standing },
      { label: 'laugh', show: laughing },
      { label: 'dance', show: 'dance of three' },
    ],
    () => ({}),
  ),
  // She appears in it, steps out, and it flies on without her.
  ship: {
    frames: 20,
    layers: [
      { name: 'baby', show: 'tivvy', opacity: 0, from: 2, to: 14, keys: { 2: { opacity: 0 }, 6: { opacity: 1 } } },
    ],
    scripts: { 2: (me) => me.part('baby').stopAt('normal'), 9: (me) => me.part('baby').stopAt('dance') },
  },
  // One of the bodies with her own shoes, and legs that are already drawn.
  'own shoes': {
    layers: [
      { name: 'Dress', show: 'swim_dress_all_without_necklace' },
      { name: 'LThigh', show: 'B_leg1copy2_1' },
      { name: 'LShoe', show: 'B_leg3_1' },
    ],
  },
};

/**
 * Each call makes a game, a stage and a set of clothes of its own, so no test finds clothes or
 * choices left over from another.
 */
function dressingRoom() {
  const game = startState() as Game;
  game.stopSound = () => {};
  // The tests' own plans come last, so in the map they would win over a library plan of the same
  // name.
  const symbols = new Symbols(new Map([...plans, ...Object.entries(bodies)]), (id) => drawn(id) ?? null, game);
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  // The pieces and changeD are copied onto the game. innerBaby is not among them: wardrobe defines
  // it on the game itself as a getter, so it goes on asking the stage which body shows.
  Object.assign(game, wardrobe({ game, build: (symbol) => symbols.build(symbol), stage }));
  const add = (name: string) => stage.add(symbols.build(name));
  /** Draws a new body in place of all others. */
  const show = (name: string, choices: Partial<Game> = {}) => {
    // Earlier bodies are hidden but stay on the stage, so a test can still look at what they have
    // on.
    for (const before of stage.children) before.visible = false;
    const body = add(name);
    // The choices have to be set before the picture is drawn, because drawing it is what dresses
    // her.
    Object.assign(game, choices);
    stage.render();
    return body;
  };
  return { game, stage, add, show };
}

/** The pieces in the places of a body, as "place: symbol". */
function worn(body: Clip): string[] {
  // A path of one name is itself the place; with two, the place lies inside the part. That makes 7
  // + 4 + 4 = 15 places, and their order is the order of the expected lists.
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
  // An empty place adds no line and a second piece in one place adds another, so the lists show
  // what is missing as well as what is too much.
  return places.flatMap((path) => {
    const place = path.reduce((clip, name) => clip.part(name), rig);
    return place.children.map((piece) => `${path.join('.')}: ${(piece as Clip).symbol}`);
  });
}

/**
 * These fill all 15 places. Hair1 would keep the bow off and Shoe1 the shoes, and there are no
 * socks numbered 1.
 */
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

for (const body of [standing, 'dance']) {
  test(`each piece hangs in its own place on ${body}`, () => {
    const { game, show } = dressingRoom();
    const tivvy = show(body);
    // With Hair1 and bunches to hold it, the tied piece is taken and the bow stays off. Socks
    // begin at number 2, so Stocking1 covers only thighs and legs.
    assert.deepEqual(worn(tivvy), [
      'head.hairStyle: TivvyTiedHair1',
      'Dress.dress: Tivvy_Dress1',
      'LThigh: Tivvy_Thigh1',
      'RThigh: Tivvy_Thigh1',
      'LLeg: Tivvy_Stocking1',
      'RLeg: Tivvy_Stocking1',
    ]);
    Object.assign(game, everything);
    game.changeD();
    // No tied piece exists for Hair3, so the plain one is worn. The single choice Stocking5 fills
    // six places: thigh, leg and socks on both sides.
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
    // The frame follows the shoe alone, the socks follow the stocking alone. The last case repeats
    // the first, so shoe and socks must also come off again.
    const cases = [
      { currentStocking: 'Stocking1', currentShoe: 'Shoe1', frame: own, on: [] },
      { currentStocking: 'Stocking1', currentShoe: 'Shoe5', frame: 0, on: ['TivvyShoe5'] },
      { currentStocking: 'Stocking3', currentShoe: 'Shoe1', frame: own, on: ['Tivvy_Socks3'] },
      { currentStocking: 'Stocking3', currentShoe: 'Shoe2', frame: 0, on: ['Tivvy_Socks3', 'TivvyShoe2'] },
      { currentStocking: 'Stocking1', currentShoe: 'Shoe1', frame: own, on: [] },
    ];
    // Only the two choices are left over for the game; frame and on stay out of it.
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
  // Ids are counted up. If dressing made a container between these two, the second id would be
  // further on than id + 1.
  const { id } = new Container();
  game.changeD();
  assert.equal(new Container().id, id + 1, 'dressing made something');
});

test('what a body has no place for is not worn', () => {
  const { show } = dressingRoom();
  // HairBow2 is still chosen here, but Hair1 overrules it.
  const ownHair = show(standing, { ...everything, currentHair: 'Hair1' });
  assert.deepEqual(ownHair.part('head').part('bow').children, []);

  // This body has no head and nothing on its right side, so many pieces find no holder and are
  // passed over.
  const tivvy = show('own shoes', everything);
  const on = (place: Clip) => place.children.map((piece) => (piece as Clip).symbol);
  assert.deepEqual(
    [on(tivvy.part('Dress').part('dress')), on(tivvy.part('LThigh'))],
    [['Tivvy_Dress4'], ['Tivvy_Thigh5']],
  );
  assert.equal(tivvy.part('LShoe').frame, 0);
  // On an empty stage innerBaby is null, and changeD has to return without throwing.
  dressingRoom().game.changeD();
});

test('she wears the same in every picture, whichever body she shows and whoever else goes on behind the scenes', () => {
  const { game, stage, add } = dressingRoom();
  Object.assign(game, everything);
  const [here, there, ship] = ['tivvy', 'tivvy', 'ship'].map(add) as [Clip, Clip, Clip];
  const shown = new Set<string>();
  /** The story sends her on only after all clips have ticked. */
  const picture = (who: Clip, state: string) => {
    stage.once('tick', () => {
      for (const other of [here, there, ship]) other.visible = other === who;
      if (state) who.stopAt(state);
    });
    stage.step();
    stage.render();
    const body = bodyIn(stage);
    // The ship carries her for only part of its flight. Pictures without her are passed over, and
    // the list of shown bodies at the end makes sure that not all of them were.
    if (!body) return;
    shown.add(body.symbol);
    assert.equal(game.innerBaby, body);
    // There is one of each piece, so any left behind on a hidden body would be missing from these
    // 15.
    assert.equal(worn(body).length, 15, `${body.symbol} wears ${worn(body)}`);
  };
  for (const who of [here, there, here]) {
    // The dance changes bodies at frames 4 and 7, so nine ticks leave room for both changes.
    for (const state of ['dance', 'normal', 'laugh', 'dance']) for (let tick = 0; tick < 9; tick++) picture(who, state);
  }
  // Forty ticks are twice the ship's 20 frames. The empty state leaves it to the ship's own
  // scripts what she does.
  for (let tick = 0; tick < 40; tick++) picture(ship, '');
  assert.deepEqual([...shown].sort(), [standing, greeting, laughing].sort());
});

test('long hair hangs where two bunches fly, on both sides, however often she is drawn', () => {
  const { game, stage, show } = dressingRoom();
  const tivvy = show(standing);
  const bunches = ['RBunch', 'LBunch'].map((name) => tivvy.part(name));
  // Both bunches stand out at 80 degrees. The second is mirrored: its skewY of 100 is past 90, so
  // the cosine is negative and letHang turns the hair the other way round.
  bunches[0]!.skewX = bunches[0]!.skewY = 80;
  bunches[1]!.skewX = -80;
  bunches[1]!.skewY = 100;
  /** How far down the hair leads from the bead that holds it, and how far out to the left. */
  const ways = (hair: string) => {
    game.currentHair = hair;
    stage.render();
    // Drawing has dressed her once already. The second time must not turn the hair further, which
    // holds because letHang works out the turn from the bunch and not from the hair's last turn.
    game.changeD();
    return bunches.map(({ children: [it] }) => {
      // Both points lie in the hair's own measure, 100 apart. Only their difference on the stage
      // counts, so it does not matter where the bunch is; sideways comes first, then down.
      const [bead, end] = [it!.toStage(90, 40), it!.toStage(90, 140)];
      return [end.x - bead.x, end.y - bead.y].map(Math.round);
    });
  };
  const [flying, hanging] = [ways('Hair1'), ways('Hair6')];
  // If the bunch has no turn of its own, Hair1 stays at 80 degrees from straight down, about 98
  // sideways to 17 down. Hair6 is turned back by 0.6 * 80 = 48 to 32 degrees, about 53 to 85, and
  // still on the same side.
  for (const side of [0, 1]) {
    assert.ok(Math.abs(flying[side]![0]!) > flying[side]![1]! * 4);
    assert.ok(Math.abs(hanging[side]![0]!) < hanging[side]![1]!);
    assert.equal(Math.sign(flying[side]![0]!), Math.sign(hanging[side]![0]!));
  }
});

test('a body that has just come on is made up already, on every lid and lip', () => {
  const shades = { currentMascara: 'Mascara4', currentEyeLiner: 'EyeLiner2', currentEyeShadow: 'EyeShadow6' };
  const tivvy = dressingRoom().show(standing, { ...shades, currentLipstick: 'Lipstick3' });
  const labels = (clip: Clip): string[] =>
    clip.children.flatMap((child) => (child instanceof Clip ? [child.label, ...labels(child)] : []));
  // Clips without a label are dropped. A lid left on another shade would add a fifth label to the
  // four expected.
  const seen = new Set([...labels(tivvy.part('eyes')), tivvy.part('lips').label].filter(Boolean));
  assert.deepEqual([...seen].sort(), ['EyeLiner2', 'EyeShadow6', 'Lipstick3', 'Mascara4']);
});

test('the lips keep the shade that is being tried on', () => {
  const { game, show } = dressingRoom();
  const tivvy = show(standing, { currentLipstick: 'Lipstick2' });
  assert.equal(tivvy.part('lips').label, 'Lipstick2');
  tivvy.part('lips').stopAt('Lipstick5');
  // changeD reads only the label of this clip. It matches the lipstick, which is then left out of
  // the make-up; otherwise the lips would go back to the chosen Lipstick2.
  game.currentBaby = { label: 'apply_lipstick' } as Clip;
  game.changeD();
  assert.equal(tivvy.part('lips').label, 'Lipstick5');
});
