// All scenes. A level that none of them plays yet is played by the placeholder.
import type { Telling } from '../story.ts';
import { bedroom } from './bedroom.ts';
import { dressingRoom } from './dressing-room.ts';
import { fairyGarden } from './fairy-garden.ts';
import { frozenGarden } from './frozen-garden/index.ts';
import { gardenStage } from './garden-stage.ts';
import { globeRoom } from './globe-room/index.ts';
import { placeholder } from './placeholder.ts';
import { sky } from './sky.ts';

export const scenes: readonly Telling[] = [
  bedroom,
  sky,
  fairyGarden,
  globeRoom,
  gardenStage,
  dressingRoom,
  frozenGarden,
  placeholder,
];
