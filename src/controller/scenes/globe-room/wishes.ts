// What the globe grants: juices, and after them a dress, stockings and shoes. They float out of it in bubbles, and a touch on
// the globe calls them back.

import type { Play, Row } from '../../story.ts';
import { highFive, laughter } from '../joy.ts';
import { carriedTo } from '../places.ts';
import { delighted, isAtRest, poseSounds, waiting } from '../poses.ts';
import { atGlobe, bubblesCome, bubblesGo, globe, tivvyAsks } from './moments.ts';

/** Its glow reaches up to her feet, and its stars as far as the tissues. */
const ball = 'hitGlobe';

const juices = [1, 2, 3, 4, 5, 6];

/** What she can wear floats in bubbles. She is delighted each time, and may change as often as the child likes, until the
 * child turns to the globe, which shines as soon as she wears something new. */
function offers(kind: 'Dress' | 'Stocking' | 'Shoe', pictures: readonly string[], next: string): Row[] {
  const when = `h_D${kind.toLowerCase()}`;
  const bubbles = `${kind.toLowerCase()}Light`;
  const open = { [bubbles]: `stop${kind}1` };
  return [
    {
      when,
      while: open,
      carry: [2, 3, 4, 5, 6, 7, 8, 9].map((number) => `${bubbles}/${kind}${number}`),
      takes: (bubble) => pictures.map((picture) => `${bubble}/bubble1/bubble2/${picture}`),
      beckons: true,
      picked: { send: { tivvy: 'normal', magicGlobe: 0 }, hand: 'drop_perfume', hush: poseSounds },
      to: 'tivvy',
      wears: kind,
      send: { magicGlobe: 1 },
      oneOf: delighted,
    },
    { when, quiet: 150, while: open, if: isAtRest, oneOf: waiting },
    {
      when,
      tap: ball,
      while: { ...open, magicGlobe: 1 },
      next,
      send: { magicGlobe: 0, tivvy: 'look_magic_globe' },
      play: { [bubbles]: `${kind.toLowerCase()}Going` },
      hush: poseSounds,
      sound: bubblesGo,
    },
  ];
}

/** What is left of the juice when she has drunk it. */
const leftOver = ['dirt/juice', 'spilt/splash', 'spilt/drop', 'glass/bubble/glass'];

/** How much of the juice is still seen, round her mouth and on her dress. */
function stained(level: Play, much: number) {
  for (const stain of ['dirt', 'spilt']) level.find(`tivvy/messy_baby/${stain}`)!.opacity = much;
}

