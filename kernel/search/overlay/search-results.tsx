/*
 * Lays out what stands below the search field in one of two ways. If nothing was found anywhere,
 * it shows the place a suggested term leads to, or an empty state, followed by ways to search
 * elsewhere. Otherwise the hits of the three lanes come first and the lists below them; with a
 * blank term the lists stand alone. It holds no search state of its own: presses go back through
 * the callbacks.
 */
import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { askForApp, SearchHitList } from '@/kernel/search/hits/catalog-list';
import { SearchContentHits } from '@/kernel/search/hits/content-list';
import { HitRow } from '@/kernel/search/hits/hit-row';
import { SearchMineHits } from '@/kernel/search/hits/own-list';
import { closeThenOpen } from '@/kernel/stage/stage';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppSuggest } from '@/kernel/ui/search/app-suggest';
import { space } from '@/kernel/ui/theme/tokens';
import { RecommendGrid } from './recommend-grid';
import { SearchHistory } from './search-history-chips';
import { SearchTabs } from './search-tabs';
import { findsNothing, type SearchLanes, type ShownLists } from './shown-lists';
import { suggestedPlace } from './suggested-place';
import { SearchTermExits } from './term-exits';
import { SearchTrending } from './trending-list';
import { useFirstLook } from './use-first-look';
import type { StarPress } from './use-star-press';

interface SearchResultsProps {
  query: string;
  tab: SearchBucket;
  lanes: SearchLanes;
  lists: ShownLists;
  /** What to search for, for who has nothing in mind. */
  guesses: readonly string[];
  isGuest: boolean;
  onTerm: (term: string) => void;
  onTab: (tab: SearchBucket) => void;
  onStar: StarPress;
  /** The user leaves for something that was found. */
  onHitOpen: () => void;
  onMineShelf: () => void;
  onRetry: () => void;
  /** Reads the user's own apps again, once that has failed. */
  onReadApps: (() => void) | null;
}

/** All that stands below the field. */
export function SearchResults({
  query,
  tab,
  lanes,
  lists,
  guesses,
  isGuest,
  onTerm,
  onTab,
  onStar,
  onHitOpen,
  onMineShelf,
  onRetry,
  onReadApps,
}: SearchResultsProps) {
  const texts = useTexts(SEARCH_TEXTS);
  const term = query.trim();
  // Stays null for a blank term, so an idle search never falls into the empty state. It is null
  // too while a lane is still loading.
  const miss = term ? findsNothing(term, lanes, lists) : null;
  // Matches the whole trimmed term and its case, so a suggestion with one more letter leads
  // nowhere special.
  const place = suggestedPlace(term, useTexts(), useTexts(HOME_TEXTS), texts);
  // Changes with the tab or the trimmed term, as in 'recent|cat'; a space typed after the word
  // leaves it the same.
  const listKey = `${tab}|${term}`;
  const { apps, works } = lanes;
  // Waits for the works lane alone, and only until it has first answered; useFirstLook stops
  // waiting after 2000 ms.
  const isFirstLook = useFirstLook(term !== '' && works.loading && works.answered === null);
  const recommend = lists.recommend.filter(
    ({ appId }) => !apps.hits.some((hit) => hit.appId === appId),
  );

  // Null while the miss layout stands, as its scroll view takes no ref; hence the optional call in
  // the effect.
  const scroller = useRef<ScrollViewInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the hits of another term begin at the top.
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [term]);
  // Used after a miss, and for a guest with a blank term and no history to show.
  const guess = (
    <AppSection flush title={texts.guess}>
      <AppSuggest items={guesses} onPress={onTerm} />
    </AppSection>
  );

  // onHitOpen comes first, so that the term is handed to the history before the overlay closes.
  const way = place && (
    <HitRow
      icon={place.icon}
      title={term}
      body={place.where}
      onPress={() => {
        onHitOpen();
        closeThenOpen(closeOverlay, place.open);
      }}
    />
  );

  // All hooks stand above this return, since their order must not change between a miss and a
  // find. 'none' offers to ask for the app, 'unread' a retry, because a lane gave no answer. A
  // suggested place takes the spot of either.
  if (miss) {
    return (
      <AppScroll contentContainerStyle={GAPS}>
        {way ??
          (miss === 'none' ? (
            <SignedEmpty
              icon="search"
              title={texts.noMatch}
              body={texts.empty}
              actionLabel={texts.hitCreateCustom}
              onAction={() => askForApp(term)}
            />
          ) : (
            <SignedEmpty
              icon="search"
              title={texts.unreadTitle}
              body={texts.unreadBody}
              onRetry={onRetry}
            />
          ))}
        <SearchTermExits term={term} onGo={onHitOpen} />
        {guess}
      </AppScroll>
    );
  }

  // The hits don't wait for the first look; only the lists below do, since arriving hits would
  // push them down.
  return (
    <AppScroll scrollRef={scroller} contentContainerStyle={GAPS}>
      {term !== '' && (
        <>
          {way}
          <SearchHitList port={lanes.apps} onOpen={onHitOpen} />
          <SearchMineHits port={lanes.mine} onOpen={onHitOpen} onShelf={onMineShelf} />
          <SearchContentHits port={lanes.works} onOpen={onHitOpen} />
        </>
      )}
      {!isFirstLook && (
        <>
          {lists.history.length > 0 ? (
            <SearchHistory shown={lists.history} onPick={onTerm} />
          ) : (
            isGuest && term === '' && guess
          )}
          {lists.trending.length > 0 && (
            <AppSection flush title={texts.trending}>
              <SearchTrending items={lists.trending} onPress={onTerm} />
            </AppSection>
          )}
          <SearchTabs
            tab={tab}
            lists={lists}
            listKey={listKey}
            isIdle={term === ''}
            onReadApps={onReadApps}
            onTab={onTab}
            onStar={onStar}
            onOpen={onHitOpen}
          />
          {recommend.length > 0 && (
            <AppSection flush title={texts.recommend}>
              <RecommendGrid
                items={recommend}
                listKey={listKey}
                onStar={onStar}
                onOpen={onHitOpen}
              />
            </AppSection>
          )}
          {term !== '' && <SearchTermExits term={term} onGo={onHitOpen} />}
        </>
      )}
    </AppScroll>
  );
}

const GAPS = { gap: space.xl, paddingVertical: space.sm };
