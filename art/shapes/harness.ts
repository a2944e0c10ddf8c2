// What Tivvy wears over her dress while she hangs from her parachute. (0, 0) lies on the middle line of the chest, as for
// the dress.
import { cord, form, oval, type Tone } from '../drawing.ts';
import { gold } from '../palette.ts';

const grey: Tone = ['#8d8d92', '#666666', '#666666', '#2e2e2e'];

/** A strap along a path. */
const webbing = (path: string, width = 4.2) => cord(path, grey, width, width - 2.2);

/** Over the shoulder on the left of the screen. */
export const shoulderStrap = () => webbing('M-29.5-36Q-27.5-14-29.5 7') + form(oval(-29.3, 6.4, 3.4), gold, 1.2);
export const belt = () => webbing('M-31.5 11.5Q0 20.5 31.5 11.5', 4.8);
