// Sounds by their ids:
//
//   const sounds = soundsHere();
//   sounds.add('rain', bytes);             // as the file holds it: mp3 or anything else that the browser can read
//   const rain = sounds.play('rain', true);
//   rain.volume = 0.4;
//   sounds.volume = 0.0001;                // nothing is heard, and the rain goes on
//
// One music at a time, and every word is understood: what was added as 'backdrop' falls silent while a 'solo' is heard,
// and 'noise' steps back while a 'voice' is; then it comes back.
//
// Decoded, a sound takes some twenty times the room of its file. So it is decoded when it is first asked for, and what
// has been silent the longest makes room for it. A loop that is late for that comes in where it would be by now.

/** One playing sound. */
export interface Sound {
  /** From 0 to 1. */
  volume: number;
  stop(): void;
}

/** What a sound is to the others; the 'ground' goes on whatever is heard. */
export type Part = 'ground' | keyof typeof waysMade | (typeof waysMade)[keyof typeof waysMade]['to'];

export interface Sounds {
  /** All others are multiplied by it. */
  volume: number;
  /** `asRecorded`: from this volume on it is heard as loud as it was recorded, and never louder. */
  add(id: string, bytes: ArrayBuffer, asRecorded?: number, part?: Part): void;
  /** It will be played soon, and shall begin at once. */
  ready(id: string): void;
  /** An id without a sound plays nothing. */
  play(id: string, loop?: boolean): Sound;
  /** All of it stops where it is, or goes on from there. */
  hold(still: boolean): void;
  /** To be called in a touch: many browsers let nothing be heard before the first. */
  wake(): void;
}

/** As many may play of one sound at a time; the next one cuts the earliest. */
const mostAtOnce = 6;
/** For all decoded sounds together, in bytes. */
const mostDecoded = 64e6;
/** How many times larger than its file a sound is likely to be when decoded. */
const usualGrowth = 24;
/** So long, in seconds, a change of volume takes: a sound that is cut off sharply clicks. */
const softly = 0.01;
/** Some phones stop a sound that is turned down to 0, and it would have to begin anew. */
export const silent = 0.0001;
/** Who makes way to whom, what is left of it meanwhile, and how long, in seconds, it takes to step back. */
export const waysMade = {
  backdrop: { to: 'solo', left: silent, takes: 0.15 },
  noise: { to: 'voice', left: 0.4, takes: 0.04 },
} as const;

interface Recording {
  id: string;
  bytes: ArrayBuffer;
  asRecorded: number;
  part: Part;
  decoded: Promise<AudioBuffer | null> | null;
  /** Bytes that it takes while decoded. */
  size: number;
  /** Rises with each play of any sound. */
  askedFor: number;
  /** The earliest first. */
  playing: Set<Playing>;
}

export class WebSounds implements Sounds {
  private readonly context = new AudioContext();
  private readonly master = this.context.createGain();
  /** Those who make way come through a gain of their own. */
  private readonly ways = { backdrop: this.context.createGain(), noise: this.context.createGain() };
  private readonly leading = { solo: new Set<Playing>(), voice: new Set<Playing>() };
  private readonly recordings = new Map<string, Recording>();
  private plays = 0;
  private waking = false;
  private held = false;
  private level = 1;

  constructor() {
    this.master.connect(this.context.destination);
    for (const way of Object.values(this.ways)) way.connect(this.master);
  }

  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = volume;
    this.master.gain.setTargetAtTime(volume, this.context.currentTime, softly);
  }

  add(id: string, bytes: ArrayBuffer, asRecorded = 1, part: Part = 'ground') {
    this.recordings.set(id, { id, bytes, asRecorded, part, decoded: null, size: 0, askedFor: 0, playing: new Set() });
  }

  ready(id: string) {
    const recording = this.recordings.get(id);
    if (!recording) return;
    recording.askedFor = ++this.plays;
    recording.decoded ??= this.decode(recording);
  }

  play(id: string, loop = false): Sound {
    const recording = this.recordings.get(id);
    const { asRecorded = 1, bytes = new ArrayBuffer(), part = 'ground' } = recording ?? {};
    const to = part === 'backdrop' || part === 'noise' ? this.ways[part] : this.master;
    const leading = part === 'solo' || part === 'voice' ? this.leading[part] : null;
    const playing = new Playing(this.context, { to, asRecorded, bytes }, loop, () => {
      recording?.playing.delete(playing);
      if (leading?.delete(playing)) this.makeWay();
    });
    // While the browser holds everything back, only what loops is worth waiting for: a dozen old clicks are not.
    const heard = this.context.state === 'running' || this.waking || loop;
    if (!recording) console.warn(`There is no sound named ${id}`);
    if (!recording || !heard) return playing;
    recording.playing.add(playing);
    if (leading) {
      leading.add(playing);
      this.makeWay();
    }
    if (recording.playing.size > mostAtOnce) [...recording.playing][0]!.stop();
    this.ready(id);
    // Even a sound that is ready begins after its caller's next lines, which may set its volume.
    recording.decoded!.then((buffer) => playing.begin(buffer));
    return playing;
  }

  hold(still: boolean) {
    if (still === this.held) return;
    this.held = still;
    if (still) this.suspend();
    else this.resume();
  }

  wake() {
    if (!this.held && this.context.state !== 'running') this.resume();
  }

  private resume() {
    this.waking = true;
    this.context
      .resume()
      .catch(() => {})
      .then(() => {
        this.waking = false;
        if (this.held) this.suspend();
      });
  }

  /** Stopped before it is quite awake, a browser would say that it plays, and stay silent for good. */
  private suspend() {
    if (!this.waking) this.context.suspend().catch(() => {});
  }

  private makeWay() {
    for (const part of ['backdrop', 'noise'] as const) {
      const { to, left, takes } = waysMade[part];
      this.ways[part].gain.setTargetAtTime(this.leading[to].size ? left : 1, this.context.currentTime, takes);
    }
  }

  /** Bytes that all decoded sounds take together. */
  get decodedSize() {
    let size = 0;
    for (const recording of this.recordings.values()) size += recording.size;
    return size;
  }

  private decode(recording: Recording): Promise<AudioBuffer | null> {
    recording.size = recording.bytes.byteLength * usualGrowth;
    this.makeRoom(recording);
    // The browser takes the bytes that it decodes for itself.
    const decoded = this.context.decodeAudioData(recording.bytes.slice(0)).then(
      (buffer) => {
        if (recording.decoded === decoded) {
          recording.size = buffer.length * buffer.numberOfChannels * 4;
          this.makeRoom(recording);
        }
        return buffer;
      },
      () => {
        console.warn(`The sound ${recording.id} cannot be decoded`);
        recording.size = 0;
        return null;
      },
    );
    return decoded;
  }

  private makeRoom(wanted: Recording) {
    const others = [...this.recordings.values()].filter((recording) => recording.decoded && recording !== wanted);
    const worth = ({ playing, askedFor }: Recording) => (playing.size ? this.plays : 0) + askedFor;
    others.sort((one, other) => worth(one) - worth(other));
    for (const recording of others) {
      if (this.decodedSize <= mostDecoded) return;
      for (const playing of [...recording.playing]) playing.stop();
      recording.decoded = null;
      recording.size = 0;
    }
  }
}

