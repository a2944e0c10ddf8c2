// The dressing room. Flowers open a menu on both sides of Tivvy's face. In level 8 she is given ear rings, a necklace and
// new hair, in level 10 she is made up. When the child is done, she looks into the mirror and is delighted.

import { type Cosmetic, cosmetics } from '../../library/game.ts';
import type { Carry, Frames, Happening, Play, Row, Scene, Tap } from '../story.ts';
import { takesMirror } from './hand-mirror.ts';
import { makeUpPlaces } from './make-up-places.ts';
import { begins, paints, waits } from './painting.ts';
import { endsInLight } from './places.ts';
import { isAtRest, poseSounds, waiting } from './poses.ts';

type Jewel = 'EarRing' | 'Necklace' | 'Hair' | 'HairBow' | 'HairRubber';

const numbers = [1, 2, 3, 4, 5, 6];
const options = (kind: string) =>
  numbers.map((number) => `${number < 4 ? 'rightHUD' : 'leftHUD'}/mc/option${number}_${kind}`);

/** The first hair style is her own. */
const item = (kind: string, option: number) => `${kind}${kind === 'Hair' ? option + 1 : option}`;

const isOpen = { rightHUD: 'lastF' };

const jewels = ['EarRing', 'Necklace', 'Hair', 'HairBow', 'HairRubber'];
const shades: readonly string[] = cosmetics;

/** The dial in each flower, lit while its things are shown. */
const dials = {
  ...Object.fromEntries(jewels.map((kind) => [kind, `flowers/${kind}/mc22/mc1/BGDial`])),
  ...Object.fromEntries(shades.map((kind, index) => [kind, `flowers/flower${index + 1}/mc1/BGDial`])),
};

/** How she asks for a flower: before the first one in a bubble too, then only aloud, as long as a bud is closed. */
const plea = (level: Play) => {
  const isClosed = shades.some((_, index) => level.stands({ [`flowers/flower${index + 1}1`]: 0 }));
  if (level.number !== 10 || !isClosed) return null;
  if (level.sees('BtnDone')) return 'plz_click_flower1';
  return level.stands({ rightHUD: 0 }) ? 'plz_click_flower' : null;
};

/** As long as she asks for a bud, the hand points at nothing else. */
const leads = (level: Play) => !plea(level);

/** A flower brings its things. Whoever held a brush has put it down. */
const opens = (kind: string, flower: string): Tap => ({
  when: 'choose',
  leads,
  tap: flower,
  if: (level) => !level.stands({ 'rightHUD/mc': kind }),
  beckons: true,
  send: {
    'rightHUD/mc': kind,
    'leftHUD/mc': kind,
    ...Object.fromEntries(options(kind).map((option, index) => [option, item(kind, index + 1)])),
    ...Object.fromEntries(Object.entries(dials).map(([other, dial]) => [dial, other === kind ? 1 : 0])),
    ...(shades.includes(kind) && { tivvy: 'normal1' }),
  },
  play: { rightHUD: 1, leftHUD: 1 },
  sound: 'PopUpAppear_Frondisel',
});

const image =
  (kind: string, name = `drag${kind}`, prefix = '') =>
  (_level: Play, option: string): Frames => ({
    [name]: prefix + item(kind, Number(/option(\d)/.exec(option)![1])),
  });

const wears = (kind: Jewel, looks: string, opened: Happening = {}): Carry => ({
  when: 'choose',
  while: isOpen,
  carry: options(kind),
  beckons: true,
  as: image(kind, `drag${kind}`, kind === 'EarRing' ? 'D' : ''),
  picked: { hand: 'give_jewel', hush: poseSounds },
  to: ['tivvy/hit', 'tivvy'],
  wears: kind,
  ...opened,
  show: ['BtnDone', ...((opened.show as string[]) ?? [])],
  send: { tivvy: looks },
});

const isMadeUp = (kind: Cosmetic, applies: string, tip: readonly [number, number]): Carry => ({
  when: 'choose',
  while: isOpen,
  carry: options(kind),
  beckons: true,
  as: image(kind),
  tip,
  leads,
  takes: (option) => `${option}/stick`,
  picked: { send: { tivvy: applies }, hush: poseSounds, also: begins(kind) },
  rub: makeUpPlaces[kind],
  far: 24,
  each: { also: paints(kind) },
  wears: kind,
  hide: waits,
  show: 'BtnDone',
  // She beams at it.
  send: { tivvy: 'look_necklace' },
});

/** A bud chimes as it shakes, never into her words, and no more once she wears a colour. */
const chimes = (level: Play) => {
  const isCalling = isAtRest(level) && !level.sees('BtnDone');
  if (isCalling) level.happen({ sound: { shakeSND: ['PopUpAppear_Frondisel', 0.3] } });
};

