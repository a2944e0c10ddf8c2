/** The air of a place, in stereo: wind, birds, crickets and far bells, all of which can go round in a loop. */
import { birdsong, glitter, seamless, type Whistle } from './foley.ts';
import { play, type Stereo } from './instruments.ts';
import { both } from './score.ts';
import { dice, endless, filter, make, mix, noise, RATE, silence, type Wave, wholeFrames } from './wave.ts';

/** Wind whose gusts come back to where they began */
export function wind(length: number, low: number, high: number, gusts: number, seed: number): Stereo {
  const seconds = wholeFrames(length);
  const side = (shift: number): Wave => {
    // One second more than the loop needs, as `seamless` is handed this surplus to close it.
    const long = seconds + 1;
    // The two sines sum to at most 0.5 either way, so `gust` stays within 0 and 1 and the pitch
    // within `low` and `high`. Turns are counted against `seconds`, not `long`: only with a whole
    // number of gusts does the curve stand at `seconds` where it stood at 0.
    const heights = Array.from({ length: 81 }, (_, i) => {
      const at = (long * i) / 80;
      const turn = (2 * Math.PI * at) / seconds;
      const gust = 0.5 + 0.3 * Math.sin(turn * gusts + shift) + 0.2 * Math.sin(turn * (gusts + 2) + 1 + shift * 2);
      return [at, low + (high - low) * gust] as const;
    });
    const air = filter(
      filter(noise(long, seed + shift * 10), 'band', Object.fromEntries(heights), 1.1),
      'low',
      high * 1.6,
    );
    // Loudness moves between 0.3 and 1, a little ahead of the pitch.
    const swelling = air.map((value, i) => {
      const turn = (2 * Math.PI * i) / (seconds * RATE);
      return value * (0.65 + 0.35 * Math.sin(turn * gusts + shift + 0.4));
    });
    return seamless(swelling, seconds);
  };
  return [side(0), side(0.5)];
}

/** Several birds, each with a phrase and a place of its own */
export function birds(length: number, count: number, seed: number): Stereo {
  const seconds = wholeFrames(length);
  // One dice serves the whole flock, so another roll anywhere in here changes every bird after it.
  const roll = dice(seed);
  const flock = Array.from({ length: count }, () => {
    const pitch = 2200 + roll() * 2600;
    const phrase = 2 + Math.floor(roll() * 4);
    const note = 0.06 + roll() * 0.1;
    const bend = [0.8 + roll() * 0.3, 1.1 + roll() * 0.4, 0.8 + roll() * 0.4];
    const start = roll() * seconds;
    const whistles = Array.from(
      { length: phrase },
      (_, i): Whistle => ({
        at: i * note * 1.6,
        seconds: note,
        tune: bend.map((part) => part * pitch * (i % 2 ? 0.88 : 1)),
      }),
    );
    return { start, song: birdsong(whistles), loud: 0.15 + roll() * 0.5, place: roll() };
  });
  // The silence gives the mix a layer even without birds. A song that starts late may outlast
  // `seconds`, hence `endless`.
  const side = (share: (place: number) => number): Wave =>
    endless(
      mix(
        [0, silence(seconds)],
        ...flock.map((bird) => [bird.start, bird.song, bird.loud * share(bird.place)] as const),
      ),
      seconds,
    );
  // The squares of both shares add up to 1, so a bird is equally strong anywhere: place 0.25 gives
  // 0.87 left and 0.5 right.
  return [side((place) => Math.sqrt(1 - place)), side(Math.sqrt)];
}

/**
 * Layers all start at 0 and are summed side by side, without evening out the total.
 */
export function together(...layers: [layer: Stereo, gain: number][]): Stereo {
  return [0, 1].map((side) => mix(...layers.map(([layer, gain]) => [0, layer[side]!, gain] as const))) as Stereo;
}

/** Little bells far away, whose echo goes round */
export async function bells(length: number, count: number, seed: number, from: number): Promise<Stereo> {
  const seconds = wholeFrames(length);
  return both(await play(glitter(seconds, count, seed, from, 2), 0.9), (wave) => endless(wave, seconds));
}

/**
 * `chirps` counts the whole loop and must be whole. Each chirp sounds for its first 45%, so the
 * loop ends in silence and `pitch` need not fit: 20 chirps in 10 seconds sound 0.225 seconds each.
 */
export function crickets(length: number, pitch: number, chirps: number): Wave {
  const seconds = wholeFrames(length);
  return make(seconds, (at) => {
    const chirp = ((at * chirps) / seconds) % 1;
    const pulse = Math.sin(Math.PI * ((chirp * 9) % 1)) ** 2;
    return chirp < 0.45 ? Math.sin(2 * Math.PI * pitch * at) * pulse * Math.sin((Math.PI * chirp) / 0.45) : 0;
  });
}
