import { useEffect, useEffectEvent, useState } from 'react';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { loadAllTexts } from '@/kernel/i18n/language-files';
import { goFirst } from '@/kernel/signals/late-work';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createSingleFlight } from '@/kernel/signals/single-flight';

const NEXT_TRY_MS = 15_000;

/** Code that stays out of the start. */
export interface LateCode<T> {
  /** Null until it has come. */
  peek(): T | null;
  /** Fetches it at the first call. A failure is not kept: the next call fetches again. */
  load(): Promise<T>;
}

export function createLateCode<T>(fetch: () => Promise<T>): LateCode<T> {
  let here: T | null = null;
  const load = createSingleFlight(async () => {
    if (here) return here;
    // A browser has the texts of the first screen alone until then, and would show this one in English.
    const [code] = await Promise.all([fetch(), loadAllTexts(activeLocale())]);
    here = code;
    return code;
  });
  return { peek: () => here, load: () => load() };
}

interface LateState<T> {
  /** Null until the code has come. */
  value: T | null;
  /** How often its script couldn't be fetched. */
  misses: number;
  fetchAgain: () => Promise<void>;
}

/**
 * The code for a view, fetched whenever it becomes wanted; once missed, it is tried again by itself. Without Suspense:
 * React keeps a screen back for 300 ms after it has shown a placeholder.
 */
export function useLateCode<T>(code: LateCode<T>, wanted = true): LateState<T> {
  // Wrapped in an object: React would call a bare component, as if it were a function that gives the state.
  const [found, setFound] = useState(() => ({ value: code.peek() }));
  const [misses, setMisses] = useState(0);
  const [fault, setFault] = useState<{ error: unknown } | null>(null);

  async function fetchAgain(): Promise<void> {
    try {
      const fetching = code.load();
      goFirst(fetching);
      setFound({ value: await fetching });
    } catch (error) {
      if (isMissedScript(error)) setMisses((count) => count + 1);
      else setFault({ error });
    }
  }

  const { value } = found;
  const fetchIfNeeded = useEffectEvent(() => {
    if (!value) void fetchAgain();
  });
  useEffect(() => {
    if (wanted) fetchIfNeeded();
  }, [wanted]);
  useEffect(() => {
    if (misses === 0) return;
    const timer = setTimeout(() => fetchIfNeeded(), NEXT_TRY_MS);
    const unsubscribe = subscribeOnlineReturn(() => fetchIfNeeded());
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [misses]);

  // The code came but could not run. Fetching it again would not help, so the error goes to the error boundary.
  if (fault) throw fault.error;
  return { value, misses, fetchAgain };
}

/** By the name that the bundler gives this error in a browser. A phone has all its code at hand. */
function isMissedScript(error: unknown): boolean {
  return error instanceof Error && error.name === 'AsyncRequireError';
}
