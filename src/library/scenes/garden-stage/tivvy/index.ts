// All of Tivvy on the garden stage, one line a file.
import './dances.ts';
import './crossing.ts';
import './looking.ts';
import './rise.ts';
import './saying.ts';
import './states.ts';
import './surprises.ts';
