// Runs in the browser for `npm run bench`: the stage against bare drawing calls of the same pictures.
import { type Canvas, newCanvas, type Pen } from '../src/kit/canvas.ts';
import type { Plan, World } from '../src/kit/plan.ts';
import { Stage } from '../src/kit/stage.ts';
import { Symbols } from '../src/kit/symbols.ts';

const canvas = document.getElementById('canvas') as Canvas;
const pen = canvas.getContext('2d')!;

const pictures = Array.from({ length: 20 }, (_, index) => {
  const picture = newCanvas(60 + index * 4, 90);
  const paint = picture.getContext('2d')!;
  paint.fillStyle = `hsl(${index * 18} 70% 60%)`;
  // The end angle of 7 lies beyond a full turn of about 6.28, so the ellipse closes.
  paint.ellipse(picture.width / 2, 45, picture.width / 2, 45, 0, 0, 7);
  paint.fill();
  return picture;
});

/**
 * Index 11 in 10 columns lands in column 1 of row 1, at x 134 and y 146; 60 places fill six rows,
 * down to y 450 of 480.
 */
const across = (index: number, columns: number) => ({
  x: 60 + (index % columns) * 74,
  y: 70 + Math.floor(index / columns) * 76,
});
/**
 * One full turn in 48 frames is 7.5 degrees a frame, the same step that `bare` adds by hand.
 */
const turning = (index: number) => ({ 0: { turn: index * 18 }, 48: { turn: index * 18 + 360 } });

/**
 * The crowd shows 60 figures of 20 pictures, 1,200 in all, as many as `bare` draws; the swarm
 * stacks its 2,000 clips on only 60 places.
 */
const plans = new Map<string, Plan>([
  [
    'figure',
    {
      frames: 48,
      layers: pictures.map((_, index) => ({
        show: `${index}`,
        x: index * 2,
        scale: 0.5,
        pivotX: 30,
        keys: turning(index),
      })),
    },
  ],
  ['crowd', { layers: Array.from({ length: 60 }, (_, index) => ({ show: 'figure', ...across(index, 10) })) }],
  ['limb', { frames: 48, layers: [{ show: '3', scale: 0.5, pivotX: 30, keys: turning(1) }] }],
  ['swarm', { layers: Array.from({ length: 2000 }, (_, index) => ({ show: 'limb', ...across(index % 60, 10) })) }],
]);
const symbols = new Symbols(plans, (id) => pictures[Number(id)], {} as World);

/** Milliseconds a frame, the drawing done and not only asked for; the best of several rounds, so that noise stays out. */
function measure(frame: () => void, rounds = 12, frames = 12): number {
  let best = Infinity;
  for (let round = 0; round < rounds; round++) {
    const start = performance.now();
    for (let count = 0; count < frames; count++) {
      frame();
      // Reading a pixel back makes the canvas finish the calls it may have queued, so their cost
      // falls within the measured time.
      pen.getImageData(0, 0, 1, 1);
    }
    best = Math.min(best, (performance.now() - start) / frames);
  }
  return best;
}

function show(symbol: string) {
  const stage = new Stage(canvas, 800, 480);
  stage.scale = 2;
  stage.add(symbols.build(symbol));
  return () => {
    stage.step();
    stage.render();
  };
}

/**
 * Draws by hand what the crowd shows, so a change to the plans or to the stage's scale must be
 * repeated here.
 */
function bare() {
  let time = 0;
  return () => {
    time++;
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, canvas.width, canvas.height);
    for (let figure = 0; figure < 60; figure++) {
      const { x, y } = across(figure, 10);
      for (let index = 19; index >= 0; index--) {
        const turn = ((index * 18 + time * 7.5) * Math.PI) / 180;
        const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
        // The layers' scale of 0.5 and the stage's of 2 cancel out, so the matrix only turns; the
        // pivot of 30 becomes 15 before the positions are doubled.
        pen.setTransform(cos, sin, -sin, cos, (x + index * 2 - 15 * cos) * 2, (y - 15 * sin) * 2);
        pen.drawImage(pictures[index]!, 0, 0);
      }
    }
  };
}

/** A pen that draws nothing: what is left is the kit's own work. */
function idle() {
  const stage = new Stage(canvas, 800, 480);
  stage.add(symbols.build('swarm'));
  // Hides the outer `pen` and has only these four methods: calling any other would throw.
  const pen = { setTransform() {}, drawImage() {}, save() {}, restore() {} } as unknown as Pen;
  return () => {
    stage.step();
    stage.renderOn(pen, 2);
  };
}

Object.assign(globalThis, {
  bench: () => {
    // Taken in turns, so that a machine that grows warm or busy slows both alike.
    const ours: number[] = [];
    const calls: number[] = [];
    // Both are made once and go on turning from one measurement to the next.
    const [stage, plain] = [show('crowd'), bare()];
    for (let turn = 0; turn < 5; turn++) {
      ours.push(measure(stage, 2));
      calls.push(measure(plain, 2));
    }
    return {
      stage: Math.min(...ours),
      bare: Math.min(...calls),
      clips: measure(show('swarm'), 4),
      idle: measure(idle(), 8),
    };
  },
});