export const wishes: readonly Row[] = [
  // She is thirsty. The globe offers six juices; each leaves a mouth to be wiped.
  {
    when: 'h_baby4',
    tap: 'tivvy',
    while: { hand1: 'baby5' },
    next: 'h_Djuice',
    send: { tivvy: 'i_am_thirsty' },
    ...atGlobe,
    hush: 'fastBreathSND',
  },
  {
    after: 'iAmThirsty',
    show: [...globe, 'juiceLight'],
    send: { tivvy: 'normal' },
    about: 'juiceLight',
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
    as: (_level, juice) => ({ dragObj: `Juice${juice.at(-1)}` }),
    takes: (juice) => [`${juice}/glass1/glass`, `${juice.slice(0, -1)}0/glass1/glass1/glass`],
    beckons: true,
    picked: { send: { magicGlobe: 0 }, hand: 'baby5' },
    to: 'tivvy',
    wears: 'Juice',
    each: { next: 'h_Dtissue', send: { tivvy: 'drink_juice' }, loop: { drinkSND: 'DrinkJuice_Frondisel' } },
  },
  {
    after: 'juiceDone',
    send: { tivvy: 'messy_mouth' },
    play: { 'tivvy/messy_baby/glass': 0 },
    hush: 'drinkSND',
    hand: 'tissue',
    also: (level) => {
      for (const part of leftOver) level.find(`tivvy/messy_baby/${part}`)!.stopAt(level.game.currentJuice);
      stained(level, 1);
    },
  },
  {
    when: ['h_Dtissue', 'clean_mouth'],
    while: { tivvy: 'messy_mouth' },
    carry: 'tissue',
    takes: () => [],
    // Let go of above its box, it looks pulled out.
    tip: [0, -26],
    picked: {
      next: 'clean_mouth',
      send: { tissue: 1, 'hintH/hint': 'clean_mouth' },
      play: { hintH: 2 },
      hand: 'empty',
    },
    rub: 'tivvy/mHit',
    far: 120,
    hovering: true,
    each: {
      also: (level, { rubbed = 0 }) => stained(level, 1 - rubbed),
    },
    next: 'h_Djuice',
    send: { tissue: 0, tivvy: 'normal', magicGlobe: 1 },
  },
  {
    when: 'h_Djuice',
    tap: ball,
    while: { juiceLight: 'stopJuice1', magicGlobe: 1 },
    next: 'h_baby5',
    send: { magicGlobe: 0, tivvy: 'look_magic_globe' },
    play: {
      juiceLight: 'juiceGoing',
      ...Object.fromEntries(juices.map((number) => [`juiceLight/Juice${number}0`, 1])),
    },
    sound: bubblesGo,
  },
  { after: 'juiceGone', send: { tivvy: 'look_globe' }, ...atGlobe },
  { after: 'lookGlobeDone', send: { tivvy: 'laugh1' }, ...laughter({ ...tivvyAsks, ...atGlobe }) },

  // So it can grant more: a ballet dress,
  { wish: 'h_baby5', tap: 'tivvy', next: 'h_baby12', hide: globe, send: { tivvy: 'i_want_ballet_dress' }, ...atGlobe },
  {
    after: 'wantBalletDress',
    show: [...globe, 'dressLight'],
    send: { tivvy: 'look_magic_globe' },
    play: { dressLight: 1, light: 'to dress-choice' },
    sound: bubblesCome,
  },
  { after: 'DressCame', send: { tivvy: 'dress_surprise' }, about: 'dressLight/Dress5' },
  { after: 'wowDressDone', send: { tivvy: 'normal' }, about: 'dressLight/Dress2', hand: 'baby5' },
  {
    when: 'h_baby12',
    while: { hand1: 'baby5' },
    ...carriedTo('baby1'),
    behind: 'table',
    // The way is so short that the usual hand would lie on her face: this one points beside her.
    picked: { hand: 'drop_baby5' },
    next: 'h_Ddress',
    send: { tivvy: 'normal' },
  },
  ...offers('Dress', ['Dress'], 'h_baby17'),
  { after: 'dressGone', send: { dressLight: 0, tivvy: 'normal' }, asks: 'tivvy' },

  // stockings,
  { wish: 'h_baby17', tap: 'tivvy', next: 'h_Dstocking', send: { tivvy: 'dance_step4' } },
  {
    when: 'h_Dstocking',
    after: 'danceStepDone',
    send: { tivvy: 'normal' },
    later: { ticks: 30, play: { stockingLight: 1 }, about: 'stockingLight/Stocking5', sound: bubblesCome },
  },
  { after: 'StockingCame', send: { tivvy: 'normal' } },
  ...offers('Stocking', ['Stocking11', 'Stocking12'], 'h_hiFi'),
  {
    after: 'stockingGone',
    send: { tivvy: 'normal' },
    later: { ticks: 10, send: { tivvy: 'hi_fi' }, about: 'child', hand: 'give_hiFi' },
  },

  // and, after a high five, shoes.
  {
    when: 'h_hiFi',
    tap: ['hitHiFi', 'tivvy'],
    while: { hand1: 'give_hiFi' },
    next: 'h_Dshoe',
    ...highFive('laugh', {
      send: { tivvy: 'normal' },
      about: 'shoeLight/Shoe2',
      play: { shoeLight: 1 },
      sound: bubblesCome,
    }),
  },
  { after: 'ShoeCame', send: { tivvy: 'normal' } },
  ...offers('Shoe', ['Shoe11', 'Shoe12'], 'h_baby14'),
  { after: 'shoeGone', play: { light: 'to globe-room' }, ...tivvyAsks },
  { after: 'expDone', send: { tivvy: 'normal' }, hush: poseSounds },
];
