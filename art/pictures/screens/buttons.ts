// The round buttons: one candy-pink disc in a golden ring, and white icons that are laid over it.
import { radians } from '../../../src/kit/matrix.ts';
import { fill, form, line, oval, type Pictures, shine, type Tone } from '../../drawing.ts';
import { letters } from '../../lettering.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold, pink, vir, zaveda } from '../../palette.ts';
import { at, centred, inside, times } from '../../places.ts';
import { flower, heart } from '../../shapes/nature.ts';

/**
 * The dark rim shared by the pink discs and the white icons. The film icon looks for exactly this
 * text in a finished shape to swap it for another rim, so shapes must carry the colour as it is
 * spelt here.
 */
const edge = '#a82463';
const candy: Tone = ['#ffb2d6', '#ff6bb0', '#e0408f', edge];

/** A glossy disc in its ring, `across` and `down` from its middle to its rim. */
function disc(across: number, down: number, [light, mid, dark, rim]: Tone): string {
  // Taken from the shorter reach, so that the gold is equally wide all round: 48.6 down gives a
  // ring of 5.8 and a face of 44.8 by 42.8.
  const ring = Math.min(across, down) * 0.12;
  const [wide, tall] = [across - ring, down - ring];
  // One outline serves three times: it is filled, it holds the gloss inside, and its rim is drawn
  // last, over the seam between face and ring.
  const face = oval(0, 0, wide, tall);
  return [
    fill(oval(0, 0, across - 0.6, down - 0.6), downwards(gold[0], gold[1], gold[2])),
    line(oval(0, 0, across - 1.2, down - 1.2), gold[3], 1.7),
    line(oval(0, 0, across - ring * 0.52, down - ring * 0.52), '#fffbe0', ring * 0.26, 0.85),
    fill(face, lit(light, mid, dark)),
    inside(face, [
      fill(oval(0, tall * 0.86, wide * 0.8, tall * 0.5), around(light, 0.8)),
      fill(
        `M${-wide * 0.8} ${-tall * 0.12}C${-wide * 0.8} ${-tall * 0.98} ${wide * 0.8} ${-tall * 0.98} ${wide * 0.8} ${-tall * 0.12}C${wide * 0.4} ${-tall * 0.36} ${-wide * 0.4} ${-tall * 0.36} ${-wide * 0.8} ${-tall * 0.12}z`,
        downwards(['#ffffff', 0.62], ['#ffffff', 0.06]),
      ),
    ]),
    line(face, rim, 1.5),
  ].join('');
}

const white: Tone = ['#ffffff', '#ffffff', '#ffe6f1', edge];

/** Solid signs, and signs made of one thick line. */
const solid = (path: string, width = 2) => line(path, edge, width * 2) + fill(path, downwards('#ffffff', '#ffe6f1'));
/**
 * An open line has no inside to fill, so its rim is the same line drawn broader underneath: width
 * 6.2 with a rim of 2 lies on a dark line of 10.2.
 */
const drawn = (path: string, width: number, rim = 1.9) =>
  line(path, edge, width + rim * 2) + line(path, '#ffffff', width);

/** A circling arrow: play it once more. */
const again = (radius: number, width: number) => {
  // The arc starts at the upper right, at (12.2, -8.7) for a radius of 15, and runs over the top
  // and the left to the lower right. That leaves a gap of 1.22 radians, about 70 degrees, on the
  // right.
  const [x, y] = [radius * Math.cos(-0.62), radius * Math.sin(-0.62)];
  const arc = `M${x} ${y}A${radius} ${radius} 0 1 0 ${radius * Math.cos(0.6)} ${radius * Math.sin(0.6)}`;
  const tip = width * 1.45;
  // The place is worked out once and '%' keeps it open for the arrowhead, which is put in twice.
  // Only the first '%' is replaced. The triangle points down before its turn, which brings it near
  // the run of the circle at the arc's start.
  const head = at(x, y, { turn: -30 }, '%');
  const arrow = `M${-tip} ${-tip * 0.35}L${tip} ${-tip * 0.35}L0 ${tip * 1.1}z`;
  const pointed = (colour: string, more: number) => head.replace('%', line(arrow, colour, more) + fill(arrow, colour));
  // Both dark layers come before both white ones, otherwise a dark seam would cut the head from
  // the arc. The rims match: 3.8 more on the arc and 6 against 2.2 on the head both leave 1.9 on
  // each side.
  return [line(arc, edge, width + 3.8), pointed(edge, 6), line(arc, '#ffffff', width), pointed('#ffffff', 2.2)].join(
    '',
  );
};

