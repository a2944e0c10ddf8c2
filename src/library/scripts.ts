// Frame scripts that many clips share:
//
//   scripts: { 0: stopHere }              waits on frame 0 until somebody sends it on
//   scripts: { 55: again(34, 2) }         plays frames 34 to 55 twice
//   scripts: { 24: after(3, tell) }       plays all of it three times, stops and tells the story
//   scripts: { 9: sounds('Wow_Frondisel') }     is heard
//   scripts: { 0: stops('wowSND') }       what is still heard under this name is heard no more
//   scripts: { 9: endsOnLevel(1, (game) => game.cameInRoom()) }     on other levels it plays on
//   scripts: { 52: ends((game) => game.wowDone()) }  stops, and the story goes on
//   scripts: { watch: hushAllBut('watchSND') }  in this mood Tivvy utters nothing else

import type { Clip } from '../kit/clip.ts';
import type { Script, World } from '../kit/plan.ts';
import { type Characters, type KeptSounds, moods, type SoundId } from './game.ts';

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
  (id: SoundId, keep?: keyof KeptSounds, loop = false): Script =>
  (_me, game) => {
    const sound = game.playSound(id, loop);
    if (keep) game[keep] = sound;
  };

export const stops =
  (...names: (keyof KeptSounds)[]): Script =>
  (_me, game) => {
    for (const name of names) game.stopSound(game[name]);
  };

/** For a sound that is only played while nobody else has begun it. */
export const forgets =
  (...names: (keyof KeptSounds)[]): Script =>
  (me, game) => {
    stops(...names)(me, game);
    for (const name of names) game[name] = undefined;
  };

/** The same is never heard twice at once: what is left of it stops, and it begins anew. */
export const anew =
  (id: SoundId, keep: keyof KeptSounds): Script =>
  (me, game) => {
    stops(keep)(me, game);
    sounds(id, keep)(me, game);
  };

/** The clip is shown on other levels, too, and does nothing there. */
export const onLevel =
  (level: number, script: Script): Script =>
  (me, game) => {
    if (game.currentLevel === level) script(me, game);
  };

export const endsOnLevel = (level: number, go: (game: World) => void) => onLevel(level, ends(go));

/** It is part of the place and waits for the story; whoever taps it means what lies behind. */
export const waits: Script = (me) => {
  me.stop();
  me.open = false;
};

type Counter = Extract<keyof Characters, `loopCnt${string}`>;

/** The counter is shared, so that whoever breaks a clip off can begin the count anew. */
export const again =
  (from: number | string, times: number, counter: Counter = 'loopCntH'): Script =>
  (me, game) => {
    game[counter]++;
    if (game[counter] < times) me.playFrom(from);
    else game[counter] = 0;
  };

export const after =
  (times: number, then: (game: World, me: Clip) => void, counter: Counter = 'loopCntH'): Script =>
  (me, game) => {
    game[counter]++;
    if (game[counter] < times) return;
    me.stop();
    game[counter] = 0;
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
