// All that the fairies share, one line a file.
import './dazoz.ts';
import './duvad.ts';
import './hands.ts';
import './heads.ts';
import './mouths.ts';
import './piccolo.ts';
import './sparkles.ts';
import './statue.ts';
import './vir.ts';
import './vir-front.ts';
import './wings.ts';
import './zaveda.ts';
import './zazor.ts';
import './zir.ts';
import './zaveda-flights.ts';
