// The colours of the game. What is worn, told or shared by several pictures has its colour here and nowhere else.
import type { Tone } from './drawing.ts';

/** One skin for everybody, since characters share hands and mouths. */
export const skin: Tone = ['#ffeada', '#ffdcc2', '#f8bf9e', '#b9694c'];
export const blush = '#ff9a97';
export const gold: Tone = ['#fff2a8', '#ffd23e', '#e89b1c', '#a8680f'];
/** Of flowers, hearts and whatever else is simply pink. */
export const pink: Tone = ['#ffd9ea', '#ff9cc8', '#f0659f', '#c9447f'];
export const silver: Tone = ['#ffffff', '#dfe6f2', '#a9b6cf', '#6d7b99'];
export const shadow = '#3b2140';

export interface Character {
  hair: Tone;
  /** The highlight on the hair. */
  gloss: string;
  /** Bottom, middle and rim of the iris. */
  iris: readonly [string, string, string];
  dress: Tone;
  wings?: Tone;
}

export const tivvy: Character = {
  hair: ['#a8663c', '#7a4428', '#4c2715', '#4c2715'],
  gloss: '#e0a878',
  iris: ['#8fd6ff', '#3f8fe0', '#1d3f8f'],
  dress: pink,
};

export const zaveda: Character = {
  hair: ['#f5a25a', '#c9602a', '#7d3214', '#7d3214'],
  gloss: '#ffd0a0',
  iris: ['#b7f0b0', '#3fa45a', '#155c36'],
  dress: ['#c9f29b', '#6fc95a', '#2f9150', '#1f6b3a'],
  wings: ['#ffffff', '#e6dcff', '#cfe6ff', '#a79bd6'],
};

export const zazor: Character = {
  hair: ['#ffe9a0', '#f3bd48', '#b97a1c', '#b97a1c'],
  gloss: '#fff8d8',
  iris: ['#ffe9a0', '#d8961e', '#7a4508'],
  dress: ['#fff3a6', '#ffd24a', '#f29a2e', '#b4681a'],
  wings: ['#fffbd0', '#d2f59a', '#8fdc7a', '#5fa850'],
};

export const dazoz: Character = {
  hair: ['#8d6bd8', '#55369c', '#2c1a5c', '#2c1a5c'],
  gloss: '#c9b0ff',
  iris: ['#f0c8ff', '#9a58e0', '#45207d'],
  dress: ['#efc6ff', '#b878ea', '#7a3fc0', '#572a8e'],
  wings: ['#f7e6ff', '#d9a8ff', '#a88bff', '#7a56c8'],
};

export const zir: Character = {
  hair: ['#5b6b9e', '#2f3a66', '#181e3c', '#181e3c'],
  gloss: '#9fb0e0',
  iris: ['#a9f0ff', '#24a5c4', '#0b5670'],
  dress: ['#ffffff', '#ffe4f2', '#d9f1ff', '#7b7fb0'],
  wings: ['#ffe3f1', '#d6f5dc', '#a9d4ff', '#8088c8'],
};

export const duvad: Character = {
  hair: ['#ffd9a0', '#e8a04e', '#a8622a', '#a8622a'],
  gloss: '#fff0d8',
  iris: ['#ffd0c0', '#c2603c', '#74280f'],
  dress: ['#ffd9cf', '#ff9a8c', '#e0566a', '#a8394c'],
  wings: ['#fff0e6', '#ffcfb0', '#ffa8a8', '#d98074'],
};

export const vir: Character = {
  hair: ['#ffffff', '#cfe9fb', '#8fb9de', '#6f9cc8'],
  gloss: '#ffffff',
  iris: ['#d8f6ff', '#58b7ec', '#1b5c9e'],
  dress: ['#ffffff', '#bfe6ff', '#6fb5ec', '#3f78b4'],
  wings: zaveda.wings as Tone,
};

/** Red to violet, for Zir's band, wings and bubbles. */
export { rainbow } from '../src/library/art/rainbow.ts';

// What the player chooses. The first of each row is number 1; make-up begins with 0, the bare face.

/** Lips: light, middle, dark and outline; inside of the mouth, see `mouth`. A little girl's: as sweet and light as fruit. */
export const lipsticks: readonly Tone[] = [
  ['#ffa3b0', '#e8647b', '#d9485f', '#9c2f45'],
  ['#ffb4d6', '#ff74b2', '#ee5a9c', '#c04a80'],
  ['#ffa39a', '#f95f5c', '#e64c4a', '#b53c42'],
  ['#f4c0f6', '#d98ae4', '#c070ce', '#9c52a4'],
  ['#ffcb9c', '#ffa257', '#f0843c', '#bd5e34'],
  ['#f090ba', '#d04a86', '#b63c72', '#8e3562'],
  ['#fff4fa', '#ffc8e2', '#f48cbc', '#c06a94'],
];

export const mouth = { inside: '#8e2740', soft: '#ad4560', tongue: '#ff9fac', teeth: '#ffffff' } as const;

export const eyeShadows: readonly Tone[] = [
  skin,
  ['#ffd3e6', '#ff9cc8', '#f57fb0', '#c9548c'],
  ['#e8d2ff', '#cba6fa', '#a57ae2', '#7450ac'],
  ['#d8eeff', '#9ed2ff', '#62aeea', '#3c7fb8'],
  ['#dcf9cc', '#a8e694', '#72c874', '#43904c'],
  ['#fff3b4', '#ffdc6a', '#f5bf52', '#b98628'],
  ['#d0faf2', '#82e6d4', '#4cc4b4', '#2c8a80'],
];

