// The page's own pictures, by the files in which it expects them: what is to be seen while the game is loading, while it
// waits, and while the phone is held upright.
import { edged, fill, form, line, oval, type Picture, picture, shine, type Tone } from './drawing.ts';
import { around, downwards } from './paints.ts';
import { gold, pink, shadow } from './palette.ts';
import buttons from './pictures/screens/buttons.ts';
import title from './pictures/screens/title.ts';
import { at, inside, spots } from './places.ts';
import { ballerina, raised, wide } from './shapes/ballerina.ts';
import { blossoms, castle, fronds, greens, hill, motes, rainbowBow, sky, whiteCloud } from './shapes/dreamland.ts';
import { gardenBush, gardenTree, meadow, tallFlower } from './shapes/garden.ts';
import { cloud, cloudWhite, heart, sparkle, star } from './shapes/nature.ts';
import { box } from './shapes/room.ts';

const dancing = {
  left: raised,
  right: wide,
  head: -5,
  feels: 'glad',
  rightLeg: { knee: [-60, 150], ankle: [-32, 182], turn: -40 },
} as const;

/** The title's own button, `size` times as large as on the title. */
const playButton = (size: number) =>
  at(0, 0, { scale: size }, [
    at(-75.3, -68.7, { scale: 0.512 }, buttons.bt1.svg),
    at(-18.5, -33.4, { scale: 0.515 }, buttons.PlayBT.svg),
  ]);

/** She dances on a cloud under the rainbow while the page counts up below her. The first picture of all: so it is small. */
const loading = picture(650, 403, [
  at(0, 0, { scale: 0.65 }, [
    fill(oval(500, 330, 420, 290), around('#ffffff', 0.9)),
    at(500, 520, rainbowBow(440, 26, 0.7)),
    at(260, 512, fill(cloud(380, 170), cloudWhite)),
    at(752, 514, fill(cloud(370, 160), cloudWhite)),
    at(500, 520, fill(cloud(620, 190), cloudWhite)),
    fill(oval(500, 566, 130, 15), around(shadow, 0.3)),
    at(500, 306, { scale: 1.05 }, ballerina(dancing)),
    ...spots('150 210 34, 236 96 24, 842 190 36, 770 84 22').map(([x, y, size]) =>
      at(x, y, { turn: x / 40 }, form(star(size), gold, 4)),
    ),
    at(110, 340, form(heart(56), pink, 4)),
    at(886, 330, form(heart(48), pink, 4)),
  ]),
]);

const dusk: Tone = ['#f6d0f0', '#d89ad2', '#a46cb4', '#7a4a90'];

/** Evening in the garden: the game waits behind it until somebody taps. The words along its foot are the page's. */
const waiting = picture(1600, 960, [
  at(0, 0, { scale: 2 }, [
    sky(800, 480, '#4a4aa8', '#8a6cd0', '#e39ad0', '#ffc9c4'),
    motes(3, 60, [0, 0], [800, 250], 7),
    fill(oval(668, 92, 96), around('#fff6c4', 0.6)),
    fill(oval(668, 92, 40), downwards('#fffdea', '#ffe99a')),
    at(140, 90, whiteCloud(190, 0.35)),
    at(520, 150, whiteCloud(160, 0.3)),
    hill([-10, 290, 180, 256, 400, 292, 620, 252, 810, 278], 480, ['#a9a0dd', '#8f9fc8']),
    at(610, 262, castle(120, '#e9dcff', '#a68fd4', '#b86fb0')),
    hill([-10, 320, 200, 304, 420, 322, 640, 306, 810, 322], 480, ['#8fb4a8', '#5f8f92']),
    at(66, 330, gardenTree(170, dusk, 4)),
    at(752, 336, gardenTree(160, dusk, 7)),
    at(660, 326, gardenBush(60, ['#9fd0b0', '#5f9f94', '#3d7478', '#2f5f66'])),
    hill([-10, 372, 200, 360, 420, 374, 640, 358, 810, 374], 480, ['#6aa588', '#2f5f66']),
    meadow(14, 50, [0, 380], [800, 470]),
    fill('M0 380H800V480H0z', downwards(['#241a4a', 0], ['#241a4a', 0.75])),
    fill(oval(250, 370, 74, 11), around('#1d1038', 0.5)),
    at(250, 226, { scale: 0.59 }, ballerina({ left: wide, right: { ...raised, hand: 'open', bend: 10 }, head: 4 })),
    at(500, 236, fill(oval(0, 0, 150, 140), around('#fff6d8', 0.7)), playButton(1.15)),
    at(-4, 494, fronds(90, ['#2f6f62', '#1d4650'])),
    at(804, 494, fronds(90, ['#2f6f62', '#1d4650'])),
    at(30, 490, tallFlower(66, 15, blossoms[0]!)),
  ]),
]);

const shell: Tone = ['#ffffff', '#ffe3f0', '#ffb3d2', '#c9447f'];

/** A phone standing upright; what it shows lies within 150 × 290. */
const phone = (...shown: string[]) =>
  [
    form(box(-90, -170, 180, 340, 30), shell, 6),
    inside(box(-75, -145, 150, 290, 14), ...shown),
    line(box(-75, -145, 150, 290, 14), '#c9447f', 4),
    fill(oval(0, -158, 5), '#c9447f'),
  ].join('');

/** Turn me! The phone lies down, and Tivvy has room to dance. */
const upright = picture(900, 900, [
  at(250, 300, [
    phone(
      fill('M-75-145h150v290h-150z', downwards('#e3d6f7', '#cdbce8')),
      at(0, 0, fill(oval(0, 0, 30), '#ffffff', 0.6)),
    ),
  ]),
  at(560, 620, { turn: 90, scale: 1.35 }, [
    phone(
      at(0, 0, { turn: -90 }, [
        fill('M-145-75h290v150h-290z', downwards('#9fb4f4', '#ffc9e2', '#ffe6cf')),
        hill([-150, 40, -60, 26, 40, 42, 150, 24], 80, greens.near),
        at(0, 6, { scale: 0.29 }, ballerina(dancing)),
        at(-92, -28, sparkle(15)),
        at(96, -34, sparkle(12)),
      ]),
    ),
  ]),
  line('M430 190C580 190 690 250 720 372', '#ffffff', 52),
  line('M430 190C580 190 690 250 720 372', '#e83f94', 34),
  edged('M648 350L796 330L736 452z', '#e83f94', '#e83f94', 16),
  shine('M446 182C570 182 650 226 690 290', 8, 0.7),
]);

/** The game's cover. */
const cover = picture(800, 480, [
  title.wellcome.svg,
  at(41, 61, { scale: 0.514 }, title._700.svg),
  at(22, 53.2, { scale: [0.665, 0.671] }, title.titel__.svg),
  at(606, 270, { scale: 0.74 }, ballerina(dancing)),
]);

const play = picture(320, 300, at(160, 150, playButton(2)));

const files: Record<string, Picture> = {
  'preloader_tivvy.png': loading,
  'Bg_Pause.jpg': waiting,
  'portrait.png': upright,
  'thumb.png': cover,
  'play_btn.png': play,
};
export default files;
