// All screens, and what every scene carries, one line a file.
import './animals.ts';
import './buttons.ts';
import './chapters.ts';
import './corner-buttons.ts';
import './crowns.ts';
import './effects.ts';
import './hands.ts';
import './happy-fairies.ts';
import './props.ts';
import './swipe-arrow.ts';
import './title-dream.ts';
import './title.ts';
import './win.ts';
