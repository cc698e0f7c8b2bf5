import type { CapabilityContext } from './capability-types';

/** Holds one thing per run of an app, which the end of the run gives back. */
export function createRunKeeper<T>(giveBack: (kept: T) => unknown) {
  const kept = new Map<string | undefined, T>();

  return {
    get: ({ appId }: CapabilityContext): T | undefined => kept.get(appId),
    set({ appId, registerCleanup }: CapabilityContext, value: T): void {
      const first = !kept.has(appId);
      kept.set(appId, value);
      if (!first) return;
      registerCleanup(() => {
        const last = kept.get(appId) as T;
        kept.delete(appId);
        return giveBack(last);
      });
    },
  };
}
