/** What one tab has stored reaches the others later than the lock does: they read it 40 ms after they hear of it. */
const ARRIVAL_MS = 150;

export async function inOneTab<T>(name: string, task: () => Promise<T>): Promise<T> {
  let hasBegun = false;
  // Browsers have no locks on a page that came without encryption.
  if (navigator.locks) {
    try {
      return await navigator.locks.request(`orvanta.${name}`, async () => {
        await new Promise((resolve) => setTimeout(resolve, ARRIVAL_MS));
        hasBegun = true;
        return task();
      });
    } catch (error) {
      if (hasBegun) throw error;
      // Where the browser keeps nothing for the page, it refuses it locks as well. Nor do tabs share anything there.
    }
  }
  return task();
}
