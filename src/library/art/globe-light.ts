// How large the soft pictures of light are: their size in points, and how many points a pixel covers.

interface Soft {
  size: readonly [width: number, height: number];
  pixel: number;
}

export const wonderLight = {
  dark: { size: [1920, 1200], pixel: 8 },
  beams: { size: [1520, 1520], pixel: 4 },
  glow: { size: [520, 520], pixel: 8 },
  warmth: { size: [840, 520], pixel: 8 },
  ray: { size: [192, 344], pixel: 4 },
} as const satisfies Record<string, Soft>;
