// All scenes. Each says which levels it plays.
import type { Telling } from '../story.ts';
import { bedroom } from './bedroom.ts';
import { dressingRoom } from './dressing-room.ts';
import { fairyGarden } from './fairy-garden.ts';
import { frozenGarden } from './frozen-garden/index.ts';
import { gardenStage } from './garden-stage.ts';
import { globeRoom } from './globe-room/index.ts';
import { sky } from './sky.ts';

/**
 * Order matters only where two scenes list the same level: sceneOf takes the earlier. It calls
 * every entry on each lookup, so telling a scene must not touch the game yet.
 */
export const scenes: readonly Telling[] = [
  bedroom,
  sky,
  fairyGarden,
  globeRoom,
  gardenStage,
  dressingRoom,
  frozenGarden,
];
