// What the wind carries through the room: leaves of four kinds, and the blossoms that come after the perfume.
import { form, line, type Pictures, picture, type Tone } from '../../drawing.ts';
import { at } from '../../places.ts';
import { flower } from '../../shapes/nature.ts';

/**
 * Each tone runs from its palest colour to its darkest. The order matters, because veined takes
 * the fourth entry by its index for the veins, which must show against the lighter colours before
 * it.
 */
const spring: Tone = ['#e6fba4', '#93da62', '#3f9f56', '#2a7440'];
const golden: Tone = ['#fff3a8', '#ffc94a', '#ef8f2a', '#a8560f'];
const rosy: Tone = ['#ffd9e4', '#ff8fb0', '#e0527c', '#9c2a52'];
const sea: Tone = ['#c9fbea', '#5fd0b0', '#23907f', '#14605a'];

/** Veins along a path and light on the upper side. */
const veined = (outline: string, tone: Tone, veins: string, light: string) =>
  form(outline, tone, 6.5) + line(veins, tone[3], 3.4, 0.6) + line(light, '#ffffff', 5, 0.55);

/**
 * Outline, veins and light of a leaf share the points of its own picture, so they have to be moved
 * together. The middle vein runs on beyond the outline as the stalk: in _384 the leaf ends at 138
 * and the stalk at 155, which still fits the height of 161. The blossom is drawn about (0, 0)
 * instead, so it is set at 63, 65, half of 126 by 130, and enlarged 2.5 times.
 */
export default {
  _384: picture(86, 161, [
    veined(
      'M43 6C70 34 80 78 68 110C62 126 52 134 44 138C34 134 22 126 17 110C6 78 16 34 43 6z',
      sea,
      'M43 24Q46 84 44 138Q42 148 36 155M44 60L60 46M44 60L28 48M45 86L64 72M45 86L24 74M45 112L62 98M45 112L26 100',
      'M26 44Q20 62 21 80',
    ),
  ]),
  _385: picture(175, 154, [
    veined(
      'M24 118C4 88 16 50 52 32C88 14 130 20 168 7C164 48 152 92 116 116C84 136 46 136 24 118z',
      golden,
      'M150 24Q92 64 24 118Q14 128 6 148M112 50L98 26M112 50L142 62M80 74L58 42M80 74L112 92M50 98L28 74M50 98L78 116',
      'M34 66Q46 44 70 34',
    ),
  ]),
  _386: picture(149, 119, [
    veined(
      'M14 88C14 44 52 12 98 10C118 9 134 12 141 18C142 54 118 98 72 106C44 110 22 104 14 88z',
      spring,
      'M132 26Q78 50 14 92Q10 98 6 112M100 44L96 20M100 44L122 56M70 62L62 32M70 62L96 80M44 78L32 56M44 78L64 98',
      'M34 56Q52 30 80 22',
    ),
  ]),
  _735: picture(125, 101, [
    veined(
      'M12 64C18 28 54 8 90 10C108 11 117 18 118 30C116 64 86 92 50 90C28 89 14 80 12 64z',
      rosy,
      'M104 26Q62 42 22 74Q14 82 8 94M78 38L76 18M78 38L94 50M52 54L46 30M52 54L72 72',
      'M32 42Q46 24 66 19',
    ),
  ]),
  _452: picture(126, 130, at(63, 65, { scale: 2.5 }, flower(23.5, ['#fff0f7', '#ffb0d4', '#f06aa8', '#b8427e'], 5))),
} satisfies Pictures;
