// The fairies' hands: the clips that place them choose one by its frame.

import { album } from '../../album.ts';
import { clip } from '../../symbols.ts';

/** All of a set are drawn about the same wrist. */
const front = (show: string, scale = 0.3) => ({ show, x: -17.8, y: -17.1, scale });

/** Zaveda's and Zazor's. */
clip(
  'jhandcopy',
  album(11, {
    0: front('_205'),
    1: null,
    2: front('_467'),
    3: front('_210___h'),
    4: front('Handaag', 0.121),
    5: front('_205'),
    6: null,
    9: front('_212___h'),
    10: null,
  }),
);

/** Dazoz's: free, carrying somebody, and with the piccolo. */
clip(
  'jhandewe',
  album(3, {
    0: { show: '_226', x: -14.8, y: -16.5, scale: 0.3 },
    1: { show: '_569', x: -14.8, y: -16.5, scale: 0.3 },
    2: [
      { show: '_224', x: -16, y: -16, scale: 0.3 },
      { show: 'hghg555', x: 2.6, y: 0.7, scale: 0.63, skewX: -11.5, skewY: 168.5 },
    ],
  }),
);

/** Duvad's, two of them with her crown. */
const small = (show: string) => ({ show, x: -24.3, y: -23.1, scale: 0.3 });
const crown = { show: 'crown03copy', scale: 0.166 };
clip(
  'kpam',
  album(7, {
    0: small('_197'),
    1: null,
    3: { show: '_80', x: -10, y: -16, scale: 0.185, turn: -4.2 },
    4: [
      { show: '_636', x: -12, y: -16, scaleX: 0.298, scaleY: 0.312, turn: -3.8 },
      { ...crown, x: 2, y: 8, turn: 88.7 },
    ],
    5: [small('_580'), { ...crown, x: 2, y: 8, skewX: -89.7, skewY: 90.3 }],
    6: small('_582'),
  }),
);

/** Vir's, from the side. */
const slender = (show: string) => ({ show, x: -24.2, y: -20.8, scale: 0.3 });
clip('vinapam', album(10, { 0: slender('_591'), 1: slender('_607'), 2: null, 8: slender('_611'), 9: null }));

/** Zir's, hanging and raised; the first is for the arm on the right of the screen. */
const wristUp = { y: -10, scale: 0.3 };
clip(
  'dsdsdwwe',
  album(2, [
    { show: '_627', x: -10, ...wristUp },
    { show: '_629', x: -10.9, ...wristUp },
  ]),
);
clip(
  'rtrthhyn',
  album(2, [
    { show: '_627', x: 10, ...wristUp, skewY: 180 },
    { show: '_629', x: 10.9, ...wristUp, skewY: 180 },
  ]),
);
