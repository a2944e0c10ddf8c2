// Prints the library, one JSON object a line:
//   {"symbol": "door", "frames": 2, "labels": {"open": 1}, "children": {"knob": "door_knob"}, "bounds": [0, 0, 80, 190]}
import type { World } from '../src/kit/plan.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { plans } from '../src/library/index.ts';
import { drawInNode, drawnPictures } from './canvas.ts';

drawInNode();
const symbols = new Symbols(plans, drawnPictures(), {} as World);
const lines = [...plans.keys()].map((symbol) => {
  const { frames, labels, layers, bounds } = symbols.planOf(symbol);
  const children = Object.fromEntries(
    layers.flatMap(({ layer }) => (layer.name ? [[layer.name, layer.show ?? '']] : [])),
  );
  return JSON.stringify({ symbol, frames, labels, children, ...(bounds && { bounds }) });
});
process.stdout.write(`${lines.join('\n')}\n`);
