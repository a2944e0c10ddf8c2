// Tivvy's bedroom. In the evening she is brought to bed, with two wishes first (level 1); the child looks into her dream
// (level 2); and when the dream is over, the alarm clock wakes her (level 13).

import type { Happening, Scene } from '../story.ts';
import { laughter } from './joy.ts';
import { carriedTo } from './places.ts';

/** Every dance ends alike. */
const danced: Happening = { send: { tivvy: 'normal' }, hush: ['footTappingSND', 'cunningLaughSND'] };

/** Nobody has done that yet: the hand shows it without waiting. */
const helpedAtOnce: Happening = { also: ({ helpingHand }) => helpingHand.hurry() };
/** She has to be touched where she sits. */
const touchHer: Happening = { hand: 'click_baby2' };
/** What she wished for is brought to her. */
const bringHer = { picked: touchHer, to: 'tivvy' };

const toBed = { ...carriedTo('baby2'), to: ['hitBaby2', 'bedSheet'], send: { tivvy: 'normal' } };

/** Television and tablet come in either order; then she is tired. */
const wish: Happening = {
  oneOf: [
    { next: 'h_Dremote', asks: 'tivvy' },
    { next: 'h_Dtablet', send: { tivvy: 'look_table' }, about: 'tablet' },
  ],
  lastly: { next: 'click_machine', send: { tivvy: 'yawn' } },
};

