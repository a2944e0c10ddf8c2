// Listens to the playing game: how loud everything is at each moment, and whether every word can be understood.
//
//   const ear = await listenTo(player);     // From now on,
//   player.finish();
//   ear.drowned();       // 'tick 466: HiBirdie, 3 dB above BirdComing'
//   ear.loud();          // 'tick 5713, −10.7: LaughSound, LaughZir, LaughZazor'
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { MPEGDecoder } from 'mpg123-decoder';
import { clips } from '../audio/clips.ts';
import { mannerOf } from '../audio/manners.ts';
import { heardLoudness } from '../audio/studio/loudness.ts';
import { waysMade } from '../src/kit/sound.ts';
import type { Player } from '../test/player.ts';

/** A clip as `npm run audio` has recorded it. */
export function recordingOf(id: string): Buffer {
  const file = fileURLToPath(new URL(`../www/public/sounds/${id}.mp3`, import.meta.url));
  if (!existsSync(file)) throw new Error(`Nobody has recorded ${id} yet: npm run audio`);
  return readFileSync(file);
}

/** The power of every clip on each of its ticks */
async function powers(): Promise<Record<string, number[]>> {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const found: Record<string, number[]> = {};
  for (const id of Object.keys(clips)) {
    const { channelData, sampleRate } = decoder.decode(recordingOf(id));
    await decoder.reset();
    const tick = sampleRate / 24;
    found[id] = Array.from({ length: Math.max(1, Math.round(channelData[0]!.length / tick)) }, (_, at) => {
      const moment = channelData.map((wave) => wave.subarray(Math.round(at * tick), Math.round((at + 1) * tick)));
      return 10 ** (heardLoudness(moment) / 10);
    });
  }
  decoder.free();
  return found;
}
let known: ReturnType<typeof powers> | undefined;

const decibels = (power: number) => 10 * Math.log10(power);
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

interface Moment {
  id: string;
  play: number;
  power: number;
}

export async function listenTo(player: Player) {
  known ??= powers();
  const clipPowers = await known;
  const playing = new Map<Player['sounds'][number], { play: number; from: number }>();
  /** All that is heard on each tick. */
  const moments: Moment[][] = [];
  let heard = player.sounds.length;

  player.clock.ticking(() => {
    for (; heard < player.sounds.length; heard++)
      playing.set(player.sounds[heard]!, { play: heard, from: moments.length });
    const now: Moment[] = [];
    for (const [sound, { play, from }] of playing) {
      const { id, loop, stopped, volume } = sound;
      const wave = clipPowers[id] ?? [];
      const at = moments.length - from;
      if (stopped || (!loop && at >= wave.length)) {
        playing.delete(sound);
        continue;
      }
      const gain = player.muted ? 0 : Math.min(1, volume / (mannerOf(id).usually ?? 1));
      now.push({ id, play, power: wave[at % wave.length]! * gain ** 2 });
    }
    for (const [part, { to, left }] of Object.entries(waysMade)) {
      if (!now.some(({ id }) => mannerOf(id).part === to)) continue;
      for (const moment of now) if (mannerOf(moment.id).part === part) moment.power *= left ** 2;
    }
    moments.push(now);
  });

  const nameOf = (id: string) => id.replace('_Frondisel', '');
  /** What makes up most of it, the loudest first */
  const culprits = (parts: readonly Moment[]) => {
    const shares = new Map<string, number>();
    for (const { id, power } of parts) shares.set(nameOf(id), (shares.get(nameOf(id)) ?? 0) + power);
    const all = sum([...shares.values()]);
    return [...shares]
      .filter(([, share]) => share > all / 10)
      .sort(([, one], [, other]) => other - one)
      .map(([name]) => name)
      .join(', ');
  };

  return {
    moments,

    /** The lines that lie less than `room` dB above all else that is heard meanwhile. */
    drowned(room = 10): string[] {
      const lines = new Map<number, { from: number; id: string; words: number; rest: Moment[]; ticks: number }>();
      moments.forEach((now, tick) => {
        for (const { id, play, power } of now) {
          if (clips[id]?.kind !== 'voice') continue;
          const line = lines.get(play) ?? { from: tick, id, words: 0, rest: [], ticks: 0 };
          lines.set(play, line);
          line.words += power;
          line.rest.push(...now.filter((other) => other.play !== play));
        }
      });
      return [...lines.values()].flatMap(({ from, id, words, rest }) => {
        const above = decibels(words) - decibels(sum(rest.map(({ power }) => power)));
        return above >= room ? [] : [`tick ${from}: ${nameOf(id)}, ${above.toFixed(1)} dB above ${culprits(rest)}`];
      });
    },

    /** What begins anew while it has hardly begun. */
    twice(): string[] {
      const begun = new Map<string, { play: number; tick: number }>();
      const found: string[] = [];
      moments.forEach((now, tick) => {
        for (const { id, play } of now) {
          const last = begun.get(id);
          if (last && play <= last.play) continue;
          if (last && tick - last.tick < 6) found.push(`tick ${tick}: ${nameOf(id)}`);
          begun.set(id, { play, tick });
        }
      });
      return found;
    },

    /** Where for 0.4 seconds it is louder than this, in LUFS. */
    loud(limit = -12): string[] {
      const found: string[] = [];
      for (let tick = 0; tick + 10 <= moments.length; tick++) {
        const window = moments.slice(tick, tick + 10).flat();
        const loudness = decibels(sum(window.map(({ power }) => power)) / 10);
        if (loudness <= limit) continue;
        found.push(`tick ${tick}, ${loudness.toFixed(1)}: ${culprits(window)}`);
        tick += 23;
      }
      return found;
    },
  };
}
