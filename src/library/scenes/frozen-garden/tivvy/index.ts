import './contest.ts';
import './crown.ts';
import './eyes.ts';
import './looking.ts';
import './states.ts';
import './thanking.ts';
