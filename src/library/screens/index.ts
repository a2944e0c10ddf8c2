// All screens, and what every scene carries, one line a file.
import './animals.ts';
import './buttons.ts';
import './card-wishes.ts';
import './chapters.ts';
import './confetti.ts';
import './corner-buttons.ts';
import './crowns.ts';
import './dancer.ts';
import './effects.ts';
import './hands.ts';
import './happy-fairies.ts';
import './hovering.ts';
import './props.ts';
import './sparkle.ts';
import './swipe-arrow.ts';
import './title.ts';
import './win.ts';
