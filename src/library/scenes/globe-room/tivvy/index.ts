// Tivvy in the globe's room and on the stage in the sky, one line a file.
import './rise.ts';
import './spin.ts';
import './states.ts';
