// The room with the magic globe (level 5), and the way up to the stage (levels 5 and 6). Tivvy looks at posters and plays,
// then the globe grants her a juice, a dress, stockings and shoes; she mixes a perfume and wishes for a crown. A storm brings
// Zaveda, and a green potion lifts her through the sky, where the second crown comes down to her.

import type { Level } from '../level.ts';
import type { Happening, Row, Scene, Touch } from '../story.ts';
import { crownsWon } from './crowns.ts';
import { delighted, poseSounds, waiting } from './poses.ts';

/**
 * Spread into a row, this fills its `send` and `asks` at once. The spread is shallow, so a `send`
 * written after it in the same row would replace this one whole and leave her without `normal`;
 * rows that need another clip or a second character to move spell out both keys instead.
 */
const tivvyAsks: Happening = { send: { tivvy: 'normal' }, asks: 'tivvy' };

/**
 * Goes with the three rows that drop her on `hitBaby1`. It has no `asks`, because what follows
 * differs: after the posters `games` picks the next wish, in the dress part the bubbles are
 * already waiting, and with the potion in hand the row adds its own `asks`. That last row also
 * writes its own `send` after the spread, so `normal_bubbleBottle` wins over `normal` here. Keep
 * that order, or she stands without the bottle.
 */
const inFront: Happening = { cast: { tivvy: 'baby1' }, put: { hintH: [350, 145] }, send: { tivvy: 'normal' } };

/** Some of her clips at the globe draw it themselves, and the table under it. */
const globe = ['table', 'magicGlobe'];

/**
 * Shared by the juice, the dress, the stockings and the shoes, in each case in the same step that
 * starts the matching `...Light` clip.
 */
const bubblesCome = 'BubblesAppear_Frondisel';
/**
 * Played when the globe is tapped and the bubbles leave, and once more when the flowers of the
 * perfume vanish.
 */
const bubblesGo = 'BubblesDisappear_Frondisel';

/** Two posters, in either order, and back to the front. */
const posters: Happening = {
  oneOf: [
    { next: 'h_baby1', asks: 'tivvy' },
    { next: 'h_baby2', asks: 'tivvy' },
  ],
  lastly: { next: 'h_baby3', asks: 'tivvy' },
};

/** From the left poster, all ways lead to the right, and her bubble shows them so. */
function seenFromTheLeft({ game }: Level) {
  // Appends to the action that `posters` has just set, so it has to run after that choice:
  // `h_baby2` becomes `h_baby21` and `h_baby3` becomes `h_baby31`. The two poster rows list both
  // spellings in `wish`, so either one leads on. `h_baby1` has no such twin, since `h_baby11` is
  // the wish that opens level 6; this is therefore used only once the left poster has been looked
  // at.
  game.nextAction += '1';
}

/** Headphones and butterflies, in either order, then music. */
const games: Happening = {
  oneOf: [
    { next: 'h_DheadPhone', put: { hintH: [460, 100, -1, -1] }, ...tivvyAsks },
    {
      next: 'h_DbutterFly',
      play: { butterFly: 1 },
      sound: { butterflyJarAppearSND: 'ButterflyJarAppear_Frondisel' },
    },
  ],
  lastly: { next: 'h_DmusicPlayer', put: { hintH: [460, 100, -1, -1] }, ...tivvyAsks },
};

/**
 * One number names several clips of the same juice. For 3, `JuiceSet` sends `Juice3` to the glass
 * inside `juiceLight/Juice3`, the child carries `juiceLight/Juice33`, and `juiceLight/Juice30` is
 * played when the bubbles leave. All those names are built from this list, so a number added here
 * needs its clips in each form.
 */
const juices = [1, 2, 3, 4, 5, 6];

/** What she can wear floats in bubbles. She is delighted each time, and may change as often as the child likes, until the
 * child turns to the globe, which shines as soon as she wears something new. */
