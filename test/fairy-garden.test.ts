// A child plays the fairy garden, from the closed flowers to the house.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Clip } from '../src/kit/clip.ts';
import { Player } from './player.ts';

test('Tivvy hears of the frozen fairy, decides to help her, and walks into the house', () => {
  const player = new Player({ level: 4 });
  assert.deepEqual(player.finish(), [
    ...['h_baby1', 'h_baby2', 'h_baby6', 'h_statue'],
    ...['a_zaveda1', 'h_baby3', 'h_baby4', 'h_baby7', 'a_zaveda4'],
    ...['h_poster', 'h_baby8', 'a_zaveda3', 'h_baby5'],
  ]);
  assert.deepEqual(player.playing, []);
});

test('the crown chimes until Zaveda has come', () => {
  const player = new Player({ level: 4 });
  const chimes = () => player.heard('HighLight_Frondisel');
  const heard: Record<string, number> = {};
  player.finish(() => {
    // Overwritten whenever the same label comes again, so what stays is the count at its last
    // moment. Zaveda's label goes before Tivvy's as soon as she is there. A clap of 0 means that
    // no chime came before the clapping ended.
    heard[player.game.currentZaveda?.label ?? player.game.currentBaby!.label] = chimes();
  });
  assert.equal(heard.clap, 0);
  assert.ok(heard.sadly_i_want_crown! > 3);
  assert.equal(chimes(), heard.hello_welcome);
});

test('whoever tells of the frozen fairy points at nobody else', () => {
  const player = new Player({ level: 4 });
  const tells = ['sorry_you_cant', 'lost_compition_became_ice', 'lost_compition_became_ice1'];
  const told = new Set<string>();
  player.clock.ticking(() => {
    const { currentZaveda: zaveda, currentBaby: tivvy, currentStep: scene } = player.game;
    if (!zaveda || !tells.includes(zaveda.label ?? '')) return;
    told.add(zaveda.label!);
    const [one, frozen, other] = [zaveda, scene!.part('crownShines'), tivvy!].map(({ x }) => x);
    // Both comparisons are made before ===, so this holds when the frozen fairy is between the
    // two, whichever side Zaveda is on: 200, 400, 600 and 600, 400, 200 pass, and 200, 600, 400
    // does not.
    assert.ok(one! < frozen! === frozen! < other!, `${one}, ${frozen}, ${other}`);
  });
  player.finish();
  assert.deepEqual([...told], tells);
});

test('lifted out of the flowers before everybody, Tivvy is as large as she will be beside the frozen fairy', () => {
  const player = new Player({ level: 4 });
  player.habits.dreams = 1;
  let carried = 0;
  player.clock.ticking(() => {
    const { nextAction, dragObject } = player.game;
    // A later tick of the drag overwrites the one before, so the size she has at its end is what
    // is compared.
    if (nextAction === 'h_baby2' && dragObject) carried = dragObject.extent()![3] * dragObject.scaleY;
  });
  player.finish();
  const stands = 454 * player.find('baby3')!.scaleY;
  // The ratio may be off by less than a tenth: 218 carried against 227 standing gives 0.96 and
  // passes.
  assert.ok(Math.abs(carried / stands - 1) < 0.1, `${carried}, ${stands}`);
});

test('the hand that shows where to makes way for the face of Tivvy, who is dragged there', () => {
  const player = new Player({ level: 4 });
  player.until('her wish', () => player.asking === 'tivvy');
  player.stage.press(0, ...player.spot('baby1')!);
  // The finger stays down meanwhile. The hand has to vanish at 610 and be back at 740, so the
  // third place shows that it is not gone for good.
  const seen = [700, 610, 740].map((x) => {
    player.stage.move(0, x, 350);
    player.ticks(8);
    return player.find('hand1')!.opacity;
  });
  assert.deepEqual(seen, [1, 0, 1]);
});

test('no stars leap out where Tivvy is touched in her tears, but hearts', () => {
  const player = new Player({ level: 4 });
  const answers = new Set<string>();
  player.clock.ticking(() => {
    const { currentBaby: tivvy, currentStep: scene } = player.game;
    if (tivvy?.label !== 'sad2') return;
    player.tap(player.spot('tivvy')!);
    // Other clips in the scene are passed over. If no touch were answered, the set would stay
    // empty and the test would fail.
    for (const child of scene!.children) {
      if (child instanceof Clip && /twinkle|comfort/.test(child.symbol)) answers.add(child.symbol);
    }
  });
  player.finish();
  assert.deepEqual([...answers], ['comfort']);
});
