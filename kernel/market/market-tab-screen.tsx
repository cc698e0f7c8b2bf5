/*
 * Puts the market screen together from its hooks. The scope and the search decide what is read,
 * the apps that were read go to the shelf lane, and that gives tiles, cards and the number still
 * waiting. The tiles, or the blank state, stand in the header of the list and the cards are its
 * rows, so all of it scrolls as one. The sheet for a single app gets the same shelf.
 */
import { StyleSheet, View } from 'react-native';
import { openApp } from '@/kernel/apps/open-app';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { hapticLight } from '@/kernel/platform/haptics';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';
import { AppList } from '@/kernel/ui/lists/app-list';
import { space } from '@/kernel/ui/theme/tokens';
import { useMarketScopeLane } from './lanes/use-scope-lane';
import { useMarketSearchLane } from './lanes/use-search-lane';
import { useMarketShelfLane } from './lanes/use-shelf-lane';
import { useMarketShelfRead } from './read/use-shelf-read';
import { MarketShelfBlank } from './screen/shelf-blank';
import { MarketShelfHead } from './screen/shelf-head';
import { MarketShelfSheet } from './screen/shelf-sheet';
import { SubscriptionsButton } from './screen/subscriptions-button';
import { useMarketAppSheet } from './screen/use-app-sheet-lane';
import type { MarketEmptyAction } from './shelf/empty-state';
import { marketLaneSub, marketScopeLabel } from './shelf/scopes';
import { ShelfTileItem } from './shelf/shelf-item';
import { ShelfTileGrid } from './shelf/tile-grid';
import { useAppStar } from './stars/use-app-star';

/** The App Center: apps to open, to keep and to buy. */
export function MarketTabScreen() {
  const copy = useTexts(MARKET_TEXTS);
  const account = useSessionIdentityKey();
  const signedIn = useSession().kind === 'signed-in';
  useScreenBackFallback('/');

  const { scope, moveScope } = useMarketScopeLane();
  const lane = useMarketSearchLane();
  const { search, setSearch, setQuery } = lane;
  const read = useMarketShelfRead(scope, search);
  // Has to come before the shelf, whose handlers are taken from it. The shelf itself reaches the
  // sheet only further down, as a prop of `MarketShelfSheet`.
  const sheet = useMarketAppSheet(read.live);
  const { toggle } = useAppStar();
  const noteHit = useSearchHit(marketSearchLane, search);

  // While this holds, the shelf lane puts showcase tiles where there are no live ones, also while
  // the apps are still being read.
  const browsing = scope === 'featured' && search === '';
  // When any part of the key changes, it names another shelf, which starts with one page. Going
  // from "featured" to "mine" and back finds the earlier length again, as long as the account and
  // `readEpoch` are the same.
  const shelf = useMarketShelfLane({
    live: read.live,
    browsing,
    runnableOnly: scope === 'featured',
    shelfKey: [scope, search, account, read.readEpoch].join('|'),
    handlers: { onDetail: sheet.openDetail, onRun: sheet.runOrShow, onUse: noteHit },
  });
  // Tiles are filled before cards, so without tiles there are no cards either.
  const isBlank = shelf.tiles.length === 0;
  // Needed in two places, since the cards are rows of the list and do not lie inside the view that
  // holds the tiles.
  const dimmed = read.refining && styles.dimmed;

  // One kind can pass several of these tests: "search-all" moves to the featured shelf, keeps the
  // search as it is and also remembers it. Only "clear" gets beyond the early return.
  function act(kind: MarketEmptyAction['kind']) {
    hapticLight();
    if (kind === 'retry') read.reload();
    if (kind === 'featured' || kind === 'search-all') moveScope('featured');
    if (kind === 'search-all') void marketSearchLane.remember(search);
    if (kind === 'sign-in') ensureSignedIn({ intentKey: `market:${scope}`, onResume: read.reload });
    if (kind !== 'clear') return;
    // Both are needed. `setSearch` leaves the text in the field, and `setQuery` alone would change
    // the search only after the typing pause.
    setQuery('');
    setSearch('');
  }

  function openBought(appId: string) {
    // The sheet works on the apps that were read. Something bought earlier may not be among them,
    // with another scope or search open, and is then opened directly.
    if (read.live?.some((app) => app.appId === appId)) sheet.openDetail(appId);
    else void openApp(appId);
  }

  // `hasHits` answers null until the shelf has been read for that very term: with "tea" answered
  // and "tea ti" asked, nothing is known yet. `waiting` ends when a read fails as well, so that
  // the blank state can tell the two apart. Without apps left, `onEndReached` is undefined and the
  // end of the list does nothing.
  return (
    <AppScreen>
      <AppHeader
        title={copy.title}
        onBack={() => backScreen('/')}
        right={<SubscriptionsButton onSelectApp={openBought} />}
      />
      <AppList
        rows={shelf.feed}
        rowKey={({ id }) => id}
        renderRow={(card) => (
          <View style={dimmed}>
            <ShelfTileItem wide item={card} onStar={toggle} />
          </View>
        )}
        header={
          <MarketShelfHead
            lane={lane}
            hasHits={(term) => (read.answered === term.trim() ? !isBlank : null)}
            scope={scope}
            onScope={moveScope}
          >
            {isBlank ? (
              <MarketShelfBlank
                scope={scope}
                search={search}
                signedIn={signedIn}
                waiting={read.live === null && !read.unread}
                unread={read.unread}
                onAct={act}
              />
            ) : (
              <View style={[styles.shelf, dimmed]}>
                <AppSection
                  flush
                  title={browsing ? copy.featuredTitle : marketScopeLabel(copy, scope)}
                  subtitle={browsing ? copy.featuredSub : marketLaneSub(copy, scope, search)}
                >
                  <ShelfTileGrid items={shelf.tiles} onStar={toggle} />
                </AppSection>
                {browsing && shelf.feed.length > 0 && (
                  <AppSection flush title={copy.shelfTitle} subtitle={copy.shelfSub} />
                )}
              </View>
            )}
          </MarketShelfHead>
        }
        empty={null}
        footer={null}
        onEndReached={shelf.left > 0 ? shelf.grow : undefined}
        onRefresh={read.onRefresh}
        refreshing={read.refreshing}
        contentContainerStyle={styles.content}
      />
      <MarketShelfSheet
        sheet={sheet}
        shelf={shelf}
        onBrowseFeatured={() => moveScope('featured')}
        onStar={toggle}
      />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.lg, paddingTop: space.md, paddingBottom: TAB_SCROLL_PAD },
  shelf: { gap: space.xl },
  dimmed: { opacity: 0.55 },
});
