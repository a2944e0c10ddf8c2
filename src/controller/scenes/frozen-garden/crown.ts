// Under an umbrella Tivvy dances the ice away. Duvad wakes, Vir is sorry, and the third crown is Tivvy's.

import { quadInOut, sineOut, tween } from '../../../kit/tween.ts';
import { fadeOut } from '../../sounds.ts';
import type { Person, Play, Row } from '../../story.ts';
import { crownsHop, crownsWon } from '../crowns.ts';
import { landed } from '../flying.ts';
import { applause, laughter } from '../joy.ts';
import { carriedTo } from '../places.ts';
import { snowBlossoms, snowEnds } from './snow.ts';
import { closer, wholeGarden } from './view.ts';

const fairies: readonly Person[] = ['zir', 'zazor', 'zaveda', 'dazoz', 'duvad', 'vir'];

/** All do the same, but for those who are told otherwise. */
const all = (does: string, others: Readonly<Record<string, string>> = {}) => ({
  ...Object.fromEntries(['tivvy', ...fairies].map((person) => [person, does])),
  ...others,
});

/** They stand close together, and whoever is asked for nothing looks at Tivvy. */
const waits = all('normal', { zaveda: 'look_baby1', dazoz: 'look_baby1', zazor: 'look_duvad' });

/** All seven, room for what they say, and the sky into which the last crown flies. It flies to where this view shows the empty
 * place: that is `empty`, in the library's frozen-garden/tivvy/crown.ts. */
const allOfThem = closer(388, 252, 1.3);

/** Her face in the ice. */
const atSleeper = { about: [404, 190] } as const;
/** While it goes from Duvad's head to Tivvy's hands. */
const atCrown = { about: [430, 308] } as const;

/** Three hops over there, behind Tivvy: whoever means somebody stands face to face with her. Both are drawn looking to the left. */
const hopsTo =
  (name: string, x: number) =>
  ({ clip, time }: Play) => {
    const her = clip.part(name);
    const { y, skewY } = her;
    her.skewY = x > her.x ? 180 : 0;
    tween(time, her)
      .to({ x }, 6 * halfHop, quadInOut)
      .call(() => {
        her.skewY = skewY;
      });
    const hops = tween(time, her);
    for (let hop = 0; hop < 3; hop++) hops.to({ y: y - 13 }, halfHop, sineOut).to({ y }, halfHop, quadInOut);
  };
const halfHop = 150;

const dances = ['tivvyDanceSND', 'virDanceSND', 'tabourineSND'] as const;

