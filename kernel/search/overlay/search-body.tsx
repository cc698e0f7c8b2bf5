/*
 * Holds the open search together. It takes the term and tab from its caller, asks three lanes for
 * hits on that term, sorts the remaining rows into lists, and hands both to the results below the
 * field. Terms reach the history in two ways: through a note that is judged against the hits, and
 * through a direct keep when the user opens something.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppRows } from '@/kernel/apps/use-app-rows';
import { homeSuggest } from '@/kernel/engine/prompts';
import { useSession } from '@/kernel/hooks';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { hapticLight } from '@/kernel/platform/haptics';
import { useSearchHits } from '@/kernel/search/hits/catalog-hits';
import { useContentHits } from '@/kernel/search/hits/content-hits';
import { useMineHits } from '@/kernel/search/hits/own-hits';
import { deliverPublishCenterTerm } from '@/kernel/search/publish-term';
import { searchSamples } from '@/kernel/search/samples';
import { searchHistory } from '@/kernel/search/search-history';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openPublishCenter } from '@/kernel/surfaces/chrome/chrome-open';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { useRecentSearchTerms } from '@/kernel/surfaces/search/use-recent-terms';
import { AppSearchField } from '@/kernel/ui/search/app-search-field';
import { useLaterNote } from '@/kernel/ui/state/use-later-note';
import { space } from '@/kernel/ui/theme/tokens';
import { openVoiceSheet } from '@/kernel/voice/voice-state';
import { judgeTerm } from './judge-term';
import { SearchResults } from './search-results';
import { shownLists, worksOfNoOtherLane } from './shown-lists';
import type { useHandedSearch } from './use-handed-search';
import { useRecommendedApps } from './use-recommended-apps';
import { useStarPress } from './use-star-press';

interface SearchBodyProps {
  /** False while the search slides away. */
  visible: boolean;
  wanted: ReturnType<typeof useHandedSearch>;
}

/** The search while it is open. What it reads, it reads anew at each opening. */
export function SearchBody({ visible, wanted }: SearchBodyProps) {
  const { query, tab, setQuery, setTab } = wanted;
  const texts = useTexts(SEARCH_TEXTS);
  const isGuest = useSession().kind === 'guest';
  const samples = searchSamples(useLocale());
  const recent = useRecentSearchTerms(searchHistory);
  const { rows, unread, reload } = useAppRows();
  const recommended = useRecommendedApps();
  const onStar = useStarPress();

  // Only a change of this number matters: a retry raises it, and all three hooks get it beside the
  // same query, so that an unchanged term can be asked again.
  const [round, setRound] = useState(0);
  const apps = useSearchHits(query, round);
  const mine = useMineHits(query, round);
  const works = useContentHits(query, round);
  // The results get works without doubles: a work with appId 'a1' is dropped while the app lane
  // lists 'a1'. The judge below gets the unfiltered works.
  const lanes = { apps, mine, works: worksOfNoOtherLane({ apps, mine, works }) };
  // Server picks replace the bundled recommendations as soon as there is one, and are never mixed
  // with them. Sample favorites go to guests only.
  const lists = shownLists({
    query,
    tab,
    history: recent.terms,
    favorites: rows,
    trending: samples.trending,
    recommend: recommended.length > 0 ? recommended : samples.recommend,
    samples: isGuest ? samples.favorites : [],
  });

  const note = useLaterNote(recent.note, (term) =>
    visible
      ? judgeTerm(term, { query, lanes: [apps, mine, works], hasRows: lists.bucket.length > 0 })
      : null,
  );

  // The term is noted from the argument, since query still holds the old text until the next
  // render.
  function searchFor(term: string) {
    setQuery(term);
    note(term);
    dismissKeyboard();
  }

  // Opening a listed app with a blank field keeps nothing. The write isn't awaited, so leaving
  // doesn't wait for it.
  function keepQuery() {
    dismissKeyboard();
    if (query.trim()) void recent.keep(query);
  }

  function speak() {
    hapticLight();
    // A blank field gives undefined instead of an empty text. Applying only fills the field, while
    // sending also notes the term and drops the keyboard.
    openVoiceSheet({
      initialText: query.trim() || undefined,
      placeholder: texts.placeholder,
      onApply: setQuery,
      onSend: searchFor,
    });
  }

  // A hook is called inside this JSX for the guesses, so no early return may come before it.
  return (
    <View style={styles.body}>
      <AppSearchField
        value={query}
        onChangeText={setQuery}
        placeholder={texts.placeholder}
        autoFocus
        onSubmitEditing={() => note(query)}
        voiceLabel={texts.voice}
        onVoice={speak}
      />
      <SearchResults
        query={query}
        tab={tab}
        lanes={lanes}
        lists={lists}
        guesses={homeSuggest(useTexts(HOME_TEXTS))}
        isGuest={isGuest}
        onTerm={searchFor}
        onTab={setTab}
        onStar={onStar}
        onHitOpen={keepQuery}
        onMineShelf={() =>
          closeThenOpen(closeOverlay, () => {
            deliverPublishCenterTerm(query);
            openPublishCenter();
          })
        }
        onRetry={() => setRound(round + 1)}
        onReadApps={unread ? reload : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, gap: space.sm, paddingTop: space.xs } });
