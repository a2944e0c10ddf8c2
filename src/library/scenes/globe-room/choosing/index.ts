// What the magic globe offers in its bubbles, one line a file.
import './bubbles.ts';
import './drops.ts';
import './flights.ts';
import './glasses.ts';
import './items.ts';
import './juices.ts';
import './pop-ups.ts';
