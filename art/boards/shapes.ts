// Every shared shape once, above the words that draw it, to choose from.
import type { Boards, Part } from '../board.ts';
import { fill, form, picture } from '../drawing.ts';
import { dresses, gold, lipsticks, pink, zaveda, zazor } from '../palette.ts';
import { at } from '../places.ts';
import { castle, fronds } from '../shapes/dreamland.ts';
import { bow } from '../shapes/dress.ts';
import { butterfly, gardenBush, gardenTree, grass, leafShade, tallFlower, toadstool } from '../shapes/garden.ts';
import { crystals, flake, icicles, snowCap } from '../shapes/ice.ts';
import { cloud, cloudWhite, crown, flower, heart, leaf, sparkle, star, wing } from '../shapes/nature.ts';
import { bullet, flask } from '../shapes/vanity.ts';

/** What stands on its foot is moved down by as much as told. */
const shapes: Record<string, readonly [drawn: string, down?: number]> = {
  flower: [flower(26, zazor.dress, 5)],
  leaf: [leaf(50, 24, zaveda.dress), 25],
  heart: [form(heart(44), pink)],
  star: [form(star(24), gold)],
  sparkle: [sparkle(26)],
  crown: [crown(), 18],
  bow: [at(0, 0, { scale: 1.6 }, bow(dresses[0]!.trim, gold))],
  cloud: [fill(cloud(90, 46), cloudWhite)],
  wing: [at(-34, 0, { scale: 0.8 }, wing(zaveda.wings!))],
  butterfly: [butterfly(70, zazor.dress)],
  gardenTree: [gardenTree(84), 42],
  gardenBush: [gardenBush(80), 20],
  tallFlower: [tallFlower(58, 15, pink), 36],
  grass: [grass(70, 44, 3), 22],
  leafShade: [leafShade(0, 0, 50, 18)],
  fronds: [fronds(56), 28],
  toadstool: [toadstool(70, true), 35],
  castle: [castle(80), 40],
  crystals: [crystals(70), 35],
  flake: [flake(34)],
  icicles: [icicles(80, 50), -20],
  snowCap: [snowCap(80, 30), 10],
  flask: [flask(40, pink), 35],
  bullet: [bullet(60, 14, lipsticks[2]!), 30],
};

/**
 * Entries keep the order in which shapes lists them, and that order fills the sheet row by row. A
 * shape without a second value is not moved.
 */
const shown = Object.entries(shapes).map(([name, [drawn, down = 0]], i): Part => {
  // The key is written into the SVG as it is, so a name must not contain signs such as < or &.
  const word = `<text x="55" y="122" font-family="sans-serif" font-size="11" text-anchor="middle" fill="#33475b">${name}</text>`;
  // Each cell is 110 by 130 with the shape's origin at 55, 58 plus its own shift: the castle's
  // foot goes down to 98, while the icicles, with -20, start at 38. Eight go in a row, so the last
  // of the 24 lands at 770, 260.
  return [picture(110, 130, at(55, 58 + down, drawn), word), { x: (i % 8) * 110, y: Math.floor(i / 8) * 130 }];
});

/**
 * The size is not worked out from the list: 8 cells of 110 and 3 rows of 130 just hold 24 shapes.
 * A 25th starts a fourth row and needs a height of 520.
 */
export default {
  shapes: { width: 880, height: 390, ground: '#b9d6e8', parts: shown },
} satisfies Boards;