export const crown: readonly Row[] = [
  // An umbrella comes down to Tivvy, and her dance under it ends the ice. Duvad wakes.
  {
    wish: 'h_baby1',
    tap: 'tivvy',
    next: 'h_baby2',
    send: { tivvy: 'get_umbrella' },
    // There it comes from.
    about: [466, 160],
    later: { ticks: 46, about: 'tivvy', play: { onUmbrella: 1 }, also: snowBlossoms },
  },
  {
    after: 'umbrellaDanceDone',
    hide: 'day',
    also: snowEnds,
    send: { tivvy: 'normal' },
    about: 'umbrella',
    play: { umbrella: 1 },
    hush: dances,
    sound: 'Swish_Frondisel',
    // While the umbrella floats off, the ice comes up, and then nothing but the sleeper is to be seen.
    later: {
      ticks: 3,
      show: 'ice_melting',
      send: { tivvy: 'tense' },
      ...atSleeper,
      play: { ice_melting: 1 },
      also: closer(400, 252, 1.36, 28),
      // Tivvy is sorry for her, and warmth goes out from her heart: it is there when the thaw begins.
      later: { ticks: 10, send: { tivvy: 'look_duvad' }, ...atSleeper, play: { fromHerHeart: 1 } },
    },
  },
  {
    after: 'duvadAlive',
    hide: 'ice_melting',
    cast: { duvad: 'duvad' },
    hush: ['snowAmbieanceSND', 'snowAmbieance1SND'],
    also: ({ game, time }) => fadeOut(time, game.allClapSND),
    music: ['ingame5MSC', 'IngameSound5_Frondisel', 0.4],
    send: { ice_melting: 0, duvad: 'go_out' },
    about: 'duvad',
    // Everybody sees her awake. The view opens as she rises, and Tivvy cheers until her own bubble comes, where Duvad was.
    later: {
      ticks: 17,
      also: wholeGarden(),
      later: { ticks: 10, asks: 'tivvy', later: { ticks: 22, send: { tivvy: 'normal' } } },
    },
  },
  // The three look at each other.
  { wish: 'h_baby2', ...carriedTo('baby2'), next: 'h_vir1', send: { tivvy: 'normal' }, about: 'duvad', asks: 'tivvy' },

  // Vir sits there, sad. She is sorry.
  {
    wish: 'h_vir1',
    asked: { hand: 'click_vir', send: { tivvy: 'look_vir' }, later: { ticks: 60, send: { tivvy: 'normal' } } },
    tap: 'vir',
    next: 'm_duvad1',
    // From now on it points to Tivvy.
    put: { hintH: [412, 196, -1] },
    send: { vir: 'sad_skate', tivvy: 'tense' },
    later: { ticks: 25, send: { tivvy: 'dnt_do_dis_agn', vir: 'tense' }, also: closer(390, 250, 1.3) },
  },
  {
    after: 'dntDoThisAgain',
    send: { tivvy: 'normal', duvad: 'come_in2' },
    later: { ticks: 10, send: { tivvy: 'look_duvad' } },
  },
  // The two are glad to see each other. Only then does Duvad see Vir, and grows shy.
  {
    after: 'duvadCameIn',
    hush: landed,
    about: 'tivvy',
    later: { ticks: 22, send: { tivvy: 'normal', duvad: 'look_zir2' }, about: 'vir', asks: 'vir' },
  },
  {
    wish: 'm_duvad1',
    tap: 'vir',
    next: 'h_baby4',
    about: 'vir',
    also: (level) => {
      hopsTo('vir3', 476)(level);
      closer(452, 246, 1.4)(level);
    },
    later: {
      ticks: 24,
      send: { vir: 'sorry_duvad', tivvy: 'look_zir2', duvad: 'look_zir2' },
      about: 'duvad',
    },
  },
  {
    after: 'sryBalletDancer',
    send: { vir: 'tense', duvad: 'its_ok' },
    // She has heard it.
    later: { ticks: 20, send: { vir: 'look_duvad' } },
  },
  {
    after: 'duvadSaidItsOK',
    send: { tivvy: 'clap', vir: 'look_duvad', duvad: 'look_zir2' },
    ...applause({
      ticks: 44,
      send: { tivvy: 'normal', vir: 'normal', duvad: 'normal' },
      // Vir is at her other side.
      put: { hintH: [338, 226, 0.85, 0.85] },
      asks: 'tivvy',
    }),
  },
  {
    wish: 'h_baby4',
    tap: 'tivvy',
    next: 'j_zir2',
    send: { tivvy: 'look_vir', duvad: 'look_baby2', vir: 'look_baby2' },
    about: 'vir',
    // Vir is there when she is asked for her hand.
    later: { ticks: 15, send: { tivvy: 'good_give_hifi' }, about: 'vir' },
    also: (level) => {
      hopsTo('vir3', 287)(level);
      hopsTo('duvad', 472)(level);
      closer(390, 250, 1.4)(level);
    },
  },
  // She holds out her hand until the view is close.
  {
    after: 'giveMeHifi',
    also: closer(366, 284, 1.75, 16),
    later: {
      ticks: 12,
      hide: 'vir',
      send: { tivvy: 'high_five', duvad: 'look_zir2' },
      about: 'vir',
      later: { ticks: 12, loop: { laughSND: ['LaughSound_Frondisel', 0.7] } },
    },
  },

  // All come back, and the crown is Tivvy's.
  {
    after: 'gaveHighFive',
    hush: 'laughSND',
    show: 'vir',
    cast: { zir: 'zir2', zaveda: 'zaveda3', dazoz: 'dazoz3' },
    send: {
      tivvy: 'normal',
      vir: 'normal',
      duvad: 'normal',
      zir: 'come_in2',
      zaveda: 'come_in2',
      dazoz: 'come_in2',
    },
    sound: { fairyFlySND: ['FairyFlying_Frondisel', 0.4] },
    also: wholeGarden(),
    // She would hide Zir, who lands beside her.
    later: { ticks: 16, cast: { zazor: 'zazor2' }, send: { zazor: 'come_in2' } },
  },
  { after: 'zir1Came', send: { zir: 'normal' } },
  { after: 'zazor1Came', send: { zazor: 'look_duvad' } },
  { after: 'dazoz1Came', send: { dazoz: 'look_baby1' } },
  { after: 'allCameIn', send: waits, hush: landed, asks: 'zir', also: allOfThem },
  {
    wish: 'j_zir2',
    tap: 'zir',
    next: 'k_duvad1',
    send: all('look_zir2', { tivvy: 'look_vir', zir: 'tivvy_defeated_iceFairy', zazor: 'look_duvad' }),
  },
  // That is the great news.
  {
    after: 'tivvyDefeatIceFairy',
    send: all('laugh', { tivvy: 'laugh2' }),
    ...laughter({ ticks: 56, send: waits, asks: 'duvad' }),
  },
  { wish: 'k_duvad1', tap: 'duvad', next: 'k_duvad2', send: all('look_duvad', { duvad: 'thanx' }) },
  { after: 'duvadSaidThanx', later: { ticks: 12, send: waits, asks: 'duvad' } },
  // Nobody breathes.
  {
    wish: 'k_duvad2',
    tap: 'duvad',
    send: all('look_duvad', { duvad: 'remove_crown', dazoz: 'marvels' }),
    about: 'duvad',
    play: { light: 'to crown' },
  },
  {
    after: 'removedCrown',
    ...atCrown,
    later: { ticks: 16, hide: 'duvad', send: { duvad: 'look_baby21', tivvy: 'take_crown' }, ...atCrown },
  },
  {
    after: 'tookCrown',
    about: [385, 330],
    later: {
      ticks: 14,
      show: 'duvad',
      send: { tivvy: 'thanx_crown', duvad: 'look_baby21', dazoz: 'look_duvad' },
      // It hangs over her, and light falls on both; then she wears it.
      about: [383, 190],
      later: { ticks: 8, play: { light: 'to triumph' }, later: { ticks: 12, about: 'child' } },
    },
  },
  {
    after: 'thanxForCrown',
    send: all('laugh', { tivvy: 'crown_fly', duvad: 'laugh_without_crown' }),
    loop: { allClapSND: ['AllClap_Frondisel', 0.4] },
    play: { gold: 'to stay' },
  },
  {
    after: 'crown3Collected',
    // Some marvel at her, and laugh again later.
    send: { tivvy: 'hurray', duvad: 'look_baby21', vir: 'look_duvad', dazoz: 'marvels' },
    about: 'tivvy',
    play: { petals: 1 },
    also: (level) => {
      crownsWon(3)(level);
      crownsHop(level);
    },
  },
  {
    after: 'iWonCrown',
    hush: 'allClapSND',
    send: { tivvy: 'laugh1', duvad: 'laugh_without_crown', vir: 'laugh', dazoz: 'laugh' },
    about: 'child',
    // Together they are as loud as one who speaks.
    sound: {
      laughJSND: ['LaughZir_Frondisel', 0.5],
      laughKSND: ['LaughDuvad_Frondisel', 0.5],
      laughMSND: ['LaughVir_Frondisel', 0.5],
      laughASND: ['LaughZaveda_Frondisel', 0.5],
      laughLSND: ['LaughDazoz_Frondisel', 0.5],
    },
    ...laughter(
      {
        ticks: 56,
        play: { dreamCloses: 1 },
        later: { ticks: 24, music: ['ingame1MSC', 'IngameSound1_Frondisel', 1], ends: true },
      },
      0.6,
    ),
  },
];
