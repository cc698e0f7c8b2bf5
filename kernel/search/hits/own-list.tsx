/*
 * Shows the user's own publications that fit the search, and decides where a press leads. A work
 * that is not published leads to the shelf. For a published one the app is looked up first: if
 * there is one it runs, otherwise the work opens as content among the other hits. The row stays
 * busy during the lookup, by way of the one id held in state.
 */
import { useState } from 'react';
import { openApp } from '@/kernel/apps/open-app';
import type { Publication } from '@/kernel/bff/publications/publication';
import { appOfPublication } from '@/kernel/creation/publish/app-of-publication';
import { publishedWorkType } from '@/kernel/creation/publish/open-published-work';
import { publicationSeed } from '@/kernel/creation/publish/publication-seed';
import { publicationStatusLabel } from '@/kernel/creation/publish/publish-words';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { resolveWorkVisual } from '@/kernel/ui/visuals/work-visual';
import { hitQueue } from './hit-queue';
import { HitRow } from './hit-row';
import { LaneCard } from './lane-card';
import type { HitPort } from './use-hit-lane';

/**
 * Goes to both the card and hitQueue, so that the pages on the screen and those of the queue have
 * the same size.
 */
const STEP = 10;

interface SearchMineHitsProps {
  port: HitPort<Publication>;
  onOpen: () => void;
  /** To the publish center, where one follows what nobody can see yet. */
  onShelf: () => void;
}

/** What the user has published. */
export function SearchMineHits({ port: { hits, answered }, onOpen, onShelf }: SearchMineHitsProps) {
  const texts = useTexts(SEARCH_TEXTS);
  const { centerTitle } = useTexts(PUBLISH_TEXTS);
  const locale = useLocale();
  const run = useLatestRun();
  /** The work whose app is being looked up. */
  const [heldId, setHeldId] = useState<string | null>(null);
  // Has to stay below the hooks, as React needs the same hooks in the same order at each draw.
  if (hits.length === 0) return null;

  // onOpen runs before the paths part, so the search is told of a press even when the press ends
  // at the shelf.
  function open(hit: Publication, shown: readonly Publication[]) {
    hapticLight();
    onOpen();
    if (hit.status !== 'published') return onShelf();
    // Set before the lookup starts, so that the row turns busy at once. Another press puts its own
    // id here, which frees the row before it.
    setHeldId(hit.contentId);
    // The row is only opened if the user is still here and has not pressed another one.
    void run(
      () => appOfPublication(hit),
      (appId) => {
        // Cleared for both outcomes, with an app or without, or else the row would stay busy.
        setHeldId(null);
        if (appId) void openApp(appId, hit.title);
        else showAmong(hit, shown);
      },
    );
  }

  function showAmong(hit: Publication, shown: readonly Publication[]) {
    // Unpublished hits become null instead of being left out, so a seed has the same index as its
    // row. With 12 hits and 10 on the screen, hitQueue gets 12 places and the count 10.
    const seeds = hits.map((row) => (row.status === 'published' ? publicationSeed(row) : null));
    const { queue, more } = hitQueue(seeds, shown.length, STEP);
    openContent(publicationSeed(hit), queue, more);
  }

  return (
    <LaneCard
      title={texts.mineTitle}
      rows={hits}
      rowKey={({ contentId }) => contentId}
      step={STEP}
      listKey={answered ?? ''}
      renderRow={(hit, shown) => {
        // What is not live yet gets a clock without a tint, its status as a second note, and the
        // name of the publish center as the place it leads to.
        const isLive = hit.status === 'published';
        const { icon, color, label } = resolveWorkVisual({
          ...hit,
          type: publishedWorkType(hit.kind),
          meta: hit.summary,
        });
        return (
          <HitRow
            icon={isLive ? icon : 'clock'}
            tint={isLive ? color : undefined}
            title={hit.title}
            body={hit.summary}
            notes={[label, isLive ? undefined : publicationStatusLabel(hit.status, locale)]}
            go={isLive ? undefined : centerTitle}
            onPress={() => open(hit, shown)}
            busy={hit.contentId === heldId}
          />
        );
      }}
    />
  );
}
