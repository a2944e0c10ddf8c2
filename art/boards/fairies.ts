// The six fairies, standing and in the air, put together as the game poses them.
import { dazoz, dazozFlying } from '../../src/library/characters/fairies/dazoz.ts';
import { duvad } from '../../src/library/characters/fairies/duvad.ts';
import { vir, virSkating } from '../../src/library/characters/fairies/vir.ts';
import { virFront, virFrontFlying } from '../../src/library/characters/fairies/vir-front.ts';
import { zaveda, zavedaFlying } from '../../src/library/characters/fairies/zaveda.ts';
import { zazor } from '../../src/library/characters/fairies/zazor.ts';
import { zir, zirFlying } from '../../src/library/characters/fairies/zir.ts';
import { type Build, pose } from '../../src/library/characters/rig.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';

const row = (name: string, builds: readonly Build[]): Part[] =>
  builds.map((build, i) => {
    clip(`${name}${i}`, { layers: pose(build) });
    return [[symbol(`${name}${i}`)], { x: 120 + i * 230, y: 190 }];
  });

const standing = [zaveda, zazor, dazoz, zir, duvad, vir, virFront];
const flying = [zavedaFlying, dazozFlying, zirFlying, virSkating, virFrontFlying];

/** Heads as large as a thumbnail: each of the six has to be known by hers alone. */
const heads = [zaveda, zazor, dazoz, zir, duvad, vir, virFront].map((build, i): Part => {
  const head = Object.entries(build).filter(([name, { rides }]) => /face|head/.test(`${name} ${rides}`));
  clip(`head${i}`, { layers: pose(Object.fromEntries(head)) });
  return [[symbol(`head${i}`)], { x: 36 + i * 64, y: 74, scale: i === 4 ? 0.72 : 0.52 }];
});

export default {
  'fairy-heads': { width: 470, height: 96, parts: heads },
  fairies: { width: standing.length * 230, height: 370, parts: row('standing', standing) },
  'fairies-flying': { width: flying.length * 230, height: 370, parts: row('flying', flying) },
} satisfies Boards;
