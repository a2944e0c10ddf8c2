// How Tivvy waits in the globe's room, and how she looks at this and that: each is one breath that goes round and round. Some
// of what she looks at leads her on after a few breaths.

import { touchable } from '../../../art/art.ts';
import type { Pose } from '../../../characters/act.ts';
import type { Part } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { laughingMouth, mouth } from '../../../characters/mouths.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { bottleOfBubbles, glassBottle, greenSolution, paleGlass, soapBubbles } from '../../../characters/props.ts';
import { both, resting } from '../../../characters/rig.ts';
import { eyes } from '../../../characters/tivvys-eyes.ts';
import { after, ends } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';
import { looks, tivvy, up } from './figure.ts';

clip('Babyst4happyteesob', eyes({ brow: 'tense', tears: true }));
clip('Eyefrontblinkleft_down', eyes({ gaze: [4.6, 3.4] }));

const moods = moodsOf(tivvy);
clips(['bodyBabynormalclipcopy5', 'bodyBabynormalclipcheck'], () => moods.atEase());
clip('bodyBabyhappydressclipcopy3', () => moods.watching());
clip('bodyBabytensewatch', () => moods.tense());
clip('bodyBabysobbing', () => moods.sobbing({ eyes: 'Babyst4happyteesob' }));
clip('bodyBabylaughdressclipcopy3', () => moods.laughing());
clip('bodyBabyclapingdressclipcopy3', () => moods.clapping());

const laughing = { lips: mouth.laughing };
const withNecklace = { dress: { show: 'swim_dress_all' } };

/** On her plate she keeps her balance with both arms. */
looks('bodyBabynormal_look_above_in_panning_step4', bareEyes.up, {
  leaning: { ...up, ...both('Arm', { turn: 44 }), ...both('Forearm', { turn: 66 }), ...both('Hand', { turn: 74 }) },
  looks: { ...laughing, ...both('Hand', hand.spread) },
});
looks('bodyBaby_look_perfume_flowers_step4', bareEyes.up, {
  leaning: up,
  looks: { ...laughing, ...both('Hand', hand.spread) },
  next: after(2, (game) => game.flowersDone()),
});
looks('bodyBabynormal_look_down_happily', bareEyes.down, {
  leaning: { head: { y: 5 }, body: { y: 2 } },
  looks: { ...laughing, ...withNecklace },
});
looks('bodyBabynormal_look_floor_step4', bareEyes.atFloor, {
  leaning: {
    ...both('Arm', { turn: 36 }),
    ...both('Forearm', { turn: 62 }),
    head: { turn: -8, y: 11 },
    body: { y: 3, turn: -3 },
  },
  looks: { ...laughing, ...withNecklace },
});

/** Down to something at her left, with her hands on her knees: perfume, a bottle, and the jar of butterflies, for which she asks
 * after three breaths. */
const leaning: Pose = {
  body: { turn: 5, y: 3 },
  head: { turn: 8, x: 4, y: 5 },
  ...both('Arm', { turn: 8 }),
  ...both('Forearm', { turn: -22 }),
};
looks('bodyBabynormal_look_perfume_step4', 'Eyefrontblinkleft_down', { leaning, looks: withNecklace });
looks('bodyBabynormal_look_green_soluton_bottle_step4', bareEyes.down, {
  leaning,
  looks: withNecklace,
  next: after(2, (game) => game.lookBubbleBottle()),
});
const atJar = { leaning, looks: laughing };
looks('bodyBabyatbutterfly_when_they_r_at_left_side_of_tivvy_step4', bareEyes.downRight, atJar);
looks('bodyBabyatbutterfly_when_they_r_at_left_side_of_tivvy_step412', bareEyes.downRight, {
  ...atJar,
  next: after(3, (game) => game.actionHDone()),
});

// She is sad, and sighs.

const sadly = { lips: mouth.sad };
const sinking = {
  leaning: {
    body: { y: 5, scaleY: 1.02 },
    head: { turn: -7, x: -8, y: 11 },
    ...both('Arm', { turn: -6 }),
    ...both('Forearm', { turn: -8 }),
  },
  looks: sadly,
};
looks('bodyBaby_sad_after_asking_fr_crown2', 'eyesTense', sinking);
looks('bodyBaby_sad_after_asking_fr_crown', 'eyesTense', { ...sinking, next: after(3, (game) => game.actionHDone()) });

