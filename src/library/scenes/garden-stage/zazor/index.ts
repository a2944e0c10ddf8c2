// All of Zazor on the garden stage, one line a file.
import './flights.ts';
import './stars.ts';
import './states.ts';
