// The rainbow, for clips and for pictures: its colours, from its outer edge inwards, and its lines about the middle between its
// feet.

export const rainbow = ['#ff7f9f', '#ffb067', '#ffe26b', '#8fdc7a', '#6fc3f2', '#b68cf0'] as const;
export const band = 5.6;
export const bandsWide = rainbow.length * band;
export const outer = { wide: 137, high: 148 };

/** A line along it, so far inside its outer edge. */
export const bow = (inwards: number) => {
  const [wide, high] = [outer.wide - inwards, outer.high - inwards];
  return `M${-wide} 0A${wide} ${high} 0 0 1 ${wide} 0`;
};
