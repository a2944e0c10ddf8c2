// All that Tivvy does in the fairy garden, one line a file.
import './crown.ts';
import './flowers.ts';
import './house.ts';
import './landing.ts';
import './states.ts';
import './statue.ts';
import './waiting.ts';
import './zaveda.ts';
