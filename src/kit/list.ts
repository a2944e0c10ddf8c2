/** One thing, several or none, as a list. */
export const list = <T>(things: T | readonly T[] | undefined): readonly T[] =>
  things === undefined ? [] : Array.isArray(things) ? things : [things as T];
