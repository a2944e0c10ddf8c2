/** One thing, several or none, as a list. */
export const list = <T>(things: T | readonly T[] | undefined): readonly T[] =>
  things === undefined ? [] : Array.isArray(things) ? things : [things as T];

/** What `make` makes, as often as told: `times(12, (index) => star(index * 30))`. */
export const times = <Made>(count: number, make: (index: number) => Made): Made[] =>
  Array.from({ length: count }, (_, index) => make(index));
