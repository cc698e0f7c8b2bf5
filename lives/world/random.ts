/**
 * Turns a seed into a repeatable stream of numbers from 0 to just under 1. All draws share one
 * state, so an added or reordered call changes what comes after it.
 */
export type Random = ReturnType<typeof createRandom>;

/** All chance in a life comes from its seed. */
export function createRandom(seed: number) {
  let state = (seed * 2654435761 + 97) >>> 0;
  function random(): number {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  return {
    below: (count: number) => Math.floor(random() * count),
    pick: <T>(from: readonly T[]) => from[Math.floor(random() * from.length)] as T,
    often: (share: number) => random() < share,
    number: random,
    /** So many draws, each as likely as its weight says. */
    draw<T>(
      count: number,
      table: readonly (readonly [weight: number, make: () => T | T[]])[],
    ): T[] {
      const total = table.reduce((sum, [weight]) => sum + weight, 0);
      const one = () => {
        let left = random() * total;
        for (const [weight, make] of table) {
          // With weights 1 and 3 and a random number of 0.5, left goes from 2 to 1 to -2, so the
          // second entry is made.
          left -= weight;
          if (left < 0) return make();
        }
        return [];
      };
      // Flattening lets one draw add several items, or none.
      return Array.from({ length: count }, one).flat() as T[];
    },
  };
}
