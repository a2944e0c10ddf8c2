// The fairies' eyes in pieces: lids in three states, irises, brows and tears.
import { at, form, inPoints, line, type Pictures, picture, shine } from '../../drawing.ts';
import { dazoz, duvad, vir, zaveda, zazor, zir } from '../../palette.ts';
import { eye, type Opening } from '../../shapes/eyes.ts';
import { asShown, eyeLid, eyePicture, iris } from '../../shapes/fairies.ts';

const lashes = { zaveda: '#4a2412', zazor: '#5b3312', dazoz: '#2a1440', duvad: '#5a2a18', vir: '#23406b' };

/** It lies wide on the lower lid and is shown flatter still. */
const tear = [
  form(
    'M-14.5 1C-13-6-5-9 1-9C9-9 15-4 14.5 2C14 7 6 9 0 9C-7 9-15 7-14.5 1z',
    ['#ffffff', '#c4ecff', '#7cc6f4', '#4a94cc'],
    1.4,
  ),
  shine('M-6-1.5Q-3-4.5 2-4.5', 2.2, 0.95),
].join('');

/** Vir's eye from the side, in pictures that the game shows mirrored and turned by a few degrees. */
const virAside = (
  width: number,
  height: number,
  [wide, tall, turn]: readonly [number, number, number],
  opening: Opening,
  lower: number,
) =>
  picture(
    width,
    height,
    asShown(
      [
        { x: -3.3, y: lower, scaleX: 1.2, scaleY: 1.85 },
        { pivotX: width / 2, pivotY: height / 2, scaleX: wide, scaleY: tall, skewX: turn, skewY: 180 + turn },
      ],
      at(0, 0, { scale: [0.79, 0.87] }, eye(opening, lashes.vir)),
    ),
  );

export default {
  _207: eyePicture(99, 58, [0.327, 0.485], [-2.7, -3.9], 'open', lashes.zaveda),
  _208: eyePicture(99, 52, [0.327, 0.431], [-2.7, 0.3], 'half', lashes.zaveda),
  _209: eyePicture(98, 54, [0.321, 0.423], [-2.7, -0.5], 'shut', lashes.zaveda),
  _211: eyeLid(80, 77, 0.293, [40, 68]),
  _210: iris(40, 37, [0.378, 0.444], zaveda.iris),
  _212: picture(50, 20, inPoints([0.307, 0.352], [25, 11.5], line('M-6 1.5C-3-2 3-2.5 6.2 .5', zaveda.hair[2], 2.2))),

  _207pngcopy: eyePicture(99, 58, [0.327, 0.485], [-2.7, -3.9], 'open', lashes.zazor),
  _208pngcopy: eyePicture(99, 52, [0.327, 0.431], [-2.7, 0.3], 'half', lashes.zazor),
  _209pngcopy: eyePicture(98, 54, [0.321, 0.423], [-2.7, -0.5], 'shut', lashes.zazor),
  _462: iris(88, 85, [0.168, 0.189], zazor.iris),
  _461: picture(114, 42, inPoints([0.132, 0.144], [57, 24], line('M-6 1.5C-3-2 3-2.5 6.2 .5', zazor.hair[2], 2.2))),

  _394: eyePicture(161, 112, [0.212, 0.2586], [2.3, -4.2], 'open', lashes.dazoz, [-0.55, 0.55]),
  _395: eyePicture(210, 132, [0.172, 0.176], [-2.3, 0.2], 'half', lashes.dazoz, 0.55),
  _396: eyePicture(196, 135, [0.182, 0.175], [-2.3, -0.3], 'shut', lashes.dazoz, 0.55),
  _390: eyeLid(89, 96, 0.344, [45, 67]),
  _382: iris(92, 92, [0.1674, 0.1771], dazoz.iris, [15.2, 16]),
  _392: picture(47, 29, inPoints(0.31, [23.5, 14.5], line('M-6.2 1.5C-3-2.5 3.5-3 6.3 .8', dazoz.hair[2], 2.2))),
  _409_: iris(50, 50, [0.314, 0.332], zir.iris, [15.2, 16]),
  _408_: picture(57, 25, inPoints(0.365, [28.5, 13], line('M-6.2 1.5C-3-2.5 3.5-3 6.3 .8', zir.hair[2], 2.2))),

  _232: eyePicture(149, 92, [0.309, 0.486], [-3.3, -6.7], 'open', lashes.duvad, [0.78, 0.86]),
  _233: eyePicture(150, 83, [0.309, 0.486], [-3.3, 0.2], 'half', lashes.duvad, [0.78, 0.86]),
  _234: eyePicture(145, 80, [0.309, 0.486], [-3.3, -1], 'shut', lashes.duvad, [0.78, 0.86]),
  Bitmap53: eyeLid(79, 85, [0.36, 0.33], [36.4, 62.2]),
  Bitmap54: eyeLid(75, 79, [0.4, 0.33], [31.2, 55]),
  _235: iris(80, 79, [0.23, 0.23], duvad.iris, [18, 18]),
  _236: picture(97, 45, inPoints([0.162, 0.147], [48, 24], line('M-5 1.2C-2.4-2 2.6-2.4 5 .6', duvad.hair[2], 2.1))),

  _180: virAside(143, 89, [0.278, 0.291, 6], 'open', -6.7),
  _181: virAside(130, 72, [0.309, 0.319, 6], 'half', 0.2),
  _182: virAside(132, 73, [0.293, 0.307, 7.5], 'shut', -1),
  _603: iris(95, 94, [0.214, 0.249], vir.iris, [18.6, 20]),
  _369: picture(
    145,
    67,
    asShown(
      [{ pivotX: 72.5, pivotY: 33.5, scaleX: 0.179, scaleY: 0.175, skewX: 12, skewY: 192 }],
      line('M-8 1.6C-4-3.2 4-3.8 8 .6', vir.hair[3], 3),
    ),
  ),

  _231: picture(109, 69, inPoints(0.3, [54.5, 34.5], tear)),
} satisfies Pictures;
