// The dressing room, front to back: Tivvy stands behind a bed of flowers, and two panels come down beside her face. The story
// (the controller's dressing-room) shows, moves and carries what is named here.

import { radians } from '../../../kit/matrix.ts';
import type { Layer } from '../../../kit/plan.ts';
import { tallStar } from '../../art/make-up-room.ts';
import { cornerButtons } from '../../screens/corner-buttons.ts';
import { bigHand } from '../../screens/hands.ts';
import { glitter } from '../../screens/sparkle.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { light } from '../light.ts';
import { throughLightCloseBy } from '../through-light.ts';

/** Beside the stage, until a finger brings them in. */
const carried: readonly Layer[] = [
  { name: 'bigHand', show: bigHand, x: 1288.1, y: 78, scale: 0.76 },
  { name: 'dragNecklace', show: 'necklace_dragObject_step6', x: 1173.8, y: 573.9, scaleX: 1.442, scaleY: 1.294 },
  { name: 'dragHairRubber', show: 'hairBand_dragObject_step6', x: 1315.1, y: 582.4, scale: 0.825 },
  { name: 'dragHairBow', show: 'HairBow_dragObject_Step6', x: 1452.7, y: 570.3, scale: 1.108 },
  { name: 'dragEyeShadow', show: 'fgfgrtrtrthhhppp_p', x: 1037.5, y: 393.5, scale: 0.706 },
  { name: 'dragHair', show: 'mc_option_hair_style_p', x: 1607.8, y: 577.1, scaleX: 0.628, scaleY: 0.57 },
  { name: 'Dmirror', show: 'mirrorr_P', x: 1332, y: 284.5, scale: 0.95 },
  { name: 'dragEyeLiner', show: 'mc_drag_eyeLiner_P', x: 1179.1, y: 384.9, scale: 0.239, turn: 40.2 },
  { name: 'dragLipstick', show: 'mc_drag_lipstick_P', x: 1256.4, y: 389.8, scale: 0.397, turn: 5 },
  { name: 'dragMascara', show: 'mc_drag_mascara_p', x: 1114.4, y: 390.6, scale: 0.38 },
  { name: 'dragEarRing', show: 'tivvy_earRing_p', x: 1170.4, y: 310.2, scale: 0.95 },
];

clip('Step6', {
  layers: [
    ...carried,
    // While she is made up: what shines where a place is done, and what glitters where one still waits.
    { name: 'shines', show: 'paintedShines', x: -300, closed: true },
    ...[1, 2, 3, 4].map((place): Layer => ({ name: `waits${place}`, show: 'waitsForPaint', x: -300, closed: true })),
    { name: 'hand1', show: 'handCursor_level5', x: 923.5, y: 35.8, scale: 1.425 },
    ...cornerButtons,
    throughLightCloseBy,
    { name: 'BtnBack', show: 'gh', x: 375.3, y: 1.7, scale: 0.95 },
    { name: 'BtnDone', show: 'done_btn', x: 758.1, y: 444.9, scale: 0.855 },
    // Beside her, so that her bunches do not stick out behind the rings.
    { name: 'leftHUD', show: 'popup2', x: 118, y: 206.5, scale: 0.838, skewY: 180 },
    { name: 'rightHUD', show: 'popup', x: 641, y: 206.5, scale: 0.838 },
    { show: 'flowerBasket', y: 431, closed: true },
    { name: 'flowers', show: 'Mc_flowerpopup', x: 408, y: 472.4, scaleX: 0.712, scaleY: 0.662 },
    { name: 'tivvy', show: 'Mc_BabystandingSTEP06', x: 383.4, y: 372.3, scale: 1.234 },
    // Behind her, so that her fingers lie over the handle when she puts the mirror back.
    { name: 'MirrorMC', show: 'Mc_tray', x: 626.7, y: 281.4, scale: 0.95, skewY: 180 },
    light('dressing-room'),
    { show: 'Bitmap102', x: -20, y: -14 },
  ],
});

/** Only as long as somebody holds a tool. */
clip('waitsForPaint', {
  layers: [{ ...glitter, name: 'glitter', scale: 0.55 }],
  scripts: {
    0: (me, game) => {
      me.part('glitter').visible = game.dragObject !== null;
    },
  },
});

/** They burst around the lips or the eye, never over them. */
clip('paintedShines', {
  layers: [0, 72, 144, 216, 288].map((turn): Layer => {
    const out = (far: number) => ({
      x: far * Math.cos(radians(turn)),
      y: 0.75 * far * Math.sin(radians(turn)),
    });
    return {
      show: tallStar,
      ...out(30),
      scale: 0.4,
      from: 1,
      to: 15,
      keys: { 6: { ...out(50), scale: 2, turn: 40 }, 15: { ...out(65), scale: 0.3, opacity: 0 } },
    };
  }),
  scripts: { 0: stopHere, 16: (me) => me.stopAt(0) },
});
