// All scenes. One that is not here yet is played by the placeholder.
import type { Scene } from '../story.ts';
import { placeholder } from './placeholder.ts';

export const scenes: readonly Scene[] = [];

export const sceneOf = (level: number): Scene => scenes.find(({ levels }) => level in levels) ?? placeholder;
