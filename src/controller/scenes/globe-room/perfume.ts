// Tivvy's perfume bottle is empty. The child pours two colours, stirs them, and fills it.

import type { Play, Row, Touch } from '../../story.ts';
import { bubblesGo } from './moments.ts';

/**
 * Prefix for the jar, the perfume bottle, the three colours and the spoon; the recipe card lies
 * outside it, directly under perfumeMaking.
 */
const work = 'perfumeMaking/p1';
const jar = `${work}/mixingJar`;
const bottle = `${work}/perfumeBottle`;
const recipe = 'perfumeMaking/hint';
/**
 * The order fixes the clip names: blue is perfume1, yellow perfume2, red perfume3. Red belongs to
 * both recipes, so only the other colour differs between the cards.
 */
const [blue, yellow, red] = [`${work}/perfume1`, `${work}/perfume2`, `${work}/perfume3`];

/** Jar and bottle have a frame for each step of the work. */
const moveOn = (thing: string) => (level: Play) => {
  // Looked up when the step happens, not when the rows are built, so the path has to exist on the
  // stage by then.
  const clip = level.find(thing)!;
  // The step is relative: the frame itself counts the work done, so a call left out or made twice
  // shifts what later steps show. The jar gets six calls: two for each of two colours, one for the
  // spoon and one when all is mixed.
  clip.stopAt(clip.frame + 1);
};

/** Which colours are poured, and what they make: jar, bottle and spray show it by themselves. */
const mixing = {
  begin(level: Play) {
    // Reads the card instead of choosing again, so the card must already be set. Frame 0 gives
    // orange, matching pours(0, yellow, red); otherwise it is purple, matching pours(1, blue,
    // red).
    const finalColor = level.stands({ [`${recipe}/hintP1`]: 0 }) ? 'orange' : 'purple';
    // A color1 left from an earlier round would make pour file the first new colour under color2.
    Object.assign(level.game, { colorC: '', color1: '', color2: '', finalColor });
  },
  pour(level: Play, { thing }: Touch) {
    const { game } = level;
    // Keeps only the last part of the path: 'perfumeMaking/p1/perfume3' becomes 'perfume3'. It
    // must stay until poured has used it.
    game.colorC = thing.split('/').at(-1)!;
    // Slots follow the order of pouring, not the recipe: red and then yellow gives color1
    // 'perfume3' and color2 'perfume2'.
    if (game.color1) game.color2 = game.colorC;
    else game.color1 = game.colorC;
    level.find(thing)!.stopAt(1);
    moveOn(jar)(level);
  },
  /** What was poured comes back half empty. */
  poured(level: Play) {
    // This row starts from an event, not a touch, so the path is rebuilt from colorC. The bottle
    // goes from frame 1, set in pour, to frame 2.
    level.find(`${work}/${level.game.colorC}`)!.stopAt(2);
    moveOn(jar)(level);
  },
};

/** The colours that the recipe shows are poured in either order; any other bottle only clinks. */
const pours = (card: number, ...colours: string[]): Row => ({
  when: 'h_perfume1',
  while: { perfumeMaking: 'mixPerfume', [`${recipe}/hintP1`]: card },
  carry: colours,
  // Here bottle is the path of the carried colour and hides the constant of the same name, as in
  // 'perfumeMaking/p1/perfume2/full'.
  takes: (bottle) => `${bottle}/full`,
  beckons: 'shaking',
  picked: { hand: 'drop_in_bigJar' },
  to: 'hitJar',
  each: {
    also: mixing.pour,
    until: 'perfumeDroppedInJar',
    // First it has to tilt.
    later: { ticks: 5, sound: 'LiquidPour1_Frondisel' },
  },
  next: 'h_Dspoon',
  show: `${work}/spoon/spoonGlow`,
  loop: { highLightSND: 'HighLight_Frondisel' },
});

/**
 * The next of one row is the wish or when of a later one, so renaming a step means changing both.
 * Other scenes' rows also wait for danceStepDone; the when 'h_perfume' keeps this one apart from
 * them.
 */
