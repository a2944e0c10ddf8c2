// All that the fairies share, one line a file.
import './hands.ts';
import './heads.ts';
import './mouths.ts';
import './sparkles.ts';
import './wings.ts';
import './zaveda.ts';
import './zaveda-flights.ts';
