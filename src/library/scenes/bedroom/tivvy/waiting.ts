// How Tivvy waits at the door and in bed: at ease, watching, tense and in tears; with empty hands, with the remote control and
// with the tablet.

import type { Plan } from '../../../../kit/plan.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import type { Build, Looks } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './bed.ts';
import { sitting, standing, tablet, withRemote, withTablet } from './turned.ts';

/** The same moods as from the front, in a turned face. What she holds stays in her hands. */
export function turnedMoods(build: Build, held: Looks | null = null) {
  const moods = moodsOf(build, held ? 'hands full' : 'hands free');
  const look = (eyes: string, mouth: number): Looks => ({ eyes, lips: mouth, ...held });
  return {
    atEase: (eyes = 'Btvyeyecopy7') => moods.atEase(look(eyes, turnedMouth.closed)),
    watching: () => moods.watching(look('BtvyeyeNwatch', turnedMouth.glad)),
    tense: (eyes = 'Btvyeyetens') => moods.tense(look(eyes, turnedMouth.unhappy)),
    sobbing: () => moods.sobbing(look('Btvyeyesobing', turnedMouth.unhappy)),
    laughing: () => moods.laughing(look('Btvyeyecopy7', turnedMouth.glad)),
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
      if (game.currentLevel !== 1 || tivvy?.label !== 'tv') return;
      me.stop();
      game.loopCntH = 0;
      tivvy.stopAt('sadly_move_face');
    },
  },
}));
