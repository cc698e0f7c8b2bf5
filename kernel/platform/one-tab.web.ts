/** What one tab has stored reaches the others a little later than the lock does. */
const ARRIVAL_MS = 50;

export async function inOneTab<T>(name: string, task: () => Promise<T>): Promise<T> {
  // Browsers have no locks on a page that came without encryption.
  if (!navigator.locks) return task();
  return navigator.locks.request(`orvanta.${name}`, async () => {
    await new Promise((resolve) => setTimeout(resolve, ARRIVAL_MS));
    return task();
  });
}
