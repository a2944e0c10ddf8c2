// What flies past: fireflies, the birds of a flock, and the strips of sky that rush by when Tivvy is carried up.
import type { Numbers } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';

/** Wings that beat once in five frames: each from its rest to another shape and back. */
const wings = (...beats: [rest: Numbers, beat: Numbers][]) => ({
  layers: beats.map(([rest, beat]) => ({ show: 'fireflywings', ...rest, keys: { 2: beat, 4: rest } })),
});

clip(
  'wing',
  wings(
    [
      { x: 5, y: -10, scaleX: 0.252, scaleY: 0.106, skewX: 5.3, skewY: -174.7 },
      { x: 5, y: -12, scaleX: 0.24, scaleY: 0.13, skewX: 21.7, skewY: -173.9 },
    ],
    [
      { x: 8, y: -12, scaleX: 0.193, scaleY: 0.193, skewX: -61.8, skewY: 162.4 },
      { x: 6, y: -13, scaleX: 0.22, scaleY: 0.17, skewX: -53.4, skewY: 162.2 },
    ],
  ),
);
clip(
  'wing1',
  wings(
    [
      { x: 2, y: -14, scaleX: 0.189, scaleY: 0.189, skewX: 60, skewY: -120 },
      { x: 4, y: -14, scaleX: 0.189, scaleY: 0.17, skewX: 60.8, skewY: -132.5 },
    ],
    [
      { x: -1, y: -16, scaleX: 0.189, scaleY: 0.189, skewX: 15, skewY: -165 },
      { x: 1, y: -15, scaleX: 0.2, scaleY: 0.16, skewX: 4.2, skewY: -167.8 },
    ],
  ),
);

const bob = { 5: { y: -4 }, 10: { y: 0 } };
clip('jugnufly', {
  layers: ['wing', 'fxdgdf', 'wing1'].map((show) => ({ show, keys: bob })),
  bounds: [-21.8, -24.9, 47.6, 39.9],
});

/** A wing beat of three pictures; the first is seen twice as long. */
const bird = (name: string, up: string, level: string, down: string) =>
  clip(name, {
    frames: 4,
    layers: [
      { show: up, x: -69, y: -54, scale: 0.5, keys: { 1: { on: false }, 3: { on: true } } },
      { show: level, x: -69, y: -17, scale: 0.5, from: 1, to: 1 },
      { show: down, x: -72, y: -9, scale: 0.5, from: 2, to: 2 },
    ],
    bounds: [-69, -54, 139.5, 108],
  });
bird('yuysdsghgh', 'Bitmap196', 'Bitmap197', 'Bitmap198');
bird('yuysdsghghcopy', 'Bitmap199', 'Bitmap200', 'Bitmap201');

clip('sssscopy', {
  layers: [
    { show: '_272', x: 179, y: -710, scaleX: 0.9, scaleY: 0.594 },
    { show: '_272', x: 177, y: -265, scaleX: 0.9, scaleY: 0.594 },
    { show: '_272', x: 177, y: 237, scaleX: 0.9, scaleY: 0.594 },
  ],
  bounds: [177, -710, 222.5, 1317.1],
});
clip('ssss', {
  layers: [
    ...[-604.9, -180.4, 283].map((y) => ({ show: '_271', x: -75, y, scaleX: 0.863, scaleY: 0.587 })),
    ...[-572.9, -148.4, 315].map((y) => ({ show: '_270', x: 431, y, scaleX: 0.871, scaleY: 0.49 })),
  ],
  bounds: [-75, -604.9, 628, 1207.3],
});
