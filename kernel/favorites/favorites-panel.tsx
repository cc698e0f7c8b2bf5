/*
 * Shows the user's favorites in three tabs, with a search through them. useFavoritesTab holds the
 * tab and the query is local state; together they go through useFavoritesLists, which returns the
 * filtered apps, works and Explore pieces. Apps and works are cut to pages separately, and the one
 * that belongs to the tab fills the list. Explore pieces are drawn in the list's header, so they
 * aren't among its rows. A pressed app leaves the sheet through onOpen, while a pressed work opens
 * in the job sheet that is mounted beside the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchRow } from '@/kernel/apps/search-row';
import { CreateJobSheet } from '@/kernel/creation/job-sheet/job-sheet';
import { useJobPages } from '@/kernel/creation/job-sheet/use-job-pages';
import { useJobQueue } from '@/kernel/creation/job-sheet/use-job-queue';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { FAVORITES_TEXTS } from '@/kernel/i18n/english/favorites';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useSheetTabKeys } from '@/kernel/keyboard/tab-keys';
import { hapticLight } from '@/kernel/platform/haptics';
import { openRow } from '@/kernel/search/overlay/favorite-list';
import { useStarPress } from '@/kernel/search/overlay/use-star-press';
import { SEARCH_BUCKET_ORDER, type SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { favoritesSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { searchNeedle } from '@/kernel/surfaces/search/match-words';
import { SheetNoHits } from '@/kernel/surfaces/search/sheet-no-hits';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { AppSectionHead } from '@/kernel/ui/layout/app-section';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppList } from '@/kernel/ui/lists/app-list';
import { space } from '@/kernel/ui/theme/tokens';
import { OwnStarsBlank, RecentBlank, StarsBlank } from './blanks';
import { KernelFavoriteDiscover } from './saved/saved-and-hidden';
import { countPieces } from './saved/use-kept-pieces';
import { FavoriteStarRow } from './star-row';
import { useFavoritesLists } from './use-favorites-lists';
import { useFavoritesTab } from './use-favorites-tab';
import type { FavoredWork } from './works/use-favored-works';
import { FavoriteWorkRow } from './works/work-row';
import { FavoredWorksBlank, FavoredWorksUnread } from './works/works-blank';

interface KernelFavoritesPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/**
 * Step for the paging of apps as well as works.
 */
const STEP = 8;
/**
 * Entries a tab needs before it offers a search: with one there is no field, with two there is.
 */
const FAVORITES_SEARCH_MIN = 2;

/** The body of the favorites sheet. Each account finds it as new. */
export function KernelFavoritesPanel({ onOpen }: KernelFavoritesPanelProps) {
  // A new identity key makes React mount Favorites afresh, which drops the query, the job queue
  // and the other local state of the account before.
  return <Favorites key={useSessionIdentityKey()} onOpen={onOpen} />;
}

function Favorites({ onOpen }: KernelFavoritesPanelProps) {
  const texts = useTexts(FAVORITES_TEXTS);
  const { recent, created, hitTitle, more, fold } = useTexts(SEARCH_TEXTS);
  const { favorites } = useTexts().search;
  const labels: Record<SearchBucket, string> = { favorite: favorites, recent, created };
  const [tab, pickTab] = useFavoritesTab();
  useSheetTabKeys(SEARCH_BUCKET_ORDER, tab, pickTab);
  const [query, setQuery] = useState('');
  const needle = searchNeedle(query);
  // Names the list for the paging hooks and the Explore sections, for example "recent|fox".
  // Another tab or another needle makes another key.
  const listKey = `${tab}|${needle}`;
  const lists = useFavoritesLists(tab, needle);
  // total counts the tab's entries before the search, so it stays the same while the user types.
  const { total, pieces, hasWorks, hasOwnStars } = lists;

  const apps = useShownRows(lists.apps, STEP, listKey);
  const queue = useJobQueue();
  // Called in every tab, as hooks must be. Its onPage hands the pages to the queue, so the open
  // job sheet can follow the list.
  const { shown: works, page } = useJobPages(lists.works, {
    step: STEP,
    listKey,
    seedOf,
    onPage: queue.adoptPage,
  });
  const shown = tab === 'created' ? works : apps;
  const onStar = useStarPress();
  // pieces is null while the device is being asked, and has no entries outside the favorite tab,
  // so this can only be true there.
  const hasPieces = pieces !== null && countPieces(pieces) > 0;

  function renderRow(row: SearchRow | FavoredWork) {
    // Only a work has a job field. The same test picks the row kind for the list below.
    if (!('job' in row)) {
      return <FavoriteStarRow item={row} onOpen={(app) => openRow(app, onOpen)} onStar={onStar} />;
    }
    // page() is called at the press, so the queue starts from the page as it is then.
    const open = () => {
      hapticLight();
      queue.openFromList(seedOf(row), page());
    };
    return <FavoriteWorkRow work={row} onOpen={open} />;
  }

  /** The text for an empty list. Not needed when saved works are shown above it. */
  function blank() {
    if (hasPieces) return null;
    // With 5 entries and no match, the search is the reason for the empty list. With a total of 0
    // the tab itself is empty, so its own text is shown even when a needle is set.
    if (needle && total > 0) {
      const search = { query, texts, lane: favoritesSearchLane };
      return <SheetNoHits {...search} onClear={() => setQuery('')} onOpen={onOpen} />;
    }
    if (tab === 'created') return <FavoredWorksBlank hasWorks={hasWorks} onOpen={onOpen} />;
    if (tab === 'recent') return <RecentBlank onStars={() => pickTab('favorite')} />;
    // Only the favorite tab gets here. The tab prop takes the label of the works tab, while
    // pickTab takes its id.
    if (hasOwnStars) return <OwnStarsBlank tab={created} onTab={() => pickTab('created')} />;
    return <StarsBlank onOpen={onOpen} />;
  }

  return (
    <>
      <AppList<SearchRow | FavoredWork>
        label={favorites}
        rows={lists.isKnown ? shown.rows : null}
        failure={lists.unread}
        onRetry={lists.reload}
        failed={tab === 'created' ? <FavoredWorksUnread /> : undefined}
        empty={blank()}
        rowKey={({ id }) => id}
        kindOf={(row) => ('job' in row ? 'work' : 'app')}
        renderRow={renderRow}
        header={
          <View style={styles.header}>
            <AppSegmented
              options={SEARCH_BUCKET_ORDER.map((id) => ({ id, label: labels[id] }))}
              value={tab}
              onChange={pickTab}
            />
            {(total >= FAVORITES_SEARCH_MIN || needle !== '') && (
              <ListFind
                lane={favoritesSearchLane}
                query={query}
                onQuery={setQuery}
                hasHits={lists.hasHits}
                placeholder={texts.placeholder}
                recentTitle={texts.recentTitle}
                recentClear={texts.recentClear}
              />
            )}
            {tab === 'favorite' && pieces && (
              <KernelFavoriteDiscover pieces={pieces} listKey={listKey} />
            )}
            {hasPieces && apps.rows.length > 0 && <AppSectionHead title={hitTitle} />}
          </View>
        }
        footer={<MoreRows of={shown} more={more} fold={fold} />}
      />
      <CreateJobSheet {...queue.sheet} hideWorksGuide />
    </>
  );
}

/**
 * Used for a whole page and for the pressed row alike, so both describe a work in the same way.
 */
function seedOf({ id, title }: FavoredWork): CreateJobSeed {
  return { id, title, live: true };
}

const styles = StyleSheet.create({ header: { gap: space.md } });
