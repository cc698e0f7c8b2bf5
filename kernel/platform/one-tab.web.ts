export function inOneTab<T>(name: string, task: () => Promise<T>): Promise<T> {
  // Missing where a page has come without encryption.
  return navigator.locks ? navigator.locks.request(`orvanta.${name}`, task) : task();
}
