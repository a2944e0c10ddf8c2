// The garden stage, one line a file.
import './flowerbed.ts';
import './hints.ts';
import './leaves.ts';
import './rescue.ts';
