import { useEffect, useState } from 'react';
import type { Publication } from '@/kernel/bff/publications/publication';
import { loadPublications, myPublications } from '@/kernel/creation/publish/publish-ledger';
import { forgetPublication } from '@/kernel/creation/publish/publish-state';
import { publishWithUndo } from '@/kernel/creation/publish/publish-with-undo';
import { withdrawPublicationById } from '@/kernel/creation/publish/publish-work';
import { watchQueuedPublications } from '@/kernel/creation/publish/queued-watch';
import { withdrawWithUndo } from '@/kernel/creation/publish/withdraw-with-undo';
import { workToPublishAgain } from '@/kernel/creation/publish/work-to-publish-again';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';

type Publications = readonly Publication[];

/** What the user has published, and what can be done with it: one thing at a time. */
export function usePublishShelf() {
  const { value, reading, failure } = useValue(myPublications);
  const [undone, setUndone] = useState<Publications>([]);
  const [heldId, setHeldId] = useState<string | null>(null);

  // Known publications are shown at once and read again, since they may be old. If there are none yet, subscribing
  // reads them.
  useEffect(() => {
    if (myPublications.get().value !== null) void myPublications.load(true);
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

  async function takeDown(publication: Publication): Promise<void> {
    const { contentId, jobId } = publication;
    if ((await withdraw(publication)) && jobId) {
      const down: Publication = { ...publication, status: 'withdrawn' };
      setUndone((known) => [down, ...known.filter((other) => other.contentId !== contentId)]);
    }
  }

  async function putBack(publication: Publication): Promise<void> {
    const { contentId, jobId, title } = publication;
    const work = jobId && (await workToPublishAgain({ jobId, title }, publication));
    if (!work) return;
    // If the work was just withdrawn on another device, it still counts as published here, and nothing would be sent.
    await forgetPublication(contentId);
    await publishWithUndo(work);
  }

  return {
    /** Null until they are known. */
    rows: value,
    undone,
    reading,
    failure,
    /** The publication that something is being done with. */
    heldId,
    hold,
    async reload(): Promise<void> {
      const isRead = (await loadPublications()) !== null;
      if (!isRead) showToast(textsNow(PUBLISH_TEXTS).retryLater);
    },
    takeDown: (publication: Publication) => hold(publication, () => takeDown(publication)),
    putBack: (publication: Publication) => hold(publication, () => putBack(publication)),
  };
}

/** One without a job cannot be put back. */
async function withdraw(publication: Publication): Promise<boolean> {
  const { contentId, jobId, title } = publication;
  const texts = textsNow(PUBLISH_TEXTS);
  if (jobId) return withdrawWithUndo({ jobId, title }, texts, publication);
  const isGone = await withdrawPublicationById(contentId);
  showToast(isGone ? texts.withdrawn : texts.retryLater);
  return isGone;
}

export type PublishShelf = ReturnType<typeof usePublishShelf>;
