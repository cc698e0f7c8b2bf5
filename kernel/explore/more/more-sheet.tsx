/*
 * Shows the rows of one shelf in a bottom sheet and narrows them by the words that the user types.
 * Rows pass through two steps: the search leaves `found`, and paging leaves `shown`, which is what
 * the list draws. The visibility of the last render is kept in state, so that an opening can be
 * noticed and the old query cleared. A press hands the row the ids around it, so the pressed piece
 * can be stepped through in the order of this list.
 */
import { useState } from 'react';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { exploreSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { SheetNoHits } from '@/kernel/surfaces/search/sheet-no-hits';
import { useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppFeedCard } from '@/kernel/ui/feed/app-feed-card';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import type { ExploreMoreRow } from './more-rows';

interface ExploreMoreSheetProps {
  rows: readonly ExploreMoreRow[];
  title: string;
  subtitle?: string;
  visible: boolean;
  onClose: () => void;
}

/**
 * With a single row there is nothing to search, so the field appears from two rows on.
 */
export const EXPLORE_MORE_SEARCH_MIN = 2;
const PAGE = 10;

/** A whole shelf of Explore, with a search of its own. */
export function ExploreMoreSheet({
  rows,
  title,
  subtitle,
  visible,
  onClose,
}: ExploreMoreSheetProps) {
  const { surface } = useTexts();
  const { more, fold } = useTexts(EXPLORE_TEXTS).feed;
  const texts = useTexts(EXPLORE_TEXTS).search;
  const account = useSessionIdentityKey();
  const [query, setQuery] = useState('');
  const [showing, setShowing] = useState({ visible, count: 0 });
  // Each time that it opens it begins anew. While it slides out it stays as it was.
  if (showing.visible !== visible) {
    // Set during the render, so React renders again before it shows the old query. The new state
    // holds the current `visible`, which makes the condition false the next time and ends the
    // loop.
    setShowing({ visible, count: showing.count + 1 });
    if (visible) setQuery('');
  }

  const isSearchable = rows.length >= EXPLORE_MORE_SEARCH_MIN;
  // When the rows shrink below the minimum the field goes away, and a query left in it must not go
  // on filtering.
  const needle = isSearchable ? searchNeedle(query) : '';
  // Takes the term as an argument because the list tests the current needle, while `ListFind`
  // tests terms of its own against all rows.
  const matches = (term: string) => (row: ExploreMoreRow) =>
    matchesWords(term, row.title, row.body, row.tag ?? '');
  const found = needle ? rows.filter(matches(needle)) : rows;
  const resultLine =
    found.length === 1 ? texts.resultOne : interpolate(texts.resultSub, { count: found.length });
  const shown = useShownRows(found, PAGE, [showing.count, needle, account].join('|'));
  const noteHit = useSearchHit(exploreSearchLane, query);

  function open(row: ExploreMoreRow) {
    hapticLight();
    noteHit();
    // Counts on `shown.rows` being the start of `found`. With 23 matches and 10 of them shown,
    // `peerIds` has the first 10 and `restIds` the other 13.
    const paging = {
      peerIds: shown.rows.map(({ id }) => id),
      restIds: found.slice(shown.rows.length).map(({ id }) => id),
      page: PAGE,
    };
    closeThenOpen(onClose, () => row.onPress(paging));
  }

  // A search without hits offers to clear the query. Without a needle the shelf itself is empty,
  // and the action leads to the create studio.
  const empty = needle ? (
    <SheetNoHits
      lane={exploreSearchLane}
      query={query}
      texts={{ ...texts, emptySearchAll: texts.emptyAllContent }}
      onClear={() => setQuery('')}
      onOpen={onClose}
    />
  ) : (
    <SignedEmpty
      icon="explore"
      title={surface.emptyDiscover}
      body={surface.emptyDiscoverBody}
      onAction={() => closeThenOpen(onClose, openCreateStudioHome)}
    />
  );

  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      subtitle={needle ? resultLine : (subtitle ?? surface.moreSub)}
      onClose={onClose}
    >
      <AppList
        label={title}
        rows={shown.rows}
        rowKey={({ id }) => id}
        renderRow={(row, index) => (
          <AppFeedCard
            title={row.title}
            body={row.body}
            tag={row.tag}
            cover={drawableCover(row.cover)}
            play={row.play}
            createdAt={row.createdAt}
            index={index}
            onPress={() => open(row)}
          />
        )}
        empty={empty}
        header={
          isSearchable ? (
            <ListFind
              lane={exploreSearchLane}
              query={query}
              onQuery={setQuery}
              hasHits={(term) => rows.some(matches(term))}
              placeholder={texts.placeholder}
              recentTitle={texts.recentTitle}
              recentClear={texts.recentClear}
            />
          ) : null
        }
        footer={<MoreRows of={shown} more={more} fold={fold} />}
      />
    </AppBottomSheet>
  );
}
