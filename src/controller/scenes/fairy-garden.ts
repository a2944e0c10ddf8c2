// The fairy garden (level 4). Tivvy wakes the flowers and finds a fairy who is frozen, a crown on her head. Zaveda tells her
// what happened and how to help. Tivvy will dance against the ice fairy, and walks into the royal house to practise.

import { tickLength } from '../../kit/clock.ts';
import type { Happening, Play, Scene } from '../story.ts';
import { carriedTo } from './places.ts';

/** Both stand at ease, and Tivvy has a wish. */
const tivvyAsks: Happening = { send: { zaveda: 'normal', tivvy: 'normal' }, asks: 'tivvy' };

/** The frozen fairy, and the crown on her head. */
const frozen = { about: [278, 280] } as const;
const crown = { about: [287, 236] } as const;
const house = { about: 'royalHouse' } as const;

/** The poster hangs behind everybody, and comes close to be read. */
const posterBehind = (name: string) => (level: Play) => {
  level.clip.add(level.find('poster')!, level.clip.indexOf(level.find(name)!));
};

export const fairyGarden = (): Scene => {
  let stopChiming = () => {};

  /** Until somebody comes, the crown reminds Tivvy that it is there. */
  function chime(level: Play) {
    const once = () => level.happen({ sound: { highLight1SND: 'HighLight_Frondisel' }, play: { crownShines: 1 } });
    stopChiming = level.time.every(60 * tickLength, once);
  }

  return {
    symbol: 'Step3',
    hidden: ['baby2', 'baby3', 'baby4', 'zaveda', 'bee', 'royalHouse'],
    bubbles: { baby2: [580, 300], baby3: [366, 230] },
    patience: { zaveda: 150 },
    guests: ['frozenFairy'],

    levels: {
      4: {
        next: 'h_baby1',
        cast: { tivvy: 'baby1' },
        loop: { natureSND: 'Nature_Frondisel' },
        ...frozen,
        later: { ticks: 34, send: { tivvy: 'look_flowers' }, about: 'frontFlowers' },
      },
    },

    story: [
      // After looking around, and whenever she has had her say. As long as she wants the crown, she has eyes for nothing else.
      { when: ['h_baby6', 'h_statue'], after: 'actionDoneH', send: { tivvy: 'normal' }, asks: 'tivvy', ...crown },
      { after: 'actionDoneH', send: { tivvy: 'normal' }, asks: 'tivvy' },
      { after: 'actionDoneHWithA', ...tivvyAsks },

      // The flowers are closed. Her touch opens them, and a bee flies out.
      {
        wish: 'h_baby1',
        asked: { hand: 'baby1' },
        ...carriedTo('baby2'),
        next: 'h_baby2',
        send: { tivvy: 'touch_flower' },
      },
      {
        after: 'flowerOpened',
        send: { tivvy: 'clap' },
        about: 'bee',
        sound: { clapSND: 'ClapSound_Frondisel' },
        later: { ticks: 80, hush: 'clapSND', send: { tivvy: 'look_fairy_statue' }, ...frozen, also: chime },
      },

      // A fairy of ice, with a real crown. Tivvy jumps for it and cannot reach it.
      {
        wish: 'h_baby2',
        asked: { hand: 'baby2' },
        ...carriedTo('baby3'),
        to: ['hitBaby3', 'hitStatue'],
        next: 'h_baby6',
        send: { tivvy: 'look_duvad' },
        ...crown,
      },
      { wish: 'h_baby6', tap: 'tivvy', next: 'h_statue', send: { tivvy: 'jump_for_crown' }, ...crown },
      { after: 'tryCatchCrown', send: { tivvy: 'sad' }, ...crown },
      { wish: 'h_statue', tap: 'tivvy', next: 'a_zaveda1', send: { tivvy: 'sadly_i_want_crown' }, ...crown },

      // Zaveda hears her and comes flying.
      { after: 'zavedaComing', cast: { zaveda: 'zaveda' }, send: { zaveda: 'come_in' } },
      {
        after: 'zavedaCame',
        send: { zaveda: 'look_tivvy3', tivvy: 'look_zaveda' },
        hush: 'fairyFlySND',
        also: () => stopChiming(),
      },
      { after: 'tivvySurprised', send: { zaveda: 'normal', tivvy: 'look_zaveda1' }, asks: 'zaveda' },
      { wish: 'a_zaveda1', tap: 'zaveda', next: 'h_baby3', send: { zaveda: 'hello_welcome' } },
      { after: 'welcomeToFairyLand', send: { zaveda: 'look_tivvy3', tivvy: 'thanx' } },

      // Will she help to get the crown? The fairy who wears it is not awake.
      { wish: 'h_baby3', tap: 'tivvy', next: 'h_baby4', send: { tivvy: 'jump1', zaveda: 'look_tivvy3' } },
      { after: 'saidWant3CrownsHelpMe', send: { zaveda: 'sorry_you_cant', tivvy: 'look_zaveda1' } },
      { after: 'sheisNotAlive', send: { tivvy: 'shock', zaveda: 'look_tivvy3' } },
      {
        wish: 'h_baby4',
        tap: 'tivvy',
        next: 'h_baby7',
        send: { tivvy: 'touch_statue', zaveda: 'look_tivvy3' },
        ...frozen,
      },
      {
        wish: 'h_baby7',
        tap: 'tivvy',
        next: 'a_zaveda4',
        send: { tivvy: 'wat_happened', zaveda: 'look_tivvy3' },
        ...frozen,
      },
      { after: 'watHappendToHer', send: { zaveda: 'lost_compition_became_ice', tivvy: 'look_zaveda1' }, ...frozen },
      { after: 'actionDoneA', send: { zaveda: 'normal', tivvy: 'normal' }, asks: 'zaveda' },

      // Somebody has to dance against the ice fairy. Her poster says so too.
      {
        wish: 'a_zaveda4',
        tap: 'zaveda',
        next: 'h_poster',
        send: { zaveda: 'lost_compition_became_ice1', tivvy: 'look_zaveda1' },
      },
      {
        wish: 'h_poster',
        asked: { play: { posterShines: 1 } },
        tap: 'poster',
        next: 'h_baby8',
        send: { posterShines: 0, poster: 1, tivvy: 'normal', zaveda: 'normal' },
        sound: 'ChallengeAppear_Frondisel',
        also: posterBehind('hintA'),
      },
      { after: 'isCan1', later: { ticks: 65, play: { 'poster/p1': 'go_back' }, hush: 'maiChallengeSND' } },
      {
        after: 'posterZoomOut',
        send: { poster: 0, zaveda: 'look_tivvy3', tivvy: 'think1' },
        also: posterBehind('crownShines'),
      },

      // It will be Tivvy.
      { wish: 'h_baby8', tap: 'tivvy', next: 'a_zaveda3', send: { tivvy: 'i_wl_defeat_her', zaveda: 'look_tivvy3' } },
      {
        after: 'iWillDefeatMakeAlive',
        send: { zaveda: 'laugh', tivvy: 'look_zaveda1' },
        sound: { laughASND: 'LaughZaveda_Frondisel' },
        later: { ticks: 80, hush: 'laughASND', send: { zaveda: 'normal' }, asks: 'zaveda' },
      },

      // Zaveda conjures up a house in which she can practise.
      {
        wish: 'a_zaveda3',
        tap: 'zaveda',
        next: 'h_baby5',
        send: { zaveda: 'move_wand', tivvy: 'look_zaveda1' },
        ...house,
      },
      { after: 'royalHouseAppeared', send: { tivvy: 'surprise_house', royalHouse: 1 }, ...house },
      // She has landed by then.
      { after: 'movedWand', send: { zaveda: 'at_house' }, ...house },
      { after: 'surprisedForHouse', send: { zaveda: 'its_fairy_house_go_take_rest', tivvy: 'look_zaveda1' }, ...house },
      { after: 'goPracticeInHouse', send: { zaveda: 'at_house', tivvy: 'ok' } },
      { after: 'tivvySaidOk', send: { zaveda: 'go_out', tivvy: 'look_zaveda1' } },
      { after: 'zavedaGoOut', cast: { zaveda: null }, send: { tivvy: 'normal' }, hush: 'fairyFlySND', asks: 'tivvy' },
      {
        wish: 'h_baby5',
        asked: { hand: 'baby3' },
        ...carriedTo('baby4'),
        to: ['hitBaby4', 'royalHouse'],
        picked: { send: { royalHouse: 2 }, hand: 'drop_baby4', sound: 'DoorOpen_Frondisel' },
        send: { tivvy: 'go_in_house' },
        sound: 'TivvyAppear_Frondisel',
        later: { ticks: 20, play: { 'tivvy/baby5': 1 } },
      },
      // The doors are shut behind her for a moment.
      { after: 'tivvyWentInHouse', send: { royalHouse: 0 }, hush: 'appearSND', later: { ticks: 24, ends: true } },
    ],
  };
};
