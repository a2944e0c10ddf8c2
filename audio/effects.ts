/** The sound effects: one recipe for each, made of the props in studio/foley.ts. */
import {
  birdsong,
  brush,
  bubble,
  buzz,
  clap,
  clink,
  creak,
  glitter,
  notes,
  onTicks,
  parrot,
  pour,
  ring,
  rustle,
  seamless,
  snap,
  strike,
  tap,
  thud,
  ticks,
  whoosh,
  wings,
} from './studio/foley.ts';
import { dice, endless, filter, type Glide, mix, noise, RATE, shape, sine, struck, type Wave } from './studio/wave.ts';

/**
 * A recipe may give its wave at once or later, as clips.ts awaits both. One that lays a rung sound
 * over others has to await `ring` first, because `mix` and `onTicks` put finished waves together;
 * one that only hands on what `ring` returns needs no `async`.
 */
type Recipe = () => Wave | Promise<Wave>;

/** A fairy rushes off; soon there is only sparkle, so that her flight may end at any time. */
const rush = async (seed: number, hertz: Glide, harp: string): Promise<Wave> =>
  onTicks(
    [0, shape(wings(ticks(30), 20, 1900, seed), { 0: 0.7, 0.3: 1, [ticks(20)]: 0.5, [ticks(30)]: 0 }), 0.3],
    [0, whoosh(ticks(24), hertz, 0.35, 1.2, seed), 0.35],
    [0, shape(await ring([...glitter(2, 22, seed), ...notes('harp', harp, 0.14, 0.4)], 2.5), { 0: 1, 1: 0.7, 2.5: 0 })],
  );

/** Something small wiggles, hops and lands. */
const hop = (tick: number): Wave =>
  onTicks(
    [tick, rustle(ticks(11), 28), 0.35],
    ...[0, 2, 4, 5.5, 7.5, 9, 10.5].map(
      (at, i) => [tick + at, tap([700, 820, 760][i % 3]!, 0.03), i % 2 ? 0.3 : 0.45] as const,
    ),
    [tick + 13, thud(150, 0.14), 0.6],
  );

/**
 * Two feet in turn: beats with an even index sound at 420 Hz with the first loudness, odd ones at
 * 560 Hz with the second. An even number of beats keeps left and right in turn when the tapping is
 * looped.
 */
const tapping = (beats: readonly number[], loud: readonly number[]): Wave =>
  onTicks(...beats.map((tick, i) => [tick, tap([420, 560][i % 2]!, 0.05), loud[i % 2]!] as const));

/** The ribbon sweeps round her, fastest on a given tick. */
const sweep = async (tick: number): Promise<Wave> =>
  onTicks(
    [tick - 8, whoosh(ticks(17), { 0: 700, [ticks(8)]: 3200, [ticks(17)]: 1400 }, 8 / 17, 1.4), 0.7],
    [tick - 6, await ring(brush(72, 2, ticks(14), [0.3, 0.5]), 1.3), 0.45],
  );

/**
 * The keys are the clip ids, and clips.ts keeps the text of each function as the clip's recipe.
 * The factors in a recipe balance its parts against each other, while the loudness wanted of the
 * whole clip is set in clips.ts. `mix` counts its starts in seconds and `onTicks` in ticks, 24 to
 * the second, but the times inside `shape` and the glides are seconds in both.
 */