/**
 * It ends at 0.5 on the right, which leaves room from 6 onwards for the waves or the cross that
 * the two sound buttons add.
 */
const speaker =
  'M-15.5-5.5C-15.5-6.5-15-7-14-7H-9.5L-2-13C-.8-14 .5-13.5.5-12V12C.5 13.5-.8 14-2 13L-9.5 7H-14C-15 7-15.5 6.5-15.5 5.5z';

/**
 * Eight teeth, 45 degrees apart, in one closed path: only the first begins with M, and the z comes
 * after the last. A tooth covers 15 degrees to either side of its middle, so the straight piece to
 * the next one runs from 15 to 30 degrees.
 */
const gear = times(8, (i) => {
  const spoke = (radius: number, turn: number) => {
    const angle = radians(i * 45 + turn);
    // Angles count clockwise from the top, hence sine for x and minus cosine for y. The first
    // tooth's right tip, 15.2 at 9.5 degrees, becomes "2.51 -14.99".
    return `${(radius * Math.sin(angle)).toFixed(2)} ${(-radius * Math.cos(angle)).toFixed(2)}`;
  };
  return `${i ? 'L' : 'M'}${spoke(11.4, -15)}L${spoke(15.2, -9.5)}L${spoke(15.2, 9.5)}L${spoke(11.4, 15)}`;
})
  .join('')
  .concat('z');

/** A letter as large as an icon, its middle at (0, 0). */
function letter(text: string, size: number) {
  const { path, width } = letters(text, size);
  // Half the width to the left centres the letter, and a third of its size down sets the baseline:
  // 13.2 for a size of 40. The white line thickens the letter by 1.3 all round and leaves 1.9 of
  // the dark one to be seen.
  return at(-width / 2, size * 0.33, line(path, edge, 6.4), line(path, '#ffffff', 2.6), fill(path, '#ffffff'));
}

/**
 * The white tone brings the pink rim with it, so the film's frame has it swapped for the rim of
 * its own disc. The small triangle is added after the swap and keeps its pink.
 */
const links = {
  heart: disc(30, 29, vir.dress) + form(heart(27), ['#ffffff', '#ffffff', '#e6f4ff', vir.dress[3]], 1.7),
  film:
    disc(30.5, 29.5, zaveda.dress) +
    form('M-13-10.5Q-13-13-10.5-13H10.5Q13-13 13-10.5V10.5Q13 13 10.5 13H-10.5Q-13 13-13 10.5z', white, 1.7).replaceAll(
      edge,
      zaveda.dress[3],
    ) +
    form('M-4-6.5L7 0L-4 6.5z', candy, 1.7),
};

/** Four arrows that lead from the middle to the corners, or back. */
const corners = (inwards: boolean) => {
  // Drawn for the lower right corner only. Inwards the tip is at (4, 4), outwards at (12, 12);
  // quarter turns make the other three.
  const arrow = inwards ? 'M4 4L13 13M4 11V4H11' : 'M4.5 4.5L12 12M12 5V12H5';
  // All four arrows in one colour at a time, so that no dark rim falls on a white neighbour.
  const turned = (colour: string, width: number) =>
    [0, 90, 180, 270].map((turn) => at(0, 0, { turn }, line(arrow, colour, width))).join('');
  return disc(30.5, 30, candy) + turned(edge, 6.6) + turned('#ffffff', 3.4);
};

