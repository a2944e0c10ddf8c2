// The frozen garden (level 12). Four fairies wake a garden, and a flying ship brings Tivvy into it. She dances with what is
// in four bubbles; Vir answers each dance and turns the garden to ice, until she slips. Under an umbrella Tivvy dances the
// ice away. Duvad wakes, Vir is sorry, and the third crown is Tivvy's.

import type { Happening, Person, Row, Scene } from '../story.ts';
import { crownsWon } from './crowns.ts';
import { applause, laughter } from './joy.ts';
import { carriedTo } from './places.ts';

/**
 * The list feeds all() alone, which puts Tivvy in front, so one call gives a pose to seven
 * persons. Whoever is added here gets a pose from each such call. By the first call, at
 * 'gaveHighFive', Vir and Duvad are already cast, and that same row casts the other four. The
 * exceptions are spread last and so win: there, zir, zazor, zaveda and dazoz get 'come_in2', while
 * Tivvy, Vir and Duvad keep 'normal'.
 */
const fairies: readonly Person[] = ['zir', 'zazor', 'zaveda', 'dazoz', 'duvad', 'vir'];

/** All do the same, but for those who are told otherwise. */
const all = (does: string, others: Readonly<Record<string, string>> = {}) => ({
  ...Object.fromEntries(['tivvy', ...fairies].map((person) => [person, does])),
  ...others,
});

/**
 * Rows spread this in at their end, and the spread is shallow: it would replace a `sound` that the
 * row has of its own, not add to it. A row that needs more than this one sound has to write them
 * all out, as 'gaveHighFive' does with its two.
 */
const flies: Happening = { sound: { fairyFly1SND: 'FairyFlying1_Frondisel' } };
/**
 * Flights are heard under either of two names: `flies` starts the second, while the rows for
 * 'throw_bubble' and 'gaveHighFive' name the first as well or instead. Hushing both spares a
 * landing row from knowing which one was used. Some rows, such as the one after 'zir1Gone', hush
 * these and start fairyFly1SND again for the next fairy, so the hush has to take effect before the
 * new sound or she would fly in silence.
 */
const landed = ['fairyFlySND', 'fairyFly1SND'] as const;

/**
 * Two rows far apart resume the same three clips: once when the snow begins to fall, and again
 * when the umbrella dance is done. Sharing the list keeps both in step; a clip named in just one
 * of them would miss the other resume.
 */
const ice = ['ice_effect', 'ice_effect1', 'ice_effect2'];
/**
 * No row of this scene starts these sounds, rows only end them by name, so the names must stay the
 * ones they are started under. The end of the umbrella dance hushes all three at once. Tivvy's two
 * are also hushed after each of her bubble dances and after the ballet step, but virDanceSND is
 * hushed nowhere else in the story.
 */
const dances = ['tivvyDanceSND', 'virDanceSND', 'tabourineSND'] as const;

/**
 * The keys are the clips inside bubble1, and the values are the poses Tivvy is sent once that
 * bubble has burst. The keys also give the type of `bubble` and of the argument of bursts(), so a
 * new bubble has to be entered here first, and needs a bursts() row too. Whichever pose is played,
 * the story goes on only with 'propActDone', so each of them has to end in that.
 */
const props = { bubble01: 'fan', bubble02: 'hulahoop', bubble03: 'dafli', bubble04: 'ribbon' };
/**
 * These are turns, not bubbles: in each turn the child may burst whichever bubble is left, so
 * 'click_bubble1' may well be spent on bubble04. Bursting does not move the story on;
 * 'propActDone' does, which leads from turn 1 to m_vir1, from 2 to m_vir3, from 3 to m_vir5 and
 * from 4 to m_vir6. Every turn uses up one bubble, so there must be as many turns as bubbles.
 */
const turns = ['click_bubble1', 'click_bubble2', 'click_bubble3', 'click_bubble4'];

/** The bubbles that are left come back, and Tivvy looks at them. */
const bubblesCome: Happening = { show: 'bubble1', send: { bubble1: 0, tivvy: 'look_bubble' } };

/** After her dance, Tivvy holds out her hand: now Vir. */
const danced = (when: string, next: string): Row => ({
  when,
  after: 'propActDone',
  next,
  send: { tivvy: 'show_hand' },
  hush: ['tabourineSND', 'tivvyDanceSND'],
});

/** Vir takes her turn on skates. */
const skates = (wish: string, dance: string, next: string): Row => ({
  wish,
  tap: 'vir',
  next,
  cast: { vir: 'vir2' },
  send: { vir: dance },
});

