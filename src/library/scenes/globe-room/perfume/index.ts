// The table at which the child mixes Tivvy's perfume, one line a file.
import './bottle.ts';
import './colours.ts';
import './jar.ts';
import './potions.ts';
import './pour.ts';
import './recipe.ts';
import './swirl.ts';
import './table.ts';
