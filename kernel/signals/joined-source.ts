import type { Source } from './cell';

/** One value made of two. It is the same one until either of them changes. */
export function joinSources<A, B, T>(
  one: Source<A>,
  other: Source<B>,
  join: (a: A, b: B) => T,
): Source<T> {
  let known: { a: A; b: B; value: T } | null = null;

  function get(): T {
    const a = one.get();
    const b = other.get();
    if (!known || !Object.is(known.a, a) || !Object.is(known.b, b)) {
      known = { a, b, value: join(a, b) };
    }
    return known.value;
  }

  return {
    get,
    subscribe(listener) {
      const tell = () => listener(get());
      const ends = [one.subscribe(tell), other.subscribe(tell)];
      return () => {
        for (const end of ends) end();
      };
    },
  };
}
