// The title, and the two screens behind its settings: how the game is played, and whom it thanks.

import { oval } from '../../kit/path.ts';
import { shades } from '../art/art.ts';
import { clip } from '../symbols.ts';
import { howToPlayWords, thanks } from '../text/pages.ts';
import { cornerButtons } from './corner-buttons.ts';

// An earlier layer lies over the later ones, which is how the settings button covers the three
// listed after it. Something new must therefore stand before whatever it is to cover.
clip('Welcome', {
  layers: [
    ...cornerButtons,
    { name: 'BtnPlay', show: 'PlayButtons_01', x: 298.7, y: 361.6 },
    { name: 'BtnSetting', show: 'settingBT', x: 751, y: 429.1 },
    // These three wait under the settings button until it lets them out.
    { name: 'BtnInstruction', show: 'InstructionBT_1', x: 751, y: 427.6 },
    { name: 'BtnCredit', show: 'Symbol68', x: 751, y: 427.6 },
    { name: 'BtnSound', show: 'Symbol65', x: 751, y: 429.6 },
    { show: 'starwin', x: 223.2, y: 85.4, scale: 0.805 },
    { show: 'titel__', x: 22, y: 53.2, scaleX: 0.665, scaleY: 0.671 },
    { show: '_700', x: 41, y: 61, scale: 0.514 },
    // Tivvy dances, and two fairies hover about her.
    { show: 'dancingTivvy', x: 630, y: 274, scale: 0.74 },
    { show: 'hoveringZaveda', x: 520, y: 104, scale: 0.4, turn: -8 },
    { show: 'hoveringZazor', x: 730, y: 112, scale: 0.36, turn: 8 },
    { show: 'wellcome' },
  ],
  bounds: [0, 0, 800, 480],
});

/** The sparkle on the title's letters rocks through a quarter turn. */
clip('starwin', {
  frames: 60,
  layers: [{ show: 'starring', x: -1.6, scale: 0.489, turn: 90, keys: { 29: { turn: 180 }, 58: { turn: 90 } } }],
  bounds: [-23.9, -23.8, 46.2, 46.2],
});

/**
 * A star with four points, 47 from its middle, its sides drawn in close to the centre. A quarter
 * turn maps it onto itself, so the rocking in starwin looks alike at 90 and at 180 degrees and
 * shows only in between.
 */
const ray = 'M0-47C2-12 12-2 47 0C12 2 2 12 0 47C-2 12-12 2-47 0C-12-2-2-12 0-47z';
/**
 * Its points lie on the diagonals, between those of the large star, and reach about 31 from the
 * middle.
 */
const smallRay = 'M-22-22C-6-10 6-10 22-22C10-6 10 6 22 22C6 10-6 10-22 22C-10 6-10-6-22-22z';
/**
 * White fades to nothing at 26, the radius of the oval it fills; change both together, or the glow
 * gets a visible rim.
 */
const glow = shades([0, 0, 0], [0, 0, 26], '#FFFFFF', 'rgba(255,255,255,0)');

clip('starring', {
  layers: [
    {
      draw: [
        { path: smallRay, fill: '#FFFFFF', opacity: 0.498 },
        { path: oval(0, 0, 26), fill: glow },
        { path: ray, fill: '#FFFFFF' },
      ],
    },
  ],
  bounds: [-48.7, -48.8, 94.4, 94.4],
});

// The last picture starts at -5, and the bounds, 816.1 wide, end at 811.1, so it overlaps an 800
// wide stage on both sides.
clip('CreditScreen', {
  layers: [
    ...cornerButtons,
    { name: 'orvoURL', show: 'orvoURL', x: 402, y: 242.7 },
    { name: 'BtnBack', show: 'FULLBUTTON_16copy2', x: 751, y: 429.1, scale: 0.992 },
    ...thanks,
    { show: 'dancingTivvy', x: 160, y: 262, scale: 0.74 },
    { show: 'hoveringDazoz', x: 384, y: 370, scale: 0.42, turn: -6 },
    { show: 'hoveringZazor', x: 612, y: 366, scale: 0.42, turn: 6 },
    { show: 'credit_screen800X480', x: -5, scale: 1.02 },
  ],
  bounds: [-5, 0, 816.1, 489.7],
});

// The words come before the patch so that they lie on it. The button is called BtnBack as on
// CreditScreen, though it shows another symbol and stands elsewhere.
clip('Instruction', {
  layers: [
    ...cornerButtons,
    { name: 'BtnBack', show: 'closeBT', x: 663.2, y: 109 },
    ...howToPlayWords,
    { show: 'mc_instructionpatch_main', x: 401.5, y: 263.2 },
    { show: 'hoveringZaveda', x: 754, y: 330, scale: 0.38 },
    { show: 'instr' },
  ],
  bounds: [0, 0, 800, 480],
});
