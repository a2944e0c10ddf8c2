// Random numbers for what is scattered: sparks, petals, stars. They are the same each time, so a picture never changes.
// Those of drawings (art/shapes/dreamland.ts) and sounds (audio/studio/wave.ts) are others: what they have scattered stays so.

/** Each call gives the next number between 0 and 1. Another seed, another scattering. */
export function chance(seed: number) {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}
