// The last picture of the dream: a cloud closes round the party, all seven still in it, and then round Tivvy, until all is light.
// In her room it is the same cloud that shrinks to the dream over her bed.

import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { fullLight, lightAround } from '../through-light.ts';

const closed = 24;
clip('the dream closes', {
  layers: [
    // It never stands still, and comes in from all sides at once.
    ...lightAround({ 1: 370, 10: 240, 21: 216, [closed - 1]: 110 }, [390, 245]),
    { ...fullLight, from: closed },
  ],
  scripts: { 0: stopHere, [closed]: stopHere },
});
