/** What one tab has stored reaches the others later than the lock does: they read it 40 ms after they hear of it. */
const ARRIVAL_MS = 150;

export function inOneTab<T>(name: string, task: () => Promise<T>): Promise<T> {
  return inTurn(name, async (hasTurn) => {
    if (hasTurn) await new Promise((resolve) => setTimeout(resolve, ARRIVAL_MS));
    return task();
  });
}

export async function inTurn<T>(name: string, task: (hasTurn: boolean) => Promise<T>): Promise<T> {
  let hasBegun = false;
  // Browsers have no locks on a page that came without encryption.
  if (navigator.locks) {
    try {
      return await navigator.locks.request(`orvanta.${name}`, () => {
        hasBegun = true;
        return task(true);
      });
    } catch (error) {
      if (hasBegun) throw error;
      // Where the browser keeps nothing for the page, it refuses it locks as well. Nor do tabs share anything there.
    }
  }
  return task(false);
}
