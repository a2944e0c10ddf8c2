// Dazoz plays her piccolo: both hands are at it, its far end points away from her mouth, and her fingers run over its keys.

import { times } from '../../../kit/list.ts';
import { alike } from '../../album.ts';
import { oneNote, twoNotes } from '../../art/interface.ts';
import { clip, loops } from '../../symbols.ts';
import type { Exact, Pose } from '../act.ts';
import { type Build, free, inStep, type Part } from '../figure.ts';
import { arms } from './acts.ts';
import { dazozFlying } from './dazoz.ts';

const fingerings = {
  0: 'Bitmap177',
  3: 'Bitmap178',
  6: 'Bitmap179',
  15: 'Bitmap180',
  18: 'Bitmap181',
  27: 'Bitmap178',
};
clip('c_fingercopy4', { pages: alike({ scale: 0.5 }, { ...fingerings, 32: 'Bitmap182' }) });
clip('bpawcopy2', { frames: 19, pages: alike({ scale: 0.5 }, { 0: 'Bitmap184', 6: 'Bitmap185', 12: 'Bitmap186' }) });

const hanging = ['skirt', 'leftLeg', 'leftThigh', 'rightLeg', 'rightThigh'].map((name): Part => {
  const { rides, ...part } = dazozFlying[name]!;
  return part;
});
clip('jleg', { layers: hanging });

const { leftHand, rightHand, rightForearm, leftThigh, leftLeg, rightThigh, rightLeg, ...figure } = dazozFlying;
const fingers: Part = { show: 'c_fingercopy4', x: 26, y: 58, pivotX: 16, pivotY: 12, rides: 'leftHand', ...inStep() };
const palm: Part = { show: 'bpawcopy2', x: 26, y: 58, pivotX: 17.5, pivotY: 24, rides: 'leftForearm', mode: 'synched' };
const otherWay = { x: -34, skewX: 0, skewY: 180 };
const figureThatPlays: Build = {
  notes: { show: 'music', x: -52.7, y: 18.6, scale: 2.255, skewX: 16.7, skewY: -163.3 },
  fingers,
  otherFingers: { ...fingers, ...otherWay, rides: 'rightHand', ...inStep(8) },
  piccolo: { show: 'piccolo at her lips', x: -16, y: -19, pivotX: 30, pivotY: 12, scale: 0.3, turn: 22, rides: 'head' },
  leftHand: palm,
  rightHand: { ...palm, ...otherWay, rides: 'rightForearm' },
  leftForearm: figure.leftForearm!,
  rightForearm: rightForearm!,
  ...figure,
  mouth: { ...figure.mouth, show: 'jmouthwcopy' },
  eyes: { ...figure.eyes, show: 'laylaeyed' },
  skirt: { show: 'jleg', rides: 'body' },
};
/** Her flights bring her arms there and back; halfway between two figures their pieces would come apart, and so would her skirt
 * and legs, which are one piece here. */
export const atPiccolo: Build = Object.fromEntries(
  Object.entries(figureThatPlays).map(([name, part]) => [
    name,
    /arm|hand|skirt/i.test(name) ? { ...part, role: `${name} at the piccolo` } : part,
  ]),
);
/** Her hands while she plays, as far from rest as her mouth. */
export const playing = (x = 0, y = 0): Exact[number] => ({
  leftHand: { at: [x - 26, y + 8, 110] },
  rightHand: { at: [x - 40, y + 35, -56, 124] },
});
/** In her flying build, with the piccolo in one hand: from there she begins to play, and there she ends. */
export const atHerMouth: Pose = {
  ...arms([92, 96, 110], [88, -50, -66]),
  rightForearm: { turn: -50, scaleY: 0.45 },
};
export const blows: Exact = {
  0: playing(),
  12: {
    ...playing(-1.5, -2),
    head: { turn: -3, x: -1, y: -1.5 },
    body: { y: -3, turn: -2 },
    mouth: { scale: 0.89 },
  },
  24: playing(),
};

const rising = 30;
for (const note of [twoNotes, oneNote]) {
  loops(`${note} rises`, {
    show: note,
    scale: 1.2,
    opacity: 0,
    keys: {
      4: { y: -16, scale: 3, opacity: 1 },
      13: { x: 12, y: -82, turn: 10 },
      22: { x: -4, y: -136, turn: -8, opacity: 0.8 },
      [rising]: { x: 6, y: -176, opacity: 0 },
    },
  });
}
clip('notes that rise', {
  frames: rising + 1,
  layers: times(5, (index) => ({
    show: index % 2 ? 's1 rises' : 's2 rises',
    x: ((index * 3) % 5) * 9 - 20,
    ...inStep(index * 6),
    loop: true,
  })),
});

/** Where somebody is beside her or above her, the notes rise steeply, or they would fly behind a head. */
export const notesRise: Part = { show: 'notes that rise', x: -92, y: 4, skewX: 0, skewY: 0, scale: 1, ...free };
