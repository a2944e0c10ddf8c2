// The fairies' mouths.

import { album } from '../../album.ts';
import { clip } from '../../symbols.ts';

const lips = (show: string, scale = 0.3) => ({ show, x: 2.3, y: 0.4, scale, centred: true });

/** Zaveda's and Zazor's. */
clip(
  'Tivlylips',
  album(7, {
    0: lips('_209_1'),
    1: lips('_211___h'),
    2: lips('_388', 0.2),
    3: lips('_215___h'),
    4: null,
    6: lips('_211___h'),
  }),
);

/** The same two, talking. */
clip(
  'Tivlylipsing',
  album(30, {
    0: lips('_213___h'),
    5: lips('_214___h'),
    9: lips('_211___h'),
    13: lips('_213___h'),
    21: lips('_215___h'),
    25: lips('_211___h'),
  }),
);

/** Vir's from the side. Dazoz and Zir borrow the sad one. */
const aside = (show: string, y = 0) => ({ show, x: -0.4, y: 1.7 + y, scale: 0.3, centred: true });
clip(
  'girllips',
  album(8, {
    0: aside('_605'),
    1: aside('_612'),
    2: aside('_602'),
    3: aside('_606'),
    4: { show: '_230', x: -16, y: -5, scale: 0.3 },
    5: null,
    7: aside('_608'),
  }),
);

/** Zir's, talking. */
const closed = { show: '_617', x: -11, y: -5, scale: 0.3 };
const open = { show: '_618', x: -12.5, y: -8.6, scale: 0.3 };
clip('j_lip_diloge', album(21, { 0: closed, 5: open, 10: closed, 15: open, 20: closed }));

/** Vir's, talking. */
clip(
  'girllipsing',
  album(32, {
    0: aside('_605'),
    4: aside('_612'),
    8: aside('_605'),
    16: aside('_602'),
    20: aside('_605'),
    24: aside('_606'),
    28: aside('_605'),
  }),
);

/** Duvad's. */
const small = (show: string, scale = 0.3) => ({ show, x: -1.5, y: 1, scale, centred: true });
clip('mokayla', album(30, { 0: small('_583'), 1: small('_201'), 2: null, 3: small('_631', 0.2), 4: null }));
