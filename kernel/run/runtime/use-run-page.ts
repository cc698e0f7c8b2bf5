import { useState } from 'react';
import {
  chooseRunPage,
  devicePageBase,
  type RunFall,
  type RunPagePlan,
  type RunTarget,
} from '@/kernel/apps/page/page-source';
import { runtimeSessionUser } from '@/kernel/apps/page/session-user';
import { getBuiltinLumekitHtml, hasOwnBuiltinPage } from '@/kernel/builtin-apps/page-dispatcher';
import { useAppChannel, useLocale, useSession } from '@/kernel/hooks';
import { isSignedInSession } from '@/kernel/session/session-record';
import { bucketOfUser } from '@/kernel/workspace/bucket';
import { leaveStandIn, noteStandInEntry } from './stand-in-entries';
import { useRuntimeCache } from './use-runtime-cache';

interface RunPageOptions {
  plan: RunPagePlan;
  target: RunTarget;
  title: string;
  isReload: boolean;
  /** The page is in the user's hands. */
  isReady: boolean;
  notifyReady: () => void;
}

/** Which page a run shows, and what it shows when that one fails. */
export function useRunPage(options: RunPageOptions) {
  const { plan, target, title, isReload, isReady, notifyReady } = options;
  const { appId } = target;
  const locale = useLocale();
  const isDev = useAppChannel() === 'dev';
  const session = useSession();
  const [startedAt] = useState(Date.now);
  const [fall, setFall] = useState<RunFall>('none');
  const { isRead, evolvedHtml, cachedHtml, isStandIn, dropCopy, ...kept } = useRuntimeCache({
    targetAppId: appId,
    targetUri: target.url,
    // The copy was fetched as nobody, and would hide the page that knows its user.
    devBypass: target.isFresh || plan.form !== undefined,
    isReload,
    notifyReady,
  });

  // A name that comes later must not take the page away from under the user's hands.
  const [pageTitle, setPageTitle] = useState(title);
  if (!isReady && pageTitle !== title) setPageTitle(title);

  // The host knows nothing of what was entered there: it is left only when the user asks for the app anew.
  const staysOffline =
    kept.hasEntries && !evolvedHtml && (!isReload || isStandIn) && hasOwnBuiltinPage(appId);
  const reached = staysOffline ? 'page' : fall;
  const chosen = chooseRunPage({ target, plan, fall: reached, evolvedHtml, cachedHtml, startedAt });
  const isOfflineVersion = reached === 'page';
  // A guest's name is for the page to say, in its language.
  const user = session.kind === 'guest' ? { signedIn: false } : runtimeSessionUser(session);
  const builtIn =
    !chosen && appId
      ? getBuiltinLumekitHtml(appId, user, { title: pageTitle, isDev, locale })
      : null;

  const isHosted = chosen !== null && chosen.origin !== 'evolved';
  const bucket = bucketOfUser(isSignedInSession(session) ? session.userId : null);

  /**
   * Goes on to the next best page, but never to one made up from the app's name: that would pass for the app. False
   * when there is none. One failure may be told twice, by the web view and by the page: both take one step.
   */
  function fallBack(): boolean {
    if (chosen?.origin === 'copy') dropCopy();
    else if (chosen?.origin === 'session') setFall('session');
    else if (chosen && hasOwnBuiltinPage(appId)) {
      setFall('page');
      // The host's error page may have passed for the app at first.
      if (kept.hasEntries) noteStandInEntry(appId);
    } else return false;
    return true;
  }

  function noteEntry() {
    if (isOfflineVersion) noteStandInEntry(appId);
  }

  function noteShown() {
    if (isReload && kept.hasEntries && !isOfflineVersion) leaveStandIn(appId);
  }

  return {
    /** Before that it is not known what to show. */
    isRead,
    /** Null where there is nothing that may be shown. */
    source: chosen?.source ?? (builtIn && { html: builtIn, baseUrl: devicePageBase(appId) }),
    /** It comes from a host, now or at an earlier run. */
    isHosted,
    /** The app around it has made it, and nobody else has had a hand in it. */
    isOwn: chosen === null || (chosen.origin === 'evolved' && kept.isEvolvedOwn),
    /** The app's host could not be reached, or not when the user last entered something. */
    isOfflineVersion,
    isKept: !!(evolvedHtml ?? cachedHtml),
    isStandIn: isStandIn || isOfflineVersion,
    /** A hosted page may not tell accounts apart. The app's own pages do so themselves. */
    storageName: isHosted || (chosen && target.url) ? `${appId}:${bucket}` : appId,
    fallBack,
    noteEntry,
    noteShown,
  };
}
