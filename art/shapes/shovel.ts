// The garden shovel, lying level with its blade on the left, 120 points long; (0, 0) lies on the middle of its handle.
import { form, line, shine, type Tone } from '../drawing.ts';

const wood: Tone = ['#ffe0a8', '#e6a95c', '#b9743a', '#84481f'];
const steel: Tone = ['#e9fbff', '#8fd8e8', '#4ba3c0', '#2a6a86'];
const grip: Tone = ['#ffc4dd', '#ff82b6', '#ea5596', '#b53a74'];

export const shovel = () =>
  [
    form('M-24-3.4H48V3.4H-24z', wood),
    line('M-12-1H40', '#fff0cc', 1.6, 0.8),
    form('M45-9C54-11 59-8 59 0C59 8 54 11 45 9C42 8 42 4.5 45 4.5H51V-4.5H45C42-4.5 42-8 45-9z', grip),
    form('M-16-5H-26C-30-12-38-12.5-44-11C-52-9-58-4-59.5 0C-58 4-52 9-44 11C-38 12.5-30 12-26 5H-16z', steel),
    line('M-26 0C-36-1.5-44-1.5-52 0', steel[3], 1.4, 0.5),
    shine('M-32-7.5C-40-8.5-46-7-51-4', 2.4, 0.8),
  ].join('');