class Playing implements Sound {
  private readonly context: AudioContext;
  private readonly out: { to: AudioNode; asRecorded: number; bytes: ArrayBuffer };
  private readonly loop: boolean;
  private readonly over: () => void;
  /** When it was asked for */
  private readonly since: number;
  private source: AudioBufferSourceNode | null = null;
  private gain: GainNode | null = null;
  private level = 1;
  private ended = false;

  constructor(context: AudioContext, out: Playing['out'], loop: boolean, over: () => void) {
    this.context = context;
    this.out = out;
    this.loop = loop;
    this.over = over;
    this.since = context.currentTime;
  }

  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = volume;
    this.gain?.gain.setTargetAtTime(this.heard, this.context.currentTime, softly);
  }

  private get heard() {
    return Math.min(1, this.level / this.out.asRecorded);
  }

  begin(buffer: AudioBuffer | null) {
    if (this.ended) return;
    if (!buffer) return this.end();
    const { currentTime } = this.context;
    const gain = this.context.createGain();
    gain.gain.value = this.heard;
    gain.connect(this.out.to);
    const source = this.context.createBufferSource();
    source.buffer = buffer;
    let from = 0;
    if (this.loop) {
      const sound = soundIn(this.out.bytes);
      if (sound && buffer.duration > sound.seconds + 0.01) from = sound.from;
      Object.assign(source, { loop: true, loopStart: from, loopEnd: sound ? from + sound.seconds : 0 });
      const late = currentTime - this.since;
      if (late > softly) {
        from += late % (sound?.seconds ?? buffer.duration);
        gain.gain.value = 0;
        gain.gain.setTargetAtTime(this.heard, currentTime, softly);
      }
    }
    source.onended = () => {
      gain.disconnect();
      this.end();
    };
    source.connect(gain);
    source.start(0, from);
    this.source = source;
    this.gain = gain;
  }

  stop() {
    if (this.ended) return;
    this.gain?.gain.setTargetAtTime(0, this.context.currentTime, softly);
    this.source?.stop(this.context.currentTime + softly * 5);
    this.end();
  }

  private end() {
    if (this.ended) return;
    this.ended = true;
    this.over();
  }
}

/** Samples a second, in all our files */
const rate = 44100;
/** So many samples late does every mp3 come out of its decoder. */
const decoderDelay = 529;

/**
 * An mp3 holds more than its sound, and its first frame notes how much. Not every browser cuts that off, and a loop
 * would stumble over it.
 */
export function soundIn(mp3: ArrayBuffer): { from: number; seconds: number } | null {
  const file = new DataView(mp3, 0, Math.min(mp3.byteLength, 400));
  for (let at = 0; at < file.byteLength - 144; at++) {
    if (!['Info', 'Xing'].includes(String.fromCharCode(...[0, 1, 2, 3].map((i) => file.getUint8(at + i))))) continue;
    const samples = file.getUint32(at + 8) * 1152;
    const skipped = file.getUint32(at + 140) & 0xffffff;
    const [before, behind] = [skipped >> 12, skipped & 0xfff];
    return { from: (before + decoderDelay) / rate, seconds: (samples - before - behind) / rate };
  }
  return null;
}

/** Sounds as this browser has them: a game without sound is better than none. */
export function soundsHere(): Sounds {
  try {
    return new WebSounds();
  } catch {
    return new QuietSounds();
  }
}

/** Plays nothing and remembers everything: for tests, and for browsers without sound. */
export class QuietSounds implements Sounds {
  volume = 1;
  /** The ids of all sounds played so far. */
  readonly played: string[] = [];
  /** The loops that nobody has stopped. */
  readonly looping: (Sound & { id: string })[] = [];

  held = false;

  add() {}
  ready() {}
  wake() {}
  hold(still: boolean) {
    this.held = still;
  }

  play(id: string, loop = false): Sound {
    this.played.push(id);
    const sound = {
      id,
      volume: 1,
      stop: () => {
        const index = this.looping.indexOf(sound);
        if (index >= 0) this.looping.splice(index, 1);
      },
    };
    if (loop) this.looping.push(sound);
    return sound;
  }
}
