// The stage in the spring garden. Tivvy sweeps the leaves away and frees a bee from a spider's web. The bee is Zazor, the
// garden fairy (level 7). She brings a crown of flowers and sees Tivvy dance (level 9), who is ready for the great show
// (level 11).

import { tween } from '../../kit/tween.ts';
import type { Happening, Play, Scene, Touch } from '../story.ts';
import { flies, landed } from './flying.ts';
import { highFive, laughter } from './joy.ts';
import { carriedTo, endsInLight } from './places.ts';

const leaves = ['leaf1', 'leaf2', 'leaf3', 'leaf4', 'leaf5'];

/** Both stand at ease, and one of them has a wish. */
const atEase: Happening = { send: { tivvy: 'normal', zazor: 'normal' } };
const tivvyAsks: Happening = { ...atEase, asks: 'tivvy' };
const zazorAsks: Happening = { ...atEase, asks: 'zazor' };

/** What has helped to free the bee. It would lie where Zazor lands, and hang behind all that she holds in her hand. */
const tools = ['showel', 'musklinCloth'];
/** So much is seen of what is not wanted yet, or no longer. */
const pale = 0.8;
const fades = (opacities: Readonly<Record<string, number>>) => (level: Play) => {
  for (const [name, opacity] of Object.entries(opacities)) tween(level.time, level.find(name)!).to({ opacity }, 400);
};
/** Zazor points at the flowers before the stage, and where she points, light wells up in them. */
const inFlowers: Happening = {
  later: {
    ticks: 16,
    send: { tivvy: 'look_flowers1' },
    about: [500, 440],
    points: true,
    show: 'surprise',
    play: { surprise: 0 },
    also: fades({ surprise: 1 }),
  },
};

/** The storm of leaves is over, and nobody is in the web any more. */
const tidy = ['floor1', 'floor_rays', 'spider', 'bee1', ...tools, ...leaves];

/** The bin shows which leaf falls in; two of them look alike. */
function fallsIn(level: Play, { thing }: Touch) {
  level.find('dustbin/leaf01/leaf02')?.stopAt(Math.min(3, leaves.indexOf(thing)));
}

/** The web gives way, and so does its fringe. To the last it can be seen, and so be wiped. */
function tear(level: Play, { rubbed = 0 }: Touch) {
  level.find('bee1/web1')!.opacity = rubbed < 1 ? 1 - 0.9 * rubbed : 0;
  level.find('bee1/web2')?.stopAt(Math.round(rubbed * 19));
}

