// Safari 15.4 and Chrome 97 are the oldest browsers that open the game. Of what is younger than es2022 they have only this.

interface ReadonlyArray<T> {
  findLast(fits: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number) => unknown): number;
}

interface Array<T> {
  findLast(fits: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number) => unknown): number;
}
