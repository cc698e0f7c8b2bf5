/** What one tab has stored reaches the others a little later than the lock does. */
const ARRIVAL_MS = 50;

export async function inOneTab<T>(name: string, task: () => Promise<T>): Promise<T> {
  // Missing where a page has come without encryption.
  if (!navigator.locks) return task();
  return navigator.locks.request(`orvanta.${name}`, async () => {
    await new Promise((resolve) => setTimeout(resolve, ARRIVAL_MS));
    return task();
  });
}
