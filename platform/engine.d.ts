/** What the phone's engine has beyond the language version of tsconfig.json. A browser and Node.js have far more. */

interface Array<T> {
  findLast<Found extends T>(fits: (item: T, index: number, all: T[]) => item is Found): Found | undefined;
  findLast(fits: (item: T, index: number, all: T[]) => unknown): T | undefined;
  findLastIndex(fits: (item: T, index: number, all: T[]) => unknown): number;
}

interface ReadonlyArray<T> {
  findLast<Found extends T>(fits: (item: T, index: number, all: readonly T[]) => item is Found): Found | undefined;
  findLast(fits: (item: T, index: number, all: readonly T[]) => unknown): T | undefined;
  findLastIndex(fits: (item: T, index: number, all: readonly T[]) => unknown): number;
}
