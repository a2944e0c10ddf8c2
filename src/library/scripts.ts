// Frame scripts that many clips share:
//
//   scripts: { 0: stopHere }              waits on frame 0 until somebody sends it on
//   scripts: { 55: again(34, 2) }         plays frames 34 to 55 twice
//   scripts: { 24: after(3, tell) }       plays all of it three times, stops and tells the story
//   scripts: { 9: sounds('Wow_Frondisel') }     is heard
//   scripts: { 52: ends((game) => game.wowDone()) }  stops, and the story goes on
//   scripts: { watch: hushAllBut('watchSND') }  in this mood Tivvy utters nothing else

import type { Clip } from '../kit/clip.ts';
import type { Script, World } from '../kit/plan.ts';
import { type KeptSounds, moods } from './game.ts';

export const stopHere: Script = (me) => me.stop();

/** Stops at the end, and the story goes on. */
export const ends =
  (go: (game: World) => void): Script =>
  (me, game) => {
    me.stop();
    go(game);
  };

/** Plays a sound, and keeps it under a name by which others can stop it. */
export const sounds =
  (id: string, keep?: keyof KeptSounds, loop = false): Script =>
  (_me, game) => {
    const sound = game.playSound(id, loop);
    if (keep) game[keep] = sound;
  };

/** It is part of the place and waits for the story; whoever taps it means what lies behind. */
export const waits: Script = (me) => {
  me.stop();
  me.open = false;
};

/** The counter is shared, so that whoever breaks a clip off can begin the count anew. */
export const again =
  (from: number | string, times: number, counter: `loopCnt${'H' | 'A' | 'L' | 'M'}` = 'loopCntH'): Script =>
  (me, game) => {
    game[counter]++;
    if (game[counter] < times) me.playFrom(from);
    else game[counter] = 0;
  };

export const after =
  (times: number, then: (game: World, me: Clip) => void): Script =>
  (me, game) => {
    game.loopCntH++;
    if (game.loopCntH < times) return;
    me.stop();
    game.loopCntH = 0;
    then(game, me);
  };

/** The sound of the mood that begins has begun already and goes on. */
export const hushAllBut =
  (own?: (typeof moods)[number]): Script =>
  (_me, game) => {
    for (const mood of moods) if (mood !== own) game.stopSound(game[mood]);
  };

/** When she has done this, she does that. */
export const goesOn =
  (label: string): Script =>
  (me, game) => {
    me.stop();
    game.currentBaby?.stopAt(label);
  };
