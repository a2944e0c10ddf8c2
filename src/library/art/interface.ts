// Buttons' pictures and places to press, pointing hands, what lies behind screens, and notes of music.

import { art } from './art.ts';

/**
 * Also the symbol's key below, where art() splits keys at spaces, so the name has to stay one
 * word.
 */
export const touchArea = 'hitForSoundBnMusic';
export const [twoNotes, oneNote] = ['s1', 's2'];

// No entry gives an x, so art() puts each picture in the middle of its bounds: for Button_setting
// that is x = -49.6 + 97.9 / 2 = -0.65 and y = -46.6 + 93.6 / 2 = 0.2. Changing bounds therefore
// moves the picture, too. The touch area has a fill and no picture, so its bounds are the very
// shape that is drawn, 76 by 76 about (0, 0). The bright notes have the bounds of the plain ones,
// and so the same middle.
art({
  [touchArea]: { fill: 'rgba(255,255,255,0.008)', bounds: [-38, -38, 76, 76] },
  Button_setting: { picture: 'bt1', scale: 0.333, bounds: [-49.6, -46.6, 97.9, 93.6] },
  Button_settingcopy: { picture: 'bt1', scale: 0.326, bounds: [-49.4, -45.1, 95.8, 91.6] },
  Button_setting_12: { picture: 'bt1', scale: 0.3, bounds: [-44.3, -40.4, 88.5, 84.6] },
  Symbol74: { picture: 'Bitmap31', scale: 0.5, bounds: [-31, -30.5, 62, 61] },
  Symbol75: { picture: 'Bitmap61', scale: 0.5, bounds: [-31.5, -30.2, 63, 60.5] },
  mc_hand: { picture: '_183', scale: 0.555, bounds: [-27, -25, 55.6, 49.5] },
  mc_finger: { picture: '_184', scale: 0.46, skewY: -1, bounds: [-19, -18.7, 39.6, 36.7] },
  mc_instructionpatch_main: { picture: 'Bitmap36', bounds: [-309.9, -189.7, 620, 383] },
  level04bg: { picture: 'info4', scale: 1.01, bounds: [-3.5, -2.7, 808, 484.8] },
  Symbol35bhhg: { picture: 'Bitmap7', scaleX: 1.01, scaleY: 0.808, bounds: [-9, -5, 808, 484.8] },
  mc_clowd_01: { picture: '_387', scaleX: 1.168, scaleY: 0.184, skewY: 180, bounds: [-1237, 5, 2534.1, 126.9] },
  [twoNotes]: { picture: 'Bitmap69', scale: 0.25, bounds: [-5, -6, 8.8, 10.5] },
  [oneNote]: { picture: 'Bitmap68', scale: 0.25, bounds: [-4, -5, 6.5, 9.5] },
  brightNotes: { picture: 'notes-bright', scale: 0.4, bounds: [-5, -6, 8.8, 10.5] },
  brightNote: { picture: 'note-bright', scale: 0.4, bounds: [-4, -5, 6.5, 9.5] },
  dfddnnnn: { picture: 'Bitmap120', scale: 0.25, bounds: [-2, -2, 4, 4] },
  Symbol97: { picture: '_729', scale: 0.36, turn: 50, bounds: [-24.3, -24.1, 48.7, 48.3] },
  Snowflake_1: { picture: 'Snowflake', bounds: [-3, -3, 8, 8] },
});
