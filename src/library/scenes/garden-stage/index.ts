// The garden stage, one line a file.
import './bee.ts';
import './flowerbed.ts';
import './hints.ts';
import './leaves.ts';
import './rescue.ts';
import './scene.ts';
import './tivvy/index.ts';
import './zazor/index.ts';