export const effects = {
  // ---- Buttons and hints -------------------------------------------------------------------------------------------
  ClickSound_Frondisel: () => mix([0, tap(880)], [0.012, tap(1320, 0.09), 0.5], [0.09, tap(660, 0.09), 0.12]),
  RemoteBtn_Frondisel: () => mix([0, tap(1500, 0.03)], [0.07, tap(1150, 0.04), 0.6]),
  MouseOver_Frondisel: () => mix([0, tap(1180, 0.08)], [0.1, tap(1770, 0.08), 0.15]),
  SelectionSound_Frondisel: () => ring(notes('marimba', 'c5 g5', 0.07), 0.6),
  ObjPlaced_Frondisel: () => mix([0, tap(520, 0.09)], [0.01, thud(150, 0.16), 0.6]),
  DropSound_Frondisel: () => mix([0, thud(150, 0.25)], [0.13, thud(190, 0.15), 0.35]),
  RightSelection_Frondisel: () => ring(notes('glockenspiel', 'g5 c6 e6', 0.09), 1.2),
  // Two wooden steps down: "not this one", without a scolding buzz
  WrongObj_Frondisel: () => ring(notes('marimba', 'e5 c5', 0.16, 0.6, 0.3), 0.7, 0.2),
  ArrowIndicator_Frondisel: async () => {
    // The two notes start 15 ticks apart, at 0 and 0.625 s, which halves the loop of 30 ticks.
    // Half a second more than the loop is rung, so that the second note has time to fade.
    const chime = await ring([...notes('celesta', 'g5 c6', ticks(15), [0.45, 0.5])], ticks(30) + 0.5);
    const swipe = whoosh(ticks(12), { 0: 900, [ticks(12)]: 2600 }, 0.6, 1.5);
    // `mix` wants seconds, hence `ticks(15)` for the second swipe. It lasts 12 ticks and so is
    // over at tick 27, before the loop comes round at 30.
    return endless(mix([0, chime], [0, swipe, 0.25], [ticks(15), swipe, 0.25]), ticks(30));
  },
  HighLight_Frondisel: async () =>
    endless(await ring(notes('celesta', 'e6 g6 c7 g6', 0.1, [0.6, 0.4]), ticks(30) + 0.4), ticks(30)),
  PopUpAppear_Frondisel: async () =>
    mix([0, bubble(420, 0.07), 0.3], [0.03, await ring(notes('celesta', 'c6 e6', 0.07), 0.8)]),
  PerfumeHintBar_Frondisel: async () =>
    mix([0, whoosh(0.34, { 0: 500, 0.34: 1700 }), 0.25], [0.26, await ring(notes('glockenspiel', 'g6', 1, 0.45), 0.7)]),
  // The third value of `whoosh` is the share of its length at which it is strongest: 0.7 of 0.55 s
  // is 0.385 s. The chord follows at 0.42 s, just behind that peak.
  ChallengeAppear_Frondisel: async () =>
    mix(
      [0, whoosh(0.55, { 0: 300, 0.5: 1500 }, 0.7), 0.5],
      [0.42, await ring([...notes('vibraphone', 'a4+e5+b5', 1, 0.6), ...notes('timpani', 'a2', 1, 0.5)], 1.5)],
    ),
  // All three tunes have seven steps of 0.13 s, and a dot is a silent step that keeps them
  // together. The strings enter on the fourth step at 0.39 s and again on the last at 0.78 s. A
  // step added to one tune has to be added to the others too.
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
  // The buzz climbs for a whole second but fades from 0.6 s on. The brush and the glitter begin at
  // 0.45 s, while it is still at full strength, so one grows out of the other without a gap.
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
  // Bubbles at 0, 0.11 and 0.22 s, with the chime from 0.12 s beneath the later two. `as const`
  // keeps each entry a tuple of start, wave and loudness; without it the type would be a plain
  // array of mixed values, which does not fit the arguments of `mix`.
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
  // The jar swells, its lid plops off, and out they flutter, ever fewer.
  ButterflyAppear_Frondisel: async () =>
    onTicks(
      [0, whoosh(ticks(6), { 0: 250, [ticks(6)]: 700 }, 0.8), 0.3],
      [6, bubble(260, 0.1), 0.9],
      [6, tap(520, 0.05), 0.4],
      [7, shape(wings(ticks(52), 30, 2600), { 0: 0.5, 0.3: 1, 1: 0.4, 2.1: 0 }), 0.3],
      [7, await ring(glitter(1.7, 22, 11, 84, 2, 0.8), 2.2), 0.8],
    ),
  // It lands, and rocks twice.
  ButterflyJarAppear_Frondisel: () =>
    onTicks(
      [0, whoosh(ticks(6), { 0: 600, [ticks(5)]: 1600 }, 0.6), 0.35],
      [6, thud(190, 0.12), 0.5],
      [6, clink(1900, 0.4), 0.45],
      [10, clink(2200, 0.25), 0.2],
      [13, clink(2050, 0.2), 0.13],
    ),

  // The bubbles start on ticks 0, 6, 12 and 18, each higher than the last. The whoosh beneath them
  // lasts 22 ticks, about 0.92 s, so its glide has reached the top at 0.8 s, shortly before it
  // ends.
  BubblesAppear_Frondisel: () =>
    onTicks(...[300, 380, 480, 600].map((hertz, i) => [6 * i, bubble(hertz, 0.11), 0.8] as const), [
      0,
      whoosh(ticks(22), { 0: 700, 0.8: 1800 }),
      0.1,
    ]),
  // One after the other slips into the globe.
  BubblesDisappear_Frondisel: () =>
    onTicks(
      [0, whoosh(ticks(8), { 0: 2000, [ticks(8)]: 900 }, 0.5), 0.25],
      ...[4, 10, 17, 24].map((tick, i) => [tick, bubble(640 - 90 * i, 0.09), 0.9 * 0.62 ** i] as const),
    ),
  PropBubbleAppear_Frondisel: () => mix([0, bubble(380, 0.16)], [0.1, bubble(620, 0.09), 0.5]),
  PropBubbleBlast_Frondisel: async () =>
    mix(
      [0, struck(filter(noise(0.05, 8), 'band', 1800, 0.8), 0.04, 0.0005), 0.9],
      [0, bubble(700, 0.05)],
      [0.03, await ring(glitter(0.4, 5, 12, 91, 1), 0.9), 0.6],
    ),

  // The game cuts a flight where it ends, so the flurry is over early, and only sparkle is left to be cut.
  FairyFly_Frondisel: async () =>
    onTicks(
      [0, shape(wings(2.2, 28, 2200, 2), { 0: 0.5, 0.4: 1, 1.2: 0.5, 2.2: 0 }), 0.3],
      [0, whoosh(1.6, { 0: 400, 0.7: 1600, 1.6: 700 }, 0.4), 0.3],
      [0, shape(await ring(glitter(2.4, 22, 13), 3.2), { 0: 1, 0.9: 0.8, 1.6: 0.35, 3.2: 0 })],
    ),
  // The two flights differ in their seed, their glide and their harp, which climbs here and plays
  // the same four notes downwards in the other. Both glides end at 0.85 s, within the 24 ticks of
  // the whoosh in `rush`.
  FairyFlying1_Frondisel: () => rush(14, { 0: 900, 0.4: 500, 0.85: 1300 }, 'e5 g5 a5 c6'),
  FairyFlying_Frondisel: () => rush(15, { 0: 600, 0.5: 1300, 0.85: 800 }, 'c6 a5 g5 e5'),
  // A wing beat takes 9 ticks, or 0.375 s, so the loop of 81 ticks holds exactly nine. The 0.3 s
  // on top for the seam need 0.3 / 0.375 = 0.8 beats more; without them the same nine beats would
  // be stretched over the longer wave and no longer fit the loop.
  BirdComing_Frondisel: () => seamless(wings(ticks(81) + 0.3, 9 + 0.3 / ticks(9), 900, 6), ticks(81)),
  BirdFlying_Frondisel: () => seamless(wings(ticks(54) + 0.3, 6 + 0.3 / ticks(9), 800, 7), ticks(54)),
  BirdChirp_Frondisel: () => birdsong([0, 0.75, 1.35, 2.3, 3.1].flatMap((at, i) => parrot(at, i))),
  // Caught in the web she struggles, again and again; free, she hums.
  HoneyBee_Frondisel: () => {
    // Start and length in ticks, then the pitch in hertz. Each struggle ends before the next
    // begins, and the last is over at 38 + 9 = 47, which leaves nine ticks of rest before the loop
    // starts again at 56.
    const struggles = [
      [0, 7, 215],
      [9, 4, 240],
      [15, 11, 225],
      [31, 5, 250],
      [38, 9, 230],
    ] as const;
    const bursts = struggles.map(([tick, long, hertz], i) => {
      const [seconds, middle] = [ticks(long), ticks(long) / 2];
      const burst = buzz(seconds, { 0: hertz * 0.85, [middle]: hertz * 1.15, [seconds]: hertz * 0.9 }, i + 1);
      // The middle has to come after the rise, which ends at 0.03 s. The shortest burst, of 4
      // ticks, has it at 0.083 s; one of less than about a tick and a half would put the points
      // out of order. Both ends are 0, so that no burst starts or stops with a click.
      return [tick, shape(burst, { 0: 0, 0.03: 1, [middle]: 0.8, [seconds]: 0 }), 0.8 + 0.2 * (i % 2)] as const;
    });
    return endless(onTicks(...bursts), ticks(56));
  },
  // The glide is back at 190 Hz after 2 s, just before the loop ends at 50 ticks or 2.083 s, so
  // the pitch does not jump where the end meets the beginning. The extra 0.2 s are there for the
  // seam.
  BeeFlying_Frondisel: () => seamless(buzz(ticks(50) + 0.2, { 0: 190, 1: 250, 2: 190 }, 2), ticks(50)),
  IpadCharFly_Frondisel: () => seamless(buzz(2.2, { 0: 260, 0.5: 320, 1: 270, 1.5: 330, 2: 260 }, 3), 2),
  // The ship glides in, and touches the ground softly.
  TivvyFly_Frondisel: () =>
    onTicks(
      [0, whoosh(ticks(82), { 0: 1300, 1.5: 900, [ticks(80)]: 350 }, 0.35, 0.9), 0.7],
      [80, thud(85, 0.35), 0.5],
      [80, whoosh(0.5, { 0: 700, 0.5: 300 }, 0.2, 0.8), 0.35],
    ),
  TivvyStageFly_Frondisel: async () =>
    mix([0, whoosh(1.3, { 0: 250, 1.2: 1500 }, 0.8, 0.9), 0.5], [0, await ring(brush(55, 3, 0.95), 1.7)]),
  // Every tune has 13 steps of 0.2 s and is filled up with dots, so that the instruments meet on
  // the same beats. The trumpet joins on the seventh step at 1.2 s, and all end together at 2.4 s.
  // The 88 ticks, about 3.67 s, leave that last chord more than a second to ring.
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

  // Air rushes by, and a harp climbs with her, step by step.
  GoingUp_Frondisel: async () => {
    // Fifteen notes and one silent step make 16 × 0.25 = 4 s, exactly as long as the air below.
    // Without the dot at the end the harp would be a step short of the loop.
    const steps = 'c4 e4 g4 a4 c5 d5 e5 g5 a5 c6 d6 e6 g6 a6 c7 .';
    const harp = await ring(notes('harp', steps, 0.25, [0.35, 0.6, 0.35]), 5.5);
    const air = seamless(filter(noise(4.5, 9), 'band', 900, 0.6), 4);
    // The loop takes its length from the air, turned from samples into seconds, so that both come
    // round together. The harp is rung for 5.5 s, longer than that, for the sake of its last note,
    // which starts only at 3.5 s.
    return endless(mix([0, air, 0.22], [0, harp, 0.8]), air.length / RATE);
  },

  // One clap every 11 ticks. From the last at 71 to the first of the next round at 77 + 5 = 82 it
  // is 11 again, so the beat goes on evenly over the seam. Each clap has its own seed.
  ClapSound_Frondisel: () =>
    endless(onTicks(...[5, 16, 27, 38, 49, 60, 71].map((tick, i) => [tick, clap(20 + i)] as const)), ticks(77)),
  ZazorClap_Frondisel: () => endless(onTicks([7, clap(27, 1300)], [22, clap(28, 1300)]), ticks(30)),
  AllClap_Frondisel: () => {
    // One roll serves everything below in a fixed order: first a pitch for each of the 26 claps,
    // then a start and a loudness for each of the 110 hands. Another draw in between would shift
    // all that follow and change the whole applause.
    const roll = dice(16);
    const claps = Array.from({ length: 26 }, (_, i) => clap(30 + i, 800 + roll() * 900));
    const hands = Array.from({ length: 110 }, (_, i) => [roll() * 3.25, claps[i % 26]!, 0.2 + roll() * 0.5] as const);
    return endless(mix(...hands), 3.25);
  },
  HighFive_Frondisel: async () => mix([0, clap(60, 900)], [0.03, await ring(glitter(0.4, 5, 17, 91, 1), 1), 0.25]),
  // Two notes of an idea, and the snap falls when her hand shows it.
  FingerClap_Frondisel: async () =>
    onTicks([0, await ring(notes('celesta', 'g5 b5 d6', ticks(3.5), 0.45), 1), 0.45], [11, snap()]),
  FingerSnap_Frondisel: () => snap(),
  FootTapping_Frondisel: () => endless(tapping([0, 4, 8, 12, 16, 20, 24, 28], [0.9, 0.6]), ticks(32)),
  // On the stage her left foot is the strong one.
  StageTapping_Frondisel: () => endless(tapping([4, 8.5, 13, 17.5, 22, 26.5, 31, 35.5], [0.9, 0.35]), ticks(36)),
  // It starts at the top of her jump: down through the air, and she lands.
  Jump_Frondisel: () =>
    onTicks(
      [0, whoosh(ticks(6), { 0: 1400, [ticks(6)]: 450 }, 0.4), 0.25],
      [6, thud(130, 0.18), 0.6],
      [6, tap(520, 0.05), 0.4],
    ),
  // A blade pushes off, and glides.
  Skate_Frondisel: () =>
    mix(
      [0, shape(filter(noise(0.5, 41), 'band', 5600, 1), { 0: 0, 0.07: 1, 0.16: 0.4, 0.5: 0 }), 0.5],
      [0, whoosh(0.5, { 0: 1800, 0.12: 3400, 0.5: 1500 }, 0.15, 1.1), 0.5],
    ),
  Spin_Frondisel: () => {
    // Pitch and strength both peak halfway, and the pitch ends at the 500 Hz where it began, so
    // one turn can follow straight on another. The long one fills ticks 5 to 17 and the quick one
    // 17 to 25, where the loop ends.
    const turn = (long: number) =>
      whoosh(ticks(long), { 0: 500, [ticks(long / 2)]: 1500, [ticks(long)]: 500 }, 0.5, 1.1);
    return endless(onTicks([5, turn(12)], [17, turn(8), 0.9]), ticks(25));
  },
  RingMove_Frondisel: () =>
    mix([0, whoosh(ticks(18), { 0: 500, 0.3: 1300, 0.75: 420 }, 0.4, 2)], [0.05, tap(700, 0.04), 0.05]),
  Ribbon_Frondisel: () => sweep(8),
  // The same, swung around her later
  RibbonSwing_Frondisel: () => sweep(20),
  RibbonMove_Frondisel: () => {
    const wave = whoosh(0.28, { 0: 1500, 0.12: 3600, 0.28: 1700 }, 0.3, 1.6);
    // The gaps are 6 ticks, with a shorter one of 4 after the fourth, the seventh and the last
    // circle, which leads from 50 to the loop's end at 54. A wave lasts 0.28 s, almost 7 ticks, so
    // each runs into the next. Ten circles, an even number, keep weak and strong in turn over the
    // seam.
    const circles = [0, 6, 12, 18, 22, 28, 34, 38, 44, 50];
    return endless(onTicks(...circles.map((tick, i) => [tick, wave, 0.75 + 0.25 * (i % 2)] as const)), ticks(54));
  },
  Tabourine1_Frondisel: async () => {
    // In seconds, as `strike` takes them. The last shake falls on tick 27, just where the fade
    // below begins, so it is damped within three ticks and the sound is gone at tick 30, although
    // 1.4 s are rung.
    const shakes = [5, 6.5, 13, 14.5, 20, 21.5, 27].map(ticks);
    return shape(await ring(strike('tambourine', shakes, [0.75, 0.35, 0.7, 0.35, 0.65, 0.3, 0.3]), 1.4, 0.1), {
      [ticks(27)]: 1,
      [ticks(30)]: 0,
    });
  },
  Tabourine_Frondisel: () => ring(strike('tambourine', [0, 0.3, 0.45, 0.6], [0.7, 0.5]), 1.1, 0.2),
  DrinkJuice_Frondisel: () => {
    const gulp = mix(
      [0, bubble(310, 0.1)],
      [0.04, bubble(460, 0.07), 0.5],
      [0.06, struck(filter(noise(0.1, 19), 'low', 1100), 0.1), 0.25],
    );
    // Four gulps 6 ticks apart, then a breath: from the last at 21 to the first of the next round
    // at 36 + 3 it is 18 ticks. The gulp is made once and only its loudness varies.
    return endless(onTicks([3, gulp], [9, gulp, 0.9], [15, gulp], [21, gulp, 0.8]), ticks(36));
  },

  ClockAlarm_Frondisel: async () => {
    const ringing = await ring(notes('glockenspiel', 'e6 g6 e6 g6 e6', ticks(1.7), [0.6, 0.5], 0.1), 0.7, 0.1);
    // The five strokes are 1.7 ticks apart, so the last falls at 6.8 and is still heard in full
    // before the bell is damped from tick 8 on. It is silent at 16, exactly when the next one
    // starts: 4 + 16 = 20, and 20 + 16 = 36, which is tick 4 of the next round.
    const bell = shape(ringing, { [ticks(8)]: 1, [ticks(10)]: 0.12, [ticks(16)]: 0 });
    return endless(onTicks([4, bell], [20, bell]), ticks(32));
  },
  DoorOpen_Frondisel: () =>
    mix(
      [0, tap(420, 0.06)],
      [0.05, tap(300, 0.08), 0.7],
      [0.12, creak(0.5), 0.12],
      [0.1, whoosh(0.55, { 0: 300, 0.5: 700 }), 0.35],
    ),
  DoorClose_Frondisel: () => mix([0, thud(110, 0.35)], [0.02, tap(560, 0.07), 0.8]),
  Switch_Frondisel: async () => mix([0, tap(950, 0.035)], [0.04, await ring(notes('celesta', 'g6', 1, 0.4), 0.7), 0.5]),
  DustbinOpen_Frondisel: () => mix([0, clink(640, 0.25), 0.5], [0, tap(420, 0.06), 0.5]),
  // A leaf sinks in, and the lid falls shut.
  DropInDustbin_Frondisel: () =>
    onTicks([0, rustle(ticks(9), 20), 0.35], [10, clink(560, 0.25), 0.4], [10, thud(170, 0.14), 0.4]),
  // Her feet, and then the cloth that sinks down behind her
  ParachuteLand_Frondisel: () =>
    mix(
      [0, thud(90, 0.3), 0.6],
      [0.12, whoosh(0.7, { 0: 1300, 0.7: 450 }, 0.35, 0.8), 0.45],
      [0.2, shape(filter(rustle(0.8, 21), 'low', 3500), { 0: 0.6, 0.2: 1, 0.8: 0 }), 0.8],
    ),
  Shaking_Frondisel: () => endless(hop(0), ticks(30)),
  // The bottle on the table takes its time.
  BottleHop_Frondisel: () => endless(hop(4), ticks(70)),
  PerfumeMixing_Frondisel: () => {
    // A stroke every 5 ticks, by turns soft at 0.35 and strong at 0.55, over four pitches that
    // repeat. The last falls on tick 40, where the pouring ends too, and a single bubble follows
    // at 44.
    const strokes = [0, 5, 10, 15, 20, 25, 30, 35, 40].map(
      (tick, i) => [tick, clink([1250, 1400, 1330, 1500][i % 4]!, 0.2), 0.35 + 0.2 * (i % 2)] as const,
    );
    return onTicks(...strokes, [0, pour(ticks(40), 420, 480, 22), 0.4], [44, bubble(620, 0.06), 0.35]);
  },
  SparyPerfume_Frondisel: () =>
    mix(
      [0, tap(1300, 0.02), 0.2],
      [
        0.01,
        shape(filter(filter(noise(0.42, 23), 'band', 5200, 0.8), 'low', 9000), { 0: 0, 0.02: 1, 0.12: 0.7, 0.42: 0 }),
      ],
    ),
  // A splash on the floor, and it fizzes away.
  LiquidFill_Frondisel: () =>
    onTicks(
      [0, pour(ticks(9), 420, 300, 24), 0.8],
      [0, struck(filter(noise(0.3, 24), 'low', 1400), 0.25, 0.006), 0.6],
      [5, shape(filter(noise(ticks(8), 27), 'band', 5200, 0.9), { 0: 0, 0.08: 1, [ticks(8)]: 0 }), 0.16],
    ),
  // The bubbles climb in steps of 60 Hz from 360 to 600 while the pouring rises with them from
  // tick 2 to 14. Two higher and weaker ones come after it has stopped.
  LiquidPour1_Frondisel: () =>
    onTicks(
      ...[3, 5, 7.5, 10, 12].map((tick, i) => [tick, bubble(360 + 60 * i, 0.11), 0.9] as const),
      [2, pour(ticks(12), 420, 700, 25), 0.5],
      [15, bubble(760, 0.05), 0.4],
      [18, bubble(840, 0.05), 0.25],
    ),
  // The fuller the bottle, the higher it sings; two drops come late.
  LiquidPour2_Frondisel: () =>
    onTicks([0, pour(ticks(26), 320, 980, 26)], [28, bubble(900, 0.05), 0.45], [32, bubble(980, 0.05), 0.3]),
  Swish_Frondisel: () => whoosh(0.6, { 0: 600, 0.35: 2600, 0.6: 1500 }, 0.55),

  // ---- Animals, and a fall that hurts nobody --------------------------------------------------------------------------
  InsectMove_Frondisel: () =>
    onTicks(
      ...Array.from(
        { length: 20 },
        (_, i) => [1.6 * i, tap([1250, 1400, 1150][i % 3]! * (1 + i * 0.02), 0.025), 0.9 - i * 0.03] as const,
      ),
    ),
  // Her fall takes 7 ticks, and the thud and the clink start on the very tick at which the falling
  // tone ends. That tone stops at 0.2 and not at 0, so moving the thud away would lay bare an
  // abrupt end. The weaker thud at tick 18 is a second bump.
  VirFall_Frondisel: () =>
    mix(
      [0, shape(sine(ticks(7), { 0: 900, [ticks(7)]: 330 }), { 0: 0, 0.03: 0.4, [ticks(7)]: 0.2 })],
      [ticks(7), thud(100, 0.3)],
      [ticks(7), clink(1700, 0.35), 0.1],
      [ticks(18), thud(130, 0.2), 0.45],
    ),
} satisfies Record<string, Recipe>;