function offers(kind: 'Dress' | 'Stocking' | 'Shoe', pictures: readonly string[], next: string): Row[] {
  // All names come from `kind`: 'Dress' gives the action `h_Ddress`, the clip `dressLight`, its
  // waiting state `stopDress1` and its exit `dressGoing`. Of the three rows only the last has a
  // `next`, so putting something on leaves the action as it was and another bubble can be picked.
  // Picking sends 0 to the globe and wearing sends 1, while the last row asks for 1; that is what
  // keeps a tap on the globe from counting before she has put something on.
  const when = `h_D${kind.toLowerCase()}`;
  const bubbles = `${kind.toLowerCase()}Light`;
  const open = { [bubbles]: `stop${kind}1` };
  return [
    {
      when,
      while: open,
      carry: [2, 3, 4, 5, 6, 7, 8, 9].map((number) => `${bubbles}/${kind}${number}`),
      // Names the garment inside the bubble, not the bubble itself. For the dress,
      // `dressLight/Dress2` gives the one path `dressLight/Dress2/bubble1/bubble2/Dress`;
      // stockings and shoes have two pictures, so each of their bubbles gives two paths.
      takes: (bubble) => pictures.map((picture) => `${bubble}/bubble1/bubble2/${picture}`),
      beckons: true,
      picked: { send: { tivvy: 'normal', magicGlobe: 0 }, hush: poseSounds },
      to: 'tivvy',
      wears: kind,
      send: { magicGlobe: 1 },
      oneOf: delighted,
    },
    { when, quiet: 150, while: open, oneOf: waiting },
    {
      when,
      tap: 'magicGlobe',
      while: { ...open, magicGlobe: 1 },
      next,
      send: { magicGlobe: 0, tivvy: 'look_magic_globe' },
      play: { [bubbles]: `${kind.toLowerCase()}Going` },
      hush: poseSounds,
      sound: bubblesGo,
    },
  ];
}

/**
 * The bottles, the jar and the spoon are direct children of this clip. `poured` relies on it: it
 * puts a bare bottle name behind this path to find the bottle again.
 */
const work = 'perfumeMaking/p1';
const jar = `${work}/mixingJar`;
const bottle = `${work}/perfumeBottle`;
/**
 * Lies beside the work and not inside it. Its child `hintP1` holds the card that was drawn, 0 or
 * 1, and both `mixing.begin` and the two `pours` rows read the recipe from there, so they cannot
 * disagree about which card is up.
 */
const recipe = 'perfumeMaking/hint';
/**
 * The order ties colours to clips: `perfume1` is blue, `perfume2` yellow, `perfume3` red. Card 0
 * takes yellow and red, card 1 blue and red, so red is wanted by both and the other one decides
 * between orange and purple.
 */
const [blue, yellow, red] = [`${work}/perfume1`, `${work}/perfume2`, `${work}/perfume3`];

/** Jar and bottle have a frame for each step of the work. */
const moveOn = (thing: string) => (level: Level) => {
  // Looked up when the step happens and not when the story is built, since `moveOn(jar)` in a row
  // only makes the function that is run later with the level. The clip has to exist by then: the
  // `!` merely quiets the type checker, and a missing clip would throw on the next line.
  const clip = level.find(thing)!;
  // The step is relative, so every call counts and a call added or dropped shifts all later
  // pictures. The jar is moved twice for each colour, once on pouring and once when the pour is
  // over, then once on stirring and once when mixed: 2 + 2 + 1 + 1 = 6 steps. The bottle is moved
  // when the jar is picked up, when it is dropped on the bottle, and when the solution is in.
  clip.stopAt(clip.frame + 1);
};

