// In each bubble there is something to dance with. Vir answers each of Tivvy's dances, turns the garden to ice, and slips.

import type { Happening, Row } from '../../story.ts';
import { landed } from '../flying.ts';
import { laughter } from '../joy.ts';
import { snows } from './snow.ts';
import { closer, wholeGarden } from './view.ts';

const props = { bubble01: 'fan', bubble02: 'hulahoop', bubble03: 'dafli', bubble04: 'ribbon' };
const turns = ['click_bubble1', 'click_bubble2', 'click_bubble3', 'click_bubble4'];
const virsTurns = ['m_vir3', 'm_vir5', 'm_vir6', 'm_vir4'];

/** Vir on her ice and Tivvy in her flowers, as close as both can be seen, however far Vir glides. */
const bothOfThem: Happening = { also: closer(399, 279, 1.32) };
const standsUp = { tivvy: 'hand_on_waist' };
/** What Vir does while Tivvy dances for her. */
const watches = { vir: 'cannot_look_away' };
/** More flowers, and they come closer to Vir. */
const warmer: Happening = { resume: ['meadow', 'warmth'] };
/** All light is on her first dance. Later she dances on the ice: there warm light wells up out of the ground, with grass and
 * flowers. */
const dances: Readonly<Record<string, Happening>> = {
  click_bubble1: { play: { light: 'to dance' }, also: closer(480, 272, 1.3) },
  click_bubble2: { play: { light: 'to warmth', meadow: 1, warmth: 1 }, ...bothOfThem },
  click_bubble3: { ...warmer, ...bothOfThem },
  click_bubble4: { ...warmer, ...bothOfThem },
};

const atRainbow = { about: [430, 130] } as const;

/** The bubbles that are left come back, and Tivvy looks at them. */
const bubblesCome: Happening = {
  show: 'bubble1',
  send: { bubble1: 0, tivvy: 'look_bubble' },
  play: Object.fromEntries(Object.keys(props).map((bubble) => [`bubble1/${bubble}/swelling`, 0])),
  sound: 'PropBubbleAppear_Frondisel',
};

/** After her dance, Tivvy holds out her hand: now Vir. She may begin before Tivvy has taken it down. */
const danced = (when: string, next: string): Row => ({
  when,
  after: 'propActDone',
  next,
  send: { tivvy: 'show_hand' },
  hush: ['tabourineSND', 'tamb1SND', 'tivvyDanceSND'],
  asks: 'vir',
});

/** Vir takes her turn on skates, and ice grows where she dances. */
const skates = (wish: string, dance: string, next: string): Row => ({
  wish,
  tap: 'vir',
  next,
  cast: { vir: 'vir2' },
  send: { vir: dance },
  about: 'vir',
  resume: 'whoIsWho/ice',
});

