import { useEffect, useState } from 'react';
import type { Publication } from '@/kernel/bff/publications/publication';
import { loadPublications, myPublications } from '@/kernel/creation/publish/publish-ledger';
import { publishWithUndo } from '@/kernel/creation/publish/publish-with-undo';
import { withdrawPublicationById } from '@/kernel/creation/publish/publish-work';
import { watchQueuedPublications } from '@/kernel/creation/publish/queued-watch';
import { withdrawWithUndo } from '@/kernel/creation/publish/withdraw-with-undo';
import { workToPublishAgain } from '@/kernel/creation/publish/work-to-publish-again';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** What the user has published, and what can be done with it: one thing at a time. */
export function usePublishShelf() {
  const { value, reading, failure } = useValue(myPublications);
  const [heldId, setHeldId] = useState<string | null>(null);

  // Known publications are shown at once and read again, since they may be old. If there are none yet, subscribing
  // reads them.
  useEffect(() => {
    if (myPublications.get().value !== null) void loadPublications();
  }, []);
  const isWaiting = value?.some(({ status }) => status === 'pending') ?? false;
  useEffect(() => (isWaiting ? watchQueuedPublications() : undefined), [isWaiting]);

  async function hold<T>({ contentId }: Publication, work: () => Promise<T>): Promise<T | null> {
    if (heldId !== null) return null;
    setHeldId(contentId);
    const result = await work();
    setHeldId(null);
    return result;
  }

  async function putBack(publication: Publication): Promise<void> {
    const { jobId, title } = publication;
    const work = jobId && (await workToPublishAgain({ jobId, title }, publication));
    if (work) await publishWithUndo(work);
  }

  return {
    /** Null until they are known. */
    rows: value,
    reading,
    failure,
    /** The publication that something is being done with. */
    heldId,
    hold,
    async reload(): Promise<void> {
      const isRead = (await loadPublications()) !== null;
      if (!isRead) showToast(textsNow(PUBLISH_TEXTS).retryLater);
    },
    takeDown: (publication: Publication) => hold(publication, () => withdraw(publication)),
    putBack: (publication: Publication) => hold(publication, () => putBack(publication)),
  };
}

/** One without a job cannot be put back. */
async function withdraw(publication: Publication): Promise<void> {
  const { contentId, jobId, title } = publication;
  const texts = textsNow(PUBLISH_TEXTS);
  if (jobId) {
    await withdrawWithUndo({ jobId, title }, texts, publication);
  } else {
    const isGone = await withdrawPublicationById(contentId);
    showToast(isGone ? texts.withdrawn : texts.retryLater);
  }
}

export type PublishShelf = ReturnType<typeof usePublishShelf>;
