/*
 * Shows the published works that a search found as rows of a card, and opens a pressed one
 * together with a queue of the other hits to step through. The port gives the hits twice, with and
 * without those the user has hidden. The difference lets the card tell a search that found nothing
 * from one whose finds are all hidden, and offer to put those back.
 */
import { useExplorePutBack } from '@/kernel/explore/actions/use-put-back';
import { discoverWords } from '@/kernel/explore/assembly/feed-cards';
import { detailSeed } from '@/kernel/explore/assembly/live-record';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import type { ContentHit, ContentHits } from './content-hits';
import { hitQueue } from './hit-queue';
import { HitRow } from './hit-row';
import { LaneCard } from './lane-card';
import { hitVisual, openHit } from './open-hit';

const STEP = 10;

interface SearchContentHitsProps {
  port: ContentHits;
  onOpen: () => void;
}

/** The published works that were found. Where the user has hidden them all, they can be had back. */
export function SearchContentHits({ port, onOpen }: SearchContentHitsProps) {
  const texts = useTexts(SEARCH_TEXTS);
  const { detail, feed } = useTexts(EXPLORE_TEXTS);
  const { hits, all, loading, answered } = port;
  const hidden = useHiddenDiscoverIds();
  const away = useExplorePutBack({ copy: feed, hidden, pools: [all] });
  const count = String(away.ids.length);
  // With three works found and all three hidden, hits is empty and the count is 3. useContentHits
  // keeps loading true while it has hits but the hidden ids are not yet read, so this is not
  // decided too early.
  const isAway = hits.length === 0 && !loading && away.ids.length > 0;
  const isEmpty = hits.length === 0 && !loading && answered !== null;
  if (hits.length === 0 && !loading && !isEmpty) return null;

  function open(hit: ContentHit, shown: readonly ContentHit[]) {
    hapticLight();
    onOpen();
    // The seeds stay in the order of hits, nulls included, because hitQueue cuts the list at
    // shown.length before it drops the nulls. With 24 hits and 10 shown, the first 10 form the
    // queue and the other 14 are left to more.
    const { queue, more } = hitQueue(hits.map(detailSeed), shown.length, STEP);
    openHit(hit, queue, more);
  }

  function caption(): string {
    if (loading) return texts.worksWorking;
    // Has to come before isEmpty, which is also true when an answered search has only hidden
    // works.
    if (isAway) return interpolate(texts.worksAway, { count });
    return isEmpty ? texts.worksNone : texts.worksCaption;
  }

  return (
    <LaneCard
      title={texts.worksTitle}
      caption={caption()}
      rows={hits}
      rowKey={({ id }) => id}
      step={STEP}
      listKey={answered ?? ''}
      renderRow={(hit, shown) => {
        const { icon, color, label } = hitVisual(hit);
        const { title, body } = discoverWords(hit, '');
        // A work without heat puts an empty value into notes, which HitRow filters out before it
        // joins them.
        return (
          <HitRow
            icon={icon}
            tint={color}
            title={title}
            body={body}
            notes={[label, hit.hot && `${detail.heat} ${hit.hot}`]}
            onPress={() => open(hit, shown)}
          />
        );
      }}
    >
      {isAway && (
        <AppButton
          variant="ghost"
          feedback="light"
          label={interpolate(feed.hiddenAction, { count })}
          onPress={() => void away.putBack()}
        />
      )}
    </LaneCard>
  );
}
