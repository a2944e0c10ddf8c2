// The fairies who keep the screens company: each rests in the air as is her manner, up and down in a time of her own.

import { dazozs, virsFromTheFront, zavedas, zazors } from '../characters/fairies/acts.ts';
import { dazozFlying } from '../characters/fairies/dazoz.ts';
import { waiting } from '../characters/fairies/moods.ts';
import { virFrontFlying } from '../characters/fairies/vir-front.ts';
import { zavedaFlying } from '../characters/fairies/zaveda.ts';
import { zazorFlying } from '../characters/fairies/zazor.ts';
import { clip, loops } from '../symbols.ts';

for (const [name, waits, frames] of [
  ['Zaveda', waiting(zavedaFlying, zavedas), 120],
  ['Zazor', waiting(zazorFlying, zazors), 90],
  ['Dazoz', waiting(dazozFlying, dazozs), 104],
  ['Vir', waiting(virFrontFlying, virsFromTheFront), 112],
] as const) {
  clip(`resting${name}`, waits({ does: 'rests', ticks: 40 }));
  loops(`hovering${name}`, {
    show: `resting${name}`,
    keys: { [frames / 2]: { y: -36, ease: 0.5 }, [frames]: { y: 0, ease: -0.5 } },
  });
}
