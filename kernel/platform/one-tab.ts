/** Runs the task while no other tab of the app runs one of that name. The app on a phone is one tab for life. */
export function inOneTab<T>(_name: string, task: () => Promise<T>): Promise<T> {
  return task();
}

/**
 * The same, but the task itself sees to it that the tabs read what another one has stored. It is told whether there are
 * turns: where there are none, it runs at once.
 */
export function inTurn<T>(_name: string, task: (hasTurn: boolean) => Promise<T>): Promise<T> {
  return task(false);
}
