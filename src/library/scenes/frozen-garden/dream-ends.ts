// The last picture of the dream: a cloud closes round the party, all seven still in it, and fills with light. In her room it is
// the same cloud that shrinks to the dream over her bed.

import { fades } from '../../keys.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { cloudAround } from '../bedroom/outlines.ts';
import { dreamlight } from '../bedroom/tivvy/dream.ts';

const opening = cloudAround(0, 0);
/** The middle of the view, which shows all seven then. */
const middle = { x: 398, y: 250 };
const closed = 24;
/** It never stands still, and comes in from all sides at once. */
const closes = { ...middle, scale: 4.6, from: 1, keys: { 12: { scale: 2.75, ease: 0.6 }, [closed]: { scale: 2.45 } } };

clip('the dream closes', {
  layers: [
    { draw: [{ path: opening, line: '#ffffff', width: 6 }], ...closes },
    { draw: [{ path: 'M-800-500H1600V1000H-800z', fill: dreamlight }], ...fades({ 11: 0, [closed]: 1 }) },
    { draw: [{ path: `M-3000-3000V3000H3000V-3000z${opening}`, fill: dreamlight }], ...closes },
  ],
  scripts: { 0: stopHere, [closed]: stopHere },
});
