// Tivvy below the head, in her nightdress: as she stands, turned to the side, and sits or lies in bed.
import type { Pictures } from '../../drawing.ts';
import { anchored } from '../../places.ts';
import { inBed, sitting, standing, standingTurned } from '../../shapes/nightdress.ts';

export default {
  _1001: anchored(232, 430, [116, 38], [0.587, 0.59], standing()),
  _1002: anchored(184, 424, [76, 36], [0.584, 0.591], standingTurned()),
  _1003: anchored(270, 413, [125, 46], [0.461, 0.454], sitting()),
  _1006: anchored(380, 480, [190, 64], [0.348, 0.346], inBed()),
} satisfies Pictures;
