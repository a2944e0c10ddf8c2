// All that Tivvy does in the sky, one line a file.
import './floating.ts';
import './joy.ts';
import './moods.ts';
import './music.ts';
import './parrot.ts';
import './parts.ts';
import './saying.ts';
import './states.ts';
