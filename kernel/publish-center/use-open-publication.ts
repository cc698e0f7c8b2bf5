import { openApp } from '@/kernel/apps/open-app';
import type { Publication } from '@/kernel/bff/publications/publication';
import { appOfPublication, isPublishedApp } from '@/kernel/creation/publish/app-of-publication';
import { publicationSeed } from '@/kernel/creation/publish/publication-seed';
import { loadPublications } from '@/kernel/creation/publish/publish-ledger';
import { pagedMoreByIds, queueByIds, seedIndexOf } from '@/kernel/explore/screen/page-queue';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { PublishShelf } from './use-shelf';

type Publications = readonly Publication[];

interface OpenPublicationInput {
  shelf: PublishShelf;
  /** What the center lists of all that is published. */
  listOf: (rows: Publications) => Publications;
  /** How many of those it shows, and by how many it grows. */
  shown: number;
  step: number;
  /** Closes the center. */
  onOpen: () => void;
}

/** Leaves for a published work. One that others can't see yet is looked up first: it may have gone live since. */
export function usePublishCenterOpen({ shelf, listOf, shown, step, onOpen }: OpenPublicationInput) {
  const run = useLatestRun();

  function open(publication: Publication, listed: Publications, count: number): void {
    void run(
      () => shelf.hold(publication, () => appOfPublication(publication)),
      (appId) =>
        closeThenOpen(onOpen, () => {
          if (appId) void openApp(appId, publication.title);
          else showAmong(publication, listed, count);
        }),
    );
  }

  function showAmong(publication: Publication, listed: Publications, count: number): void {
    const ids = listed.map(({ contentId }) => contentId);
    const index = seedIndexOf(listed.map((row) => ({ id: row.contentId, ...seedFor(row) })));
    const [here, further] = [ids.slice(0, count), ids.slice(count)];
    // The order matters: opening a screen closes what is in front.
    openDiscoverList();
    openContent(
      publicationSeed(publication),
      queueByIds(index, here),
      pagedMoreByIds(index, here, further, step),
    );
  }

  function lookUp({ contentId, ...rest }: Publication): void {
    void run(
      () => shelf.hold({ contentId, ...rest }, loadPublications),
      (rows) => {
        const { retryLater, withdrawn, queuedStill } = textsNow(PUBLISH_TEXTS);
        const now = rows?.find((row) => row.contentId === contentId);
        if (!rows) showToast(retryLater);
        else if (!now || now.status === 'withdrawn') showToast(withdrawn);
        else if (now.status === 'pending') showToast(queuedStill);
        else openFresh(now, listOf(rows));
      },
    );
  }

  /** Opens a work that has just become public. Its place in the list may be further down than what is shown. */
  function openFresh(publication: Publication, listed: Publications): void {
    const at = listed.findIndex(({ contentId }) => contentId === publication.contentId);
    open(publication, listed, Math.max(shown, Math.ceil((at + 1) / step) * step));
  }

  return (publication: Publication): void => {
    hapticLight();
    if (publication.status === 'pending') lookUp(publication);
    else open(publication, listOf(shelf.rows ?? []), shown);
  };
}

/** Apps run, and nobody steps through them. */
function seedFor(row: Publication) {
  const isRead = row.status === 'published' && !isPublishedApp(row);
  return isRead ? { seed: publicationSeed(row) } : {};
}
