// The fairies' mouths.
import { shapes } from './shapes.ts';

const lips = (show: string, scale = 0.3) => ({ show, x: 2.3, y: 0.4, scale, centred: true });

/** Zaveda's and Zazor's. */
shapes('Tivlylips', 7, {
  0: lips('_209_1'),
  1: lips('_211___h'),
  2: lips('_388', 0.2),
  3: lips('_215___h'),
  4: null,
  6: lips('_211___h'),
});
