// Tivvy in the frozen garden, one line a file.

import './arrival.ts';
import './contest.ts';
import './crown.ts';
import './dances.ts';
import './looking.ts';
import './ribbon.ts';
import './states.ts';
import './thanking.ts';
import './umbrella.ts';
import './watching.ts';
