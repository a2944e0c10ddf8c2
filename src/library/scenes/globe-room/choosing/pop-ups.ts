// Eight dresses fly out of the magic globe, two by two, and so do stockings and shoes. They all come to rest together, wait
// to be chosen, and fly back when the globe is touched.

import type { Call } from '../../../calls.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { launched, rests } from './flights.ts';
import { type Kind, named } from './items.ts';

/** When each pair leaves the globe, and when the last of it is back. */
const pairs = [
  { from: 1, to: 53 },
  { from: 8, to: 46 },
  { from: 14, to: 40 },
  { from: 20, to: 36 },
];
const [rest, going, gone] = [27, 28, 54];

function offers(popUp: string, kind: Kind, came: Call, over: Call, home: string) {
  const things = named(kind);
  clip(popUp, {
    labels: { [`stop${kind}1`]: rest, [`${kind.toLowerCase()}Going`]: going, [home]: going + 1 },
    layers: things.map(({ name, flight, index }) => ({
      name,
      show: flight,
      ...launched(rests[index % 2 ? 'right' : 'left'][Math.floor(index / 2)]!),
      ...pairs[Math.floor(index / 2)],
    })),
    scripts: {
      0: stopHere,
      [rest]: ends((game) => game[came]()),
      [going]: (me) => {
        for (const { name } of things) {
          const flight = me.part(name);
          flight.stopAt(name);
          flight.play();
        }
      },
      [gone]: ends((game) => game[over]()),
    },
  });
}

offers('fdffdfdcopy', 'Dress', 'DressCame', 'dressGone', 'jg1');
offers('mc_stockingappearing_Step4', 'Stocking', 'StockingCame', 'stockingGone', 'dsfsg456');
offers('mc_shoes_appearing_step4', 'Shoe', 'ShoeCame', 'shoeGone', 'jg1456');
