// How Tivvy waits at the door and in bed: at ease, watching, tense and in tears; with empty hands, with the remote control and
// with the tablet.

import type { Plan } from '../../../../kit/plan.ts';
import type { Act, Pose } from '../../../characters/act.ts';
import { isTense, sobs } from '../../../characters/acts.ts';
import type { Build, Looks } from '../../../characters/figure.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { partsBehind } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './bed.ts';
import { arms, sitting, standing, tablet, withRemote, withTablet } from './turned.ts';

/** To a turned face her hands have another way. Both arms end the act where they are told to. */
const reaching = (build: Build, { height }: Act, at: Pose): Build => ({
  ...build,
  ...Object.fromEntries(
    Object.entries(at).map(([name, { turn }]) => {
      const { raised = 0, ...part } = build[name]!;
      return [name, { ...part, raised: raised + height[name]!.turn! - turn! }];
    }),
  ),
});
const wringing = arms([35, -118, -118], [-35, 112, 112]);
/** Seen from the side, one fist is enough: the far one would hide her mouth. */
const { rightArm, rightForearm, rightHand, lips, ...nearSide } = sobs.height;
const sobsAside: Act = { ...sobs, height: nearSide };
/** That arm hangs behind her face. */
const farArmBehind = (build: Build) => partsBehind(build, 'head', 'rightHand', 'rightForearm');
const atHerEye: Pose = { leftArm: { turn: -32 }, leftForearm: { turn: 156 }, leftHand: { turn: 150 } };

/** The same moods as from the front, in a turned face. What she holds stays in her hands. */
function turnedMoods(build: Build, held: Looks | null = null) {
  const moods = (of = build) => moodsOf(of, held ? 'hands full' : 'hands free');
  const look = (eyes: string, mouth: number): Looks => ({ eyes, lips: mouth, ...held });
  return {
    atEase: (eyes = 'Btvyeyecopy7') => moods().atEase(look(eyes, turnedMouth.closed)),
    watching: () => moods().watching(look('BtvyeyeNwatch', turnedMouth.glad)),
    tense: (eyes = 'Btvyeyetens') =>
      moods(reaching(build, isTense, wringing)).tense(look(eyes, turnedMouth.unhappy), [isTense]),
    sobbing: () =>
      moods(reaching(held ? build : farArmBehind(build), sobs, atHerEye)).sobbing(
        { ...look('Btvyeyesobing', turnedMouth.unhappy), ...(!held && { rightHand: {} }) },
        [sobsAside],
        10,
      ),
    /** She laughs at something wonderful, and cannot take her eyes off it. */
    laughing: () => moods().laughing(look('Btvyeyecopy7', turnedMouth.glad), 'delighted'),
  };
}

const [atDoor, inHerBed] = [turnedMoods(standing), turnedMoods(sitting)];
const [remote, game] = [turnedMoods(withRemote, {}), turnedMoods(withTablet, { tablet })];
const waits: Readonly<Record<string, [frames: number, mood: () => Plan]>> = {
  Babystnd34normalR: [24, () => atDoor.atEase('Btvyeye')],
  Babystnd34watchR: [25, atDoor.watching],
  Babystnd34tenseR: [25, () => atDoor.tense('BtvyeyeTwatch')],
  Babystnd34sobingR: [20, atDoor.sobbing],

  bodyBaby34normal_03copy: [24, inHerBed.atEase],
  bodyBaby34watch: [25, inHerBed.watching],
  bodyBaby34tense: [25, () => inHerBed.tense('Btvyeyetensewwww')],
  bodyBaby34sobbing: [21, inHerBed.sobbing],
  bodyBaby34laugh: [13, inHerBed.laughing],

  bodyBaby34tense_remote: [25, remote.tense],
  bodyBaby34sobbing_remote: [21, remote.sobbing],

  bodyBaby34normal_tab: [25, game.atEase],
  bodyBaby34tense_tab: [25, game.tense],
  bodyBaby34sobtab: [21, game.sobbing],
};
for (const [name, [frames, mood]] of Object.entries(waits)) clip(name, () => ({ ...mood(), frames }));
clip('bodyBaby34normal_remote', () => ({
  ...remote.atEase(),
  frames: 24,
  scripts: {
    23: (me, game) => {
      const tivvy = inBed(game);
      if (tivvy?.label !== 'tv') return;
      me.stop();
      game.loopCntH = 0;
      tivvy.stopAt('sadly_move_face');
    },
  },
}));
