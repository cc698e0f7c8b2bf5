/**
 * What the phone's JavaScript engine has of ES2023's arrays. TypeScript's own `ES2023.Array` declares `toSorted` as
 * well, which ends the app on a phone: sort a copy, `[...rows].sort(…)`.
 */
interface Array<T> {
  findLast<S extends T>(fits: (value: T, index: number, rows: T[]) => value is S): S | undefined;
  findLast(fits: (value: T, index: number, rows: T[]) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number, rows: T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

interface ReadonlyArray<T> {
  findLast<S extends T>(
    fits: (value: T, index: number, rows: readonly T[]) => value is S,
  ): S | undefined;
  findLast(fits: (value: T, index: number, rows: readonly T[]) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number, rows: readonly T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}
