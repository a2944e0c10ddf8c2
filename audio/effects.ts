/** The sound effects: one recipe for each, made of the props in studio/foley.ts. */
import {
  birdsong,
  brush,
  bubble,
  buzz,
  clap,
  climb,
  clink,
  creak,
  glitter,
  notes,
  parrot,
  pour,
  ring,
  rustle,
  seamless,
  snap,
  steps,
  strike,
  tap,
  thud,
  ticks,
  whoosh,
  wings,
} from './studio/foley.ts';
import { dice, endless, filter, gain, mix, noise, shape, sine, struck, type Wave } from './studio/wave.ts';

type Recipe = () => Wave | Promise<Wave>;

export const effects = {
  // ---- Buttons and hints -------------------------------------------------------------------------------------------
  ClickSound_Frondisel: () => mix([0, tap(880)], [0.012, tap(1320, 0.09), 0.5], [0.09, tap(660, 0.09), 0.12]),
  RemoteBtn_Frondisel: () => mix([0, tap(1500, 0.03)], [0.07, tap(1150, 0.04), 0.6]),
  MouseOver_Frondisel: () => mix([0, tap(1180, 0.08)], [0.1, tap(1770, 0.08), 0.15]),
  SelectionSound_Frondisel: () => ring(notes('marimba', 'c5 g5', 0.07), 0.6),
  ObjPlaced_Frondisel: () => mix([0, tap(520, 0.09)], [0.01, thud(150, 0.16), 0.6]),
  DropSound_Frondisel: () => mix([0, thud(120, 0.25)], [0.13, thud(150, 0.15), 0.35]),
  RightSelection_Frondisel: () => ring(notes('glockenspiel', 'g5 c6 e6', 0.09), 1.2),
  // Two low wooden steps down: "not this one", without a scolding buzz
  WrongObj_Frondisel: () => ring(notes('marimba', 'e4 c4', 0.16, 0.6, 0.3), 0.7, 0.2),
  ArrowIndicator_Frondisel: async () => {
    const chime = await ring([...notes('celesta', 'g5 c6', ticks(15), [0.45, 0.5])], ticks(30) + 0.5);
    const swipe = whoosh(ticks(12), { 0: 900, [ticks(12)]: 2600 }, 0.6, 1.5);
    return endless(mix([0, chime], [0, swipe, 0.25], [ticks(15), swipe, 0.25]), ticks(30));
  },
  HighLight_Frondisel: async () =>
    endless(await ring(notes('celesta', 'e6 g6 c7 g6', 0.1, [0.6, 0.4]), ticks(30) + 0.4), ticks(30)),
  PopUpAppear_Frondisel: async () =>
    mix([0, bubble(420, 0.07), 0.3], [0.03, await ring(notes('celesta', 'c6 e6', 0.07), 0.8)]),
  PerfumeHintBar_Frondisel: async () =>
    mix([0, whoosh(0.34, { 0: 500, 0.34: 1700 }), 0.25], [0.26, await ring(notes('glockenspiel', 'g6', 1, 0.45), 0.7)]),
  ChallengeAppear_Frondisel: async () =>
    mix(
      [0, whoosh(0.55, { 0: 300, 0.5: 1500 }, 0.7), 0.5],
      [0.42, await ring([...notes('vibraphone', 'a4+e5+b5', 1, 0.6), ...notes('timpani', 'a2', 1, 0.5)], 1.5)],
    ),
  LevelUp_Frondisel: () =>
    ring(
      [
        ...notes('trumpet', 'g4 c5 e5 g5 . e5 g5', 0.13, [0.5, 0.62], 0.2),
        ...notes('glockenspiel', 'g5 c6 e6 g6 . e6 c7', 0.13, 0.5),
        ...notes('strings', '. . . c5+e5 . . c5+e5+g5', 0.13, 0.5, 0.6),
      ],
      2,
    ),
  TabGameWin_Frondisel: () =>
    ring(
      [...notes('marimba', 'c5 e5 g5 c6 g5 c6', 0.11, 0.65), ...notes('glockenspiel', '. . . c7 . e7', 0.11, 0.45)],
      ticks(40),
    ),
  CrownCollected_Frondisel: () => ring(notes('glockenspiel', 'g6 c7', 0.08, [0.55, 0.7]), 1),

  // ---- Magic -------------------------------------------------------------------------------------------------------
  Appear_Frondisel: () => ring([...brush(67, 2, 0.5), ...glitter(0.9, 8, 2, 84, 1)], 1.6),
  TivvyAppear_Frondisel: () =>
    ring([...notes('celesta', 'c5 e5 g5 c6 e6 g6', 0.07), ...glitter(0.6, 6, 3, 91, 1)], 1.4),
  ZavedaAppear_Frondisel: () => ring([...brush(55, 3, 0.9), ...notes('slow strings', 'c4+g4', 1, 0.35)], 2.2),
  ZazorAppear_Frondisel: async () =>
    mix(
      [0, whoosh(0.5, { 0: 500, 0.45: 3200 }, 0.5), 0.22],
      [0.04, await ring([...brush(72, 2, 0.35), ...glitter(1.1, 16, 4)], 1.9)],
    ),
  // Up one side of the rainbow and down the other
  ZirAppear_Frondisel: () =>
    ring(
      [
        ...glitter(2.4, 30, 5, 84, 2, 1),
        ...notes(
          'harp',
          'c4 d4 e4 g4 a4 c5 d5 e5 g5 a5 c6 d6 e6 g6 e6 d6 c6 a5 g5 e5 d5 c5 a4 g4 e4 d4 c4',
          0.17,
          [0.45, 0.65, 0.4],
        ),
        ...notes('slow strings', 'c4+e4+g4 . . . . . . f4+a4 . . . . . . c4+g4', 0.3, 0.3, 2),
      ],
      ticks(117),
    ),
  BeeConvertedToFairy_Frondisel: async () =>
    mix(
      [0, shape(buzz(1, { 0: 210, 1: 620 }), { 0: 0.3, 0.6: 0.35, 1: 0 }), 0.5],
      [0.45, await ring([...brush(67, 3, 0.7), ...glitter(1.3, 16, 6)], 2.2)],
    ),
  FlowerAppear_Frondisel: () => ring(notes('harp', 'c4 e4 g4 b4 d5 e5 g5 b5', 0.09, [0.4, 0.65]), 1.9),
  ClickFlower_Frondisel: async () =>
    mix([0, bubble(330, 0.08), 0.35], [0.05, await ring(notes('harp', 'g5 b5 d6', 0.06), 1)]),
  // Flowers grow, or a cloud bares its crown: slowly up, then a shine
  CrownCloudAppear_Frondisel: () =>
    ring(
      [
        ...notes('slow strings', 'c4+g4 . . . e4+c5', 0.35, 0.4, 1.5),
        ...notes('harp', 'c4 e4 g4 a4 c5 e5 g5 a5 c6 e6 g6', 0.12, [0.4, 0.65]),
        ...glitter(0.9, 10, 7, 91, 1).map((note) => ({ ...note, at: note.at + 1.2 })),
      ],
      2.6,
    ),
  DreamBubbleAppear_Frondisel: async () =>
    mix(...[180, 240, 330].map((hertz, i) => [i * 0.11, bubble(hertz, 0.13), 0.3] as const), [
      0.12,
      await ring([...brush(60, 2, 0.7), ...notes('vibraphone', 'c5 g5 e6', 0.2, 0.45)], 2),
    ]),
  HouseLightAppear_Frondisel: () =>
    ring([...notes('vibraphone', 'g4+d5 c5+g5', 0.12, 0.5), ...glitter(0.7, 10, 8, 84, 2, 1)], 1.5),
  RaysAppear_Frondisel: () =>
    ring([...notes('glockenspiel', 'c6 f6 g6 c7 f7', 0.05, [0.35, 0.6]), ...glitter(0.6, 7, 9, 96, 1)], 1.2),
  GlowSound: () => ring([...notes('crystal', 'c5+g5', 1, 0.45, 1.2), ...glitter(1.4, 9, 10)], 2.2),
  ButterflyAppear_Frondisel: async () =>
    mix([0, wings(1.5, 22, 2600), 0.3], [0, await ring(glitter(1.5, 26, 11, 84, 2, 0.8), 2.1)]),
  ButterflyJarAppear_Frondisel: () =>
    mix(
      [0, whoosh(0.6, { 0: 600, 0.5: 2200 }, 0.7), 0.5],
      [0.5, clink(1900, 0.5), 0.25],
      [0.6, clink(2300, 0.4), 0.12],
    ),

  // ---- Soap bubbles ------------------------------------------------------------------------------------------------
  BubblesAppear_Frondisel: () =>
    mix(...[300, 360, 430, 520, 640].map((hertz, i) => [ticks(6) * i, bubble(hertz, 0.11), 0.8] as const), [
      0,
      whoosh(1.1, { 0: 700, 1: 1800 }),
      0.1,
    ]),
  BubblesDisappear_Frondisel: () =>
    mix(...[700, 610, 520, 450, 380, 320].map((hertz, i) => [0.12 * i ** 0.85, bubble(hertz, 0.07), 0.7] as const), [
      0,
      whoosh(0.8, { 0: 2400, 0.8: 500 }),
      0.22,
    ]),
  PropBubbleAppear_Frondisel: () => mix([0, bubble(280, 0.16)], [0.1, bubble(470, 0.09), 0.5]),
  PropBubbleBlast_Frondisel: async () =>
    mix(
      [0, struck(filter(noise(0.05, 8), 'band', 1800, 0.8), 0.04, 0.0005), 0.9],
      [0, bubble(700, 0.05)],
      [0.03, await ring(glitter(0.4, 5, 12, 91, 1), 0.9), 0.6],
    ),

  // ---- Fairies, birds, bees and others that fly ------------------------------------------------------------------------
  FairyFly_Frondisel: async () =>
    mix(
      [0, shape(wings(4, 52, 2200, 2), { 0: 0.5, 0.4: 1, 2.4: 0.8, 4: 0 }), 0.3],
      [0, whoosh(2.2, { 0: 400, 0.9: 1600, 2.2: 700 }, 0.4), 0.3],
      [0, await ring(glitter(3.2, 26, 13), 4)],
    ),
  FairyFlying1_Frondisel: async () =>
    mix(
      [0, shape(wings(5.8, 70, 1900, 3), { 0: 0.6, 0.5: 1, 4: 0.8, 5.8: 0 }), 0.3],
      [0, whoosh(3, { 0: 900, 1.2: 500, 3: 1300 }, 0.3, 1.2, 4), 0.25],
      [2.4, whoosh(3.2, { 0: 1300, 1.6: 600, 3.2: 900 }, 0.5, 1.2, 5), 0.22],
      [0, await ring([...glitter(5, 36, 14), ...notes('harp', 'e5 g5 a5 c6 . . a5 g5 e5', 0.3, 0.4)], 5.8)],
    ),
  BirdComing_Frondisel: () => seamless(wings(ticks(78) + 0.3, 20, 900, 6), ticks(78)),
  BirdFlying_Frondisel: () => seamless(wings(ticks(48) + 0.3, 13, 800, 7), ticks(48)),
  BirdChirp_Frondisel: () => birdsong([0, 0.75, 1.35, 2.3, 3.1].flatMap((at, i) => parrot(at, i))),
  HoneyBee_Frondisel: () => seamless(buzz(2.3, { 0: 205, 1: 225, 2: 205 }, 1), 2),
  BeeFlying_Frondisel: () => seamless(buzz(ticks(50) + 0.2, { 0: 190, 1: 250, 2: 190 }, 2), ticks(50)),
  IpadCharFly_Frondisel: () => seamless(buzz(2.2, { 0: 260, 0.5: 320, 1: 270, 1.5: 330, 2: 260 }, 3), 2),
  TivvyFly_Frondisel: async () =>
    mix(
      [0, whoosh(3.5, { 0: 1400, 1.5: 900, 3.5: 350 }, 0.35, 0.9), 0.6],
      [0, await ring(notes('vibraphone', 'g5 e5 d5 c5 a4 g4 e4 d4 c4', 0.36, [0.5, 0.4]), 3.6)],
    ),
  TivvyStageFly_Frondisel: async () =>
    mix([0, whoosh(1.3, { 0: 250, 1.2: 1500 }, 0.8, 0.9), 0.5], [0, await ring(brush(55, 3, 0.95), 1.7)]),
  TivvyEntry_Frondisel: () =>
    ring(
      [
        ...notes('horn', 'g4 . c5 . e5 . g5 . . . e5 g5 c6', 0.2, [0.5, 0.65], 0.4),
        ...notes('trumpet', '. . . . . . c5 . . . c5 e5 g5', 0.2, 0.5, 0.4),
        ...notes('strings', 'c4+e4+g4 . . . c4+g4 . e4+c5 . . . c4+e4 . c4+e4+g4', 0.2, 0.45, 0.8),
        ...notes('timpani', 'c3 . . . g2 . c3 . . . g2 . c3', 0.2, 0.5),
        ...glitter(3, 18, 15),
      ],
      ticks(88),
    ),

  GoingUp_Frondisel: () => {
    const air = seamless(filter(noise(4.5, 9), 'band', 900, 0.6), 4);
    return mix([0, climb(4), 0.4], [0, air, 0.5]);
  },

  // ---- The heroine's hands and feet ---------------------------------------------------------------------------------
  ClapSound_Frondisel: () =>
    endless(mix(...steps(3, ticks(11)).map((at, i) => [at, clap(20 + i)] as const)), ticks(33)),
  AllClap_Frondisel: () => {
    const roll = dice(16);
    const claps = Array.from({ length: 26 }, (_, i) => clap(30 + i, 800 + roll() * 900));
    const hands = Array.from({ length: 110 }, (_, i) => [roll() * 3.25, claps[i % 26]!, 0.2 + roll() * 0.5] as const);
    return endless(mix(...hands), 3.25);
  },
  HighFive_Frondisel: async () => mix([0, clap(60, 900)], [0.03, await ring(glitter(0.4, 5, 17, 91, 1), 1), 0.25]),
  // Two notes of an idea, and the snap falls when her hand shows it.
  FingerClap_Frondisel: async () =>
    mix([0, await ring(notes('celesta', 'g5 b5 d6', ticks(3.5), 0.45), 1), 0.45], [ticks(11), snap()]),
  FootTapping_Frondisel: () =>
    endless(
      mix(...steps(16, ticks(4.5)).map((at, i) => [at, tap([420, 560][i % 2]!, 0.05), i % 2 ? 0.55 : 0.9] as const)),
      ticks(72),
    ),
  // Up lightly; she lands a quarter of a second later.
  Jump_Frondisel: () =>
    mix(
      [0, struck(sine(0.25, { 0: 330, 0.22: 720 }), 0.35, 0.01), 0.5],
      [0, whoosh(0.25, { 0: 700, 0.25: 1600 }), 0.3],
      [ticks(6), thud(130, 0.18), 0.55],
    ),
  Spin_Frondisel: () => {
    const turn = whoosh(ticks(12.5) + 0.1, { 0: 500, 0.25: 1500, 0.6: 500 }, 0.5, 1.1);
    return endless(mix([0, turn], [ticks(12.5), turn, 0.9]), ticks(25));
  },
  RingMove_Frondisel: () =>
    mix([0, whoosh(ticks(18), { 0: 500, 0.3: 1300, 0.75: 420 }, 0.4, 2)], [0.05, tap(700, 0.04), 0.05]),
  Ribbon_Frondisel: async () =>
    mix(
      [0, whoosh(1.1, { 0: 700, 0.7: 3200, 1.1: 2000 }, 0.55, 1.4), 0.7],
      [0.1, await ring(brush(72, 2, 0.9, [0.3, 0.5]), 1.6), 0.6],
    ),
  RibbonMove_Frondisel: () => {
    const wave = whoosh(0.3, { 0: 1500, 0.12: 3600, 0.3: 1700 }, 0.45, 1.6);
    return endless(mix(...steps(12, ticks(4.25)).map((at, i) => [at, wave, 0.7 + 0.3 * (i % 2)] as const)), ticks(51));
  },
  Tabourine1_Frondisel: () => ring(strike('tambourine', steps(19, ticks(3)), [0.6, 0.45, 0.65, 0.5]), ticks(60), 0.2),
  Tabourine_Frondisel: () => ring(strike('tambourine', [0, 0.3, 0.45, 0.6], [0.7, 0.5]), 1.1, 0.2),
  DrinkJuice_Frondisel: () => {
    const gulp = mix(
      [0, bubble(170, 0.13)],
      [0.05, bubble(250, 0.08), 0.5],
      [0.1, struck(filter(noise(0.1, 19), 'low', 700), 0.1), 0.25],
    );
    return endless(mix([0, gulp], [0.55, gulp, 0.9], [1.1, gulp]), 1.65);
  },

  // ---- Things ------------------------------------------------------------------------------------------------------
  ClockAlarm_Frondisel: async () => {
    const bell = notes('glockenspiel', Array(7).fill('e6 g6').join(' '), 0.07, [0.5, 0.6, 0.5], 0.1);
    return endless(await ring(bell, 2, 0.2), 1.6);
  },
  DoorOpen_Frondisel: () =>
    mix(
      [0, tap(420, 0.06)],
      [0.05, tap(300, 0.08), 0.7],
      [0.12, creak(0.5), 0.12],
      [0.1, whoosh(0.55, { 0: 300, 0.5: 700 }), 0.35],
    ),
  DoorClose_Frondisel: () =>
    mix([0, whoosh(0.2, { 0: 700, 0.2: 300 }, 0.8), 0.3], [0.15, thud(85, 0.35)], [0.17, tap(380, 0.07), 0.5]),
  Switch_Frondisel: async () => mix([0, tap(950, 0.035)], [0.04, await ring(notes('celesta', 'g6', 1, 0.4), 0.7), 0.5]),
  DustbinOpen_Frondisel: () =>
    mix([0, clink(640, 0.25), 0.5], [0.04, whoosh(0.3, { 0: 500, 0.3: 1100 }), 0.3], [0.3, clink(520, 0.3), 0.35]),
  DropInDustbin_Frondisel: () =>
    mix([0, rustle(0.2, 20), 0.6], [0.12, clink(470, 0.3), 0.25], [0.12, thud(140, 0.2), 0.6]),
  ParachuteLand_Frondisel: () =>
    mix(
      [0, whoosh(0.4, { 0: 1100, 0.4: 400 }, 0.5, 0.8), 0.5],
      [0.2, thud(90, 0.3)],
      [0.25, filter(rustle(0.7, 21), 'low', 2500), 0.5],
    ),
  Shaking_Frondisel: () => {
    const rattle = steps(8, ticks(25 / 8)).map(
      (at, i) => [at, clink([1500, 1800, 1650][i % 3]!, 0.13), i % 2 ? 0.5 : 0.8] as const,
    );
    return endless(mix(...rattle), ticks(25));
  },
  PerfumeMixing_Frondisel: () => {
    const strokes = steps(8, ticks(47 / 8)).map(
      (at, i) => [at, clink([1250, 1400, 1330, 1500][i % 4]!, 0.22), 0.35 + 0.2 * (i % 2)] as const,
    );
    return mix(...strokes, [0, gain(pour(ticks(46), 420, 480, 22), 0.5)]);
  },
  SparyPerfume_Frondisel: () =>
    mix(
      [0, tap(1300, 0.02), 0.2],
      [
        0.01,
        shape(filter(filter(noise(0.42, 23), 'band', 5200, 0.8), 'low', 9000), { 0: 0, 0.02: 1, 0.12: 0.7, 0.42: 0 }),
      ],
    ),
  LiquidFill_Frondisel: () => pour(1, 330, 520, 24),
  LiquidPour1_Frondisel: () => pour(0.9, 420, 760, 25),
  LiquidPour2_Frondisel: () => pour(ticks(35), 320, 980, 26),
  Swish_Frondisel: () => whoosh(0.6, { 0: 600, 0.35: 2600, 0.6: 1500 }, 0.55),

  // ---- Animals, and a fall that hurts nobody --------------------------------------------------------------------------
  InsectMove_Frondisel: () =>
    mix(
      ...steps(20, ticks(1.6)).map(
        (at, i) => [at, tap([1250, 1400, 1150][i % 3]! * (1 + i * 0.02), 0.025), 0.9 - i * 0.03] as const,
      ),
    ),
  VirFall_Frondisel: () =>
    mix(
      [0, shape(sine(ticks(7), { 0: 900, [ticks(7)]: 330 }), { 0: 0, 0.03: 0.4, [ticks(7)]: 0.2 })],
      [ticks(7), thud(100, 0.3)],
      [ticks(7), clink(1700, 0.35), 0.1],
      [ticks(12), thud(130, 0.2), 0.45],
    ),
} satisfies Record<string, Recipe>;
