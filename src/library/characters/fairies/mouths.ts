// The fairies' mouths.

import type { Layer } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { clip } from '../../symbols.ts';

const lips = (show: string, scale = 0.3) => ({ show, x: 2.3, y: 0.4, scale, centred: true });

/** The frame on which Zaveda and Zazor laugh aloud. */
export const laughing = 5;

interface Lips {
  rest: string;
  beaming: string;
  sad: Layer;
  murmuring: string;
  speaking: string;
  calling: string;
  laughing: string;
}

/** Shapes to choose from by their frame, and a mouth that talks. Zaveda's and Zazor's are held on the same frames. */
function fromTheFront(still: string, talking: string, her: Lips) {
  const [rest, beaming, murmuring, speaking] = [her.rest, her.beaming, her.murmuring, her.speaking].map((show) =>
    lips(show),
  ) as [Layer, Layer, Layer, Layer];
  clip(
    still,
    album(7, { 0: rest, 1: beaming, 2: her.sad, 3: murmuring, 4: null, [laughing]: lips(her.laughing), 6: beaming }),
  );
  clip(talking, album(30, { 0: speaking, 5: lips(her.calling), 9: beaming, 13: speaking, 21: murmuring, 25: beaming }));
}

fromTheFront('Tivlylips', 'Tivlylipsing', {
  rest: '_209_1',
  beaming: '_211___h',
  sad: lips('_388', 0.2),
  murmuring: '_215___h',
  speaking: '_213___h',
  calling: '_214___h',
  laughing: 'zavedaLaughs',
});
fromTheFront('zazorLips', 'zazorLipsTalking', {
  rest: 'zazorSmiles',
  beaming: 'zazorBeams',
  sad: lips('zazorWorries'),
  murmuring: 'zazorMurmurs',
  speaking: 'zazorSpeaks',
  calling: 'zazorCalls',
  laughing: 'zazorLaughs',
});

/** For those who look to the side: at rest, speaking, laughing, worried. */
export const feelings = { rest: 0, speaking: 1, laughing: 2, worried: 3 };
const turned = (show: string) => ({ show, scale: 0.3, centred: true });
clip('dazozLips', album(4, ['_220', 'dazozSpeaks', 'dazozLaughs', 'dazozWorries'].map(turned)));
clip(
  'dazozLipsTalking',
  album(24, {
    0: turned('dazozSpeaks'),
    5: turned('_220'),
    9: turned('dazozLaughs'),
    13: turned('dazozSpeaks'),
    18: turned('_220'),
  }),
);
clip('zirLips', album(4, ['_617', '_618', 'zirLaughs', 'zirWorries'].map(turned)));

/** Vir's from the side. */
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
