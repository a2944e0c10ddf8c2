// Whoever waits for the child shows it: she looks around, grows tense, sobs, and takes heart again, until her wish is
// granted.

import type { Clip } from '../kit/clip.ts';
import type { Level } from './level.ts';
import { everybody, people } from './people.ts';
import { hush, type SoundName } from './sounds.ts';
import type { Person } from './story.ts';

const nextMood = ({ label, frame }: Clip, person: Person): string | number | null => {
  if (label === 'normal' || label === 'Normal') return person === 'tivvy' ? 'watch' : 'tense';
  if (label === 'watch' || label === 'sob') return 'tense';
  if (label === 'tense') return 'sob';
  if (person !== 'tivvy') return null;
  // With something in her hands she has poses of her own, side by side: normal_tablet, tense_tablet, sob_tablet.
  if (label.startsWith('normal_') || label.startsWith('tense_')) return frame + 1;
  return label.startsWith('sob_') ? frame - 1 : null;
};

export class Patience {
  private readonly waiting = new Set<Person>();
  private readonly level: Level;

  constructor(level: Level) {
    this.level = level;
  }

  /** From now on she waits for the child. */
  wait(person: Person) {
    this.waiting.add(person);
    this.level.game[`responseTime${people[person].letter}`] = 0;
  }

  /** She has all the time in the world. */
  rest(person: Person) {
    this.waiting.delete(person);
    this.level.game[`responseTime${people[person].letter}`] = 0;
  }

  tick() {
    const { game, scene } = this.level;
    for (const person of everybody) {
      const { letter, patience } = people[person];
      const clip = this.level.find(person);
      if (!clip) continue;
      if (person !== 'tivvy') this.soundsAsSheLooks(person, clip);
      if (!this.waiting.has(person) || (person === 'tivvy' && this.level.carriesTivvy)) continue;
      const ticks = `responseTime${letter}` as const;
      if (game[ticks] >= (scene.patience?.[person] ?? patience)) {
        this.changeMood(person, clip);
        game[ticks] = 0;
      }
      game[ticks]++;
    }
  }

  private changeMood(person: Person, clip: Clip) {
    const mood = nextMood(clip, person);
    if (mood === null) return;
    const { game } = this.level;
    const { tense, sob } = people[person];
    game.stopSound(game[sob[0]]);
    clip.stopAt(mood);
    if (clip.label === 'watch') game.watchSND = game.playSound('WatchSound_Frondisel');
    else {
      const sobs = clip.label.includes('sob');
      const [name, id] = sobs ? sob : tense;
      game[name] = game.playSound(id, sobs && person === 'tivvy');
    }
  }

  /** A fairy who no longer looks tense or sad no longer sounds so. */
  private soundsAsSheLooks(person: Person, { label }: Clip) {
    const { tense, sob } = people[person];
    const over: SoundName[] = [];
    if (!label.includes('tense')) over.push(tense[0]);
    if (!label.includes('sob')) over.push(sob[0]);
    hush(this.level.game, over);
  }
}
