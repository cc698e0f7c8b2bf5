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
  const { isRead, evolvedHtml, cachedHtml, isStandIn, dropCopy } = useRuntimeCache({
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

  const chosen = chooseRunPage({ target, plan, fall, evolvedHtml, cachedHtml, startedAt });
  // A guest's name is for the page to say, in its language.
  const user = session.kind === 'guest' ? { signedIn: false } : runtimeSessionUser(session);
  const builtIn =
    !chosen && appId
      ? getBuiltinLumekitHtml(appId, user, { title: pageTitle, isDev, locale })
      : null;

  const bucket = bucketOfUser(isSignedInSession(session) ? session.userId : null);

  /**
   * Goes on to the next best page, but never to one made up from the app's name: that would pass for the app. False
   * when there is none. One failure may be told twice, by the web view and by the page: both take one step.
   */
  function fallBack(): boolean {
    if (chosen?.origin === 'copy') dropCopy();
    else if (chosen?.origin === 'session') setFall('session');
    else if (chosen && hasOwnBuiltinPage(appId)) setFall('page');
    else return false;
    return true;
  }

  return {
    /** Before that it is not known what to show. */
    isRead,
    /** Null where there is nothing that may be shown. */
    source: chosen?.source ?? (builtIn && { html: builtIn, baseUrl: devicePageBase(appId) }),
    /** It comes from a host, now or at an earlier run. */
    isHosted: chosen !== null && chosen.origin !== 'evolved',
    isKept: !!(evolvedHtml ?? cachedHtml),
    isStandIn,
    /** A hosted page may not tell accounts apart. The app's own pages do so themselves. */
    storageName: chosen && target.url ? `${appId}:${bucket}` : appId,
    fallBack,
  };
}
