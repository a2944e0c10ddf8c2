// The kit runs much that others wrote: frame scripts, listeners, timers. A test should stop at their first mistake, but
// no child should be left before a frozen picture because of one. So the page asks for a report, and all else plays on:
//
//   reportMistakes((mistake) => console.error(mistake));

let report = (mistake: unknown): void => {
  throw mistake;
};

export function reportMistakes(to: (mistake: unknown) => void) {
  report = to;
}

export function safely(run: () => void) {
  try {
    run();
  } catch (mistake) {
    report(mistake);
  }
}
