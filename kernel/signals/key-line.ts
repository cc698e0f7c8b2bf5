type KeyLine = <T>(key: string, task: () => Promise<T> | T) => Promise<T>;

/** Queues work per key, so that the tasks of one key never overlap. Each caller makes lines of its own. */
export function createKeyLine(): KeyLine {
  const tails = new Map<string, Promise<unknown>>();

  return (key, task) => {
    const outcome = (tails.get(key) ?? Promise.resolve()).then(task);
    const tail = outcome.then(
      () => undefined,
      () => undefined,
    );
    tails.set(key, tail);
    void tail.then(() => {
      if (tails.get(key) === tail) tails.delete(key);
    });
    return outcome;
  };
}

/** The shared lines for a whole read, change and write back of one stored value. */
export const runOnKvLine: KeyLine = createKeyLine();
