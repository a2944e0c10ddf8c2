// What flies past: fireflies, the birds of a flock, and the strips of sky that rush by when Tivvy is carried up.
import type { Numbers } from '../../kit/plan.ts';
import { album } from '../album.ts';
import { clip } from '../symbols.ts';

/** Wings that beat once in five frames: each from its rest to another shape and back. */
const wings = (name: string, ...beats: [rest: Numbers, beat: Numbers][]) =>
  clip(name, {
    layers: beats.map(([rest, beat]) => ({ show: 'fireflywings', ...rest, keys: { 2: beat, 4: rest } })),
  });
wings(
  'wing',
  [
    { x: 5, y: -10, scaleX: 0.252, scaleY: 0.106, skewX: 5, skewY: -175 },
    { x: 5, y: -12, scaleX: 0.24, scaleY: 0.13, skewX: 22, skewY: -174 },
  ],
  [
    { x: 8, y: -12, scale: 0.193, skewX: -62, skewY: 162 },
    { x: 6, y: -13, scaleX: 0.22, scaleY: 0.17, skewX: -53, skewY: 162 },
  ],
);
wings(
  'wing1',
  [
    { x: 2, y: -14, scale: 0.189, skewX: 60, skewY: -120 },
    { x: 4, y: -14, scaleX: 0.189, scaleY: 0.17, skewX: 61, skewY: -132 },
  ],
  [
    { x: -1, y: -16, scale: 0.189, skewX: 15, skewY: -165 },
    { x: 1, y: -15, scaleX: 0.2, scaleY: 0.16, skewX: 4, skewY: -168 },
  ],
);
clip('jugnufly', {
  layers: ['wing', 'fxdgdf', 'wing1'].map((show) => ({ show, keys: { 5: { y: -4 }, 10: { y: 0 } } })),
  bounds: [-21.8, -24.9, 47.6, 39.9],
});

/** A wing beat of three pictures; the first is seen twice as long. */
const bird = (name: string, first: number) => {
  const [up, level, down] = [-54, -17, -9].map((y, index) => ({
    show: `Bitmap${first + index}`,
    x: -69,
    y,
    scale: 0.5,
  }));
  clip(name, album(4, [up!, level!, down!, up!], { bounds: [-69, -54, 139.5, 108] }));
};
bird('yuysdsghgh', 196);
bird('yuysdsghghcopy', 199);

clip('sssscopy', {
  layers: [-710, -265, 237].map((y) => ({ show: '_272', x: 178, y, scaleX: 0.9, scaleY: 0.594 })),
  bounds: [177, -710, 222.5, 1317.1],
});
clip('ssss', {
  layers: [
    ...[-604.9, -180.4, 283].map((y) => ({ show: '_271', x: -75, y, scaleX: 0.863, scaleY: 0.587 })),
    ...[-572.9, -148.4, 315].map((y) => ({ show: '_270', x: 431, y, scaleX: 0.871, scaleY: 0.49 })),
  ],
  bounds: [-75, -604.9, 628, 1207.3],
});
