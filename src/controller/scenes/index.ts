// All scenes. A level that none of them plays yet is played by the placeholder.
import type { Telling } from '../story.ts';
import { bedroom } from './bedroom.ts';
import { fairyGarden } from './fairy-garden.ts';
import { placeholder } from './placeholder.ts';
import { sky } from './sky.ts';

export const scenes: readonly Telling[] = [bedroom, sky, fairyGarden, placeholder];
