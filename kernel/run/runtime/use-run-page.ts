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
import { useAppChannel, useSession } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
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
    // The stored copy was fetched without a session. If the user can be signed in, the hosted page is better than the
    // copy.
    devBypass: target.isFresh || plan.form !== undefined,
    isReload,
    notifyReady,
  });

  // The name is only updated until the page is ready: a new name would load the page again while the user works in it.
  const [pageTitle, setPageTitle] = useState(title);
  if (!isReady && pageTitle !== title) setPageTitle(title);

  // The host doesn't have what the user entered offline. So the offline version stays until the user reloads the app.
  const staysOffline =
    kept.hasEntries && !evolvedHtml && (!isReload || isStandIn) && hasOwnBuiltinPage(appId);
  const reached = staysOffline ? 'page' : fall;
  const chosen = chooseRunPage({ target, plan, fall: reached, evolvedHtml, cachedHtml, startedAt });
  const isOfflineVersion = reached === 'page';
  // A guest gets no name here: the page has its own word for a guest, in its language.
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
      // The user may have entered something before the host's page turned out to be an error. That belongs to the
      // offline version now.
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
    /** False until the stored pages have been read, since it isn't known before which page to show. */
    isRead,
    /** The page to show. Null if there is none. */
    source: chosen?.source ?? (builtIn && { html: builtIn, baseUrl: devicePageBase(appId) }),
    /** The page comes from a host, even if it is a stored copy. */
    isHosted,
    /** The page was made by Orvanta itself, and contains nothing from anybody else. */
    isOwn: isRead && (chosen === null || (chosen.origin === 'evolved' && kept.isEvolvedOwn)),
    /**
     * The built-in offline version is shown, because the host can't be reached, or could not be when the user last
     * entered something.
     */
    isOfflineVersion,
    isKept: !!(evolvedHtml ?? cachedHtml),
    isStandIn: isStandIn || isOfflineVersion,
    /**
     * The name of the page's storage. For a hosted page it contains the account, because the page itself may not keep
     * accounts apart.
     */
    storageName: isHosted || (chosen && target.url) ? `${appId}:${bucket}` : appId,
    fallBack,
    noteEntry,
    noteShown,
  };
}
