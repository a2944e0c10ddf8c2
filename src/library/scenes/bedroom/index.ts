// Tivvy's room, one line a file.
import './cartoon.ts';
import './clock.ts';
import './hints.ts';
import './props.ts';
import './scene.ts';
import './tablet-game.ts';
import './tablet.ts';
import './television.ts';
import './tivvy/index.ts';
