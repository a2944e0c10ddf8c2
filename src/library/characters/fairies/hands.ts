// The fairies' hands: the clips that place them choose one by its frame.
import { shapes } from './shapes.ts';

/** All of a set are drawn about the same wrist. */
const front = (show: string, scale = 0.3) => ({ show, x: -17.8, y: -17.1, scale });

/** Zaveda's and Zazor's. */
shapes('jhandcopy', 11, {
  0: front('_205'),
  1: null,
  2: front('_467'),
  3: front('_210___h'),
  4: front('Handaag', 0.121),
  5: front('_205'),
  6: null,
  9: front('_212___h'),
  10: null,
});
