// Tivvy in the globe's room and on the stage in the sky, one line a file.
import './crown.ts';
import './dances.ts';
import './juice.ts';
import './looking.ts';
import './moods.ts';
import './perfume.ts';
import './poses.ts';
import './rise.ts';
import './saying.ts';
import './spin.ts';
import './states.ts';
import './surprises.ts';
import './thoughts.ts';
