// Hands every finger, and the mouse, on to the stage, and keeps the browser's own gestures away from a playing child.
import type { Clock } from '../kit/clock.ts';
import type { Stage } from '../kit/stage.ts';

/** Off the stage: whoever lifts a finger there has tapped nothing. */
const nowhere = [-1000, -1000] as const;

export function connectFingers(stage: Stage, clock: Clock) {
  const { canvas } = stage;
  const fingerOf = ({ pointerType, pointerId }: PointerEvent) => (pointerType === 'mouse' ? 0 : pointerId);
  const pointOf = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    return [((clientX - left) * stage.width) / width, ((clientY - top) * stage.height) / height] as const;
  };
  let mouse: readonly [x: number, y: number] | null = null;

  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    // What slides off the canvas still belongs to it.
    canvas.setPointerCapture(event.pointerId);
    stage.press(fingerOf(event), ...pointOf(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    const point = pointOf(event);
    if (event.pointerType === 'mouse') mouse = point;
    stage.move(fingerOf(event), ...point);
  });
  canvas.addEventListener('pointerleave', (event) => {
    if (event.pointerType === 'mouse') mouse = nowhere;
  });
  for (const end of ['pointerup', 'pointercancel'] as const) {
    canvas.addEventListener(end, (event) => {
      const finger = fingerOf(event);
      if (stage.fingers.has(finger)) stage.release(finger, ...(end === 'pointerup' ? pointOf(event) : nowhere));
    });
  }
  // Looking up what lies under the mouse takes time, and a mouse moves far more often than the picture.
  clock.ticking(() => {
    if (mouse) canvas.className = stage.hover(...mouse) ? 'handy' : '';
    mouse = null;
  });
}

/** Nothing scrolls, zooms or opens a menu under a hand that rests on the screen. */
export function quietGestures(document: Document, untouched: readonly HTMLElement[]) {
  const cancel = (event: Event) => event.preventDefault();
  document.addEventListener('contextmenu', cancel);
  document.addEventListener('touchmove', cancel, { passive: false });
  for (const element of untouched) element.addEventListener('touchstart', cancel, { passive: false });
}
