/**
 * The cast's voices: a small speech model, and who is to speak with it.
 *
 *   const speak = await callTheCast();
 *   await speak({ who: 'Tivvy', words: 'Hi, birdie!', mood: 'happy' });
 *
 * Only who records new words needs the model, so its 500 MB are fetched then and kept in out/speech. The setting
 * SPEECH_MODEL may name a folder that has its weights already.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { basename, dirname, join, resolve } from 'node:path';
import { type Blend, cast, mannerOf, type Singer } from '../cast.ts';
import type { Mood } from '../lines.ts';
import { trimmed } from './master.ts';
import { periodsOf } from './throat.ts';
import { clamp, cut, decibels, played, RATE, samples, type Wave } from './wave.ts';

export interface Utterance {
  who: Singer;
  /** Between slashes they are phonetic letters: '/hihihˈi!/' */
  words: string;
  mood?: Mood;
  pace?: number;
  /** How long there is time for it */
  seconds?: number;
}

const MODEL = 'onnx-community/Kokoro-82M-v1.0-ONNX';
const home = join(import.meta.dirname, '../../out/speech');
const packages = join(home, 'node_modules');
const load = (file: string) => import(join(packages, file));

export async function callTheCast(): Promise<(what: Utterance) => Promise<Wave>> {
  const folder = process.env.SPEECH_MODEL && resolve(process.env.SPEECH_MODEL);
  if (!existsSync(join(packages, 'kokoro-js'))) {
    // The programs alone take 400 MB, and are of no use without the weights.
    const isThere = folder
      ? existsSync(folder)
      : (await fetch(`https://huggingface.co/${MODEL}/resolve/main/config.json`)).ok;
    if (!isThere) throw new Error(`${folder || MODEL} cannot be reached`);
    console.log('Installing the speech model');
    const install = ['install', '--prefix', home, '--no-audit', '--no-fund', 'kokoro-js@1.2.1'];
    const env = { ...process.env, ONNXRUNTIME_NODE_INSTALL_CUDA: 'skip' };
    execFileSync('npm', install, { env, stdio: ['ignore', 'inherit', 'pipe'] });
  }
  const { AutoTokenizer, env, StyleTextToSpeech2Model, Tensor } = await load(
    '@huggingface/transformers/dist/transformers.node.mjs',
  );
  const { phonemize } = await load('phonemizer/dist/phonemizer.js');
  if (folder) Object.assign(env, { localModelPath: dirname(folder), allowRemoteModels: false });
  else env.cacheDir = join(home, 'weights');
  const name = folder ? basename(folder) : MODEL;
  const session_options = { intraOpNumThreads: 3 };
  const options = { dtype: 'q8', device: 'cpu', progress_callback: showProgress, session_options };
  const tokenizer = await AutoTokenizer.from_pretrained(name, options);
  const model = await StyleTextToSpeech2Model.from_pretrained(name, options);

  /** The marks between the words stay: they are what a melody is made of. */
  async function lettersOf(words: string): Promise<string> {
    if (words.startsWith('/')) return words.slice(1, -1);
    const parts = words.split(/([,.!?…]+\s*)/).map(async (part, i) => {
      return i % 2 || !part ? part : (await phonemize(part, 'en-us')).join(' ');
    });
    return (await Promise.all(parts)).join('').replaceAll('r', 'ɹ');
  }

  async function say(letters: string, who: Singer, manner: Blend, pace: number): Promise<Wave> {
    const { input_ids } = tokenizer(letters);
    const { throat, smaller } = cast[who];
    const row = input_ids.dims.at(-1) - 2;
    const style = new Tensor('float32', [...blended(throat, row, 0), ...blended(manner, row, HALF)], [1, 2 * HALF]);
    // Spoken slowly and played fast, everything about her gets smaller.
    const speed = new Tensor('float32', [(pace * 0.95) / smaller ** 0.85], [1]);
    const { waveform } = await model({ input_ids, style, speed });
    return played(waveform.data, (24000 * smaller) / RATE);
  }

  return async ({ who, words, mood, pace = 1, seconds }) => {
    const letters = await lettersOf(words);
    // A short cry on its own comes out crippled: more is said around it, and cut off at the pauses.
    const short = letters.length < 12 || words.startsWith('/');
    const around = short ? [BEFORE, letters, BEHIND] : [letters];
    const speak = async (speed: number) => {
      const spoken = await say(around.join(' … '), who, mannerOf(who, mood), speed);
      const said = trimmed([short ? alone(spoken, speed) : spoken])[0]!;
      return /^[ˈˌ]?[aeiouæɑɒɔəɛɜɪʊʌ]|^hˈm/.test(letters) ? fromFirstTone(said) : said;
    };
    const first = await speak(pace);
    if (!seconds) return first;
    return speak(pace * clamp(first.length / RATE / seconds, 0.8, 1.3));
  };
}

const HALF = 128;

/** "We are all here" and "now we run home": no sound in them stops the voice, so that every pause is a real one. */
const [BEFORE, BEHIND] = ['wiː ɑːɹ ˈɔːl hˈɪɹ.', 'nˈaʊ wiː ɹˈʌn hˈoʊm.'];

/** A voice has a row of numbers for each length of a sentence: first the throat, then the manner. */
function blended(blend: Blend, row: number, from: number): Float32Array {
  const sum = new Float32Array(HALF);
  for (const [name, share] of Object.entries(blend)) {
    const bytes = readFileSync(join(packages, `kokoro-js/voices/${name}.bin`));
    for (let i = 0; i < HALF; i++) sum[i]! += share * bytes.readFloatLE((row * 2 * HALF + from + i) * 4);
  }
  return sum;
}

function showProgress({ status, file, progress }: { status: string; file: string; progress?: number }) {
  if (status === 'progress') process.stdout.write(`\r${file}: ${Math.round(progress ?? 0)} %  `);
  if (status === 'done') process.stdout.write('\n');
}

/** Cuts what is said around a cry off, each time at the quietest moment near the place where it should end. */
function alone(spoken: Wave, pace: number): Wave {
  const step = samples(0.01);
  const power = Array.from({ length: Math.floor(spoken.length / step) }, (_, i) =>
    spoken.subarray(i * step, (i + 3) * step).reduce((sum, value) => sum + value * value, 0),
  );
  const [silent, quiet] = [Math.max(...power) * decibels(-60) ** 2, Math.max(...power) * decibels(-36) ** 2];
  const start = power.findIndex((value) => value > quiet);
  const end = power.findLastIndex((value) => value > quiet);
  const quietest = (from: number, to: number) => {
    const near = power.map((value, i) => (i > from && i < to ? Math.max(value, silent) : Number.POSITIVE_INFINITY));
    const least = Math.min(...near);
    return [near.indexOf(least), near.lastIndexOf(least)] as const;
  };
  const [, from] = quietest(start + 35 / pace, start + 105 / pace);
  const [to] = quietest(end - 135 / pace, end - 75 / pace);
  const heard = power.flatMap((value, i) => (i > from && i < to && value > quiet ? [i] : []));
  return cut(spoken, (heard[0]! - 2) / 100, (heard.at(-1)! + 5) / 100, 0.02);
}

/** The model may creak or hiss for a moment before a first vowel or a hum, which is heard as "uh". */
function fromFirstTone(spoken: Wave): Wave {
  const periods = periodsOf(spoken.slice(0, samples(0.4)));
  const first = periods.findIndex((_, i) => periods.slice(i, i + 4).every((period) => period > 0));
  return spoken.slice(samples(Math.max(0, first - 1) * 0.005));
}
