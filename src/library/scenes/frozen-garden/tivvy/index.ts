import './contest.ts';
import './crown.ts';
import './eyes.ts';
import './looking.ts';
import './thanking.ts';
