import { useEffect, useEffectEvent, useState } from 'react';
import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import { lookAgainAndAgain } from '@/kernel/creation/job-sheet/poll-steps';
import { createJobs, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { cachedWorks, readTodayCreationWorks } from '@/kernel/creation/works/today-works';
import { useSession } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useValue } from '@/kernel/signals/use-value';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { withoutLostTries } from './lost-tries';
import { redeemPublishPromises } from './redeem-rows';
import type { HistoryWork } from './rows';

export interface CreateHistoryRead {
  /** Null until they are known. */
  works: readonly HistoryWork[] | null;
  /** They could not be read, and none were at hand. */
  unread: boolean;
  reload: (force?: boolean) => Promise<void>;
}

/** What the account has had made, read again for as long as something is being made. */
export function useCreateHistoryRead(account: string): CreateHistoryRead {
  const locale = useLocale();
  const signedIn = useSession().kind === 'signed-in';
  const jobs = useValue(createJobs);
  const remembered = useValue(cachedWorks).works;
  const [answer, setAnswer] = useState<{ account: string; unread: boolean } | null>(null);
  const run = useLatestRun();

  const listed = jobs?.rows.length ? withoutLostTries(jobs.rows) : remembered;
  const isAnswered = answer?.account === account;
  const unread = signedIn && listed.length === 0 && jobs === null && isAnswered && answer.unread;
  const isKnown = listed.length > 0 || jobs !== null || isAnswered;

  function reload(force = false): Promise<void> {
    return run(
      async () => {
        const read = await readCreateJobs({ force });
        return read.rows.length > 0 ? read : readTodayCreationWorks(locale);
      },
      (read) => setAnswer({ account, unread: read.unread }),
    );
  }

  const look = useEffectEvent((force: boolean) => void reload(force));
  // biome-ignore lint/correctness/useExhaustiveDependencies: for another account all is read anew.
  useEffect(() => {
    if (signedIn) look(false);
  }, [signedIn, account]);

  const isMoving = signedIn && listed.some(isJobInFlight);
  useEffect(() => {
    if (isMoving) return lookAgainAndAgain(() => look(false));
  }, [isMoving]);

  const works = signedIn ? listed : NONE;
  useEffect(() => void redeemPublishPromises(works, locale), [works, locale]);

  return { works: (isKnown && !unread) || !signedIn ? works : null, unread, reload };
}

const NONE: readonly never[] = [];
