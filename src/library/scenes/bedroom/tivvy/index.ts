// All that Tivvy does in her room, one line a file.
import './bed.ts';
import './dance.ts';
import './door.ts';
import './dream.ts';
import './face.ts';
import './floor.ts';
import './morning.ts';
import './night.ts';
import './playing.ts';
import './television.ts';
import './waiting.ts';