export const perfume: readonly Row[] = [
  // The perfume bottle is empty. Two colours are poured, stirred and filled into it.
  { wish: 'h_baby14', tap: 'tivvy', next: 'h_perfume', send: { tivvy: 'dance_step3' } },
  {
    when: 'h_perfume',
    after: 'danceStepDone',
    send: { tivvy: 'normal' },
    later: { ticks: 30, send: { perfume: 1, tivvy: 'look_perfume' }, loop: { shakingSND: 'BottleHop_Frondisel' } },
  },
  {
    when: 'h_perfume',
    tap: 'perfume',
    while: { perfume: 1 },
    next: 'h_perfume1',
    hide: ['perfume', `${work}/spoon/spoonGlow`],
    send: { perfume: 0 },
    play: { perfumeMaking: 1 },
    hush: 'shakingSND',
    sound: 'PopUpAppear_Frondisel',
  },
  {
    after: 'setPerfumeHint',
    play: { [recipe]: 1 },
    oneOf: [{ send: { [`${recipe}/hintP1`]: 0 } }, { send: { [`${recipe}/hintP1`]: 1 } }],
    sound: 'PerfumeHintBar_Frondisel',
    also: mixing.begin,
  },
  pours(0, yellow, red),
  pours(1, blue, red),
  { tap: [blue, yellow, red], while: { perfumeMaking: 'mixPerfume' }, sound: 'WrongObj_Frondisel' },
  { after: 'perfumeDroppedInJar', also: mixing.poured },
  {
    when: 'h_Dspoon',
    carry: `${work}/spoon`,
    beckons: true,
    picked: { hush: 'highLightSND', hand: 'drop_spoon' },
    to: 'hitJar',
    next: 'h_Djar',
    also: moveOn(jar),
    sound: { perfumeMixSND: 'PerfumeMixing_Frondisel' },
    until: 'perfumeMixed',
  },
  {
    after: 'perfumeMixed',
    hide: `${work}/spoon/spoonGlow`,
    show: `${work}/spoon`,
    loop: { highLightSND: 'HighLight_Frondisel' },
    also: moveOn(jar),
  },
  {
    when: 'h_Djar',
    while: { [jar]: 'pick_jar' },
    carry: jar,
    // Its flame burns on.
    takes: () => ['mixingPerfume5', 'potGlow', 'steam'].map((part) => `${jar}/${part}`),
    beckons: true,
    picked: { hush: 'highLightSND', hand: 'drop_jar', also: moveOn(bottle) },
    to: 'hitBottle',
    next: 'h_Dperfume',
    also: moveOn(bottle),
    sound: 'LiquidPour2_Frondisel',
  },
  {
    after: 'solutionInPerfumeBottle',
    send: { [jar]: 'empty_jar' },
    play: { [recipe]: 'perfumeback' },
    also: moveOn(bottle),
  },
  {
    after: 'perfumeHintGone',
    show: 'perfume',
    send: { perfume: 2 },
    play: { perfumeMaking: 'perfumeZoomOut' },
    sound: 'PopUpAppear_Frondisel',
  },
  { after: 'perfumeZoomedOut', send: { perfumeMaking: 0, tivvy: 'normal' }, asks: 'tivvy' },
  {
    wish: 'h_Dperfume',
    carry: 'perfume',
    picked: { hand: 'drop_perfume' },
    to: 'tivvy',
    next: 'h_baby6',
    send: { tivvy: 'spray_perfume' },
  },
  {
    after: 'perfumeDone',
    show: 'flowers',
    back: 'perfume',
    send: { tivvy: 'normal' },
    play: { 'flowers/blossoms': 0 },
    sound: 'ButterflyAppear_Frondisel',
    later: { ticks: 10, send: { tivvy: 'smell' } },
  },
  {
    after: 'flowersDone',
    play: { 'flowers/blossoms': 'goes' },
    send: { perfume: 3, tivvy: 'normal' },
    sound: bubblesGo,
    asks: 'tivvy',
  },
  {
    after: 'perfumeGone',
    hide: 'perfume',
    show: 'bubbleBottle',
    send: { perfume: 0 },
    about: 'bubbleBottle',
    play: { bubbleBottle: 1, bottleShines: 1 },
  },
];
