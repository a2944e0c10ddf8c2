/**
 * An orchestra to order: notes in, stereo sound out.
 *
 *   await play([{ on: 'harp', at: 0, seconds: 1, pitch: 60, loud: 0.7 }])
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { inFolder, run, soundFont } from './tools.ts';
import { clamp, RATE, type Wave } from './wave.ts';

/** General MIDI programs, and the dB that make them equally loud. */
const players = {
  celesta: [8, 0],
  glockenspiel: [9, 0],
  'music box': [10, -2],
  vibraphone: [11, 3],
  marimba: [12, 0],
  xylophone: [13, 10],
  bells: [14, -2],
  accordion: [21, 0],
  guitar: [24, -1],
  bass: [32, -1],
  violin: [40, -2],
  cello: [42, 2],
  pizzicato: [45, -2],
  harp: [46, 1],
  timpani: [47, 3],
  strings: [48, -1],
  'slow strings': [49, -3],
  choir: [52, -1],
  trumpet: [56, -2],
  horn: [60, -4],
  oboe: [68, -4],
  bassoon: [70, -1],
  clarinet: [71, -6],
  piccolo: [72, -6],
  flute: [73, -5],
  recorder: [74, -5],
  ocarina: [79, -5],
  pad: [89, 6],
  crystal: [98, 5],
  // Percussion has its own channel, where the pitch chooses the thing that is struck.
  percussion: [0, 0],
} as const;

export type Instrument = keyof typeof players;

export const percussion = {
  drum: 36,
  stick: 37,
  clap: 39,
  hat: 42,
  cymbal: 49,
  tambourine: 54,
  shaker: 70,
  block: 76,
  lowblock: 77,
  triangle: 81,
} as const;

export interface Note {
  on: Instrument;
  at: number;
  seconds: number;
  /** MIDI number: 60 is the middle C. */
  pitch: number;
  /** 0 to 1 */
  loud: number;
  /** -1 is left, 1 is right. */
  pan?: number;
}

export type Stereo = [Wave, Wave];

/**
 * Halved, this gives the ticks per beat written into the file's head: 960 to a half-second beat,
 * so 1920 a second.
 */
const TICKS_A_SECOND = 1920;
/**
 * Counted from 0, so this is MIDI's tenth channel, which General MIDI keeps for percussion.
 */
const DRUMS = 9;

/** `hall` is the share of reverberation. */
export function play(notes: readonly Note[], hall = 0.35): Promise<Stereo> {
  return inFolder(async (path) => {
    writeFileSync(path('notes.mid'), midi(notes, hall));
    // The float format and the rate must stay as they are: readStereo takes the samples for 32-bit
    // floats, and the rest of the studio counts in RATE.
    const options = ['-n', '-i', '-q', '-r', String(RATE), '-g', '0.5', '-O', 'float', '-T', 'wav'];
    const effects = ['-o', 'synth.chorus.active=0', '-o', 'synth.reverb.room-size=0.6', '-o', 'synth.reverb.damp=0.3'];
    await run('fluidsynth', [...options, ...effects, '-F', path('sound.wav'), soundFont, path('notes.mid')]);
    return readStereo(path('sound.wav'));
  });
}

export const mono = ([left, right]: Stereo): Wave => left.map((value, i) => (value + right[i]!) / 2);

/**
 * Builds a MIDI file with a single track: notes become events with absolute ticks, which are
 * sorted and then written with the distance from one to the next.
 */
function midi(notes: readonly Note[], hall: number): Buffer {
  const events: { tick: number; order: number; bytes: number[] }[] = [];
  const channels = new Map<string, number>();
  const channelOf = ({ on, pan = 0 }: Note): number => {
    if (on === 'percussion') return DRUMS;
    // Panning belongs to a whole channel, so one instrument heard from two places needs two
    // channels.
    const key = `${on} ${pan}`;
    const known = channels.get(key);
    if (known !== undefined) return known;
    // Steps over the drums: the first nine players get 0 to 8, the tenth gets 10.
    const channel = channels.size < DRUMS ? channels.size : channels.size + 1;
    if (channel > 15) throw new Error('The orchestra has room for 15 players');
    channels.set(key, channel);
    // Program, pan and reverberation; a pan of -1, 0 or 1 becomes 1, 64 or 127.
    const setUp = [
      [0xc0 | channel, players[on][0]],
      [0xb0 | channel, 10, Math.round(clamp(64 + pan * 63, 0, 127))],
      [0xb0 | channel, 91, Math.round(hall * 127)],
    ];
    for (const bytes of setUp) events.push({ tick: 0, order: 0, bytes });
    return channel;
  };
  for (const note of notes) {
    const channel = channelOf(note);
    const tick = Math.round(note.at * TICKS_A_SECOND);
    const end = Math.round((note.at + note.seconds) * TICKS_A_SECOND);
    // Loudness grows with the square of the velocity.
    const velocity = Math.round(clamp(note.loud * 10 ** (players[note.on][1] / 40) * 127, 1, 127));
    // A pad at 0.5 with its 6 dB gets 0.5 * 1.41 * 127, about 90. Velocity never falls to 0, which
    // MIDI would read as the end of a note.
    events.push({ tick, order: 2, bytes: [0x90 | channel, note.pitch, velocity] });
    // At least one tick later: on the same tick the end would be sorted before its own beginning,
    // and the note would hang.
    events.push({ tick: Math.max(end, tick + 1), order: 1, bytes: [0x80 | channel, note.pitch, 0] });
  }
  // On one tick, set-up comes first, then ends, then beginnings, so that a repeated note isn't
  // silenced by the end of the one before.
  events.sort((a, b) => a.tick - b.tick || a.order - b.order);

  let before = 0;
  const body = events.flatMap(({ tick, bytes }) => {
    const delta = variableLength(tick - before);
    before = tick;
    return [...delta, ...bytes];
  });
  const track = [...body, 0, 0xff, 0x2f, 0];
  const head = Buffer.from('MThd\0\0\0\x06\0\0\0\x01', 'latin1');
  const size = Buffer.alloc(10);
  // One MIDI beat lasts half a second unless a tempo is given.
  size.writeUInt16BE(TICKS_A_SECOND / 2, 0);
  size.write('MTrk', 2);
  size.writeUInt32BE(track.length, 6);
  return Buffer.concat([head, size, Buffer.from(track)]);
}

/**
 * Seven bits to a byte, highest first; all but the last byte carry the top bit. 960 becomes 0x87
 * 0x40, and 0 is a single zero byte.
 */
function variableLength(value: number): number[] {
  const bytes = [value & 127];
  for (let rest = value >> 7; rest > 0; rest >>= 7) bytes.unshift((rest & 127) | 128);
  return bytes;
}

function readStereo(file: string): Stereo {
  const bytes = readFileSync(file);
  // Skips the chunk's name and its four-byte size; the samples are taken to run to the end of the
  // file.
  const start = bytes.indexOf('data') + 8;
  const count = Math.floor((bytes.length - start) / 8);
  // Copied out because a Float32Array must begin at a multiple of four bytes, which the place of
  // the samples in the buffer doesn't promise.
  const both = new Float32Array(bytes.buffer.slice(bytes.byteOffset + start, bytes.byteOffset + start + count * 8));
  const [left, right] = [new Float32Array(count), new Float32Array(count)];
  for (let i = 0; i < count; i++) {
    left[i] = both[2 * i]!;
    right[i] = both[2 * i + 1]!;
  }
  return [left, right];
}