/** What will Zaveda say? */
looks('bodyBaby_sad_look_at_zaveda', 'eyesSad', {
  leaning: { head: { turn: 6, y: 6 }, body: { y: 2 } },
  looks: sadly,
});

// The bottle of green solution: beside her, and in her hands

clip('bubblebottlecopy3', {
  layers: [
    { show: glassBottle, x: -103, y: -105, scale: 0.906 },
    { show: soapBubbles, x: -9.3, y: 43.1 },
    { show: 'Bitmap87', x: -99, y: 31, scale: 0.5 },
    { show: greenSolution, x: -101, y: 45, scale: 0.771 },
    paleGlass,
  ],
  bounds: [-103, -105, 207.4, 245.5],
});
clip('bodyBabylaughdressclip_look_green_solution_step4', () =>
  moods.laughing({
    eyes: { name: 'eyes', show: bareEyes.atFloor },
    lips: { name: 'lips', show: laughingMouth, mode: 'own', y: -7.3 },
    head: { show: 'Babyface1_all' },
  }),
);

/** Both hands hold it before her belly, by its lower sides. */
const arms = {
  ...both('Arm', { turn: 14 }),
  ...both('Forearm', { turn: -31 }),
  rightHand: { turn: -104 },
  leftHand: { turn: 118 },
};
const holding = moodsOf(resting(tivvy, arms), 'hands full');
const bottle = (show: string) => ({
  ...both('Hand', hand.aroundGlass),
  bottle: { name: 'bubbleBottle', show, y: 69, scale: 0.31, behind: 'head', rides: 'body' },
});
const playing = bottle(bottleOfBubbles);
clip('bodyBabynormalbottelbubble', () => holding.atEase(playing));
clip('bodyBabytensebottele', () => holding.tense(playing));
clip('bodyBabysobbottele', () => holding.sobbing({ ...playing, eyes: 'Babyst4happyteesob' }));

const full = bottle('bubblebottlecopy3');
clip('bodyBabynormalbottel', () => ({
  ...holding.atEase({ ...full, eyes: bareEyes.down }),
  scripts: {
    // The floor begins to shine, and she notices.
    24: (me, game) => {
      if (game.loopCntH === 0) {
        game.highLightSND = game.playSound('HighLight_Frondisel');
        game.currentStep?.find('floor1')?.stopAt('rays_Come_out');
      }
      after(2, () => game.currentBaby?.stopAt('surprisingly_look_floor'))(me, game);
    },
  },
}));
looks('bodyBabynormallookrays', bareEyes.downLeft, {
  leaning: { ...arms, head: { turn: -9, y: 4 }, body: { turn: -3 } },
  looks: { ...full, ...laughing },
  next: ends((game) => game.surprisedForFloor()),
});

// After a juice

/** It can be wiped away, and a finger may miss it by a bit. */
clip('Babymouthdirty', {
  layers: [touchable('M-50-23.500h105.500v51.200h-105.500z'), { name: 'juice', show: 'juiceRoundMouth' }],
  bounds: [-50, -23.5, 105.5, 51.2],
});
const dirt = { ...tivvy.lips, name: 'dirt', show: 'Babymouthdirty', mode: 'own', behind: 'lips' } as const;
/** Some of it has landed on her dress. */
clip('juiceOnDress', {
  layers: [
    { name: 'splash', show: 'dropOfJuice', x: 4, y: 34, scale: 0.86 },
    { name: 'drop', show: 'dropOfJuice', x: -16, y: 52, scale: 0.36 },
  ],
});
const spilt: Part = { name: 'spilt', show: 'juiceOnDress', x: 0, y: 0, behind: 'head', rides: 'body' };
/** Her empty glass floats away as it came. */
const glass: Part = {
  name: 'glass',
  show: 'emptyGlassLeaves',
  mode: 'own',
  x: -7,
  y: 56,
  behind: 'rightHand',
  rides: 'body',
};
clip('bodyBabynormaldirtylip', () => moods.atEase({ dirt, spilt, glass, ...laughing }));
