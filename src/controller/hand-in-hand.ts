// Friends who stand side by side hold hands while they wait, listen and laugh. A scene says who:
//
//   handInHand: [{ hands: { tivvy: 'leftHand', zaveda: 'rightHand' } }]
//
// Their clips know nothing of it: a led arm (library/characters/led-arm.ts) shows both arms where the palms meet, and whoever
// begins something else begins it there.

import { list } from '../kit/list.ts';
import { apart, type Point } from '../kit/matrix.ts';
import { type Friend, LedArm } from '../library/characters/led-arm.ts';
import type { Play } from './story.ts';

/** What each of them does with a free hand. */
const free: Readonly<Record<Friend, readonly string[]>> = {
  tivvy: ['normal', 'look_zaveda_scared', 'look_vir', 'look_duvad', 'laugh1'],
  zaveda: ['normal', 'tense', 'sob', 'wat_r_u_doing', 'globe_has_2wishes_remaining', 'get_ready_for_dance'],
  vir: ['normal', 'look_zir2', 'look_duvad', 'laugh'],
  duvad: ['normal', 'look_zir2', 'thanx', 'laugh', 'laugh_without_crown'],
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
    this.pairs = (level.scene.handInHand ?? []).map(({ hands, when }) => {
      const who = Object.keys(hands) as [Friend, Friend];
      const arms = who.map((one) => new LedArm(one, hands[one]!)) as [LedArm, LedArm];
      return { who, arms, when, /** For how many ticks they could have held hands. */ could: 0 };
    });
  }

  tick() {
    const { nextAction } = this.level.game;
    for (const pair of this.pairs) {
      const { who, arms, when } = pair;
      const isTime = when === undefined || list(when).includes(nextAction);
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
    return this.level.sees(who) && free[who].includes(this.level.find(who)!.label);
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
