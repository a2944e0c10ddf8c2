// All of the fairies in the frozen garden, one line a file.
import './dazoz.ts';
import './duvad-parts.ts';
import './duvad.ts';
import './vir.ts';
import './vir-dances.ts';
import './vir-front.ts';
import './vir-magic.ts';
import './vir-skates.ts';
import './zaveda.ts';
import './zazor.ts';
import './zir.ts';
