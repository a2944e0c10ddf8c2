/** A number, but none below the lowest or above the highest: `between(0, part, 1)`. */
export const between = (lowest: number, number: number, highest: number) => Math.max(lowest, Math.min(number, highest));
