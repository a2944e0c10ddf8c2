// The globe's room and the way up to the stage, one line a file.
import './butterflies.ts';
import './carried.ts';
import './climb.ts';
import './floor.ts';
import './heaven.ts';
import './hints.ts';
import './light.ts';
import './props.ts';
import './scene.ts';
import './tivvy/index.ts';
import './wind.ts';
import './zaveda.ts';
