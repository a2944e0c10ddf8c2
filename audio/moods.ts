/** Laughs, sobs, sighs and all else that the characters utter without words. */
import type { Singer } from './cast.ts';
import { feel } from './feelings.ts';
import { take } from './studio/takes.ts';
import { bent } from './studio/throat.ts';
import { cut, endless, filter, mix, shape, type Wave } from './studio/wave.ts';

type Recipe = () => Promise<Wave>;

/** Two or three bouts that run down, a breath between them, and a contented end: 80 ticks, after which the game cuts. */
const tivvyLaughs = 'laugh ^1/6, in .22s -14, giggle -1 ^2/7, .04s, titter -5 ^2/5, .06s, hum .42s -11 ^1/0/-2';
const laughs = {
  Zaveda: 'chuckle, .08s, titter -1 ^0/1, in .2s -16, laugh -6 ^-1/0, .05s, hum .4s -11 ^0/-2',
  Zazor: 'titter ^1/4, .05s, giggle -1 ^1/4, in .24s -14, chuckle -4 ^0/3, hum .4s -10 ^2/0',
  Dazoz: 'chuckle ^2/5, .1s, titter -2 ^3/6, in .24s -14, laugh -5 ^1/4, hum .3s -11 ^0/3',
  Zir: 'chuckle ^1/5, titter -1 ^2/6, in .16s -13, giggle -4 ^0/3, .05s, hum .33s -10 ^2/1',
  Duvad: 'chuckle -2, .1s, titter ^0/2, in .34s -16, titter -5 ^-1/0, .1s, hum .5s -9 ^1/-3',
  Vir: 'chuckle, .2s, titter -2 ^0/1, in .3s -14, laugh -7 ^-1/0',
};

/** Soft and small, so that they move without frightening */
const tivvySobs = `wail ^0/3, sniff .1s -13, .06s, sniff .16s -11, .3s, sob -1 ^0/5, in .35s -14, wail -2 ^-1/2, .25s,
  sniff -13, .5s, sob -5 ^-2/3, out .5s -16`;
const sobs = {
  Zaveda: 'in .4s -14, wail, .35s, sniff .2s -14, .3s, sob -3 ^-1, out .7s -16, .4s, wail -6 ^-1',
  Zazor:
    'wail, sniff .08s -12, wail -2 ^1, .25s, sniff .08s -12, .05s, sniff .1s -12, .2s, sob -3, in .3s -14, wail -6 ^-1',
  Dazoz: 'wail, .3s, sob -2 ^2, sniff .15s -14, .4s, wail -4 ^-2',
  Zir: 'wail, sniff .07s -10, .05s, sniff .07s -10, .05s, sniff .09s -9, .3s, wail -2 ^2, .35s, sob -4, sniff -12, .3s, wail -6',
  Duvad: 'wail, .5s, sniff .2s -16, .4s, sob -4, out .8s -18, wail -6 ^-1',
  // She would rather not be heard.
  Vir: 'sniff .2s -10, .35s, wail, .5s, sniff -10, .1s, hum .6s -6 ^1/-2, .6s, sob -5 ^-1, .4s, sniff -12',
};

const worries = {
  Zaveda: 'worry, .6s, hum .9s -3 ^0/-3, .5s, out .9s -14, .3s, worry -5 ^-1',
  Zazor: 'worry, .5s, in .3s -14, hum .5s -3 ^2/4, .6s, worry -3 ^-1, out .6s -16',
  Dazoz: 'worry, .7s, hum .8s -3 ^0/3/-2, .6s, worry -4 ^-2',
  Zir: 'worry, .25s, worry -1 ^1.5, .6s, hum .35s -3 ^2/3, .2s, hum .35s -3 ^3/5, .6s, worry -4 ^-1',
  Duvad: 'worry, 1s, out .8s -18, hum 1.1s -3 ^1/-3',
  Vir: 'worry, .7s, hum .8s -2 ^0/-2, .8s, out .7s -14, .4s, worry -5 ^-1',
};

/** Everybody's clip, such as SobZir_Frondisel */
const each = (kind: string, scripts: Partial<Record<Singer, string>>): Record<string, Recipe> =>
  Object.fromEntries(
    Object.entries(scripts).map(([who, script]) => [`${kind}${who}_Frondisel`, () => feel(who as Singer, script)]),
  );

