// The things in Tivvy's room that answer a touch: door, light switch, remote control, air freshener and bed sheet, and the
// night that comes with the switch. Each stands on its frame until the story sends it to another, and moves a little
// when it gets there.

import type { Layer } from '../../../kit/plan.ts';
import { only } from '../../album.ts';
import { stopHere } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';
import { place, thing } from '../places.ts';
import { doorOpening } from './outlines.ts';

// The door, and the bathroom behind it

/** Its leaf stands shut, swings open, and falls shut again. */
const [opens, open, falls, shut] = [1, 10, 11, 15];
clip('doorLeaf', {
  labels: { opens, falls },
  layers: [
    { show: '_91', x: -53, y: -156, scaleX: 0.823, scaleY: 0.78, to: 0 },
    {
      show: '_90',
      x: 51.9,
      y: -151,
      pivotX: 92,
      scaleX: 1.14,
      scaleY: 0.74,
      from: opens,
      keys: {
        5: { scaleX: 0.58 },
        8: { scaleX: 0.66 },
        [open]: { scaleX: 0.64 },
        [falls]: { scaleX: 0.7 },
        [shut - 1]: { scaleX: 1.14 },
      },
    },
  ],
  scripts: { 0: stopHere, [open]: stopHere, [shut]: (me) => me.stopAt(0) },
});

/** The lamp does not reach this far. As long as the door is waited for it shines by itself; then it sinks into the dusk. */
clip('doorInDusk', {
  layers: [
    {
      draw: [{ path: 'M-62-166H57Q63-166 63-160V165H-68V-160Q-68-166-62-166z', fill: '#4A2AA4' }],
      opacity: 0,
      keys: { 1: {}, 25: { opacity: 0.42 } },
    },
  ],
  scripts: { 0: stopHere, 25: stopHere },
});

thing('door01', {
  layers: [
    { name: 'dusk', show: 'doorInDusk' },
    { name: 'leaf', show: 'doorLeaf' },
    { show: '_89', x: -68, y: -166, scaleX: 0.801, scaleY: 0.771 },
    { show: 'babyshower01_vacant', x: -49.8, y: 45.2, scaleX: 0.68, scaleY: 0.729, mask: doorOpening },
    { show: 'mc_bathroom', x: 0.3, y: -7.4, scaleY: 1.076, mask: doorOpening },
  ],
  scripts: {
    0: (me) => {
      me.stop();
      const leaf = me.part('leaf');
      if (leaf.frame === 0) return;
      leaf.playFrom('falls');
      me.part('dusk').playFrom(1);
    },
    1: (me) => me.part('leaf').playFrom('opens'),
  },
  bounds: [-68, -166, 131.4, 331],
});

clip('babyshower01_vacant', {
  frames: 40,
  layers: [
    { show: '_92', x: -65, y: 22, scale: 0.507 },
    { show: 'Bitmap33_1', x: -66, y: -90, scale: 0.5 },
  ],
  bounds: [-66, -90, 130.5, 179],
});

// The light switch, and the night

once('switchPressed', {
  show: '_140',
  centred: true,
  x: -1.4,
  y: -0.3,
  scale: 0.3,
  keys: { 3: { scale: 0.18 }, 5: { scale: 0.2 } },
});
thing('Switch', {
  pages: [{ show: '_139', x: -5, y: -8, scale: 0.2 }, { show: 'switchPressed' }],
  layers: [place(4.1, -3, 44.5, 60.5)],
  bounds: [-18.1, -33.2, 44.5, 60.5],
});

/** The dark falls when the lamp goes off and lifts with the sun. */
const [darkens, darkened, pales, pale] = [1, 13, 14, 38];
clip('night', {
  labels: { dark: 0, falls: darkens, lifts: pales },
  layers: [
    {
      show: '_717',
      x: -350.7,
      y: -269.5,
      keys: { [darkens]: { opacity: 0, jump: true }, [darkened]: { opacity: 1 }, [pales]: {}, [pale]: { opacity: 0 } },
    },
  ],
  scripts: { 0: stopHere, [darkened]: stopHere, [pale]: stopHere },
});
clip('mc_black_patch_step1', { layers: [{ name: 'night', show: 'night', closed: true }] });

// The remote control

thing('mc_tv_remote_with_shadow', {
  layers: [
    place(2.5, -2.4, 86, 43.7),
    { show: '_136', x: -24, y: -5, scale: 0.3 },
    { show: 'Bitmap248', x: -24.1, y: -2.2, scaleX: 0.411, scaleY: 0.323, turn: -1.2 },
  ],
  bounds: [-40.5, -24.2, 86, 43.7],
});

// The air freshener

const [body, bounds] = [{ show: '_137', x: -12, y: -17, scale: 0.3 }, [-12, -17, 22.5, 33.9] as const];
clip('mocmachine', { layers: [{ show: 'Bitmap44', x: -9, y: -2, scale: 0.125 }, body], bounds });
clip('mocmachinecopy', { layers: [{ show: 'Bitmap43', x: -9, y: -2, scale: 0.25 }, body], bounds });

const still: Layer = { show: 'mocmachine', x: -1.4, y: 0.5 };
const leaf: Layer = { show: 'jcgfhfgh', x: 7.1, y: -4.4 };
clip('machinecopy', { layers: [{ ...still, show: 'mocmachinecopy' }, leaf] });

/** It swells, shakes its head and waits. */
clip('machine', {
  frames: 30,
  layers: [
    {
      ...still,
      keys: {
        4: { x: -6.7, y: -1.7, scaleX: 1.34, scaleY: 1.17 },
        7: { x: -1.4, y: 0, scale: 1 },
        10: { y: 0.7, turn: -15.4 },
        14: { y: 0.3, turn: 13.2 },
        16: { y: 0.5, turn: 0 },
      },
    },
    leaf,
  ],
});

/** A wave spreads, and fades as it spreads further. */
const wave = (from: number, wide: number, gone: number): Layer => ({
  show: 'curscsdsfg',
  scale: 0.36,
  from,
  to: gone,
  keys: { [wide]: { scale: 2.49, opacity: 1 }, [gone]: { scale: 5.05, opacity: 0 } },
});
clip('wavess', { layers: [wave(30, 53, 70), wave(16, 40, 58), wave(0, 27, 46)] });

thing('mc_airfreshner', {
  pages: [
    [still, leaf],
    { show: 'machine' },
    [{ show: 'wavess', x: -0.9, y: -15, scale: 1.2 }, { show: 'machinecopy' }],
  ],
  labels: { shake: 1 },
  layers: [place(-0.3, 0.5, 44, 50)],
  bounds: [-13.4, -16.5, 26.2, 33.9],
});

// The bed sheet

once('sheetDrawnUp', {
  show: '_87',
  y: 9,
  scaleX: 0.72,
  scaleY: 0.75,
  skewY: -1.1,
  keys: { 4: { scaleX: 0.785, scaleY: 0.795 }, 8: { scaleX: 0.768, scaleY: 0.786 } },
});
thing('trtrtrt', {
  layers: [
    { show: '_86', y: 8, scaleX: 0.77, scaleY: 0.784, skewY: -1.1, ...only(0) },
    { show: 'sheetDrawnUp', ...only(1) },
  ],
  bounds: [0, 3.2, 260.1, 163.3],
});
