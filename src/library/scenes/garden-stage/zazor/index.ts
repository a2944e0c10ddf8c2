// All of Zazor on the garden stage, one line a file.
import './eyes.ts';
import './flights.ts';
import './lines.ts';
import './moods.ts';
import './stars.ts';
import './states.ts';