/**
 * A function and not a constant, because the rows share the variable below. Each call builds new
 * rows around a `bubble` of their own, so a scene that is played again does not start with the
 * choice left over from the last time.
 */
export const frozenGarden = (): Scene => {
  // Remembers the tapped bubble from the tap until 'bubbleBurst', since the row for that event is
  // the same for all four and cannot tell which one it was. One variable is enough: a tap needs
  // bubble1 at 0 and sets it to 1, and it goes back to 0 only when the burst is over. The first
  // value merely fills the time before the first tap.
  let bubble: keyof typeof props = 'bubble01';

  /** Each bubble bursts once, and whole ones burst with it, to come back later. */
  const bursts = (name: keyof typeof props): Row => ({
    when: turns,
    while: { bubble1: 0 },
    tap: `bubble1/${name}`,
    beckons: true,
    hide: `bubble1/${name}`,
    send: { bubble1: 1, tivvy: 'normal' },
    // This must wait for the tap. The four bursts() calls run while the story is being built, so
    // an assignment outside this function would leave `bubble` at 'bubble04' before the child had
    // touched anything. Each row's function keeps the `name` it was made with.
    also: () => {
      // Tapping bubble03, for example, hides bubble1/bubble03 and stores 'bubble03' here. At
      // 'bubbleBurst' the story then hides bubble1/bubble031 and sends Tivvy 'dafli'. The next tap
      // simply overwrites the value.
      bubble = name;
    },
    until: 'bubbleBurst',
  });

  // Rows are chained by `next`, which names the step that a later `wish` or `when` looks for:
  // tapping zir at 'j_zir1' leads to 'e_zazor1'. A step may come up twice and is then told apart
  // by what happens: at 'h_baby2', 'propActDone' ends the ballet step, while after the umbrella
  // dance the wish is for Tivvy to be carried. 'virShowedHand' has two rows, the narrower one
  // first: after Vir's third dance the step is already 'h_baby6', so Tivvy is asked to dance
  // instead of the bubbles coming back.
  return {
    symbol: 'Step7',
    hidden: [
      ...['baby1', 'baby2', 'zir1', 'zir2', 'zazor1', 'zazor2', 'zaveda1', 'zaveda2', 'zaveda3'],
      ...['dazoz1', 'dazoz2', 'dazoz3', 'duvad', 'vir1', 'vir2', 'vir3'],
      ...['bubble1', 'animals', 'ship', 'wind', 'rainbow', 'ice_melting', 'ice_effect', 'snowMC'],
    ],
    bubbles: { baby2: [350, 220], zir2: [240, 220], dazoz2: [620, 220, -1], vir3: [270, 250, -1] },

    levels: {
      12: { next: 'j_zir1', cast: { zir: 'zir1' }, send: { zir: 'come_inZir' }, also: crownsWon(2) },
    },

    story: [
      // Zir paints a rainbow.
      { when: 'j_zir1', after: 'zir1Came', send: { zir: 'normal' }, hush: landed, asks: 'zir' },
      { wish: 'j_zir1', tap: 'zir', next: 'e_zazor1', send: { zir: 'fly_rainbow' }, ...flies },
      { after: 'rainbowAppeared', show: 'rainbow', send: { zir: 'i_am_rainbow_fairy' }, hush: landed },
      { after: 'zirSaidRainbowFairy', send: { zir: 'go_out' } },

      // Zazor opens the flowers.
      {
        after: 'zir1Gone',
        cast: { zir: null, zazor: 'zazor1' },
        hush: landed,
        send: { zazor: 'come_in1' },
        ...flies,
      },
      { when: 'e_zazor1', after: 'zazor1Came', send: { zazor: 'normal' }, hush: landed, asks: 'zazor' },
      { wish: 'e_zazor1', tap: 'zazor', next: 'a_zaveda1', hide: 'flowers', send: { zazor: 'fly_flower' }, ...flies },
      { after: 'flowersAppeared', show: 'flowers', send: { flowers: 1, zazor: 'i_am_gardenFairy' }, hush: landed },
      { after: 'IAmGardenFairy', send: { zazor: 'go_out' } },

      // Zaveda makes the trees grow.
      { after: 'zazor1Gone', cast: { zazor: null, zaveda: 'zaveda1' }, hush: landed, send: { zaveda: 'come_in1' } },
      { when: 'a_zaveda1', after: 'zaveda1Came', send: { zaveda: 'normal' }, hush: landed, asks: 'zaveda' },
      { wish: 'a_zaveda1', tap: 'zaveda', next: 'l_dazoz1', send: { zaveda: 'fly_grow_flower' }, ...flies },
      {
        after: 'zavedaGrowingFlowers',
        send: { flowers: 2 },
        play: { trees: 1, topTree: 1 },
        sound: 'CrownCloudAppear_Frondisel',
      },
      { after: 'flowersGrowen', send: { zaveda: 'i_am_nature_spirit' }, hush: landed },
      { after: 'IAmNatureSpirit', send: { zaveda: 'go_out1' } },

      // Dazoz plays, and the animals come.
      {
        after: 'zaveda1GoOut',
        cast: { zaveda: null, dazoz: 'dazoz1' },
        hush: landed,
        send: { dazoz: 'come_in1' },
        ...flies,
      },
      { when: 'l_dazoz1', after: 'dazoz1Came', send: { dazoz: 'normal' }, hush: landed, asks: 'dazoz' },
      { wish: 'l_dazoz1', tap: 'dazoz', next: 'h_ship', send: { dazoz: 'fly_piccolo' } },
      {
        after: 'flyPiccoloDone',
        show: 'animals',
        send: { animals: 1, cat: 'jump_in', charli: 'fly_in' },
        loop: { birdAmbienceSND: 'BirdAmbience_Frondisel' },
      },
      {
        after: 'jumpDone',
        send: { cat: 'jump_out', charli: 'fly_out' },
        play: { 'animals/rabbit/r1': 'going_out' },
      },
      {
        after: 'playPiccoloDone',
        hide: 'animals',
        send: { animals: 0, cat: 'blank', charli: 'blank', dazoz: 'go_out1' },
        hush: ['piccoloSND', 'birdAmbienceSND'],
      },

      // A ship comes flying, with Tivvy in it.
      {
        after: 'dazoz1Gone',
        cast: { dazoz: null },
        show: 'ship',
        play: { ship: 1 },
        hush: landed,
        sound: 'TivvyEntry_Frondisel',
      },
      {
        when: 'h_ship',
        tap: 'ship',
        while: { ship: 'stopShip1' },
        next: 'l_dazoz2',
        play: { ship: 'playShip1' },
        sound: 'TivvyEntry_Frondisel',
      },
      { after: 'tivvyComing', cast: { tivvy: 'ship/baby' }, send: { tivvy: 'come_out_of_ship' } },
      {
        after: 'babyAppeared',
        cast: { tivvy: 'baby1', zaveda: 'zaveda2', dazoz: 'dazoz2' },
        send: { tivvy: 'thanx', zaveda: 'look_baby1', dazoz: 'look_baby1' },
        play: { ship: 'playShip2' },
        hush: landed,
      },

      // Dazoz plays for her, and Zaveda leaves her four bubbles.
      { after: 'tivvySaidthanx', send: { tivvy: 'normal', zaveda: 'normal', dazoz: 'normal' }, asks: 'dazoz' },
      {
        wish: 'l_dazoz2',
        tap: 'dazoz',
        next: 'a_zaveda2',
        send: { dazoz: 'play_piccolo1', tivvy: 'clap_dazoz2', zaveda: 'look_dazoz2' },
        loop: { clapSND: 'ClapSound_Frondisel', piccoloSND: 'Piccolo_Frondisel' },
      },
      {
        after: 'playPiccoloDone1',
        send: { tivvy: 'normal', zaveda: 'normal', dazoz: 'go_out2' },
        hush: ['piccoloSND', 'clapSND'],
      },
      { after: 'dazoz2Gone', cast: { dazoz: null }, hush: landed, hand: 'click_zaveda2' },
      {
        when: 'a_zaveda2',
        tap: 'zaveda',
        while: { hand1: 'click_zaveda2' },
        send: { zaveda: 'throw_bubble', tivvy: 'look_zaveda2' },
        sound: { fairyFlySND: 'FairyFlying_Frondisel' },
      },
      { after: 'zaveda2Gone', cast: { zaveda: null }, show: 'bubble1', send: { tivvy: 'look_prop' }, hush: landed },
      { after: 'lookedBubbles', next: 'click_bubble1', send: { tivvy: 'normal' } },

      // In each there is something to dance with.
      bursts('bubble01'),
      bursts('bubble02'),
      bursts('bubble03'),
      bursts('bubble04'),
      {
        when: turns,
        after: 'bubbleBurst',
        hide: 'bubble1',
        send: { bubble1: 0 },
        // Path and pose depend on the tap, so they have to be worked out when the event comes.
        // Written straight into the row's `hide` and `send`, they would be fixed as the scene is
        // built, at 'bubble01' and 'fan'. The row hides bubble1 as a whole, but bubblesCome shows
        // it again for the next turn; the part named with the extra 1, such as bubble021 for
        // bubble02, is therefore hidden by itself so that it stays away with its burst bubble.
        also: (level) => level.happen({ hide: `bubble1/${bubble}1`, send: { tivvy: props[bubble] } }),
      },

      // A storm brings Vir. She is challenged, and turns the garden to ice.
      {
        when: 'click_bubble1',
        after: 'propActDone',
        next: 'm_vir1',
        send: { tivvy: 'normal' },
        hush: ['tabourineSND', 'tivvyDanceSND'],
        later: { ticks: 20, show: 'wind', play: { wind: 1 }, loop: { windSND: 'Wind_Frondisel' } },
      },
      { after: 'virComing', cast: { vir: 'vir1' }, send: { vir: 'come_in1' } },
      { after: 'virCame', send: { tivvy: 'vir_tension', vir: 'normal' }, hush: [...landed, 'windSND'], asks: 'vir' },
      { wish: 'm_vir1', tap: 'vir', next: 'm_vir2', send: { vir: 'u_challenged_me' } },
      { after: 'youChallenged', send: { tivvy: 'u_shud_nt_mk_anyone_ice', vir: 'look_baby1' } },
      { after: 'youShouldNotMakeAnyoneIce', send: { tivvy: 'vir_tension', vir: 'normal' }, asks: 'vir' },
      { wish: 'm_vir2', tap: 'vir', next: 'click_bubble2', send: { vir: 'ok_lets_begin' } },
      { after: 'virSaidLetsStart', send: { tivvy: 'ok_lets_start', vir: 'look_baby1' } },
      { after: 'tivvySaidOkLetsStart', send: { tivvy: 'look_vir', vir: 'ice_magic' } },
      {
        after: 'iceMagicDone',
        send: { tivvy: 'shock_for_ice', vir: 'hand_on_waist' },
        sound: 'Shocking_Frondisel',
      },
      { after: 'shockDone', ...bubblesCome },

      // They take turns.
      danced('click_bubble2', 'm_vir3'),
      skates('m_vir3', 'skate_dance', 'click_bubble3'),
      danced('click_bubble3', 'm_vir5'),
      skates('m_vir5', 'vir_dance1', 'click_bubble4'),
      danced('click_bubble4', 'm_vir6'),
      skates('m_vir6', 'vir_dance2', 'h_baby6'),
      { after: 'showHandToFairy', send: { tivvy: 'hand_on_waist', vir: 'normal' }, asks: 'vir' },
      { after: 'skateDanceDone', cast: { vir: 'vir1' }, send: { vir: 'show_tivvy_hand' } },
      { when: 'h_baby6', after: 'virShowedHand', send: { vir: 'hand_on_waist', tivvy: 'normal' }, asks: 'tivvy' },
      { after: 'virShowedHand', ...bubblesCome, also: (level) => level.happen({ send: { vir: 'hand_on_waist' } }) },

      // The ballet step. Vir lets it snow, and slips on her own ice.
      { wish: 'h_baby6', tap: 'tivvy', next: 'h_baby2', send: { tivvy: 'dance_step1' } },
      danced('h_baby2', 'm_vir4'),
      { wish: 'm_vir4', tap: 'vir', next: 'h_baby1', send: { vir: 'skate_magic' } },
      { after: 'showSnowFall', show: 'snowMC', resume: ice, sound: 'Switch_Frondisel' },
      { after: 'iceFallStarted', cast: { vir: 'vir2' }, send: { vir: 'ice_fall_dance' } },
      {
        after: 'skateDanceFall',
        send: { vir: 'fall_down', tivvy: 'laugh_hand_on_waist' },
        ...laughter({ send: { tivvy: 'normal' }, asks: 'tivvy' }),
      },

      // An umbrella comes down to Tivvy, and her dance under it ends the ice. Duvad wakes.
      { wish: 'h_baby1', tap: 'tivvy', next: 'h_baby2', send: { tivvy: 'get_umbrella' } },
      {
        after: 'umbrellaDanceDone',
        hide: 'snowMC',
        show: 'ice_melting',
        send: { tivvy: 'hand_on_waist' },
        play: { ice_melting: 1 },
        resume: ice,
        hush: dances,
        sound: 'Swish_Frondisel',
      },
      {
        after: 'duvadAlive',
        hide: 'ice_melting',
        hush: 'allClapSND',
        music: ['ingame5MSC', 'IngameSound5_Frondisel', 0.4],
        send: { ice_melting: 0, tivvy: 'normal' },
        asks: 'tivvy',
      },
      { wish: 'h_baby2', ...carriedTo('baby2'), next: 'h_vir1', send: { tivvy: 'normal' }, asks: 'tivvy' },

      // Vir sits there, sad. She is sorry.
      {
        wish: 'h_vir1',
        asked: { put: { hand1: [656, -42, 1.309, 1.309] }, hand: 'click_zaveda2', send: { tivvy: 'look_vir' } },
        tap: 'vir',
        next: 'm_duvad1',
        cast: { vir: 'vir3' },
        send: { vir: 'sad_skate', tivvy: 'normal' },
        later: { ticks: 10, send: { tivvy: 'dnt_do_dis_agn', vir: 'look_baby2' } },
      },
      {
        after: 'dntDoThisAgain',
        cast: { duvad: 'duvad' },
        send: { tivvy: 'normal', vir: 'normal', duvad: 'come_in2' },
        ...flies,
      },
      {
        after: 'duvadCameIn',
        send: { tivvy: 'normal', vir: 'normal', duvad: 'normal' },
        hush: landed,
        asks: 'vir',
      },
      {
        wish: 'm_duvad1',
        tap: 'vir',
        next: 'h_baby4',
        send: { vir: 'sorry_duvad', tivvy: 'look_zir2', duvad: 'look_zir2' },
      },
      { after: 'sryBalletDancer', send: { tivvy: 'look_duvad', vir: 'look_duvad', duvad: 'its_ok' } },
      {
        after: 'duvadSaidItsOK',
        send: { tivvy: 'clap', vir: 'look_baby2', duvad: 'look_baby2' },
        ...applause({ send: { tivvy: 'normal', vir: 'normal', duvad: 'normal' }, asks: 'tivvy' }),
      },
      {
        wish: 'h_baby4',
        tap: 'tivvy',
        next: 'j_zir2',
        send: { tivvy: 'good_give_hifi', duvad: 'look_baby2', vir: 'look_baby2' },
      },
      { after: 'giveMeHifi', hide: 'vir', send: { tivvy: 'high_five', duvad: 'look_zir2' } },

      // All come back, and the crown is Tivvy's.
      {
        after: 'gaveHighFive',
        show: 'vir',
        cast: { zir: 'zir2', zazor: 'zazor2', zaveda: 'zaveda3', dazoz: 'dazoz3' },
        send: all('come_in2', { tivvy: 'normal', vir: 'normal', duvad: 'normal' }),
        sound: { fairyFlySND: 'FairyFlying_Frondisel', fairyFly1SND: 'FairyFlying1_Frondisel' },
      },
      { after: 'zir1Came', send: { zir: 'normal' } },
      { after: 'zazor1Came', send: { zazor: 'normal' } },
      { after: 'dazoz1Came', send: { dazoz: 'normal' } },
      { after: 'allCameIn', send: all('normal'), hush: landed, asks: 'zir' },
      {
        wish: 'j_zir2',
        tap: 'zir',
        next: 'k_duvad1',
        send: all('look_zir2', { zir: 'tivvy_defeated_iceFairy', zazor: 'look_duvad' }),
      },
      { after: 'tivvyDefeatIceFairy', send: all('normal'), asks: 'duvad' },
      { wish: 'k_duvad1', tap: 'duvad', next: 'k_duvad2', send: all('look_duvad', { duvad: 'thanx' }) },
      {
        after: 'duvadSaidThanx',
        send: { tivvy: 'laugh2', duvad: 'look_baby2' },
        ...laughter({ send: all('normal'), asks: 'duvad' }),
      },
      { wish: 'k_duvad2', tap: 'duvad', send: all('look_duvad', { duvad: 'remove_crown' }) },
      { after: 'removedCrown', hide: 'duvad', send: { duvad: 'normal_without_crown', tivvy: 'take_crown' } },
      { after: 'tookCrown', show: 'duvad', send: { tivvy: 'thanx_crown', duvad: 'look_baby21' } },
      { after: 'thanxForCrown', send: { tivvy: 'crown_fly', duvad: 'normal_without_crown' } },
      { after: 'crown3Collected', send: { tivvy: 'hurray' }, also: crownsWon(3) },
      {
        after: 'iWonCrown',
        send: all('laugh', { tivvy: 'laugh1', duvad: 'laugh_without_crown' }),
        sound: {
          laughJSND: 'LaughZir_Frondisel',
          laughKSND: 'LaughDuvad_Frondisel',
          laughMSND: 'LaughVir_Frondisel',
          laughASND: 'LaughZaveda_Frondisel',
          laughLSND: 'LaughDazoz_Frondisel',
        },
        ...laughter({ music: ['ingame1MSC', 'IngameSound1_Frondisel', 1], ends: true }),
      },
    ],
  };
};
