import { useEffect, useEffectEvent, useState } from 'react';
import { subscribeAppReload } from '@/kernel/apps/active-run-context';
import {
  clearMicroAppCache,
  fetchAndCacheMicroAppHtml,
  getMicroAppCachedHtml,
  getMicroAppMemoryCachedHtml,
} from '@/kernel/apps/page/page-cache';
import {
  getEvolvedAppHtml,
  getEvolvedAppRecord,
} from '@/kernel/builtin-apps/evolution/evolved-app-store';
import { hasStandInEntries } from './stand-in-entries';

interface RuntimeCacheOptions {
  targetAppId: string;
  /** The address that the page would be loaded from; empty where there is none. */
  targetUri: string;
  /** The address asks for the page as it is now. */
  devBypass: boolean;
  /** The user wants the page as it is now, or else the copy. */
  isReload: boolean;
  /** Called when a stored copy is at hand, so that the page shows at once. */
  notifyReady: () => void;
}

interface KeptPages {
  /**
   * False until the stored pages have been read. Show nothing before, or the page would change while the user works in
   * it.
   */
  isRead: boolean;
  /** The page as its owner has had it improved. It comes before all others. */
  evolvedHtml: string | null;
  /** The improved page is based on one that Orvanta itself has made. */
  isEvolvedOwn: boolean;
  /** The account has entered something in the app's offline version. */
  hasEntries: boolean;
  /** The hosted page as it was when the app last ran. */
  cachedHtml: string | null;
  /** The copy is shown because the newest version could not be fetched. */
  isStandIn: boolean;
}

/** The pages of an app that the device keeps. The hosted one is fetched again at each run, for the next. */
export function useRuntimeCache(options: RuntimeCacheOptions) {
  const { targetAppId, targetUri, devBypass, isReload } = options;
  const [pages, setPages] = useState<KeptPages>(() => ({
    isRead: targetAppId === '',
    evolvedHtml: null,
    isEvolvedOwn: false,
    hasEntries: false,
    cachedHtml: getMicroAppMemoryCachedHtml(targetAppId, devBypass, targetUri),
    isStandIn: false,
  }));
  const notifyReady = useEffectEvent(options.notifyReady);

  useEffect(() => {
    if (!targetAppId) return;
    let wanted = true;
    // It takes the place of the copy only once it is there: without a network the copy is all there is.
    const fetching = targetUri ? fetchAndCacheMicroAppHtml(targetAppId, targetUri) : null;

    async function read() {
      const [evolvedHtml, record, copy, hasEntries] = await Promise.all([
        getEvolvedAppHtml(targetAppId),
        getEvolvedAppRecord(targetAppId),
        getMicroAppCachedHtml(targetAppId, devBypass, targetUri),
        hasStandInEntries(targetAppId),
      ]);
      const isAwaited = isReload && !devBypass && !evolvedHtml;
      const fresh = isAwaited ? await fetching : null;
      if (!wanted) return;
      const cachedHtml = fresh ?? copy?.html ?? null;
      const isStandIn = isAwaited && !fresh && cachedHtml !== null;
      setPages({
        isRead: true,
        evolvedHtml,
        isEvolvedOwn: record?.isBuiltIn === true,
        hasEntries,
        cachedHtml,
        isStandIn,
      });
      if (cachedHtml) notifyReady();
    }

    void read();
    const unsubscribe = subscribeAppReload((appId) => {
      if (appId === targetAppId) void read();
    });
    return () => {
      wanted = false;
      unsubscribe();
    };
  }, [targetAppId, targetUri, devBypass, isReload]);

  /** The copy has turned out to be no page. */
  function dropCopy() {
    clearMicroAppCache(targetAppId);
    setPages({ ...pages, cachedHtml: null, isStandIn: false });
  }

  return { ...pages, dropCopy };
}
