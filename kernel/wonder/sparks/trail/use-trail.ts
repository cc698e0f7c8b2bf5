/** For views of the day’s trail. @public */

import { useEffect } from 'react';
import { useSession } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { userIdOf } from '@/kernel/session/session-record';
import { useValue } from '@/kernel/signals/use-value';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { useDayStamp } from '@/kernel/ui/time/day-signal';
import { bucketOfUser } from '@/kernel/workspace/bucket';
import { loadWonderTrail, shownTrail, trailKey } from './trail';
import type { Trail } from './trail-steps';

/** What the user has done today. */
export function useWonderTrail(): Trail {
  // The key is built from the account's bucket, the locale and the day, so the effect loads and
  // subscribes anew when one of them changes it.
  const key = trailKey(bucketOfUser(userIdOf(useSession())), useLocale(), useDayStamp());
  const shown = useValue(shownTrail);
  useEffect(() => {
    void loadWonderTrail();
    return subscribeKvChange([key], () => void loadWonderTrail());
  }, [key]);
  // The shared value may still hold the trail of another account or day until the load lands; then
  // the list is empty.
  return shown?.key === key ? shown.steps : [];
}
