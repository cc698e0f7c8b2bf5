/** Keeps a lasting choice of a screen in step with a parameter of the screen's address. */
export interface AddressLane<T extends string> {
  /** The choice that the address named when the screen opened. */
  parked: T | null;
  mark: (value: T) => void;
}

export function createAddressLane<T extends string>(
  parked: T | null,
  /** Puts a value into the address of the lane's own screen. */
  write: (value: T) => void,
) {
  let focused = false;
  let shown = parked;
  let wanted = parked;
  let rewritten: T | null = null;

  return {
    parked,

    /** The choice comes back through the address, as one from a link would. */
    mark(value: T): void {
      wanted = value;
      if (focused) write(value);
    },

    /** The screen is gone or out of sight. */
    rest(): void {
      focused = false;
    },

    /** After each change of the address or the focus. An address without the choice gets it back. */
    follow(value: T | null, isFocused: boolean, report: (value: T) => void): void {
      focused = isFocused;
      if (value !== shown) {
        shown = value;
        if (value !== null) {
          const own = value === rewritten;
          rewritten = null;
          if (!own) {
            wanted = value;
            report(value);
          }
        }
      }
      // Written only while the screen is in front: before that it would be in vain, since a step back in a browser
      // brings back the address that the screen was left with.
      if (focused && wanted !== null && shown !== wanted) {
        rewritten = wanted;
        write(wanted);
      }
    },
  };
}
