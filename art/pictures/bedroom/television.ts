// The television set, its screen switched off.
import { fill, inside, line, lit, oval, type Pictures, picture, spread } from '../../drawing.ts';
import { onStage, type Place, piece } from '../../shapes/room.ts';

const television: Place[] = [
  { x: 247.9, y: 186.6, scale: 0.997 },
  { x: -69.3, y: -51.5, scale: 0.425 },
];

// An old-fashioned box turned towards the bed: screen on the right, its side on the left, seen from a little above.
function set(): string {
  const glass =
    'M227.5 184C227.5 180 229.500 177.500 233 176.600L286 163C290 162 292.500 164.500 292.500 168.500V211C292.500 215 290.500 217.500 286.500 218.500L233.500 232C229.500 233 227.500 231 227.500 227z';
  const line1 = '#1d7a80';
  return [
    piece('M186 216L188 222L194 223L195 217zM286 224L288 229L294 228L294 219z', {
      fill: '#d98a3c',
      line: '#8a5230',
      width: 1.3,
    }),
    // top, side and front
    piece(
      'M183 158C181 155 183 152 187 150L256 137C260 136 264 136 267 138L297 149C301 151 301 154 298 156L222 174C219 175 216 174 213 173z',
      {
        fill: lit('#eafffa', '#aef3e6', '#7fe0d4'),
        line: line1,
      },
    ),
    piece(
      'M182 156L219 174C221 175 222 177 222 180L222 232C222 236 220 237 216 235L185 214C182 212 181 210 181 206V158z',
      {
        fill: lit('#5fd0c6', '#36aca8', '#227f88'),
        line: line1,
      },
    ),
    piece(
      'M222 180C222 176 224 174 228 173L294 155C298 154 301 156 301 160V212C301 217 299 219 295 220L229 236C225 237 222 236 222 232z',
      {
        fill: lit('#d8fff6', '#7fe6d8', '#34b8b2'),
        line: line1,
      },
    ),
    line('M188 153L256 140', '#ffffff', 2, 0.8),
    line('M190 176L212 189M190 183L212 196M190 190L212 203', '#166a70', 2, 0.65),
    piece(glass, {
      fill: spread(236, 174, 84, '#8f93d8', '#4d5099', '#2b2c68', '#20204e'),
      line: '#17666c',
      width: 1.8,
    }),
    inside(
      glass,
      fill('M238 160H256L232 240H214zM262 156H268L244 236H238z', '#ffffff', 0.16),
      fill(oval(284, 216, 20, 12), '#7a7fd0', 0.18),
    ),
    line('M226 206V180C226 177 228 176 230 175.500L262 167', '#ffffff', 1.5, 0.9),
    piece(oval(297, 206, 1.7), { fill: '#ff6c8f' }),
  ].join('');
}

export default {
  tv1111111: picture(291, 240, onStage(television, set())),
} satisfies Pictures;