/** Each bud opens into a flower of its own. */
const buds = shades.map(
  (kind, index): Row => ({
    when: 'choose',
    tap: `flowers/flower${index + 1}1`,
    while: { [`flowers/flower${index + 1}1`]: 0 },
    beckons: { also: chimes },
    show: `flowers/flower${index + 1}`,
    send: { [`flowers/flower${index + 1}1`]: 1, [`flowers/flower${index + 1}/mc1`]: kind, tivvy: 'normal1' },
    sound: 'ClickFlower_Frondisel',
  }),
);

/** She has put the mirror back on its tray, and nobody needs it any more. */
const mirrorGoes: Happening = { next: '', play: { MirrorMC: 'mirrorPlay1' } };

/** She asks twice, when she has nothing else to do or say. From then on she passes the time before she asks again. */
function asks(words: string): Row[] {
  let asked = 0;
  const now = (level: Play) => plea(level) === words && isAtRest(level);
  const send = { tivvy: words };
  return [
    { when: 'choose', quiet: 90, if: (level) => now(level) && asked < 2, send, also: () => asked++ },
    {
      when: 'choose',
      quiet: 150,
      if: (level) => now(level) && asked >= 2,
      oneOf: [{ oneOf: waiting }],
      lastly: { send },
    },
  ];
}

const level = (number: number) => (level: Play) => level.number === number;

export const dressingRoom = (): Scene => ({
  symbol: 'Step6',
  hidden: ['BtnDone'],

  levels: {
    8: {
      cast: { tivvy: 'tivvy' },
      hide: ['flowers/HairBow', 'flowers/HairRubber'],
      send: { tivvy: 'normal', flowers: 2 },
      later: {
        ticks: 30,
        next: 'choose',
        play: Object.fromEntries(['EarRing', 'Necklace', 'Hair'].map((kind) => [`flowers/${kind}/mc2`, 1])),
        later: { ticks: 18, send: { tivvy: 'wow' } },
      },
    },
    10: {
      next: 'choose',
      cast: { tivvy: 'tivvy' },
      hide: shades.map((_, index) => `flowers/flower${index + 1}`),
      send: { tivvy: 'normal', flowers: 1 },
    },
  },

  story: [
    { after: 'wowDone', send: { tivvy: 'normal' }, sound: ['HighLight_Frondisel', 'Shaking_Frondisel'] },

    // Ear rings, necklaces and hair. With new hair come bows and bands for it.
    ...jewels.map((kind) => opens(kind, `flowers/${kind}`)),
    wears('EarRing', 'look_earRing'),
    wears('Necklace', 'look_necklace'),
    wears('Hair', 'look_hair', {
      show: ['flowers/HairBow', 'flowers/HairRubber'],
      play: { 'flowers/HairBow/mc2': 1, 'flowers/HairRubber/mc2': 1 },
    }),
    wears('HairBow', 'look_hair'),
    wears('HairRubber', 'look_hair'),

    // Colours for lashes, lids and lips.
    ...buds,
    ...shades.map((kind, index) => opens(kind, `flowers/flower${index + 1}`)),
    isMadeUp('Mascara', 'apply_mascara', [-34, 48]),
    isMadeUp('EyeLiner', 'apply_eyeLiner', [-71, -59]),
    isMadeUp('EyeShadow', 'apply_eyeShadow', [-50, -40]),
    isMadeUp('Lipstick', 'apply_lipstick', [-35, -40]),

    // If the child does nothing, she asks for a flower, or passes the time.
    ...asks('plz_click_flower'),
    ...asks('plz_click_flower1'),
    { after: 'plzClickOnFlower', send: { tivvy: 'normal1' } },
    { when: 'choose', quiet: 150, if: (level) => !plea(level) && isAtRest(level), oneOf: waiting },
    { after: 'expDone', send: { tivvy: 'normal1' }, hush: poseSounds },

    // The mirror.
    {
      when: 'choose',
      tap: 'BtnDone',
      leads,
      next: 'h_Dmirror',
      hide: ['BtnDone', ...waits],
      send: { tivvy: 'normal', flowers: 0 },
      play: { rightHUD: 'goBack', leftHUD: 'goBack', MirrorMC: 1 },
      hush: poseSounds,
      sound: 'PopUpAppear_Frondisel',
    },
    { after: 'mirrorCamein', send: { tivvy: 'normal1' }, hand: 'pick_mirror' },
    takesMirror,
    { after: 'wowInMirror', if: level(8), ...mirrorGoes, send: { tivvy: 'thanku' } },
    { after: 'wowInMirror', if: level(10), ...mirrorGoes, send: { tivvy: 'thanku_fr_makeup' } },
    { after: 'tivvySaidThanx', ...endsInLight },
  ],
});