export const gardenStage = (): Scene => ({
  symbol: 'Step5',
  hidden: ['baby1', 'baby2', 'babyCheck', 'zazor1', 'zazor2', 'bee2', 'arrowLeft', 'surprise'],
  guests: ['bee1', 'bee2/bee21'],
  bubbles: { baby1: [350, 140], baby2: [272, 124, -1], zazor2: [663, 130] },

  levels: {
    7: {
      cast: { tivvy: 'baby1' },
      // No leaf glows before the first one has shaken.
      hide: ['floor112', ...leaves.map((leaf) => `${leaf}/l1/Lglow`)],
      // The bee naps with quiet wings, until all leaves are gone.
      send: { tivvy: 'come_up', 'bee1/bee': 0 },
      sound: 'TivvyStageFly_Frondisel',
    },
    9: {
      next: 'h_baby5',
      cast: { tivvy: 'baby1' },
      hide: tidy,
      send: { light: 'sunshine', tivvy: 'normal', flowers: 'flowerStop1' },
      asks: 'tivvy',
    },
    11: {
      next: 'e_zazor6',
      cast: { tivvy: 'baby1', zazor: 'zazor2' },
      hide: tidy,
      // The buds have given away their surprise.
      send: { light: 'sunshine', tivvy: 'normal', zazor: 'normal', flowers: 'flowerStop1' },
      asks: 'zazor',
    },
  },

  story: [
    // She comes up through the floor and looks around.
    {
      after: 'tivvyCameUp',
      hide: ['floor_rays', 'floor1'],
      show: 'floor112',
      music: ['ingame3MSC', 'IngameSound3_Frondisel', 0.4],
      send: { floor1: 1, tivvy: 'normal' },
      later: { ticks: 10, send: { tivvy: 'look_here_there' } },
    },
    { after: 'wowDone', next: 'h_leaves', send: { tivvy: 'normal' } },

    // All leaves go into the bin.
    {
      when: 'h_leaves',
      carry: leaves,
      beckons: 1,
      picked: { hand: 'drop_in_dustbin' },
      to: 'hitDustbin',
      each: { send: { dustbin: 2, tivvy: 'look_dustbin' }, also: fallsIn, until: 'leafInDustbin' },
      next: 'h_baby1',
      send: { bee1: 'make_sound', 'bee1/worries': 'heard' },
      play: { 'bee1/bee': 0 },
      about: 'bee1',
      loop: { honeyBeeSND: 'HoneyBee_Frondisel' },
    },
    { after: 'leafInDustbin', send: { dustbin: 0, tivvy: 'normal' } },

    // A bee cries in a web. Tivvy scares the spider with the shovel and wipes the web away.
    { after: 'shockingDone', send: { bee1: 'normal', tivvy: 'normal' }, hush: 'honeyBeeSND', asks: 'tivvy' },
    { wish: 'h_baby1', ...carriedTo('baby2'), next: 'h_bee1', send: { tivvy: 'normal' }, asks: 'tivvy' },
    {
      wish: 'h_bee1',
      asked: { hand: 'bee1' },
      tap: 'bee1',
      next: 'h_Dshowel',
      send: { tivvy: 'look_bee', bee1: 'rescue_me' },
    },
    { after: 'beeSaidRescueMe', send: { bee1: 'normal', tivvy: 'wait' } },
    { after: 'tivvySaidWait', send: { tivvy: 'search_anim' } },
    {
      wish: 'h_Dshowel',
      asked: { also: fades({ showel: 1 }) },
      carry: 'showel',
      to: ['tivvy', 'spider'],
      next: 'h_DmusklinCloth',
      send: { tivvy: 'scare_spider', 'bee1/worries': 'alone' },
    },
    {
      when: 'h_DmusklinCloth',
      after: 'actionHDone',
      back: 'showel',
      send: { tivvy: 'normal' },
      about: 'spider',
      // She is glad for a moment, before she thinks of the web again.
      later: { ticks: 30, ...tivvyAsks, send: { ...atEase.send, 'bee1/worries': 'heard' } },
    },
    {
      wish: ['h_DmusklinCloth', 'move_cloth'],
      asked: { also: fades({ showel: pale, musklinCloth: 1 }) },
      carry: 'musklinCloth',
      picked: { next: 'move_cloth', send: { 'hintH/hint': 'move_cloth' } },
      rub: 'bee1/web1',
      far: 220,
      hovering: true,
      each: { also: tear },
      next: 'h_hiFi',
      hide: 'bee1/worries',
      send: { tivvy: 'hi_fi' },
      about: 'child',
      hand: 'click_hiFi',
    },
    {
      when: 'h_hiFi',
      tap: ['hitHiFi', 'tivvy'],
      while: { hand1: 'click_hiFi' },
      next: 'b_bee1',
      ...highFive('end_laugh', { send: { tivvy: 'normal' }, asks: 'zazor' }),
    },

    // The bee flies up and is a fairy.
    {
      wish: 'b_bee1',
      asked: { hand: 'bee1' },
      tap: 'bee1',
      next: 'e_zazor1',
      hide: 'bee1',
      show: 'bee2',
      send: { tivvy: 'look_bee' },
      about: 'bee2/bee21',
      play: { 'bee2/bee21': 1 },
      // Nothing shines in the dark but she.
      also: fades({ showel: 0, musklinCloth: 0 }),
      loop: { beeFlySND: 'BeeFlying_Frondisel' },
      // By then she is nothing but light.
      later: { ticks: 44, about: 'bee2' },
    },
    {
      after: 'beeToZazor',
      cast: { zazor: 'zazor1' },
      hide: ['bee2', ...tools],
      send: { tivvy: 'beautiful', zazor: 'look_baby2' },
      hush: 'beeFlySND',
    },
    { after: 'beautifulDone', send: { tivvy: 'look_zazor1', zazor: 'normal' }, asks: 'zazor' },
    { wish: 'e_zazor1', tap: 'zazor', next: 'e_zazor2', send: { zazor: 'thanx_fr_rescue_me' } },
    { after: 'thanxRescueMeGardenFairy', send: { tivvy: 'hi_i_am_tivvy', zazor: 'look_baby2' } },
    { after: 'hiMTivvyToDefeatFairy', send: { tivvy: 'look_zazor1', zazor: 'wow' } },
    { after: 'zazorSaidWow', send: { tivvy: 'look_zazor1', zazor: 'normal' }, asks: 'zazor' },

    // She lets flowers grow. There is a surprise in them, for later.
    { wish: 'e_zazor2', tap: 'zazor', next: 'h_baby2', send: { zazor: 'roam_do_magic' }, ...flies },
    { after: 'zazorMagicDone', cast: { zazor: 'zazor2' }, hush: landed, ...tivvyAsks },
    { wish: 'h_baby2', ...carriedTo('baby1'), next: 'e_zazor7', ...zazorAsks },
    {
      wish: 'e_zazor7',
      tap: 'zazor',
      next: 'e_zazor3',
      send: { zazor: 'surprise', tivvy: 'look_zazor2' },
      ...inFlowers,
    },
    { after: 'surpriseForU', send: { tivvy: 'thanx', zazor: 'look_baby1' }, also: fades({ surprise: 0 }) },
    { after: 'tivvySaidThanx', ...zazorAsks },
    { wish: 'e_zazor3', tap: 'zazor', next: 'e_zazor8', send: { zazor: 'i_will_go', tivvy: 'look_zazor2' } },
    { after: 'iWlGoComeInSmtym', send: { tivvy: 'ok', zazor: 'look_baby2' } },
    { after: 'tivvySaidOK', ...zazorAsks },
    // Her hand is up as for a high five: now it waves.
    { wish: 'e_zazor8', tap: 'zazor', next: 'h_baby3', send: { zazor: 'go_out', tivvy: 'hi_fi' }, ...flies },
    // Her sparkle is still heard.
    {
      after: 'zazorGoneOut',
      cast: { zazor: null },
      also: fades({ surprise: 1 }),
      send: { tivvy: 'normal' },
      asks: 'tivvy',
    },

    // The surprises in the flowers are new hair and jewels, and the next time, colours.
    { wish: ['h_baby3', 'h_baby4'], tap: ['flowers', 'tivvy'], ...endsInLight },

    // Tivvy dances with her new hair, and Zazor comes with a crown of flowers (level 9).
    { wish: 'h_baby5', tap: 'tivvy', next: 'e_zazor4', send: { tivvy: 'dance_step1' } },
    {
      when: 'e_zazor4',
      after: 'danceStepDone',
      cast: { zazor: 'zazor2' },
      send: { tivvy: 'normal', zazor: 'come_in1' },
      ...flies,
    },
    {
      after: 'zazorCameIn',
      send: { zazor: 'look_baby1_crown', tivvy: 'look_zazor2' },
      later: { ticks: 10, send: { zazor: 'beautiful_hairStyle' } },
    },
    // As soon as it is on her head, Tivvy gives thanks.
    { after: 'zazorSaidBeautifulHairStyle', send: { zazor: 'gives_crown' }, hush: landed },
    { after: 'tivvySaidThanxFrCrown', ...zazorAsks },
    {
      wish: 'e_zazor4',
      tap: 'zazor',
      next: 'h_gestureMove',
      send: { zazor: 'cn_u_show_me_dance', tivvy: 'look_zazor2' },
    },
    { after: 'canYouShowDance', send: { zazor: 'look_baby1', tivvy: 'sure' } },
    {
      after: 'tivvySaidYes',
      send: { zazor: 'look_baby1', tivvy: 'normal' },
      later: {
        ticks: 20,
        show: 'arrowLeft',
        play: { arrowLeft: 1 },
        loop: { arrowIndicatorSND: 'ArrowIndicator_Frondisel' },
      },
    },
    {
      when: 'h_gestureMove',
      swipe: 'arrowLeft',
      hovering: true,
      next: 'e_zazor5',
      send: { tivvy: 'danceLeft', zazor: 'sways' },
      hush: 'arrowIndicatorSND',
    },
    {
      when: 'e_zazor5',
      after: 'danceStepDone',
      send: { zazor: 'clap_baby1', tivvy: 'look_zazor2' },
      loop: { clapSND: 'ZazorClap_Frondisel' },
      later: { ticks: 30, hush: 'clapSND', send: { zazor: 'bravo' } },
    },
    { after: 'zazorSaidBravo', ...zazorAsks },
    { wish: 'e_zazor5', tap: 'zazor', next: 'h_baby4', send: { zazor: 'roam_do_magic1', tivvy: 'look_zazor2' } },
    { after: 'zazorMagic1Done', send: { zazor: 'surprise_for_you', tivvy: 'look_zazor2' }, ...inFlowers },
    { after: 'surpriseInFlowers', ...atEase, later: { ticks: 10, asks: 'tivvy' } },

    // She is ready (level 11).
    {
      wish: 'e_zazor6',
      tap: 'zazor',
      next: 'h_baby6',
      send: { zazor: 'u_r_ready_fr_dance_show', tivvy: 'look_zazor2' },
    },
    { after: 'youAreReadyForDanceShow', send: { tivvy: 'hurray', zazor: 'look_baby1' } },
    { wish: 'h_baby6', tap: 'tivvy', send: { tivvy: 'dance_step2', zazor: 'sways' } },
    {
      when: 'h_baby6',
      after: 'danceStepDone',
      send: { zazor: 'laugh', tivvy: 'end_laugh' },
      sound: { laughASND: ['LaughZazor_Frondisel', 0.6] },
      ...laughter({ ends: true }, 0.6),
    },

    // After searching, after the spider and after a hurray she has a wish.
    { after: 'actionHDone', send: { tivvy: 'normal' }, asks: 'tivvy' },
  ],

  /** The bin opens its lid for a leaf that comes near, or for the finger that leads it. */
  move(level, finger) {
    const { held } = level;
    if (level.game.nextAction !== 'h_leaves' || level.closed) return;
    const above = held !== null && [finger, held.image].some(({ x, y }) => level.find('hitDustbin')!.touches(x, y));
    const lid = level.find('dustbin')!;
    if (above && lid.frame === 0) level.happen({ send: { dustbin: 1 }, sound: 'DustbinOpen_Frondisel' });
    else if (!above && lid.frame === 1) lid.stopAt(0);
  },
});