export const moods = {
  LaughSound_Frondisel: async () => endless(await feel('Tivvy', tivvyLaughs), 80 / 24),
  ...each('Laugh', laughs),

  // The fairies, around Tivvy's own laugh
  async AllLaugh_Frondisel() {
    const fairies = (['Zazor', 'Zaveda', 'Dazoz', 'Zir', 'Duvad', 'Vir'] as const).map((who) => feel(who, laughs[who]));
    const starts = [0.18, 0, 0.34, 0.09, 0.47, 0.27];
    return mix(...(await Promise.all(fairies)).map((wave, i) => [starts[i]!, wave] as const));
  },

  // Sly, but only for fun
  CunningLaugh_Frondisel: () => feel('Tivvy', 'giggle 1.1s ^-3/1, .08s, chuckle .95s -2 ^1/2'),

  SobSound_Frondisel: async () => endless(await feel('Tivvy', tivvySobs), 7.4),
  ...each('Sob', sobs),
  CrySound_Frondisel: () => feel('Tivvy', 'wail ^1.5, sniff -12, .2s, wail -2 ^.5, .2s, sniff .16s -12'),

  // She draws herself up, since the game may cut the rest: then a sigh, a worried "hmm" and a questioning one.
  TensedSound_Frondisel: () =>
    feel(
      'Tivvy',
      'in .3s -10, oh .55s -1 ^0/-4, out .5s -16, .4s, hum .9s -3 ^0/1/-2, .6s, hm -3, .5s, hum .7s -5 ^-1/-3',
    ),
  ...each('Tense', worries),

  // "Hmm?"
  WatchSound_Frondisel: () => feel('Tivvy', 'hum .85s ^-2/-1/1/5'),
  // A squeal that ends in a giggle
  Excited_Frondisel: () => feel('Tivvy', 'whee .42s ^1/2, chuckle .62s -3 ^1/0'),
  // "Ooh!", for as long as her mouth stands open
  Surprise_Frondisel: () => feel('Tivvy', 'ooh 28t ^0/2/-1/-5'),
  // A gasp, then a small "oh!"
  Shocking_Frondisel: () => feel('Tivvy', 'in 8t -6, 1t, oh 19t ^1/2/-1/-4'),
  TivvyScared_Frondisel: () => feel('Tivvy', 'in .12s -8, aah .5s ^3/4/2, .04s, oh .5s -7 ^2/-3'),
  // "Hmph!", and a long breath out
  Frasteted_Frondisel: () => feel('Tivvy', 'hmph, .05s, out .65s -9'),
  // More kitten than tiger, once for each swing of the globe
  TivvyGrr_Frondisel: () => feel('Tivvy', 'growl 9t ^0/2, growl 10t ^1/3, growl 10t ^0/-3'),
  FastBreath_Frondisel: () => feel('Tivvy', 'in 9t, out 12t'),
  // A long sniff, then a soft "mmm"
  Smelling_Frondisel: () => feel('Tivvy', 'in 4t -22, sniff 28t -4, hum 11t ^0/3/-1'),
  Relaxed_Frondisel: () => feel('Tivvy', 'in .4s -12, aah 1s ^0/-2/-6, out .3s -18'),
  YawnSound_Frondisel: () => feel('Tivvy', 'in 8t -10, yawn 27t ^0/3/1/-5'),
  SleepingSound_Frondisel: async () => endless(await feel('Tivvy', 'in 1.4s -2, .25s, out 1.5s -5'), 3.75),
  // One soft sound for each time that her hand strokes the frozen fairy
  TivvyMovingHandOnKyla_Frondisel: () =>
    feel('Tivvy', 'hum .85s ^0/2/-2, .28s, hum .85s ^1/2/-3, .28s, hum .9s -1 ^-1/1/-4'),
  TalkSound_Frondisel: () => feel('Tivvy', 'babble'),
  VirOuch_Frondisel: () => feel('Vir', 'ouch'),

  // "Twinkle, twinkle, little star"
  async TivvyHumming_Frondisel() {
    const hum = cut(await take('Tivvy-hum'), 0.1, 0.48);
    const notes = [67, 67, 74, 74, 76, 76, 74].map((note, i) => {
      const seconds = i === 6 ? 0.36 : 0.19;
      const sung = bent(hum, { seconds, notes: [note - 0.5, note, note, note, note] });
      return [i * 0.18, shape(sung, { 0: 0, 0.035: 1, [seconds - 0.06]: 0.8, [seconds]: 0 })] as const;
    });
    return filter(mix(...notes), 'low', 2600);
  },

  Kiss_Frondisel: () => feel('Tivvy', 'mwah'),
} satisfies Record<string, Recipe>;

/** Voices that the game uses as sound effects */
export const calls = {
  // One "Shoo!": the second time that she lunges, the game plays it again.
  ScareSpider_Frondisel: async () => bent(cut(await take('Tivvy-shoo'), 0.57), { seconds: 0.58 }),
  CatMeow_Frondisel: () => feel('Bee', 'meow 21t'),
} satisfies Record<string, Recipe>;
