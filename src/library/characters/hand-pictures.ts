// What the pictures of Tivvy's hands and the clips that show them have to agree on. A hand hangs from its wrist, so that it can
// change its shape without moving; and what a hand does is seen, while one that hangs at her side is small.

export interface HandPicture {
  /** In its pixels. */
  wrist: readonly [x: number, y: number];
  /** How large it is shown at her side, if not like most. */
  scale?: number;
  /** How many times larger than that, when it does something. */
  larger?: number;
}

export const handPictures = {
  _8: { wrist: [64.3, 11] },
  _179: { wrist: [56, 14], larger: 1.5 },
  _258: { wrist: [50, 14], larger: 1.3 },
  _257: { wrist: [48, 14], larger: 1.3 },
  _255: { wrist: [46, 15.5], larger: 1.3 },
  _178: { wrist: [50, 14], larger: 1.5 },
  _336: { wrist: [88, 31], larger: 1.4 },
  _263: { wrist: [106, 34], larger: 1.3 },
  _264: { wrist: [39, 16], larger: 1.3 },
  _259: { wrist: [33, 16], larger: 1.3 },
  _174: { wrist: [53, 14], larger: 1.5 },
  _16: { wrist: [29, 16] },
  _157: { wrist: [40, 15.5], larger: 1.3 },
  _338: { wrist: [40, 16], larger: 1.3 },
  _340: { wrist: [55, 16] },
  _156: { wrist: [48, 15.5], larger: 1.2 },
  _333: { wrist: [43, 16], larger: 1.3 },
  _339: { wrist: [56, 14], larger: 1.5 },
  _158: { wrist: [46, 14], larger: 1.5 },
  _161: { wrist: [50, 14], larger: 1.5 },
  _346: { wrist: [33, 16], larger: 1.3 },
  efwe: { wrist: [50, 20], scale: 0.205, larger: 1.6 },
  _265: { wrist: [44, 16], larger: 1.3 },
  _576: { wrist: [37, 16], larger: 1.3 },
  _319: { wrist: [54, 16], larger: 1.3 },
  Bitmap148: { wrist: [160, 51], scale: 0.5, larger: 1.2 },
  handBehindRim: { wrist: [45, 16], larger: 1.3 },
  thumbOverRim: { wrist: [45, 16] },
  Hand4456: { wrist: [66, 21], scale: 0.204, larger: 1.5 },
} as const satisfies Record<string, HandPicture>;
