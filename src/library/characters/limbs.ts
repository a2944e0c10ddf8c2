// Which parts of a figure belong together, by their names: rightArm, rightForearm and rightHand; rightThigh, rightLeg and
// rightFoot. A figure with one arm only has arm, forearm and hand.
//
//   bonesOf('rightHand')      ['rightArm', 'rightForearm']
//   limbOf('rightForearm')    'right arm'

const bones = { hand: ['Arm', 'Forearm'], foot: ['Thigh', 'Leg'] } as const;

export const isHand = (name: string) => /hand$/i.test(name);
export const isFoot = (name: string) => /foot$/i.test(name);
export const isOfArm = (name: string) => /(arm|hand)$/i.test(name);
/** Below her elbow. */
export const isOfForearm = (name: string) => /(forearm|hand)$/i.test(name);
export const isBunch = (name: string) => /bunch/i.test(name);

/** The two bones that carry a hand or a foot. */
export function bonesOf(end: string): [upper: string, lower: string] {
  const side = end.slice(0, -4);
  const [upper, lower] = bones[isFoot(end) ? 'foot' : 'hand'];
  return side ? [side + upper, side + lower] : [upper.toLowerCase(), lower.toLowerCase()];
}

/** The parts that can only be led together have one limb: an arm with its hand, or all that she stands on. */
export const limbOf = (name: string): string | undefined =>
  /hips|thigh|leg|foot|shin|skate/i.test(name)
    ? 'stand'
    : name.match(/^(.*?)(arm|forearm|hand)$/i)?.[1]?.concat(' arm');
