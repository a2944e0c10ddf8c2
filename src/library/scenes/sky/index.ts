// The sky, one line a file.
import './clouds.ts';
import './crown.ts';
import './dazoz.ts';
import './guests.ts';
import './hints.ts';
import './realm.ts';
import './scene.ts';
import './tivvy/index.ts';
import './zazor.ts';