export const bedroom = (): Scene => ({
  symbol: 'Step1',
  plays: ['TV1_Frondisel', 'TV2_Frondisel'],
  hidden: ['baby1', 'baby2', 'baby3', 'remote1', 'arrowLeft', 'arrowRight', 'blackPatch', 'dreamOpens', 'dreamCloses'],
  bubbles: { baby2: [520, 150, -1], baby3: [420, 222, -1] },

  levels: {
    1: { next: 'h_door', hand: 'click_door' },
    2: {
      next: 'h_dream',
      cast: { tivvy: 'baby2' },
      show: 'blackPatch',
      send: { lightSwitch: 1, machine: 2, tivvy: 'sleep_dream1', 'tivvy/dreamBubble': 'lastFrame' },
      hand: 'click_dreamBubble',
      loop: { sleepSND: 'SleepingSound_Frondisel' },
    },
    13: {
      next: 'click_alarm',
      cast: { tivvy: 'baby2' },
      show: ['blackPatch', 'dreamCloses'],
      play: { dreamCloses: 0 },
      send: {
        lightSwitch: 1,
        machine: 2,
        // It is nearly seven.
        clock: 2,
        tivvy: 'sleep_dream2',
        'tivvy/dreamBubble': 'lastFrame',
        'tivvy/dreamBubble/Bubble': 2,
      },
      loop: { sleepSND: 'SleepingSound_Frondisel' },
      hide: 'tivvy/dreamBubble',
      later: {
        ticks: 27,
        show: 'tivvy/dreamBubble',
        // She breathes once more before the alarm rings.
        later: {
          ticks: 17,
          send: { clock: 1 },
          loop: { clockSND: 'ClockAlarm_Frondisel' },
          later: { ticks: 10, hand: 'click_clock' },
        },
      },
    },
  },

  story: [
    // She comes home and is carried to bed.
    {
      when: 'h_door',
      tap: 'door',
      while: { hand1: 'click_door' },
      next: 'h_baby1',
      cast: { tivvy: 'baby1' },
      send: { door: 1, tivvy: 'come_in' },
      sound: ['DoorOpen_Frondisel', 'Appear_Frondisel'],
    },
    {
      after: 'cameInRoom',
      send: { door: 0, tivvy: 'normal' },
      asks: 'tivvy',
      // By then it has swung shut.
      later: { ticks: 5, sound: 'DoorClose_Frondisel' },
    },
    { wish: 'h_baby1', asked: { hand: 'pick_baby1' }, ...toBed, ...wish },

    // She wants the remote control, and always the same cartoon is on.
    {
      wish: 'h_Dremote',
      carry: 'remote',
      beckons: true,
      ...bringHer,
      next: 'h_baby3',
      send: { tivvy: 'remote' },
      about: 'tv',
    },
    { after: 'everyTimeSameCartoonShown', send: { tivvy: 'normal_remote' }, asks: 'tivvy' },
    { wish: 'h_baby3', asked: touchHer, tap: 'tivvy', next: 'h_baby4', send: { tivvy: 'change_channel' }, about: 'tv' },
    {
      after: 'isHappy',
      while: { tivvy: 'laugh_tv' },
      // She lays it on her blanket.
      back: 'remote1',
      later: { ticks: 80, hush: 'laughSND', send: { tivvy: 'i_know_this_step' }, about: 'tv' },
    },
    { after: 'danceWatchDone', send: { tivvy: 'normal' }, asks: 'tivvy' },

    // On the other channel fairies dance. She knows that step and shows it on the floor,
    {
      wish: 'h_baby4',
      asked: touchHer,
      ...carriedTo('baby3'),
      to: ['hitBaby3', 'hitRug'],
      send: { tivvy: 'normal' },
      later: { ticks: 10, send: { tivvy: 'dance' } },
    },
    {
      after: 'danceDone',
      next: 'gesture_dance1',
      ...danced,
      later: { ticks: 30, show: 'arrowLeft', play: { arrowLeft: 0 } },
    },
    // once to the left and once to the right.
    { when: 'gesture_dance1', swipe: 'arrowLeft', next: 'gesture_dance2', send: { tivvy: 'danceLeft' } },
    {
      when: 'gesture_dance2',
      after: 'gestureDanceDone',
      ...danced,
      later: { ticks: 30, show: 'arrowRight', play: { arrowRight: 0 } },
    },
    { when: 'gesture_dance2', swipe: 'arrowRight', next: 'h_baby5', send: { tivvy: 'danceRight' } },
    { when: 'h_baby5', after: 'gestureDanceDone', ...danced, asks: 'tivvy' },

    // Back in bed, she turns the television off.
    {
      wish: 'h_baby5',
      asked: helpedAtOnce,
      ...toBed,
      next: 'h_Dremote1',
      asks: 'tivvy',
    },
    { wish: 'h_Dremote1', carry: 'remote1', beckons: true, ...bringHer, send: { tivvy: 'close_tv' }, about: 'tv' },
    // Once it is off, the remote control lies beside it again.
    { after: 'remoteDone', back: 'remote', send: { tivvy: 'normal' }, ...wish },

    // She wants her tablet, wins a game on it and gives it back.
    { after: 'tableLookDone', send: { tivvy: 'normal' }, asks: 'tivvy' },
    {
      wish: 'h_Dtablet',
      carry: 'tablet',
      beckons: true,
      ...bringHer,
      next: 'h_Dtablet1',
      send: { tivvy: 'play_game' },
      loop: { beeFlySND: 'IpadCharFly_Frondisel' },
    },
    { after: 'gameWon', send: { tivvy: 'play_game1' } },
    { after: 'gamePlayed', send: { tivvy: 'normal_tablet' }, asks: 'tivvy' },
    {
      wish: 'h_Dtablet1',
      asked: { hand: 'pick_tablet' },
      carry: 'hitTab',
      // Any higher it would cover her mouth.
      tip: [0, 24],
      picked: { send: { tivvy: 'normal' }, hand: 'drop_tab' },
      to: 'hitTab1',
      show: 'tablet',
      send: { tivvy: 'normal' },
      ...wish,
    },

    // She yawns. Fresh air, the light, the bed sheet and a hand that strokes her face put her to sleep.
    {
      after: 'yawnDone',
      put: { hintH: [550, 188, -1] },
      send: { tivvy: 'sleep0', machine: 1 },
      hand: 'click_Mmachine',
      loop: { shakeSND: 'Shaking_Frondisel' },
    },
    {
      when: 'click_machine',
      tap: 'machine',
      while: { hand1: 'click_Mmachine' },
      next: 'click_lightSwitch',
      send: { machine: 2 },
      hush: 'shakeSND',
      // The switch is so close that a second touch on the machine would turn off the light.
      later: { ticks: 14, hand: 'click_switch' },
    },
    {
      when: 'click_lightSwitch',
      tap: 'lightSwitch',
      while: { hand1: 'click_switch' },
      next: 'h_bedSheet',
      show: 'blackPatch',
      play: { 'blackPatch/night': 'falls' },
      send: { lightSwitch: 1, tivvy: 'half_open_eye' },
      hand: 'click_bedSheet',
      sound: 'Switch_Frondisel',
    },
    {
      when: 'h_bedSheet',
      tap: 'bedSheet',
      while: { hand1: 'click_bedSheet' },
      next: 'move_hand',
      send: { bedSheet: 1 },
      play: { 'tivvy/drowsy/blanket': 1 },
      asks: 'tivvy',
    },
    {
      wish: 'move_hand',
      asked: helpedAtOnce,
      rub: 'hitFace',
      far: 200,
      hovering: true,
      each: {
        also: (level, { rubbed = 0 }) => level.find('tivvy/drowsy/eyes')?.stopAt(Math.min(3, Math.floor(rubbed * 4))),
      },
      while: { tivvy: 'half_open_eye' },
      send: { tivvy: 'sleep1' },
      loop: { sleepSND: 'SleepingSound_Frondisel' },
    },
    { after: 'isHappy', while: { tivvy: 'laugh_sleep' }, later: { ticks: 80, hush: 'laughSND', ends: true } },

    // The next evening she dreams again. A touch on the dream leads into it.
    {
      when: 'h_dream',
      tap: 'tivvy/dreamBubble',
      while: { hand1: 'click_dreamBubble' },
      hush: 'sleepSND',
      music: ['ingame2MSC', 'IngameSound2_Frondisel', 0.4],
      hide: 'tivvy/dreamBubble',
      show: 'dreamOpens',
      play: { dreamOpens: 1 },
      later: { ticks: 18, ends: true },
    },
    // At all other times it springs under her finger.
    { tap: 'tivvy/dreamBubble', play: { 'tivvy/dreamBubble': 4 } },

    // Morning.
    {
      when: 'click_alarm',
      tap: 'clock',
      while: { hand1: 'click_clock' },
      play: { 'blackPatch/night': 'lifts', morning: 'rises', dreamCloses: 'ends' },
      send: { clock: 2, lightSwitch: 0, machine: 0, tivvy: 'wakeUp' },
      hush: ['clockSND', 'sleepSND'],
      // To where her dream has been.
      later: { ticks: 50, about: [350, 90] },
    },
    { after: 'lovelyDream', send: { tivvy: 'end_laugh' }, ...laughter({ ends: true }) },
  ],
});
