// The frozen garden, one line a file.
import './animals.ts';
import './cat.ts';
import './dance-props.ts';
import './daylight.ts';
import './fairies/index.ts';
import './flowerbed.ts';
import './frost.ts';
import './hints.ts';
import './parrot.ts';
import './rabbit.ts';
import './rainbow.ts';
import './scene.ts';
import './ship.ts';
import './thaw.ts';
import './tivvy/index.ts';
import './trees.ts';
import './wind.ts';
