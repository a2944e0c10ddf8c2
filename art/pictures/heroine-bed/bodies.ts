// Tivvy below the head, in her nightdress: as she stands, turned to the side, and sits or lies in bed.
import { type Pictures, picture } from '../../drawing.ts';
import { inPoints } from '../../places.ts';
import { inBed, sitting, standing, standingTurned } from '../../shapes/nightdress.ts';

export default {
  _1001: picture(232, 430, inPoints([0.587, 0.59], [116, 38], standing())),
  _1002: picture(184, 424, inPoints([0.584, 0.591], [76, 36], standingTurned())),
  _1003: picture(270, 413, inPoints([0.461, 0.454], [125, 46], sitting())),
  _1006: picture(380, 480, inPoints([0.348, 0.346], [190, 64], inBed())),
} satisfies Pictures;
