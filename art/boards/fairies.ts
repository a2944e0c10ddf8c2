// The six fairies, standing and in the air, put together as the game poses them; and what each of them does with her body.

import { dazozs, duvads, type Manner, virs, zavedas, zazors, zirs } from '../../src/library/characters/fairies/acts.ts';
import { dazoz, dazozFlying, dazozWaits } from '../../src/library/characters/fairies/dazoz.ts';
import { duvad, duvadWaits } from '../../src/library/characters/fairies/duvad.ts';
import { waiting } from '../../src/library/characters/fairies/moods.ts';
import { vir, virSkating, virWaits } from '../../src/library/characters/fairies/vir.ts';
import { virFront, virFrontFlying } from '../../src/library/characters/fairies/vir-front.ts';
import { zaveda, zavedaFlying, zavedaWaits } from '../../src/library/characters/fairies/zaveda.ts';
import { zazor, zazorFlying, zazorWaits } from '../../src/library/characters/fairies/zazor.ts';
import { zir, zirFlying, zirSpeaking, zirWaits } from '../../src/library/characters/fairies/zir.ts';
import type { Build, Part as Look } from '../../src/library/characters/figure.ts';
import { pose } from '../../src/library/characters/rig.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Boards, Part } from '../board.ts';
import { symbol } from '../symbols.ts';

const row = (name: string, builds: readonly Build[]): Part[] =>
  builds.map((build, i) => {
    // The clip has to be defined under its name before `symbol` asks for it by that name.
    clip(`${name}${i}`, { layers: pose(build) });
    return [[symbol(`${name}${i}`)], { x: 120 + i * 230, y: 190 }];
  });

/**
 * The board's width is counted from this list, 7 × 230 = 1610, so another build widens it by
 * itself.
 */
const standing = [zaveda, zazor, dazoz, zir, duvad, vir, virFront];
const flying = [zavedaFlying, dazozFlying, zirFlying, virSkating, virFrontFlying];

/** Heads as large as a thumbnail: each of the six has to be known by hers alone. */
const heads = [zaveda, zazor, dazoz, zir, duvad, vir, virFront].map((build, i): Part => {
  // A part stays if its own name or the name of what it rides on contains "head". One that rides
  // on a part of the head with another name is dropped.
  const head = Object.entries(build).filter(([name, { rides }]) => /head/.test(`${name} ${rides}`));
  clip(`head${i}`, { layers: pose(Object.fromEntries(head)) });
  // Index 4 is duvad, drawn larger than the rest; whoever reorders the list must move this number
  // too.
  return [[symbol(`head${i}`)], { x: 36 + i * 64, y: 74, scale: i === 4 ? 0.72 : 0.52 }];
});

/** Whoever listens, laughs or worries has to be known by her outline. */
const acting: readonly (readonly [
  standing: Build,
  flying: Build,
  manner: Manner,
  worried: string,
  sad: number | Look,
])[] = [
  [zaveda, zavedaFlying, zavedas, 'Tivlyeyesad', 2],
  [zazor, zazorFlying, zazors, 'Tivlyeyesadcopy', 2],
  [dazoz, dazozFlying, dazozs, 'laylaeye_tence', { show: 'jmouth_sad' }],
  [zirSpeaking, zirFlying, zirs, 'jaseye01_tence', { show: 'j_lip_sad' }],
  [duvad, duvad, duvads, 'kgirleyeswatchtense', 3],
  [vir, virSkating, virs, 'vinagirleyeswatchtense', 4],
];
/**
 * In the same order as `acting`, because `who` picks from both. A row added there without its
 * partner here would fail at the call.
 */
const laughing = [zavedaWaits, zazorWaits, dazozWaits, zirWaits, duvadWaits, virWaits];
/**
 * One row for each fairy and one column for each plan.
 */
const acts = acting.flatMap(([standing, flying, manner, eyes, mouth], who): Part[] => {
  const waits = waiting(standing, manner);
  // The order here is the order of the columns. Only the first plan takes the flying build, and
  // the laugh comes from the fairy's own waiting function instead of the one made above from her
  // build and manner.
  const plans = [
    waiting(flying, manner)({ does: 'rests' }),
    waits({ does: 'speaks' }),
    waits({ does: 'listens' }),
    laughing[who]!({ does: 'laughs' }),
    waits({ does: 'worries', eyes, mouth }),
  ];
  // For who 3 and act 2, zir listening, the clip is `act3.2` and lies at x 110 + 420 = 530, y 160
  // + 870 = 1030.
  return plans.map((plan, act) => {
    clip(`act${who}.${act}`, plan);
    return [[symbol(`act${who}.${act}`)], { x: 110 + act * 210, y: 160 + who * 290, scale: who === 4 ? 1.2 : 1 }];
  });
});

/**
 * The sizes of 'fairy-acts' are written by hand for five columns, the last at x 950, and six rows,
 * the last at y 1610; a further plan or fairy needs more room.
 */
export default {
  'fairy-heads': { width: 470, height: 96, parts: heads },
  fairies: { width: standing.length * 230, height: 370, parts: row('standing', standing) },
  'fairies-flying': { width: flying.length * 230, height: 370, parts: row('flying', flying) },
  'fairy-acts': { width: 1060, height: 1800, parts: acts },
} satisfies Boards;
