// The six fairies, standing and in the air, put together as the game poses them; and what each of them does with her body.

import type { Plan } from '../../src/kit/plan.ts';
import { dazozs, duvads, type Manner, virs, zavedas, zazors, zirs } from '../../src/library/characters/fairies/acts.ts';
import { dazoz, dazozFlying } from '../../src/library/characters/fairies/dazoz.ts';
import { duvad } from '../../src/library/characters/fairies/duvad.ts';
import { laughing } from '../../src/library/characters/fairies/laughing.ts';
import { handsFirst, inMood } from '../../src/library/characters/fairies/moods.ts';
import { vir, virSkating } from '../../src/library/characters/fairies/vir.ts';
import { virFront, virFrontFlying } from '../../src/library/characters/fairies/vir-front.ts';
import { zaveda, zavedaFlying } from '../../src/library/characters/fairies/zaveda.ts';
import { zazor, zazorFlying } from '../../src/library/characters/fairies/zazor.ts';
import { zir, zirFlying, zirSpeaking } from '../../src/library/characters/fairies/zir.ts';
import { type Build, type Part as Look, pose, still } from '../../src/library/characters/rig.ts';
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
  const head = Object.entries(build).filter(([name, { rides }]) => /head/.test(`${name} ${rides}`));
  clip(`head${i}`, { layers: pose(Object.fromEntries(head)) });
  return [[symbol(`head${i}`)], { x: 36 + i * 64, y: 74, scale: i === 4 ? 0.72 : 0.52 }];
});

/** Whoever listens, laughs or worries has to be known by her outline. */
const acting: readonly (readonly [
  build: Build,
  flying: Build,
  manner: Manner,
  laughs: Plan,
  worried: Look,
  sad: Look,
])[] = [
  [zaveda, zavedaFlying, zavedas, laughing.zaveda(8), { show: 'Tivlyeyesad' }, still(2)],
  [zazor, zazorFlying, zazors, laughing.zazor(8), { show: 'zazorWorriedEyes' }, still(2)],
  [dazoz, dazozFlying, dazozs, laughing.dazoz(8), { show: 'laylaeye_tence' }, { show: 'jmouth_sad' }],
  [zirSpeaking, zirFlying, zirs, laughing.zir(8), { show: 'jaseye01_tence' }, { show: 'j_lip_sad' }],
  [handsFirst(duvad), duvad, duvads, laughing.duvad(8), { show: 'kgirleyeswatchtense' }, still(3)],
  [vir, virSkating, virs, laughing.vir(8), { show: 'vinagirleyeswatchtense' }, still(4)],
];
const acts = acting.flatMap(
  ([build, flying, { rests, speaks, listens, worries }, laughs, eyes, mouth], who): Part[] => {
    const breath = [1, 2, {}] as const;
    const plans = [
      inMood(flying, rests, { breath }),
      inMood(build, speaks, { breath }),
      inMood(build, listens, { breath }),
      laughs,
      inMood(build, worries, { looks: { eyes, mouth }, breath }),
    ];
    return plans.map((plan, act) => {
      clip(`act${who}.${act}`, plan);
      return [[symbol(`act${who}.${act}`)], { x: 110 + act * 210, y: 160 + who * 290, scale: who === 4 ? 1.2 : 1 }];
    });
  },
);

export default {
  'fairy-heads': { width: 470, height: 96, parts: heads },
  fairies: { width: standing.length * 230, height: 370, parts: row('standing', standing) },
  'fairies-flying': { width: flying.length * 230, height: 370, parts: row('flying', flying) },
  'fairy-acts': { width: 1060, height: 1730, parts: acts },
} satisfies Boards;