/**
 * The scale tells how many drawing points one pixel of the picture holds, so a shape must fit into
 * size times scale: the sun's disc, 101.2 across at 0.33, takes 307 of its 310 pixels.
 */
export default {
  // What leads on is as bright as the sun; as long as it sleeps it is as pale as the moon.
  sunnyDisc: centred(310, 298, 0.33, disc(50.6, 48.6, ['#fff3a0', '#ffc72e', '#f48a1c', '#a8541a'])),
  moonyDisc: centred(310, 298, 0.33, disc(50.6, 48.6, ['#d9d2f2', '#a99fd0', '#8378b4', '#5a4f8c'])),
  bt1: centred(294, 281, 0.33, disc(48.2, 46, candy)),

  PlayBT: centred(95, 135, 0.515, [
    solid('M-21-27C-21-32-17-34-13-31.5L19.5-6C23.5-2.5 23.5 2.5 19.5 6L-13 31.5C-17 34-21 32-21 27z', 2.4),
  ]),
  SettingBT: centred(167, 175, 0.228, [
    line(gear, edge, 6.6) + line(gear, '#ffffff', 2.6) + fill(gear, '#ffffff') + form(oval(0, 0, 5), candy, 1.9),
  ]),
  questionBT: centred(98, 133, 0.288, letter('?', 40)),
  InstructionBT: centred(56, 149, 0.264, [
    drawn('M0-1V12.5', 6.2, 2),
    at(0, -11.8, line(heart(9), edge, 4.4), fill(heart(10), '#ffffff')),
  ]),
  SoundBT: centred(141, 133, 0.279, solid(speaker), drawn('M6-6.5Q10 0 6 6.5M11.5-11.5Q18.5 0 11.5 11.5', 3)),
  SoundOffBT: centred(234, 265, 0.16, solid(speaker), drawn('M6.5-5L15.5 5M15.5-5L6.5 5', 3.2)),
  Replay: centred(206, 179, 0.269, again(15, 6.4)),
  ReplayBT: centred(138, 151, 0.28, again(13.6, 5.6)),
  HomeBT: centred(182, 179, 0.265, [
    solid('M-14-1H14V15.5Q14 18.5 11 18.5H-11Q-14 18.5-14 15.5z'),
    solid('M0-19.5Q1.5-19.5 3-18L20-2.5Q22 .5 18.5 1H-18.5Q-22 .5-20-2.5L-3-18Q-1.5-19.5 0-19.5z'),
    form(heart(13), candy, 1.7).replace('<path', '<path transform="translate(0 8.5)"'),
  ]),
  BackBT: centred(181, 175, 0.23, [
    solid(
      'M1.5-15.5C1.5-18 4-19 6-17.2L17.8-3C19.4-1 19.4 1 17.8 3L6 17.2C4 19 1.5 18 1.5 15.5V8H-14C-17 8-18.5 6.5-18.5 4V-4C-18.5-6.5-17-8-14-8H1.5z',
    ),
  ]),
  CancelBT: centred(161, 137, 0.177, drawn('M-7-7L7 7M7-7L-7 7', 5.4)),

  icon1: centred(152, 148, 0.4, links.heart),
  icon2: centred(152, 148, 0.41, links.film),
  // Laid over the two above, where somebody else's links are wanted.
  fb: centred(152, 148, 0.4, links.heart),
  utube: centred(152, 148, 0.41, links.film),
  Bitmap31: centred(124, 122, 0.5, corners(false)),
  Bitmap61: centred(126, 121, 0.5, corners(true)),
  FlowerLogo: centred(292, 295, 0.34, [
    flower(47, pink, 8, gold),
    [-5, 5].map((x) => fill(oval(x, -2, 1.6, 2.2), '#6b3a10')).join(''),
    line('M-4.5 4Q0 8 4.5 4', '#6b3a10', 1.6),
    shine('M-30-28Q-22-38-12-40', 3, 0.7),
  ]),
} satisfies Pictures;
