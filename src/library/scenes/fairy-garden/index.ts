// The fairy garden, one line a file.
import './butterflies.ts';
import './flowers.ts';
import './hints.ts';
import './props.ts';
import './scene.ts';
import './tivvy/index.ts';
import './zaveda-flies.ts';
import './zaveda-tells.ts';
import './zaveda.ts';