/** Which colours are poured, and what they make: jar, bottle and spray show it by themselves. */
const mixing = {
  // Runs as the `also` of the row that draws the card in its `oneOf`, and reads that card back
  // from the clip. It gives the right answer only after the card has been sent to `hintP1`.
  begin(level: Level) {
    // Has to agree with the `pours` rows: card 0 asks for yellow and red, hence orange, and the
    // other card for blue and red, hence purple. Changing a pair there means changing the colour
    // here too.
    const finalColor = level.stands({ [`${recipe}/hintP1`]: 0 }) ? 'orange' : 'purple';
    // Written into the level's own `game` object, so the values outlast this call: `pour` and
    // `poured` find them there in later steps. Starting all four together keeps colours of an
    // earlier mixing from being taken for new ones.
    Object.assign(level.game, { colorC: '', color1: '', color2: '', finalColor });
  },
  // Called once for each bottle that reaches the jar, as the `each` of a `pours` row. It does the
  // first half of the work; `poured` does the second when `perfumeDroppedInJar` comes.
  pour(level: Level, { thing }: Touch) {
    const { game } = level;
    // Keeps only the last part of the path: `perfumeMaking/p1/perfume2` becomes `perfume2`.
    // `split` gives at least one part even for a name without a slash, so `at(-1)` has something
    // to return.
    game.colorC = thing.split('/').at(-1)!;
    // If `color1` is already set, the colour goes to `color2`, otherwise it becomes `color1`. So
    // the two fields record the order of pouring and not the order on the card: red before yellow
    // gives `perfume3`, then `perfume2`.
    if (game.color1) game.color2 = game.colorC;
    else game.color1 = game.colorC;
    // The bottle is set to frame 1 for the time of the pour; `poured` moves the same bottle on to
    // frame 2.
    level.find(thing)!.stopAt(1);
    // Called at once here, unlike in the rows, where `moveOn(jar)` is handed over to be run later.
    moveOn(jar)(level);
  },
  /** What was poured comes back half empty. */
  poured(level: Level) {
    // This step is started by a clip's signal and not by a touch, so it has no `thing` and must
    // rely on the `colorC` that `pour` left. A second pour in between would make it treat the
    // wrong bottle; the pouring row names `perfumeDroppedInJar` in its `until`, the same signal
    // that brings us here.
    level.find(`${work}/${level.game.colorC}`)!.stopAt(2);
    // The second of the jar's two steps for this colour. It closes the step that `pour` opened, so
    // the pair must stay together.
    moveOn(jar)(level);
  },
};

/** The storm rattles at the whole room. */
function storm() {
  // Does nothing at first, so `falls` can be called before any storm has risen. It remembers only
  // the latest storm: a second `rises` without a `falls` between them would overwrite the way to
  // end the first, whose ticking would then go on.
  let calm = () => {};
  return {
    rises(level: Level) {
      const { clip, time } = level;
      // `ticking` hands back the function that ends it, which is kept for `calm`.
      const off = time.ticking(() => {
        // Both numbers come from one shuffled list of different values, so x and y are never
        // equal. A shuffle that starts 3, 0 puts the room at (3, 0); the resting place (0, 0)
        // cannot come up, so the room is off its place at every tick of the storm.
        const [x, y] = level.shuffled([0, 1, 2, 3, 4]) as [number, number];
        clip.at(x, y);
      });
      // Ending the ticking is not enough, as the room would stay at its last offset, and putting
      // it back is not enough either, as the next tick would move it again. Hence both.
      calm = () => {
        off();
        clip.at(0, 0);
      };
    },
    // The arrow looks `calm` up when the storm ends. Writing `falls: calm` would hand out the
    // empty function from the start, and the shaking would not stop.
    falls: () => calm(),
  };
}

/**
 * Builds a new scene at each call, and with it a new `storm`, so two scenes share no ticking. The
 * two levels enter one common story at different actions: level 5 at one of the posters, level 6
 * at `h_baby11`. Level 5 ends after `crown2Collected`, level 6 after `babyGone`.
 */
