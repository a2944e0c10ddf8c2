// Bare screens for as long as the library lacks the real ones, so that the road through the game can be walked.
import type { Layer, Plan } from '../src/kit/plan.ts';
import { plans } from '../src/library/index.ts';

/**
 * Builds simple plans for buttons, pages and panels out of plain coloured shapes and enters them
 * into the library's `plans` as soon as the module is loaded, so importing it is enough. The plans
 * refer to one another by name through `show`.
 */
const button = (name: string, x: number, y: number, opacity = 1): Layer => ({
  name,
  show: 'standInButton',
  x,
  y,
  opacity,
});
/**
 * Stops on frame 0, so the page does not run on through its five frames by itself. The backdrop
 * stays last in the list, after the layers handed in.
 */
const page = (...layers: Layer[]): Plan => ({
  frames: 5,
  layers: [...layers, { draw: [{ path: 'M0 0h800v480h-800z', fill: '#cde' }] }],
  scripts: { 0: (me) => me.stop() },
});

const standIns: Record<string, Plan> = {
  standInButton: {
    bounds: [-38, -38, 76, 76],
    layers: [
      { name: 's1', show: 'standInFace' },
      { name: 's2', show: 'standInFace' },
      { draw: [{ path: 'M-38 -38h76v76h-76z', fill: '#c59' }] },
    ],
  },
  standInFace: {},
  Welcome: page(
    button('BtnPlay', 298, 361),
    button('BtnSetting', 751, 429),
    button('BtnInstruction', 751, 428),
    button('BtnCredit', 751, 428),
    button('BtnSound', 751, 430),
  ),
  Instruction: page(button('BtnBack', 700, 400)),
  CreditScreen: page(button('BtnBack', 700, 400)),
  LevelInstruction: page(button('BtnStart', 700, 400)),
  YouWin: page(button('BtnPlayAgain', 751, 400)),
  Levelup: {
    layers: [
      { name: 'mc', show: 'standInPanel', y: -500 },
      { name: 'alphaPatch', show: 'standInPatch', opacity: 0 },
    ],
  },
  standInPanel: { layers: [button('BtnNext', 540, 350), button('BtnReplay', 400, 400), button('BtnHome', 266, 353)] },
  standInPatch: { layers: [{ draw: [{ path: 'M0 0h800v480h-800z', fill: '#000' }] }] },
};

// A name that the library already has keeps its own plan.
for (const [name, plan] of Object.entries(standIns)) if (!plans.has(name)) plans.set(name, plan);
