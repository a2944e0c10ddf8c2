// Tivvy in the dressing room, one line a file.
import './made-up.ts';
import './standing.ts';
import './states.ts';
import './telling.ts';
