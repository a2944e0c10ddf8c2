// The dressing room, one line a file.
import './accessories.ts';
import './cosmetics.ts';
import './flower-bed.ts';
import './flowers.ts';
import './panels.ts';
import './scene.ts';
import './tivvy/index.ts';
import './tray.ts';
