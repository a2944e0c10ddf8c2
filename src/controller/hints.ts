// How the game asks without a word: a bubble opens over whoever wishes for something, then the hand points, and if the
// child still dreams, whoever waits grows impatient (patience.ts).

import type { Clip } from '../kit/clip.ts';
import { list } from '../kit/list.ts';
import type { HelpingHand } from './helping-hand.ts';
import type { Patience } from './patience.ts';
import { byLetter, everybody, people } from './people.ts';
import type { Person, Play } from './story.ts';

/** A bubble that is asked for takes a breath first. */
const breath = 20;

/** The level, with what is asked of it besides. */
interface Here extends Play {
  readonly patience: Patience;
  readonly helpingHand: HelpingHand;
}

export class Hints {
  /** Who is about to ask, and for how many ticks she has held her breath. */
  private readonly asking = new Map<Person, number>();
  private readonly level: Here;

  constructor(level: Here) {
    this.level = level;
  }

  bubble(person: Person): Clip | undefined {
    return this.level.find(`hint${people[person].letter}`);
  }

  /** The name of the bubble that stands open, if one does. */
  get open(): string | undefined {
    const person = everybody.find((person) => this.bubble(person)?.label === 'canAct');
    return person && `hint${people[person].letter}`;
  }

  /** She has a wish: her bubble is there, or she takes a breath for it. */
  isAsking = (person: Person) => this.asking.has(person) || (this.bubble(person)?.frame ?? 0) > 0;

  ask(person: Person) {
    this.asking.set(person, 0);
    this.level.patience.rest(person);
  }

  tick() {
    for (const [person, ticks] of this.asking) {
      const bubble = this.bubble(person);
      const stillAsksForSomethingElse = bubble?.frame !== 0;
      if (stillAsksForSomethingElse) continue;
      this.asking.set(person, ticks + 1);
      if (ticks + 1 < breath) continue;
      this.asking.delete(person);
      bubble.part('hint').stopAt(this.level.game.nextAction);
      bubble.playFrom(1);
    }
  }

  /** A bubble calls as soon as it stands open. */
  opened(letter: string) {
    const { game, scene, patience } = this.level;
    patience.wait(byLetter(letter)!);
    for (const row of scene.story) {
      if ('asked' in row && row.asked && list(row.wish).includes(game.nextAction)) this.level.happen(row.asked);
    }
  }

  /** The wish is granted: bubbles and hand are gone, and nobody waits any longer. */
  close() {
    this.asking.clear();
    this.level.helpingHand.rest();
    this.level.find('hand1')?.stopAt(0);
    for (const person of everybody) {
      this.bubble(person)?.stopAt(0);
      this.level.patience.rest(person);
    }
  }
}