export function contest(): readonly Row[] {
  let bubble: keyof typeof props = 'bubble01';

  /** Each bubble bursts once, and whole ones burst with it, to come back later. */
  const bursts = (name: keyof typeof props): Row => ({
    when: turns,
    while: { bubble1: 0 },
    tap: `bubble1/${name}`,
    beckons: true,
    hide: [`bubble1/${name}`, `bubble1/${name}1`],
    send: { bubble1: 1, tivvy: 'normal' },
    play: { [`bubble1/${props[name]}`]: 1 },
    about: `bubble1/${props[name]}`,
    sound: 'PropBubbleBlast_Frondisel',
    also: () => {
      bubble = name;
    },
    until: 'bubbleBurst',
  });

  return [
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
      also: (level) => {
        const send = { tivvy: props[bubble], ...(level.sees('vir') && watches) };
        level.happen({ send, ...dances[level.game.nextAction] });
      },
    },

    // A storm brings Vir. She is challenged, and turns the garden to ice.
    {
      when: 'click_bubble1',
      after: 'propActDone',
      next: 'm_vir1',
      send: { tivvy: 'normal' },
      hush: ['tabourineSND', 'tamb1SND', 'tivvyDanceSND'],
      also: wholeGarden(),
      later: { ticks: 20, show: 'wind', play: { wind: 1 }, loop: { windSND: 'Wind_Frondisel' } },
    },
    {
      after: 'virComing',
      cast: { vir: 'vir1' },
      send: { vir: 'come_in1' },
      // The gale dies down, but it stays cold until she stands there.
      loop: { snowAmbieanceSND: ['SnowAmbience_Frondisel', 0.6] },
      also: closer(375, 255, 1.25),
    },
    {
      after: 'virCame',
      send: { vir: 'normal' },
      // Tivvy breathes again, looks, and takes heart: whoever stands up to somebody is not afraid.
      later: { ticks: 28, send: { tivvy: 'look_vir' }, later: { ticks: 14, send: standsUp } },
      play: { light: 'to contest', whoIsWho: 'comes' },
      hush: [...landed, 'windSND', 'snowAmbieanceSND'],
      asks: 'vir',
      also: closer(385, 262, 1.34),
    },
    { wish: 'm_vir1', tap: 'vir', next: 'm_vir2', send: { vir: 'u_challenged_me', ...standsUp } },
    { after: 'youChallenged', send: { tivvy: 'u_shud_nt_mk_anyone_ice', vir: 'hand_on_waist' } },
    {
      after: 'youShouldNotMakeAnyoneIce',
      // Eye to eye, each with a hand on her hip.
      send: { tivvy: 'hand_on_waist' },
      later: { ticks: 10, send: { vir: 'normal' }, asks: 'vir', also: closer(374, 262, 1.22) },
    },
    { wish: 'm_vir2', tap: 'vir', next: 'click_bubble2', send: { vir: 'ok_lets_begin' } },
    { after: 'virSaidLetsStart', send: { tivvy: 'ok_lets_start', vir: 'hand_on_waist' } },
    {
      after: 'tivvySaidOkLetsStart',
      send: { tivvy: 'look_vir', vir: 'ice_magic' },
      // As soon as there is ice on the bow: it is beautiful.
      later: { ticks: 32, send: { tivvy: 'shock_for_ice' }, sound: 'Shocking_Frondisel', ...atRainbow },
    },
    { after: 'iceMagicDone', send: { vir: 'leads_the_ice' }, ...atRainbow },
    // Everybody has time to see the rainbow freeze.
    {
      after: 'shockDone',
      send: { tivvy: 'look_duvad' },
      ...atRainbow,
      later: { ticks: 26, send: { vir: 'hand_on_waist' }, also: wholeGarden(), later: { ticks: 16, ...bubblesCome } },
    },

    // They take turns.
    danced('click_bubble2', 'm_vir3'),
    skates('m_vir3', 'skate_dance', 'click_bubble3'),
    danced('click_bubble3', 'm_vir5'),
    skates('m_vir5', 'vir_dance1', 'click_bubble4'),
    danced('click_bubble4', 'm_vir6'),
    skates('m_vir6', 'vir_dance2', 'h_baby6'),
    { when: virsTurns, after: 'showHandToFairy', send: { ...standsUp, vir: 'normal' } },
    { after: 'showHandToFairy', send: standsUp, about: 'vir' },
    // The last time it is Tivvy who has a wish.
    {
      when: 'h_baby6',
      after: 'skateDanceDone',
      cast: { vir: 'vir1' },
      send: { vir: 'show_tivvy_hand' },
      later: { ticks: 20, asks: 'tivvy' },
    },
    {
      after: 'skateDanceDone',
      cast: { vir: 'vir1' },
      send: { vir: 'show_tivvy_hand' },
      // There the bubbles will be.
      later: { ticks: 34, also: wholeGarden() },
    },
    { when: 'h_baby6', after: 'virShowedHand', send: { vir: 'hand_on_waist', tivvy: 'normal' } },
    { after: 'virShowedHand', ...bubblesCome, also: (level) => level.happen({ send: { vir: 'hand_on_waist' } }) },

    // The ballet step. Vir lets it snow, and slips on her own ice.
    {
      wish: 'h_baby6',
      tap: 'tivvy',
      next: 'h_baby2',
      send: { tivvy: 'dance_step1', ...watches },
      ...warmer,
      ...bothOfThem,
      sound: 'FlowerAppear_Frondisel',
    },
    danced('h_baby2', 'm_vir4'),
    { wish: 'm_vir4', tap: 'vir', next: 'h_baby1', send: { vir: 'skate_magic' } },
    {
      after: 'showSnowFall',
      show: 'snowMC',
      // All her flowers! While Vir skates, she shivers.
      send: { tivvy: 'vir_tension' },
      later: { ticks: 34, send: { tivvy: 'tense' } },
      play: { light: 'to ice', whoIsWho: 'goes' },
      // It comes in three stages, and plays on to the next one.
      resume: ['ice_effect', 'ice_effect1', 'ice_effect2'],
      sound: 'Switch_Frondisel',
      also: (level) => {
        snows(level);
        wholeGarden()(level);
      },
    },
    {
      after: 'iceFallStarted',
      cast: { vir: 'vir2' },
      send: { vir: 'ice_fall_dance' },
      // She is startled as soon as Vir wobbles.
      later: { ticks: 62, send: { tivvy: 'vir_tension' }, also: closer(402, 286, 1.5) },
    },
    {
      after: 'skateDanceFall',
      cast: { vir: 'vir3' },
      send: { vir: 'fall_down' },
      also: closer(430, 305, 1.6),
      // Nobody laughs at somebody who is hurt: Vir has to laugh first.
      later: {
        ticks: 26,
        send: { tivvy: 'laugh_hand_on_waist' },
        ...laughter({ ticks: 66, send: { tivvy: 'normal' }, asks: 'tivvy', ...bothOfThem }),
      },
    },
  ];
}
