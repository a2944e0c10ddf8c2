// Whoever waits for the child shows it: she looks around, grows tense, sobs, each time more softly, and is tense again. As
// soon as the child begins to help, she takes heart.

import type { Clip } from '../kit/clip.ts';
import type { SoundId } from '../library/game.ts';
import { everybody, people } from './people.ts';
import { hush, type SoundName } from './sounds.ts';
import type { Person, Play } from './story.ts';

const nextMood = (label: string, frame: number, person: Person): string | number | null => {
  if (label === 'normal' || label === 'Normal') return person === 'tivvy' ? 'watch' : 'tense';
  if (label === 'watch' || label === 'sob') return 'tense';
  if (label === 'tense') return 'sob';
  if (person !== 'tivvy') return null;
  // With something in her hands she has poses of her own, side by side: normal_tablet, tense_tablet, sob_tablet.
  if (label.startsWith('normal_') || label.startsWith('tense_')) return frame + 1;
  return label.startsWith('sob_') ? frame - 1 : null;
};

const watches: [SoundName, SoundId] = ['watchSND', 'WatchSound_Frondisel'];

/** What she looked like before she lost her patience, with something in her hands or without. */
const atEase = (label: string) => {
  const [mood, ...holding] = label.split('_');
  return ['watch', 'tense', 'sob'].includes(mood!) ? ['normal', ...holding].join('_') : null;
};

/** Two changes of mood are heard in full, each later one more softly than the one before. After a minute she is still sad,
 * but no longer heard. */
const loudness = (changes: number) => (changes > 9 ? 0 : 0.75 ** Math.max(0, changes - 2));

/** The level, with what is asked of it besides. */
interface Here extends Play {
  readonly gazes: { isSad(who: Person): boolean };
}

export class Patience {
  /** Who waits, and how often her mood has changed by now. */
  private readonly waiting = new Map<Person, number>();
  private readonly level: Here;

  constructor(level: Here) {
    this.level = level;
  }

  /** From now on she waits for the child. */
  wait(person: Person) {
    this.waiting.set(person, 0);
    this.level.game[`responseTime${people[person].letter}`] = 0;
  }

  /** She has all the time in the world. */
  rest(person: Person) {
    this.waiting.delete(person);
    this.level.game[`responseTime${people[person].letter}`] = 0;
  }

  /** Somebody begins to help. */
  takeHeart() {
    for (const person of this.waiting.keys()) {
      const clip = this.level.find(person);
      const mood = clip && atEase(clip.label);
      this.wait(person);
      if (!mood) continue;
      clip.stopAt(mood);
      hush(this.level.game, ['watchSND', people[person].tense[0], people[person].sob[0]]);
    }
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
      const [, hers = patience] =
        Object.entries(scene.patience ?? {}).find(([name]) => this.level.find(name) === clip) ?? [];
      if (game[ticks] >= hers) {
        this.changeMood(person, clip);
        game[ticks] = 0;
      }
      game[ticks]++;
    }
  }

  private changeMood(person: Person, clip: Clip) {
    const { game, gazes } = this.level;
    const before = clip.label;
    let mood = nextMood(before, clip.frame, person);
    // In the middle of her grief she does not look around and laugh.
    if (mood === 'watch' && gazes.isSad(person)) mood = this.waiting.get(person) ? 'tense' : 'normal';
    // Tense for so long, she would weep next, also with something in her hands; but nobody does while help is on its way.
    const weeps = before.startsWith('tense');
    if (mood === null || (weeps && (this.level.isProud(clip) || this.level.held))) return;
    const { tense, sob } = people[person];
    game.stopSound(game[sob[0]]);
    const changes = this.waiting.get(person)! + 1;
    this.waiting.set(person, changes);
    if (mood === before) return;
    clip.stopAt(mood);
    const volume = loudness(changes);
    if (mood === 'normal' || volume === 0) return;
    const sobs = clip.label.includes('sob');
    const [name, id] = clip.label === 'watch' ? watches : sobs ? sob : tense;
    const sound = game.playSound(id, sobs && person === 'tivvy');
    sound.volume = volume;
    game[name] = sound;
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
