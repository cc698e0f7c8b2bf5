/*
 * Answers from what the device already knows and asks `checkAppOwnership` for the rest, so a
 * locally known owner is never shown as loading. Each answer is kept with the account and app it
 * was asked for, and render ignores it once either changes.
 */
import { useEffect, useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import { checkAppOwnership, isAppOwnedLocally, ownedApps } from './app-ownership';

export interface AppOwnership {
  isOwner: boolean;
  loading: boolean;
}

/** Whether the signed-in user owns the app that is shown. */
export function useAppOwnership(appId: string | null | undefined): AppOwnership {
  const account = useSessionIdentityKey();
  const owned = useValue(ownedApps);
  const asked = appId ? `${account} ${appId}` : null;
  const [answered, setAnswered] = useState<{ asked: string; isOwner: boolean } | null>(null);

  useEffect(() => {
    if (!appId || !asked) return;
    // The cleanup clears this flag, so a check that ends after unmount or a change of app stores
    // nothing.
    let shown = true;
    void checkAppOwnership(appId).then((isOwner) => {
      if (shown) setAnswered({ asked, isOwner });
    });
    return () => {
      shown = false;
    };
  }, [appId, asked]);

  if (!appId || !asked) return { isOwner: false, loading: false };
  const known = owned !== null && isAppOwnedLocally(appId);
  const answer = answered?.asked === asked ? answered : null;
  return { isOwner: known || answer?.isOwner === true, loading: !known && answer === null };
}