export const globeRoom = (): Scene => {
  const wind = storm();

  /** The colours that the recipe shows are poured in either order; any other bottle only clinks. */
  const pours = (card: number, ...colours: string[]): Row => ({
    when: 'h_perfume1',
    while: { perfumeMaking: 'mixPerfume', [`${recipe}/hintP1`]: card },
    carry: colours,
    // Only the part `full` of the bottle is named, for example `perfumeMaking/p1/perfume2/full`.
    takes: (bottle) => `${bottle}/full`,
    beckons: 'shaking',
    picked: { hand: 'drop_in_bigJar' },
    to: 'hitJar',
    each: { also: mixing.pour, sound: 'LiquidPour1_Frondisel', until: 'perfumeDroppedInJar' },
    next: 'h_Dspoon',
    show: `${work}/spoon/spoonGlow`,
    loop: { highLightSND: 'HighLight_Frondisel' },
  });

  // Several clips give the same signal: `danceStepDone` follows the spin, the stockings and the
  // perfume, and `danceStep1Done` comes twice as well. Those rows carry a `when` to tell them
  // apart. It works because the tap that starts a dance already sets the next action: at
  // `h_baby14` the tap sets `h_perfume` and sends `dance_step3`, so when the dance is done only
  // the perfume row fits. Moving such a `next` to the end of the dance would break the chain.
  return {
    symbol: 'Step4',
    hidden: [
      ...['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'zaveda', 'wind'],
      ...['juiceLight', 'dressLight', 'arrowRound', 'flowers', 'bubbleBottle', 'BtnDone'],
    ],

    levels: {
      5: { cast: { tivvy: 'baby1' }, send: { tivvy: 'normal' }, ...posters, also: crownsWon(1) },
      6: {
        next: 'h_baby11',
        cast: { tivvy: 'baby7/baby' },
        put: { hintH: [330, 175] },
        send: { scene: 1, panEffect1: 0, panEffect2: 0, baby7: 'stop3', tivvy: 'normal' },
        asks: 'tivvy',
        also: crownsWon(2),
      },
    },

    story: [
      // A laughing dancer hangs on the left, a pose to copy on the right.
      {
        wish: 'h_baby1',
        carry: 'tivvy',
        picked: { hand: 'drop_baby2' },
        to: 'hitBaby2',
        cast: { tivvy: 'baby2' },
        put: { hintH: [230, 120, -1] },
        send: { tivvy: 'look_poster1' },
      },
      {
        after: 'movedHandOnPoster',
        send: { tivvy: 'laugh' },
        loop: { laughSND: 'LaughSound_Frondisel' },
        later: { ticks: 80, hush: 'laughSND', send: { tivvy: 'normal' }, ...posters, also: seenFromTheLeft },
      },
      {
        wish: ['h_baby2', 'h_baby21'],
        carry: 'tivvy',
        picked: { hand: 'drop_baby3' },
        to: 'hitBaby3',
        cast: { tivvy: 'baby3' },
        put: { hintH: [570, 175] },
        send: { tivvy: 'look_poster' },
      },
      { after: 'showRandomHint', send: { tivvy: 'normal' }, ...posters },
      {
        wish: ['h_baby3', 'h_baby31'],
        carry: 'tivvy',
        picked: { hand: 'drop_baby1' },
        to: 'hitBaby1',
        ...inFront,
        ...games,
      },

      // Headphones, a jar full of butterflies, music and a ribbon to dance with.
      {
        wish: 'h_DheadPhone',
        carry: 'headPhone',
        to: 'tivvy',
        put: { hintH: [350, 150] },
        send: { tivvy: 'headPhone' },
        loop: { headPhoneSND: 'Headphone_Frondisel' },
      },
      { after: 'headPhoneDone', show: 'headPhone', send: { tivvy: 'normal' }, hush: 'headPhoneSND', ...games },
      {
        wish: 'h_DbutterFly',
        tap: 'butterFly',
        resume: 'butterFly',
        send: { tivvy: 'look_butterFly1' },
        sound: ['ButterflyAppear_Frondisel', 'Surprise_Frondisel'],
      },
      { after: 'butterFlyGone', send: { tivvy: 'normal' }, ...games },
      {
        wish: 'h_DmusicPlayer',
        tap: 'musicPlayer',
        next: 'h_Dribbon',
        put: { hintH: [350, 150] },
        send: { musicPlayer: 1, tivvy: 'musicPlayer_thinking' },
        hush: 'ingame3MSC',
        loop: { musicPlayerSND: 'MusicPlayer_Frondisel' },
      },
      { wish: 'h_Dribbon', carry: 'ribbon', to: 'tivvy', next: 'h_baby15', send: { tivvy: 'think_ribbon' } },
      {
        after: 'ribbonDone',
        show: 'ribbon',
        send: { musicPlayer: 0, tivvy: 'normal' },
        hush: 'musicPlayerSND',
        music: ['ingame3MSC', 'IngameSound3_Frondisel', 0.4],
        asks: 'tivvy',
      },

      // Two dance steps, and a spin that takes her to the globe.
      { wish: 'h_baby15', tap: 'tivvy', next: 'h_baby16', send: { tivvy: 'dance_step1' } },
      { when: 'h_baby16', after: 'danceStep1Done', ...tivvyAsks },
      { wish: 'h_baby16', tap: 'tivvy', next: 'h_gestureMove', send: { tivvy: 'dance_step3' } },
      {
        when: 'h_gestureMove',
        after: 'danceStepDone',
        send: { tivvy: 'normal' },
        later: {
          ticks: 20,
          show: 'arrowRound',
          play: { arrowRound: 1 },
          loop: { arrowIndicatorSND: 'ArrowIndicator_Frondisel' },
        },
      },
      {
        when: 'h_gestureMove',
        swipe: 'arrowRound',
        hovering: true,
        next: 'h_baby4',
        send: { tivvy: 'move_round' },
        hush: 'arrowIndicatorSND',
      },
      {
        after: 'spinDone',
        cast: { tivvy: 'baby4' },
        hide: globe,
        put: { hintH: [330, 200] },
        send: { tivvy: 'hands_on_globe_deep_breath' },
        hush: 'spinSND',
      },
      { after: 'deepBreathDone', hand: 'baby5' },

      // She is thirsty. The globe offers six juices; each leaves a mouth to be wiped.
      {
        when: 'h_baby4',
        tap: 'tivvy',
        while: { hand1: 'baby5' },
        next: 'h_Djuice',
        send: { tivvy: 'i_am_thirsty' },
        hush: 'fastBreathSND',
      },
      {
        after: 'iAmThirsty',
        show: [...globe, 'juiceLight'],
        send: { tivvy: 'normal' },
        play: { juiceLight: 1 },
        sound: bubblesCome,
      },
      {
        after: 'JuiceSet',
        send: Object.fromEntries(
          juices.map((number) => [`juiceLight/Juice${number}/glass1/glass2/glass3`, `Juice${number}`]),
        ),
      },
      { after: 'JuiceCame', send: { tivvy: 'juice_surprised' } },
      { after: 'giveJuiceHint', send: { tivvy: 'normal' } },
      {
        when: 'h_Djuice',
        while: { juiceLight: 'stopJuice1' },
        // A bubble that waits is called Juice11, and the one that carries the rest of it back Juice10.
        carry: juices.map((number) => `juiceLight/Juice${number}${number}`),
        // The last digit alone tells the juice: `Juice33` gives `Juice3`. This holds for numbers
        // of one digit only; a tenth juice would end in 0.
        as: (_level, juice) => ({ dragObj: `Juice${juice.at(-1)}` }),
        // Two paths for one glass, the second made by swapping the last digit for 0:
        // `juiceLight/Juice33` gives `juiceLight/Juice33/glass1/glass` and
        // `juiceLight/Juice30/glass1/glass1/glass`. The nesting differs between the two clips, so
        // the paths cannot be built alike.
        takes: (juice) => [`${juice}/glass1/glass`, `${juice.slice(0, -1)}0/glass1/glass1/glass`],
        beckons: true,
        picked: { send: { magicGlobe: 0 } },
        to: 'tivvy',
        wears: 'Juice',
        each: { next: 'h_Dtissue', send: { tivvy: 'drink_juice' }, loop: { drinkSND: 'DrinkJuice_Frondisel' } },
      },
      { after: 'juiceDone', send: { tivvy: 'messy_mouth' }, hush: 'drinkSND', hand: 'tissue' },
      {
        when: ['h_Dtissue', 'clean_mouth'],
        while: { tivvy: 'messy_mouth' },
        carry: 'tissue',
        // No part of the tissue is named; its clip is sent 1 on picking and 0 when the mouth is
        // clean. Picking also sets `clean_mouth` as the action, which is why the row lists it
        // beside `h_Dtissue`: otherwise a tissue let go halfway could not be picked up again.
        takes: () => [],
        picked: {
          next: 'clean_mouth',
          send: { tissue: 1, 'hintH/hint': 'clean_mouth' },
          play: { hintH: 2 },
          hand: 'empty',
        },
        rub: 'tivvy/mHit',
        times: 12,
        each: {
          // `rubbed` is used as a share from 0 to 1. A touch that brings none counts as 0 and
          // leaves the dirt fully visible.
          also: (level, { rubbed = 0 }) => {
            // The dirt fades as the rubbing goes on: 0.25 rubbed leaves an opacity of 0.75, and 1
            // leaves nothing. The clip must be there, and the row's `while` limits this to her
            // `messy_mouth`.
            level.find('tivvy/messy_baby/dirt')!.opacity = 1 - rubbed;
          },
        },
        next: 'h_Djuice',
        send: { tissue: 0, tivvy: 'normal', magicGlobe: 1 },
      },
      {
        when: 'h_Djuice',
        tap: 'magicGlobe',
        while: { juiceLight: 'stopJuice1', magicGlobe: 1 },
        next: 'h_baby5',
        send: { magicGlobe: 0, tivvy: 'look_magic_globe' },
        play: {
          juiceLight: 'juiceGoing',
          ...Object.fromEntries(juices.map((number) => [`juiceLight/Juice${number}0`, 1])),
        },
        sound: bubblesGo,
      },
      { after: 'juiceGone', send: { tivvy: 'look_globe' } },
      {
        after: 'lookGlobeDone',
        send: { tivvy: 'laugh1' },
        loop: { laughSND: 'LaughSound_Frondisel' },
        later: { ticks: 80, hush: 'laughSND', ...tivvyAsks },
      },

      // So it can grant more: a ballet dress,
      {
        wish: 'h_baby5',
        tap: 'tivvy',
        next: 'h_baby12',
        hide: globe,
        put: { hintH: [321, 158] },
        send: { tivvy: 'i_want_ballet_dress' },
      },
      {
        after: 'wantBalletDress',
        show: [...globe, 'dressLight'],
        send: { tivvy: 'look_magic_globe' },
        play: { dressLight: 1 },
        sound: bubblesCome,
      },
      { after: 'DressCame', send: { tivvy: 'dress_surprise' } },
      { after: 'wowDressDone', send: { tivvy: 'normal' }, hand: 'baby5' },
      {
        when: 'h_baby12',
        while: { hand1: 'baby5' },
        carry: 'tivvy',
        picked: { hand: 'drop_baby1' },
        to: 'hitBaby1',
        next: 'h_Ddress',
        ...inFront,
      },
      ...offers('Dress', ['Dress'], 'h_baby17'),
      { after: 'dressGone', send: { dressLight: 0, tivvy: 'normal' }, asks: 'tivvy' },

      // stockings,
      { wish: 'h_baby17', tap: 'tivvy', next: 'h_Dstocking', send: { tivvy: 'dance_step4' } },
      {
        when: 'h_Dstocking',
        after: 'danceStepDone',
        send: { tivvy: 'normal' },
        later: { ticks: 30, play: { stockingLight: 1 }, sound: bubblesCome },
      },
      { after: 'StockingCame', send: { tivvy: 'normal' } },
      ...offers('Stocking', ['Stocking11', 'Stocking12'], 'h_hiFi'),
      {
        after: 'stockingGone',
        send: { tivvy: 'normal' },
        later: { ticks: 10, send: { tivvy: 'hi_fi' }, hand: 'give_hiFi' },
      },

      // and, after a high five, shoes.
      {
        when: 'h_hiFi',
        tap: ['hitHiFi', 'tivvy'],
        while: { hand1: 'give_hiFi' },
        next: 'h_Dshoe',
        send: { tivvy: 'normal' },
        sound: 'HighFive_Frondisel',
        later: { ticks: 30, play: { shoeLight: 1 }, sound: bubblesCome },
      },
      { after: 'ShoeCame', send: { tivvy: 'normal' } },
      ...offers('Shoe', ['Shoe11', 'Shoe12'], 'h_baby14'),
      { after: 'shoeGone', ...tivvyAsks },
      { after: 'expDone', send: { tivvy: 'normal' }, hush: poseSounds },

      // The perfume bottle is empty. Two colours are poured, stirred and filled into it.
      { wish: 'h_baby14', tap: 'tivvy', next: 'h_perfume', send: { tivvy: 'dance_step3' } },
      {
        when: 'h_perfume',
        after: 'danceStepDone',
        send: { tivvy: 'normal' },
        later: {
          ticks: 30,
          send: { perfume: 1, tivvy: 'look_perfume' },
          loop: { shakingSND: 'Shaking_Frondisel' },
        },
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
        hush: 'perfumeMixSND',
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
        show: ['perfume', 'flowers'],
        send: { tivvy: 'normal' },
        sound: 'ButterflyAppear_Frondisel',
        later: { ticks: 10, send: { tivvy: 'smell' } },
      },
      {
        after: 'flowersDone',
        hide: 'flowers',
        send: { perfume: 3, tivvy: 'normal' },
        sound: bubblesGo,
        asks: 'tivvy',
      },
      { after: 'perfumeGone', hide: 'perfume', show: 'bubbleBottle', send: { perfume: 0 }, play: { bubbleBottle: 1 } },

      // One thing is missing, and the globe does not hear her. She shakes it, and a storm comes up.
      { wish: 'h_baby6', tap: 'tivvy', next: 'h_baby13', send: { tivvy: 'dance_step1' } },
      {
        when: 'h_baby13',
        after: 'danceStep1Done',
        send: { tivvy: 'normal' },
        later: { ticks: 10, send: { tivvy: 'think_crown' } },
      },
      {
        wish: 'h_baby13',
        carry: 'tivvy',
        picked: { hand: 'drop_baby4' },
        to: 'hitBaby4',
        next: 'h_baby7',
        cast: { tivvy: 'baby4' },
        put: { hintH: [330, 200] },
        ...tivvyAsks,
      },
      { wish: 'h_baby7', tap: 'tivvy', next: 'h_baby8', hide: globe, send: { tivvy: 'i_want_crown' } },
      { after: 'askedForCrwonToGlobe', show: globe, send: { tivvy: 'look_here_there' } },
      { wish: 'h_baby8', tap: 'tivvy', next: 'a_zaveda2', hide: globe, send: { tivvy: 'shake_globe_dialog' } },
      {
        after: 'desparatelyWantCrown',
        show: globe,
        send: { tivvy: 'sad2', window: 1 },
        later: {
          ticks: 10,
          show: 'wind',
          send: { tivvy: 'wind_scared', window: 2 },
          play: { wind: 1 },
          loop: { windSND: 'Wind_Frondisel' },
          also: wind.rises,
        },
      },
      {
        after: 'endShakeEffect',
        cast: { zaveda: 'zaveda' },
        hide: 'wind',
        send: { wind: 0, tivvy: 'sad2', zaveda: 'come_in' },
        hush: 'windSND',
        also: wind.falls,
      },

      // It is Zaveda. The globe has only two wishes left; the crown is to be danced for.
      { after: 'zavedaCame', send: { zaveda: 'normal' }, hush: 'fairyFlySND', asks: 'zaveda' },
      { wish: 'a_zaveda2', tap: 'zaveda', next: 'a_zaveda1', send: { zaveda: 'wat_r_u_doing' } },
      { after: 'whatRUDoing', send: { tivvy: 'want_crown_asked_globe', zaveda: 'look_tivvy5' } },
      {
        after: 'wantCrownSoAskedToGlobe',
        send: { tivvy: 'look_zaveda_scared', zaveda: 'globe_has_2wishes_remaining' },
      },
      { after: 'only2WishesRemaining', send: { tivvy: 'yes', zaveda: 'look_tivvy5' } },
      { after: 'yesINeedCrown', send: { tivvy: 'look_zaveda_scared', zaveda: 'normal' }, asks: 'zaveda' },
      { wish: 'a_zaveda1', tap: 'zaveda', next: 'h_baby9', send: { zaveda: 'get_ready_for_dance' } },
      {
        after: 'getReadyForDance',
        send: { tivvy: 'clap', zaveda: 'look_tivvy5' },
        loop: { clapSND: 'ClapSound_Frondisel' },
        later: { ticks: 80, hush: 'clapSND', send: { tivvy: 'normal', zaveda: 'go_out' } },
      },
      { after: 'zavedaGoOut', cast: { zaveda: null }, hush: 'fairyFlySND', ...tivvyAsks },

      // A green potion, poured on the floor, lifts her up through the sky.
      { wish: 'h_baby9', tap: 'tivvy', next: 'h_DbubbleBottle', send: { tivvy: 'dance_step2' } },
      {
        after: 'danceStep2Done',
        cast: { tivvy: 'baby5' },
        put: { hintH: [536, 195] },
        send: { tivvy: 'look_at_bubbleBottle' },
      },
      {
        after: 'lookBubbleBottle',
        send: { tivvy: 'laugh_bubbleBottle' },
        loop: { laughSND: 'LaughSound_Frondisel' },
        later: { ticks: 80, hush: 'laughSND', ...tivvyAsks },
      },
      {
        wish: 'h_DbubbleBottle',
        carry: 'bubbleBottle',
        to: 'tivvy',
        next: 'h_baby10',
        send: { tivvy: 'bubble_bottle' },
      },
      { after: 'surprisedForFloor', send: { tivvy: 'normal_bubbleBottle' }, asks: 'tivvy' },
      {
        wish: 'h_baby10',
        carry: 'tivvy',
        as: { Dbaby: 2 },
        picked: { hand: 'drop_baby1' },
        to: 'hitBaby1',
        next: 'h_dropBubbleBottle',
        ...inFront,
        send: { tivvy: 'normal_bubbleBottle' },
        asks: 'tivvy',
      },
      {
        wish: 'h_dropBubbleBottle',
        asked: { hand: 'pick_bubbleBottle' },
        carry: 'bubbleBottle1',
        picked: { send: { tivvy: 'normal' }, hand: 'drop_bubbleBottle' },
        to: 'hitBubbleBottle1',
        send: { tivvy: 'look_floor', floor1: 'drop_solution' },
      },
      {
        after: 'greenSolutionDropped',
        show: 'bubbleBottle',
        send: { bubbleBottle: 'empty_bottle', floor1: 'after_green_solution', tivvy: 'normal' },
        later: {
          ticks: 20,
          next: 'h_Dcrown',
          hide: 'floor2',
          send: { tivvy: 'go_up' },
          sound: 'TivvyStageFly_Frondisel',
        },
      },
      {
        after: 'tivvyGoneUp1',
        cast: { tivvy: null },
        hide: 'crown',
        send: { scene: 1 },
        music: ['ingame32MSC', 'SpeedBG_Frondisel', 0.3],
        loop: { goingUpSND: ['GoingUp_Frondisel', 0.5] },
        later: {
          ticks: 45,
          cast: { tivvy: 'baby7/baby' },
          send: { tivvy: 'look_above' },
          play: { baby7: 'play1' },
        },
      },

      // The second crown comes down to her.
      {
        after: 'tivvyStable',
        put: { hintH: [460, 180, -1] },
        send: { tivvy: 'normal' },
        later: { ticks: 80, show: 'crown', send: { crown: 'come_down' } },
      },
      {
        when: 'h_Dcrown',
        after: 'crownCame',
        send: { tivvy: 'surprised_looking_crown', crown: 'normal' },
        hush: 'goingUpSND',
        // The flight ends here for eye and ear together: the sky stops in the same row that hushes
        // `goingUpSND`.
        also: (level) => {
          // Both layers have to be stopped, or one would go on sliding behind her while she looks
          // at the crown. In level 6 the same two are named in `resume` when she is tapped.
          for (const sky of ['panEffect1', 'panEffect2']) level.find(sky)!.stop();
        },
      },
      {
        wish: 'h_Dcrown',
        asked: { hand: 'baby7' },
        tap: ['tivvy', 'tivvy/hitBaby', 'crown'],
        send: { tivvy: 'jump' },
      },
      {
        after: 'crown2Collected',
        send: { tivvy: 'end_laugh' },
        sound: 'CrownCollected_Frondisel',
        loop: { laughSND: 'LaughSound_Frondisel' },
        also: crownsWon(2),
        later: { ticks: 80, hush: 'laughSND', ends: true },
      },

      // After each of her thoughts she has a wish.
      { after: 'actionHDone', ...tivvyAsks },

      // Leaves float down: a garden must be near (level 6).
      {
        wish: 'h_baby11',
        tap: ['tivvy', 'tivvy/hitBaby'],
        send: { tivvy: 'look_above' },
        resume: ['panEffect2', 'panEffect1'],
        sound: 'GoingUp_Frondisel',
        later: {
          ticks: 60,
          play: { focusLeaves: 1 },
          loop: { nature1SND: 'Nature_Frondisel' },
          later: { ticks: 20, send: { tivvy: 'wow_leaves' } },
        },
      },
      { after: 'wowLeavesDone', send: { tivvy: 'look_above' }, play: { baby7: 'play2' } },
      { after: 'babyGone', later: { ticks: 20, ends: true } },
    ],
  };
};
