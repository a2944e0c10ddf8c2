// All scenes. A level that none of them plays yet is played by the placeholder.
import type { Scene } from '../story.ts';
import { placeholder } from './placeholder.ts';

export const scenes: readonly Scene[] = [placeholder];
