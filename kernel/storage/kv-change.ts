const WINDOW_MS = 40;

/** The changed keys, or null when any key may have changed. */
export type KvChange = ReadonlySet<string> | null;

interface Watch {
  owns(key: string): boolean;
  hear(change: KvChange): void;
  onNews?: () => void;
  keys: Set<string>;
  everything: boolean;
  timer: ReturnType<typeof setTimeout> | undefined;
}

const watches = new Set<Watch>();

/** Tells the watchers of those keys, null standing for every key. Writes announce nothing by themselves. */
export function announceKvChange(keys: readonly (string | null)[]): void {
  for (const key of keys) {
    for (const watch of [...watches]) {
      if (key === null) watch.everything = true;
      else if (watch.owns(key)) watch.keys.add(key);
      else continue;
      watch.onNews?.();
      watch.timer ??= setTimeout(() => deliver(watch), WINDOW_MS);
    }
  }
}

/**
 * Watches every key with that beginning, or exactly the listed ones. A burst is heard once, and in a hidden tab late:
 * `onNews` runs at each change, for whoever may write over it meanwhile.
 */
export function subscribeKvChange(
  owned: string | readonly string[],
  hear: (change: KvChange) => void,
  onNews?: () => void,
): () => void {
  const watch: Watch = {
    owns: typeof owned === 'string' ? (key) => key.startsWith(owned) : (key) => owned.includes(key),
    hear,
    onNews,
    keys: new Set(),
    everything: false,
    timer: undefined,
  };
  watches.add(watch);
  return () => {
    watches.delete(watch);
    clearTimeout(watch.timer);
  };
}

function deliver(watch: Watch): void {
  const change = watch.everything ? null : watch.keys;
  watch.keys = new Set();
  watch.everything = false;
  watch.timer = undefined;
  watch.hear(change);
}
