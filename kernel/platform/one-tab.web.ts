/** What one tab has stored reaches the others later than the lock does: they read it 40 ms after they hear of it. */
const ARRIVAL_MS = 150;

export async function inOneTab<T>(name: string, task: () => Promise<T>): Promise<T> {
  // Browsers have no locks on a page that came without encryption.
  if (!navigator.locks) return task();
  return navigator.locks.request(`orvanta.${name}`, async () => {
    await new Promise((resolve) => setTimeout(resolve, ARRIVAL_MS));
    return task();
  });
}
