import { useEffect, useEffectEvent, useState } from 'react';
import { getEvolvedAppHtml } from '@/kernel/builtin-apps/evolution/evolved-app-store';
import { subscribeAppReload } from '@/kernel/run/active-run-context';
import {
  clearMicroAppCache,
  fetchAndCacheMicroAppHtml,
  getMicroAppCachedHtml,
  getMicroAppMemoryCachedHtml,
} from '@/kernel/run/page-cache';

interface RuntimeCacheOptions {
  targetAppId: string;
  /** The address that the page would be loaded from; empty where there is none. */
  targetUri: string;
  /** The address asks for the page as it is now. */
  devBypass: boolean;
  /** A copy is at hand, so the page is there at once. */
  notifyReady: () => void;
}

interface KeptPages {
  /** Before that nothing may be shown, or the page would change under the user's hands. */
  isRead: boolean;
  /** The page as its owner has had it improved. It comes before all others. */
  evolvedHtml: string | null;
  /** The hosted page as it was when the app last ran. */
  cachedHtml: string | null;
}

/** The pages of an app that the device keeps. The hosted one is fetched again at each run, for the next. */
export function useRuntimeCache(options: RuntimeCacheOptions) {
  const { targetAppId, targetUri, devBypass } = options;
  const [pages, setPages] = useState<KeptPages>(() => ({
    isRead: targetAppId === '',
    evolvedHtml: null,
    cachedHtml: getMicroAppMemoryCachedHtml(targetAppId, devBypass, targetUri),
  }));
  const notifyReady = useEffectEvent(options.notifyReady);

  useEffect(() => {
    if (!targetAppId) return;
    let wanted = true;
    if (devBypass) clearMicroAppCache(targetAppId);
    void read();
    const unsubscribe = subscribeAppReload((appId) => {
      if (appId !== targetAppId) return;
      clearMicroAppCache(appId);
      void read();
    });
    return () => {
      wanted = false;
      unsubscribe();
    };

    async function read() {
      const [evolvedHtml, copy] = await Promise.all([
        getEvolvedAppHtml(targetAppId),
        getMicroAppCachedHtml(targetAppId, devBypass, targetUri),
      ]);
      if (!wanted) return;
      setPages({ isRead: true, evolvedHtml, cachedHtml: copy?.html ?? null });
      if (copy) notifyReady();
    }
  }, [targetAppId, targetUri, devBypass]);

  useEffect(() => {
    if (targetAppId && targetUri) void fetchAndCacheMicroAppHtml(targetAppId, targetUri);
  }, [targetAppId, targetUri]);

  /** The copy has turned out to be no page. */
  function dropCopy() {
    clearMicroAppCache(targetAppId);
    setPages({ ...pages, cachedHtml: null });
  }

  return { ...pages, dropCopy };
}
