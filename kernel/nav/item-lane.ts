import type { RouteParam } from './route-param';

/** Reads a valid value out of a query parameter. */
export type ReadParam<T extends string> = (value: RouteParam) => T | null;

/** Keeps an item that opens and closes on a screen in step with a parameter of the screen's address. */
export interface ItemLane<T extends string> {
  /** The item that the address named when the screen opened. */
  parked: T | null;
  /** The screen is still opening that item; until then its address stays as it is. */
  landing: boolean;
  landed: () => void;
  mark: (value: string) => void;
  clear: () => void;
}

interface ItemLaneStart<T extends string> {
  read: ReadParam<T>;
  parked: T | null;
  landing: boolean;
  onLanded: () => void;
  /** Puts a value into the address of the lane's own screen; null removes it. */
  write: (value: T | null) => void;
}

export function createItemLane<T extends string>(start: ItemLaneStart<T>) {
  const { read, parked, onLanded } = start;
  let { landing } = start;
  let clearAfterLanding = false;
  let focused = false;
  /** What the address showed last, and what it ought to show. */
  let shown = parked;
  let wanted = parked;
  /** Own writes still on their way through the router, the oldest first; null is a removal. */
  let own: (T | null)[] = [];

  function write(value: T | null): void {
    if (own.at(-1) !== value) own.push(value);
    start.write(value);
  }

  /**
   * Corrects the address, but only while the screen is in front: before that it would be in vain, since a step back in
   * a browser brings back the address that the screen was left with.
   */
  function agree(): void {
    if (focused && !landing && shown !== wanted) write(wanted);
  }

  function clear(): void {
    if (landing) {
      clearAfterLanding = true;
      return;
    }
    wanted = null;
    agree();
  }

  return {
    parked,
    clear,

    landed(): void {
      if (!landing) return;
      landing = false;
      onLanded();
      if (clearAfterLanding) clear();
      else agree();
    },

    mark(value: string): void {
      const valid = read(value);
      if (valid === null) return;
      clearAfterLanding = false;
      wanted = valid;
      if (focused) write(valid);
    },

    /** The screen is gone or out of sight. */
    rest(): void {
      focused = false;
    },

    /** After each change of the address or the focus; a change from outside is reported. */
    follow(value: T | null, isFocused: boolean, report: (value: T | null) => void): void {
      focused = isFocused;
      if (value !== shown) {
        shown = value;
        const arrived = own.indexOf(value);
        own = arrived < 0 ? [] : own.slice(arrived + 1);
        if (arrived < 0) {
          clearAfterLanding = false;
          wanted = value;
          report(value);
        }
      }
      agree();
    },
  };
}
