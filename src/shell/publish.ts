/** Makes everything that an object has readable, changeable and callable on the page under the same names. */
export function publish(named: object, window: object) {
  for (const name of Object.keys(named) as (keyof typeof named)[]) {
    Object.defineProperty(window, name, {
      configurable: true,
      get: () => named[name],
      set: (value: never) => {
        named[name] = value;
      },
    });
  }
}
