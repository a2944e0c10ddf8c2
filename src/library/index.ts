// All of the library, one line a file:
//
//   art/          plain symbols, each one picture at its place
//   characters/   Tivvy and the fairies; rig.ts poses them
//   screens/      title, cards and panels, and what every scene carries
//   text/         speech bubbles, and all that is written
//   scenes/       a folder for each scene, and what all scenes are made of
import './art/bedroom.ts';
import './art/crowns.ts';
import './art/fairies.ts';
import './art/fairy-eyes.ts';
import './art/gardens.ts';
import './art/globe-room.ts';
import './art/interface.ts';
import './art/make-up-room.ts';
import './art/movers.ts';
import './art/shadows.ts';
import './art/sky.ts';
import './art/tivvy.ts';
import './art/wardrobe.ts';
import './characters/felt-faces.ts';
import './characters/hands.ts';
import './characters/pairs-of-eyes.ts';
import './characters/make-up.ts';
import './characters/moods.ts';
import './characters/mouths.ts';
import './characters/offered-eyes.ts';
import './characters/parachute.ts';
import './characters/poses.ts';
import './characters/preview.ts';
import './characters/props.ts';
import './characters/ribbon.ts';
import './characters/slots.ts';
import './characters/worried-faces.ts';
import './characters/fairies/index.ts';
import './screens/index.ts';
import './text/books.ts';
import './scenes/bedroom/index.ts';
import './scenes/dressing-room/index.ts';
import './scenes/fairy-garden/index.ts';
import './scenes/frozen-garden/index.ts';
import './scenes/garden-stage/index.ts';
import './scenes/globe-room/index.ts';
import './scenes/globe-room/choosing/index.ts';
import './scenes/globe-room/perfume/index.ts';
import './scenes/sky/index.ts';
import { ends } from './scripts.ts';
import { clip, plans } from './symbols.ts';

/** The root of everything; the game begins on its first frame. */
clip('QDTutuvale', {
  scripts: {
    0: ends((game) => game.createWelcome()),
  },
});

export { plans };
