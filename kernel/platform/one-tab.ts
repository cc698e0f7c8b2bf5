/** Runs the task while no other tab of the app runs one of that name. The app on a phone is one tab for life. */
export function inOneTab<T>(_name: string, task: () => Promise<T>): Promise<T> {
  return task();
}
