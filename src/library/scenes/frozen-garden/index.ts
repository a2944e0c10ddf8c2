// The frozen garden, one line a file.
import './dance-props.ts';
import './fairies/index.ts';
import './flowerbed.ts';
import './tivvy/index.ts';
import './trees.ts';
