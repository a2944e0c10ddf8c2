// Friends hold hands, when and where they should, and nobody's arm grows for it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { people } from '../src/controller/people.ts';
import type { Person } from '../src/controller/story.ts';
import { figureIn } from '../src/kit/flow.ts';
import { apart } from '../src/kit/matrix.ts';
import { duvad } from '../src/library/characters/fairies/duvad.ts';
import { vir } from '../src/library/characters/fairies/vir.ts';
import { zaveda } from '../src/library/characters/fairies/zaveda.ts';
import { dressed } from '../src/library/characters/tivvy.ts';
import { Player } from './player.ts';

/**
 * The figures as they were built are the measure for the arms seen on the stage. The keys also
 * make up the type Friend, so a new friend needs only an entry here.
 */
const builds = { tivvy: dressed, zaveda, vir, duvad };
type Friend = keyof typeof builds;

interface Place {
  x?: number;
  y?: number;
}
const long = (from: Place, to: Place) => Math.hypot(to.x! - from.x!, to.y! - from.y!);
/** From a wrist to where the other hand lies in this one. */
const palm = 14;

/** Where her palm is on the stage, and how many times longer than built her forearm is. */
function armOf(player: Player, who: Friend, side: string) {
  const clip = player.game[people[who].role];
  // A clip that is absent or hidden, or that holds no figure, gives an empty list. Both joints are
  // then undefined and the function returns null.
  const parts = (clip?.isShown && figureIn([clip])?.parts) || [];
  const names = [`${side}Forearm`, `${side}Hand`] as const;
  const [elbow, wrist] = names.map((name) => {
    const part = parts.find(({ role }) => role === name);
    return part?.seenPlace;
  });
  if (!elbow || !wrist) return null;
  // The line from elbow to wrist is drawn on by the length of the palm. With the elbow at 0 and
  // the wrist at 56 the factor is 1 + 14 / 56 = 1.25, which puts the palm at 70.
  const on = 1 + palm / long(elbow, wrist);
  const hand = [elbow.x + (wrist.x - elbow.x) * on, elbow.y + (wrist.y - elbow.y) * on] as const;
  const [forearm, end] = names.map((name) => builds[who][name]!) as [Place, Place];
  // Palms of two figures can be compared only in stage coordinates. The lengths need no such step,
  // since a forearm is measured against the same forearm as built.
  return { palm: parts[0]!.parent!.toStage(...hand), longer: long(elbow, wrist) / long(forearm, end) };
}

/**
 * The last entry lists the pairs of labels, the first friend's before the second's, during which
 * the two must be found hand in hand.
 */
const cases: readonly (readonly [
  level: number,
  ...hands: [Friend, string, Friend, string],
  does: readonly string[],
])[] = [
  [
    5,
    ...(['tivvy', 'left', 'zaveda', 'right'] as const),
    [
      ...['look_zaveda_scared normal', 'look_zaveda_scared tense', 'look_zaveda_scared sob'],
      'look_zaveda_scared wat_r_u_doing',
      ...['look_zaveda_scared globe_has_2wishes_remaining', 'normal normal', 'normal tense', 'normal sob'],
      'normal get_ready_for_dance',
    ],
  ],
  [
    12,
    ...(['vir', 'right', 'tivvy', 'right'] as const),
    ['normal normal', 'look_zir2 look_vir', 'look_duvad look_duvad', 'laugh laugh1'],
  ],
  [
    12,
    ...(['tivvy', 'left', 'duvad', 'right'] as const),
    ['normal normal', 'look_vir look_zir2', 'look_duvad thanx', 'laugh1 laugh_without_crown'],
  ],
];

for (const [level, one, oneSide, other, otherSide, does] of cases) {
  test(`in level ${level} ${one} and ${other} hold hands while both are free to`, () => {
    const player = new Player({ level });
    const held = new Set<string>();
    const label = (who: Person) => player.game[people[who].role]?.label;
    let [now, since] = ['', 0];
    player.clock.ticking(() => {
      const before = now;
      now = `${label(one)} ${label(other)}`;
      // Counts the ticks for which neither label has changed. A change of either one starts again
      // at 0, so a pair counts only after more than a second of rest.
      since = now === before ? since + 1 : 0;
      const arms = [armOf(player, one, oneSide), armOf(player, other, otherSide)];
      // By then they have let go of each other, or hold each other's hand.
      if (since < 26 || !arms[0] || !arms[1] || apart(arms[0].palm, arms[1].palm) > 1) return;
      // Palms at most one stage unit apart are taken as holding hands. Whatever gets this far is
      // noted, expected or not.
      held.add(now);
      assert.ok(one !== 'vir' || player.heard('SorryBalletDancer_Frondisel'), 'Vir has not said yet that she is sorry');
      const longest = Math.max(arms[0].longer, arms[1].longer);
      // Reaching for the other hand may stretch a forearm by less than 2 per cent: 50 units may
      // become 50.9, but not 51.
      assert.ok(longest < 1.02, `${now}: a forearm is ${longest} times as long as it is`);
    });
    // The child hesitates as soon as there is somebody to hold on to.
    player.finish(() => {
      // The pause matches the 26 ticks asked for above; without it a pair of labels could pass
      // before it is counted.
      player.habits.dreams = level === 5 && label('zaveda') ? 26 : 0;
    });
    // Sorted, because only the set of pairs matters. A listed pair that never held hands fails
    // just as an unlisted one that did.
    assert.deepEqual([...held].sort(), [...does].sort());
  });
}