export const eyeLiners = ['#330000', '#57416b', '#8fc4f0', '#ffba3e', '#5f86f0', '#f582b8', '#b96ae4'] as const;

/** Lashes and lids. */
export const mascaras = ['#4c2715', '#7a5c98', '#5a7ce0', '#9a62d4', '#48ac7c', '#e26aa8', '#3cabbc'] as const;

/** Her own brown first; the other styles come with a colour of their own. */
export const hairColours: readonly Tone[] = [
  tivvy.hair,
  ['#ffe9a0', '#f3bd48', '#b97a1c', '#9a6214'],
  ['#f7a070', '#d05a34', '#8a2e18', '#75240f'],
  ['#ffb9d8', '#f07ab0', '#b8437e', '#97316a'],
  ['#7c6a72', '#443640', '#211820', '#1c141b'],
  ['#c7a2f5', '#9060d4', '#55309a', '#472684'],
  ['#c98a54', '#96592e', '#5e3216', '#4e2810'],
];

/** Main colour and trimming of the nine dresses. */
export const dresses: readonly { cloth: Tone; trim: Tone }[] = [
  { cloth: tivvy.dress, trim: ['#ff86b8', '#e84f92', '#c93a7c', '#a82c66'] },
  { cloth: ['#fffbe0', '#ffe48a', '#f3c04f', '#b9822a'], trim: ['#ffc29a', '#ff8f5c', '#e86a3c', '#b34a24'] },
  { cloth: ['#e2f7ff', '#9fdcf8', '#5cb2e6', '#2f78b0'], trim: ['#ffffff', '#e6f0ff', '#b9cdf0', '#6f8fc4'] },
  { cloth: ['#f3e2ff', '#cfa2f5', '#9a66d8', '#65399f'], trim: gold },
  { cloth: ['#e6fad2', '#a6e28c', '#62ba5e', '#35803f'], trim: ['#ffd0e2', '#ff94bd', '#ec6398', '#b93e72'] },
  { cloth: ['#ffd2c8', '#ff8a7c', '#e0505a', '#a52f42'], trim: ['#ffffff', '#fff0e2', '#f3cfb8', '#b98a6c'] },
  { cloth: ['#ffffff', '#ffeef6', '#f3cfe2', '#b57a9c'], trim: ['#c7a2f5', '#a274e2', '#7a4cc0', '#5a3494'] },
  { cloth: ['#d4fbf2', '#7fe0cf', '#36b3a4', '#1d7a72'], trim: ['#fff6c4', '#ffe07a', '#f0b440', '#b07a1c'] },
  { cloth: ['#6a7ad0', '#3d4a9c', '#232c66', '#1a2150'], trim: silver },
];

/** Stocking 1 is the bare leg. */
export const stockings: readonly { cloth: Tone; pattern: string }[] = [
  { cloth: skin, pattern: skin[1] },
  { cloth: ['#ffffff', '#fff3f8', '#f2cfdf', '#b57a9c'], pattern: '#ff8fbd' },
  { cloth: ['#fff6c4', '#ffe07a', '#f0b440', '#b07a1c'], pattern: '#ff8f5c' },
  { cloth: ['#d6f1ff', '#8fd2f6', '#4fa8e0', '#2f78b0'], pattern: '#ffffff' },
  { cloth: ['#ecd9ff', '#c090f0', '#8f58d6', '#65399f'], pattern: '#ffe07a' },
  { cloth: ['#ffd2e4', '#ff94bd', '#ec6398', '#b93e72'], pattern: '#ffffff' },
  { cloth: ['#dcf7cc', '#98dc84', '#58b45a', '#35803f'], pattern: '#fff6c4' },
  { cloth: ['#ffc8bc', '#f77a6c', '#d84a54', '#a52f42'], pattern: '#ffffff' },
  { cloth: ['#7786d6', '#4452a8', '#28326e', '#1a2150'], pattern: '#ffd23e' },
];

export const shoes: readonly Tone[] = [
  ['#ffc4dd', '#ff82b6', '#ea5596', '#b53a74'],
  ['#ffffff', '#ffe9f2', '#efc4d8', '#b57a9c'],
  ['#fff0a0', '#ffcf4a', '#ee9f2a', '#a8680f'],
  ['#c2ecff', '#6cc4f4', '#3a98d8', '#23699f'],
  ['#dcbcff', '#aa74ea', '#8048c8', '#5a3094'],
  ['#ffb0a0', '#f0605a', '#cc3a48', '#8f2434'],
  ['#c8f3b4', '#7cd070', '#48a652', '#2c7238'],
  ['#a4f0e2', '#4ccabc', '#259c92', '#166a64'],
  ['#6a7ad0', '#3d4a9c', '#232c66', '#1a2150'],
];

/** Her butter yellow nightdress has small pink hearts. */
export const nightdress: { cloth: Tone; pattern: string } = {
  cloth: ['#fff6cf', '#ffe48a', '#f3c04f', '#b9822a'],
  pattern: '#ff86b8',
};
