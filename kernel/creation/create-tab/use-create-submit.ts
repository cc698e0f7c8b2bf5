import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { type CreateJobSeed, seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { createJobs } from '@/kernel/creation/jobs/job-list';
import { openForgingRun } from '@/kernel/creation/jobs/open-forging-run';
import { startedWords } from '@/kernel/creation/jobs/order-words';
import { hasPublishIntent } from '@/kernel/creation/publish/publish-intents';
import { cutAtWord } from '@/kernel/i18n/cut-text';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { tellPublishing } from './tell-publishing';
import type { StartedWorks } from './use-create-run';

interface CreateSubmitOptions {
  /** The composer is what the tab shows. */
  isOpen: boolean;
  onOpen: (job: CreateJobSeed) => void;
}

/** The wish may be pages long. */
const LONGEST_TITLE = 80;

/** What becomes of accepted jobs. The first is shown to whoever still stands before the composer. */
export function useCreateSubmit({ isOpen, onOpen }: CreateSubmitOptions) {
  const isShown = useIsFocused() && isOpen;
  const latest = useRef({ isShown, onOpen });
  useEffect(() => {
    latest.current = { isShown, onOpen };
  });

  return ({ jobs, wish }: StartedWorks): void => {
    const [job] = jobs;
    if (!job) return;
    const promised = jobs.map(({ id }) => id).filter((id) => hasPublishIntent(id));
    if (promised.length > 0) tellPublishing(promised);
    const isApp = job.kind === 'code' || Boolean(job.appId);
    const { appQueued } = textsNow(CREATION_TEXTS).submit;
    const usual = isApp ? appQueued : textsNow(CREATION_TEXTS).create.toastReady;
    // An app may fail before its screen is left.
    const isSo = () => createJobs.get().find(job.id)?.status !== 'failed';
    showToast(startedWords(job, usual), { type: 'success', isSo });

    const title = cutAtWord(cleanAppNomenclature(wish), LONGEST_TITLE);
    // While others were still being ordered it may have been deleted or cancelled.
    const { find, isGone } = createJobs.get();
    const isEnded = isGone(job.id) || find(job.id)?.status === 'cancelled';
    if (latest.current.isShown && !isEnded) {
      if (isApp) openForgingRun(job, title, '/create');
      else latest.current.onOpen(seedFromAcceptedJob(job, title));
    }
  };
}
