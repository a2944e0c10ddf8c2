// Friends who stand side by side hold hands while they wait, listen and laugh. Their clips know nothing of it: led-arm.ts shows
// both arms where the palms meet, and whoever begins something else begins it there.
//
// Dazoz and Zir never do: Dazoz has her piccolo, and neither of them can bend an arm while she stands.

import { apart, type Point } from '../kit/matrix.ts';
import { duvad } from '../library/characters/fairies/duvad.ts';
import { fairyHand } from '../library/characters/fairies/hands.ts';
import { vir } from '../library/characters/fairies/vir.ts';
import { zaveda } from '../library/characters/fairies/zaveda.ts';
import type { Build } from '../library/characters/figure.ts';
import { hand } from '../library/characters/hands.ts';
import { dressed } from '../library/characters/tivvy.ts';
import { type Grip, LedArm } from './led-arm.ts';
import type { Play } from './story.ts';

/** How each of them closes her hand round another one, and what leaves it free to do so. */
const friends = {
  tivvy: {
    build: dressed,
    grip: [hand.aroundGlass, 1.3],
    free: ['normal', 'look_zaveda_scared', 'look_vir', 'look_duvad', 'laugh1'],
  },
  zaveda: {
    build: zaveda,
    grip: [fairyHand.laidOn, 0.8, -25],
    free: [
      ...['normal', 'tense', 'sob', 'look_tivvy5'],
      ...['wat_r_u_doing', 'globe_has_2wishes_remaining', 'get_ready_for_dance'],
    ],
  },
  vir: { build: vir, grip: [0, 0.93], free: ['normal', 'look_zir2', 'look_duvad', 'laugh'] },
  duvad: { build: duvad, grip: [0, 0.73], free: ['normal', 'look_zir2', 'thanx', 'laugh', 'laugh_without_crown'] },
} as const satisfies Record<string, { build: Build; grip: Grip; free: readonly string[] }>;

type Friend = keyof typeof friends;
/** Whose hand holds whose, from left to right on the stage. */
type Pair = Readonly<Partial<Record<Friend, 'leftHand' | 'rightHand'>>>;

/** By level. `when` is what the story waits for then, if not always. */
const together: Readonly<Record<number, { pairs: readonly Pair[]; when?: readonly string[] }>> = {
  5: { pairs: [{ tivvy: 'leftHand', zaveda: 'rightHand' }] },
  12: {
    pairs: [
      { vir: 'rightHand', tivvy: 'rightHand' },
      { tivvy: 'leftHand', duvad: 'rightHand' },
    ],
    // Vir has said that she is sorry.
    when: ['j_zir2', 'k_duvad1', 'k_duvad2'],
  },
};

/** So many ticks they have stood there before they begin. */
const hesitates = 6;
/** As a share of what both arms reach: how near they have to be, and how far they may then move apart. */
const [near, far] = [0.95, 1];
/** So straight the arms hang between them. */
const straight = 0.94;

export class HandInHand {
  private readonly level: Play;
  private readonly pairs;

  constructor(level: Play) {
    this.level = level;
    this.pairs = (together[level.number]?.pairs ?? []).map((pair) => {
      const who = Object.keys(pair) as [Friend, Friend];
      const arms = who.map((one) => new LedArm(friends[one].build, pair[one]!, friends[one].grip));
      return { who, arms: arms as [LedArm, LedArm], /** For how many ticks they could have held hands. */ could: 0 };
    });
  }

  tick() {
    const { when } = together[this.level.number] ?? {};
    const isTime = !when || when.includes(this.level.game.nextAction);
    for (const pair of this.pairs) {
      const { who, arms } = pair;
      const areFree = isTime && who.every((one) => this.isFree(one));
      if (!areFree) pair.could = 0;
      if (!areFree && !arms.some(({ isLed }) => isLed)) continue;
      const areThere = who.map((one, index) => arms[index]!.find(this.level.find(one))).every(Boolean);
      const place = areFree && areThere ? meeting(arms, pair.could > hesitates ? far : near) : null;
      pair.could = place ? pair.could + 1 : 0;
      for (const arm of arms) arm.lead(pair.could > hesitates ? place : null);
    }
  }

  private isFree(who: Friend) {
    const free: readonly string[] = friends[who].free;
    return this.level.sees(who) && free.includes(this.level.find(who)!.label);
  }
}

/** Where both palms are as low as their arms let them; null if they are too far from each other. */
function meeting(arms: readonly [LedArm, LedArm], farthest: number): Point | null {
  const [one, other] = [arms[0].reach, arms[1].reach];
  const gap = apart(one.from, other.from);
  const both = one.far + other.far;
  if (gap > farthest * both) return null;
  const [x, y] = [(other.from.x - one.from.x) / gap, (other.from.y - one.from.y) / gap];
  // Two circles meet there, or touch.
  const larger = Math.max(straight, gap / both);
  const [first, second] = [larger * one.far, larger * other.far];
  const along = (gap ** 2 + first ** 2 - second ** 2) / (2 * gap);
  const low = Math.sqrt(Math.max(0, first ** 2 - along ** 2));
  return { x: one.from.x + x * along - y * low, y: one.from.y + y * along + x * low };
}
