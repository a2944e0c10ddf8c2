// A green potion lifts Tivvy up through the sky, where the second crown comes down to her (level 5), and on to the garden
// (level 6).

import type { Row } from '../../story.ts';
import { crownsWon } from '../crowns.ts';
import { laughter } from '../joy.ts';
import { carriedTo } from '../places.ts';
import { tivvyAsks } from './moments.ts';

/** The bottle, in each of the moods in which she holds it. */
const inHerHands = [47, 48, 49].map((mood) => `tivvy/baby${mood}/bubbleBottle`);

export const climb: readonly Row[] = [
  // A green potion, poured on the floor, lifts her up through the sky.
  { wish: 'h_baby9', tap: 'tivvy', next: 'h_DbubbleBottle', send: { tivvy: 'dance_step2' } },
  {
    after: 'danceStep2Done',
    cast: { tivvy: 'baby5' },
    // She stands there as the dance has left her, and bends down from there.
    send: { baby5: 'normal', tivvy: 'look_at_bubbleBottle' },
  },
  { after: 'lookBubbleBottle', send: { tivvy: 'laugh_bubbleBottle' }, ...laughter(tivvyAsks) },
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
    ...carriedTo('baby1'),
    as: { Dbaby: 2 },
    behind: 'table',
    next: 'h_dropBubbleBottle',
    send: { tivvy: 'normal_bubbleBottle' },
    asks: 'tivvy',
  },
  {
    wish: 'h_dropBubbleBottle',
    asked: { hand: 'pick_bubbleBottle' },
    carry: 'bubbleBottle1',
    takes: () => inHerHands,
    becomes: 'floor1/pouring/bottle',
    picked: {
      send: { tivvy: 'normal_bubbleBottle' },
      play: Object.fromEntries(inHerHands.map((bottle) => [`${bottle}/glass`, 'touched'])),
      hand: 'drop_bubbleBottle',
    },
    to: 'hitBubbleBottle1',
    send: { tivvy: 'look_floor', floor1: 'drop_solution' },
  },
  {
    after: 'greenSolutionDropped',
    back: 'bubbleBottle',
    send: { bubbleBottle: 'empty_bottle', floor1: 'after_green_solution', tivvy: 'normal' },
    later: {
      ticks: 20,
      next: 'h_Dcrown',
      hide: ['floor1', 'floor2'],
      send: { tivvy: 'go_up' },
      about: [460, -300],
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
    later: { ticks: 3, cast: { tivvy: 'baby7/baby' }, send: { tivvy: 'look_above' }, play: { baby7: 'play1' } },
  },

  // The second crown comes down to her.
  {
    after: 'tivvyStable',
    put: { hintH: [460, 180, -1] },
    send: { tivvy: 'normal' },
    about: [290, -40],
    later: { ticks: 80, show: 'crown', send: { crown: 'come_down' } },
  },
  {
    when: 'h_Dcrown',
    after: 'crownCame',
    send: { tivvy: 'surprised_looking_crown', crown: 'normal' },
    about: 'crown',
    hush: 'goingUpSND',
    also: (level) => {
      for (const sky of ['panEffect1', 'panEffect2']) level.find(sky)!.stop();
    },
  },
  {
    wish: 'h_Dcrown',
    asked: { hand: 'baby7' },
    tap: ['crown', 'tivvy', 'tivvy/hitBaby'],
    send: { tivvy: 'jump' },
    about: 'crown',
    // It lies in her hands, hangs over her, and is on her head; and then another one flies up.
    later: {
      ticks: 28,
      about: [394, 300],
      later: {
        ticks: 20,
        about: [394, 30],
        later: { ticks: 22, about: 'child', later: { ticks: 24, about: 'crownCollected/crown2' } },
      },
    },
  },
  {
    after: 'crown2Collected',
    send: { tivvy: 'end_laugh' },
    also: crownsWon(2),
    ...laughter({ ends: true }),
  },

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
      later: { ticks: 20, send: { tivvy: 'wow_leaves' }, about: [520, 40] },
    },
  },
  { after: 'wowLeavesDone', send: { tivvy: 'look_above' }, play: { baby7: 'play2' } },
  { after: 'babyGone', later: { ticks: 8, ends: true } },
];
