// Tivvy floats through the sky: down into it, up to the edge of the clouds and down to the ground, and in between she
// looks for the crown, the music and the fairies.

import type { Layer, Script } from '../../../../kit/plan.ts';
import { shadows } from '../../../art/shadows.ts';
import { clouds } from '../../../art/sky.ts';
import type { Act, Pose } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import { bunches } from '../../../characters/acts.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { dangling, hanging, landsWithParachute, swung, underParachute } from '../../../characters/parachute.ts';
import { pose, sway } from '../../../characters/rig.ts';
import { after, ends, stopHere } from '../../../scripts.ts';
import { forBoth } from './parts.ts';

/** Sent down, she swings twice before the crown's cloud sets out, or the music. */
const comesIntoSight: Script = (_, game) => {
  const sky = game.currentStep;
  const beat = sky?.find('baby1')?.label;
  const crown = beat === 'go_down' && game.nextAction === 'h_crownCloud';
  if (!sky || !(crown || beat === 'go_down1')) return;
  game.loopCntH++;
  // The count may have begun before her; once they are on their way, they are not sent again.
  if (game.loopCntH < 2) return;
  if (crown) {
    const cloud = sky.part('movingCloud');
    if (cloud.frame === 0) cloud.playFrom(1);
    return;
  }
  const wave = sky.part('musicWave');
  if (wave.visible) return;
  wave.visible = true;
  wave.playFrom(2);
  game.musicalWaveSND = game.playSound('MusicWave_Frondisel');
  game.stopSound(game.ingame2MSC);
};

forBoth('bodyBabynormalclipcopy3', () => ({
  layers: pose(hanging, {}, sway(15, 30, swung)),
  bounds: underParachute,
  scripts: { 30: comesIntoSight },
}));
export const hangsFromParachute = 'bodyBabynormalclipcopy3_1';

/** Down she goes! The wind from below lifts her bunches and her skirt; she squeals and kicks her legs. */
const rushing = (side: number): Pose => ({
  body: { y: 20, turn: 6 * side },
  head: { turn: -9 * side, y: 3 },
  dress: { flare: 0.35, scaleY: 0.86 },
  ...bunches(70 + 16 * side, -70 + 16 * side),
  ...dangling(2 * side),
  // Its lines stretch: it sinks more slowly than she does.
  parachute: { y: 16, scaleY: 1.05, turn: 2 * side },
});
const rushes: Act = {
  feels: 'delighted',
  takes: [1, 4, 14],
  height: rushing(1),
  holds: { by: rushing(-1), away: 6, back: 6 },
};
const rushed = 62;
forBoth('rushesDown', () =>
  acting(hanging, {
    frames: rushed,
    acts: [[rushes, 5, 46]],
    bounds: underParachute,
    scripts: { 30: comesIntoSight, [rushed - 1]: comesIntoSight },
  }),
);
forBoth('sentDown', {
  layers: [
    { show: 'rushesDown_1', to: rushed - 1 },
    { show: hangsFromParachute, from: rushed },
  ],
  scripts: { [rushed]: stopHere },
  bounds: underParachute,
});

const floating: Layer = { show: hangsFromParachute };
const lookingAbout = 'bodyBabynormalclip_coming_down_look_watch';

forBoth('bodybabynormal_come_down_with_parachute_step2', {
  // She comes from so far away that all of her, with her parachute, is in sight at once.
  layers: [
    {
      show: lookingAbout,
      x: 300,
      y: -652,
      scale: 0.35,
      keys: { 12: { x: 270, y: -340, scale: 0.4 }, 79: { x: 33.9, y: 126.8, scale: 1, ease: 0.4 } },
    },
  ],
  bounds: [-243.8, -1238.7, 486.3, 766],
  scripts: { 79: ends((game) => game.tivvyInSky()) },
});

/** Two clouds pass, one before and one behind her. */
forBoth('dsdsaq', {
  layers: [
    {
      show: clouds.long,
      x: 1148.2,
      y: 347.8,
      scale: 2.146,
      to: 42,
      keys: { 42: { x: -1097.8, y: 330.9, scale: 2.26, ease: -0.5 } },
    },
    // She has swung back to the middle when she is there.
    { ...floating, start: 16, x: 34.7, y: 124, keys: { 44: { x: 520.1, y: -107.7, scale: 0.792 } } },
    {
      show: clouds.tall,
      x: 1312.2,
      y: 131.6,
      scale: 1.368,
      keys: { 44: { x: -854.6, y: 103.3, scale: 1.44, ease: 0.5 } },
    },
  ],
  bounds: [-243, -382.7, 1848.8, 877.6],
  scripts: { 44: ends((game) => game.tivvyWentBack()) },
});

/** She sinks onto her shadow, and there she lands. */
forBoth('TRTRTRcopy2', {
  labels: { levelEnding: 39 },
  layers: [
    { ...floating, x: 33.9, y: -1013.3, to: 37, keys: { 38: { x: 94.6, y: -774.8, scale: 0.96 } } },
    { show: landsWithParachute, x: 94.6, y: -774.8, scale: 0.96, from: 38 },
    {
      show: shadows.tivvy,
      x: 85.6,
      y: -383.8,
      scale: 0.652,
      opacity: 0,
      from: 28,
      keys: { 38: { x: 95.3, y: -548.8, scale: 0.96, opacity: 1 } },
    },
  ],
  bounds: [-243.8, -1520, 486.3, 766],
  scripts: { levelEnding: ends((game) => game.playSound('ParachuteLand_Frondisel')) },
});

/** The crown is seen at once; for the music she looks about twice. */
const hasLooked: Script = (me, game) => {
  const tivvy = game.currentStep?.find('baby1');
  if (tivvy?.label === 'look_crown') {
    me.stop();
    tivvy.stopAt('excited2');
  } else if (tivvy?.label === 'look_here_there') {
    after(2, () => tivvy.stopAt('listening_music'))(me, game);
  }
};

forBoth('bodyBabynormalclip_coming_down_look_crown', () => ({
  layers: pose(hanging, { eyes: bareEyes.downLeft }, { 12: swung, 25: {}, 39: swung, 52: {} }),
  bounds: underParachute,
  scripts: { 25: hasLooked },
}));

forBoth(lookingAbout, () => ({
  layers: pose(hanging, { eyes: 'Babyst4happy1down_1' }, sway(15, 30, swung)),
  bounds: underParachute,
  scripts: { 30: hasLooked },
}));

/** She leans down to them and kicks her legs. After three swings the fairies' realm comes up to her. */
forBoth('bodyBabynormal_see_dancing_fairy', () => ({
  layers: pose(
    hanging,
    { eyes: 'Eyefrontblinkd1' },
    sway(15, 30, { ...swung, ...dangling(1.6), body: { turn: 8 }, head: { turn: -9, x: -6, y: 4 } }),
  ),
  bounds: underParachute,
  scripts: {
    30: (_, game) => {
      if (game.currentStep?.find('baby2')?.label !== 'see_dancing_fairy') return;
      game.loopCntH++;
      if (game.loopCntH === 3) game.skyGoingUp();
    },
  },
}));
