/*
 * Assembles the Explore tab from hooks that build on each other: the channel lane gives the
 * current tab, the feed lane loads for that tab, and the shelf makes rows, posters and actions out
 * of both. Their order therefore matters. Everything on the page sits in one scrolling list, with
 * head, cards, empty state and tail as its parts. The sheets for more works, the row menu and
 * reporting lie beside that list and open by state kept here or in the menu hook.
 */
import { useEffect, useRef, useState } from 'react';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate, useModuleOn } from '@/kernel/modules/module-gate';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import type { ListHandle } from '@/kernel/ui/lists/app-list';
import { ExploreReportSheet } from './actions/report-sheet';
import { ExploreRowMenuSheet } from './actions/row-menu-sheet';
import { useExplorePutBack } from './actions/use-put-back';
import { useExploreRowActions } from './actions/use-row-actions';
import { ExploreFeedEmpty } from './feed/feed-empty';
import { ExploreFeedHead } from './feed/feed-head';
import { ExploreFeedList } from './feed/feed-list';
import { ExploreHeroCards, ExploreHeroOutline } from './hero/hero-cards';
import { type ExploreShelfKind, exploreMoreRows } from './more/more-rows';
import { ExploreMoreSheet } from './more/more-sheet';
import { openFeedCard } from './open-feed-card';
import { ExploreFeedTail } from './screen/feed-tail';
import { recordCard } from './screen/record-card';
import { shelfOpeners } from './screen/shelf-openers';
import { useExploreChannelLane } from './screen/use-channel-lane';
import { useExploreContentLane } from './screen/use-content-lane';
import { useExploreFeedLane } from './screen/use-feed-lane';
import { useExploreFeedShelf } from './screen/use-feed-shelf';

/** The Explore tab: what people have made, one channel at a time. */
export function KernelExploreScreen() {
  const home = useTexts(HOME_TEXTS);
  const { feed: texts } = useTexts(EXPLORE_TEXTS);
  // With this module off, the list gets no cards and no empty state, but the head and the tail are
  // still drawn.
  const hasFeed = useModuleOn('explore.feed');
  const list = useRef<ListHandle>(null);
  // Does nothing while the list is not mounted, as the ref is null then.
  const toTop = () => list.current?.scrollTo({ y: 0, animated: true });

  const { tab, tabs, moveChannel } = useExploreChannelLane({ onHandOff: toTop });
  // Called only for its effects; the screen uses no result of it.
  useExploreContentLane();
  const lane = useExploreFeedLane(tab.id);
  // What stays in `shelf` is used further down: feedPool for putting back, feedAll for opening
  // cards and the sheet of more works, visibleLive for the hero and the tail.
  const { stock, room, posters, actions, feedKey, ...shelf } = useExploreFeedShelf(tab, lane);
  // live and hidden can both be null. As long as hidden is, the empty state counts as waiting, so
  // the feed is not called empty too early.
  const { live, hidden, catalogOk } = stock;
  // While the first answer is on its way, no built-in works are shown: they would disappear again at once.
  const { isWaiting } = lane;
  // If the catalogue is not OK, an empty one takes its place here, and both the hero and the
  // record below do without it.
  const catalog = catalogOk ? stock.catalog : [];
  // biome-ignore lint/correctness/useExhaustiveDependencies: another feed begins at its top.
  useEffect(toTop, [feedKey]);

  // One hook drives both the row menu and the report sheet, so they share a busy flag.
  const menu = useExploreRowActions(texts, stock.owned);
  // The three sources from which hidden pieces can be put back; a null live list counts as empty.
  const pools = [shelf.feedPool, live ?? [], stock.showcasePosters];
  const putBack = useExplorePutBack({ copy: texts, hidden, pools });
  // Holds both whether the sheet of more works is open and which shelf it shows. Null means
  // closed.
  const [more, setMore] = useState<ExploreShelfKind | null>(null);
  // Takes feedAll, the same cards that the sheet of more works lists, and not just the rows that
  // have room on the page.
  const open = shelfOpeners({ live, room, posters, cards: shelf.feedAll });

  // The first catalogue entry wins, then the first visible live work. With both lists empty,
  // record and media are undefined and the tail falls back to the home texts.
  const record = catalog[0] ?? shelf.visibleLive[0];
  const media = record && recordCard(record);

  // While the first answer is awaited, the list has no cards and no footer, the hero is an outline
  // and the empty state is told to wait. Cards, tail and real hero appear together once isWaiting
  // ends, provided their modules are on.
  return (
    <AppScreen>
      <ExploreFeedList
        scrollRef={list}
        cards={hasFeed && !isWaiting ? room.rows : []}
        onPick={open.card}
        onMenu={menu.openMenu}
        onScroll={room.onScroll}
        onEndReached={room.onEndReached}
        onRefresh={lane.refresh}
        refreshing={lane.refreshing}
        header={
          <ExploreFeedHead
            hero={
              <ModuleGate id="explore.spotlight">
                {isWaiting ? (
                  <ExploreHeroOutline />
                ) : (
                  <ExploreHeroCards
                    catalog={catalog}
                    live={shelf.visibleLive}
                    owned={stock.owned}
                    showcase={stock.showcase}
                    onFallback={actions.openDemo}
                  />
                )}
              </ModuleGate>
            }
            hasFeed={hasFeed}
            tabs={tabs}
            channel={tab.id}
            onPickChannel={moveChannel}
            onMore={() => setMore('feed')}
          />
        }
        empty={
          hasFeed ? (
            <ExploreFeedEmpty
              channel={tab.id}
              isWaiting={isWaiting || hidden === null}
              hiddenCount={putBack.ids.length}
              onPutBack={() => void putBack.putBack()}
              onRetry={lane.retry}
            />
          ) : null
        }
        footer={
          isWaiting ? null : (
            <ExploreFeedTail
              hasCards={hasFeed && room.rows.length > 0}
              left={room.left}
              expanded={room.expanded}
              onShowMore={room.grow}
              onFold={room.fold}
              posters={posters.map((poster) => ({ ...poster, onPress: () => open.poster(poster) }))}
              onMorePosters={() => setMore('posters')}
              media={{
                title: media?.title ?? home.recentTitle,
                body: media?.body ?? home.recentSub,
                cover: drawableCover(media?.cover),
                // Without a record there is no work to open, so the card leads to creating one.
                onPress: () => (media ? openFeedCard(media) : actions.openCreate()),
              }}
            />
          )
        }
      />
      <ExploreMoreSheet
        title={more === 'posters' ? home.hotWorks : home.channelTitle}
        rows={exploreMoreRows({
          kind: more,
          feedCards: shelf.feedAll,
          posters,
          onFeedPress: open.cardOfMany,
          onPosterPress: open.posterOfMany,
        })}
        visible={more !== null}
        onClose={() => setMore(null)}
      />
      <ExploreRowMenuSheet
        title={texts.rowMenuTitle}
        subtitle={texts.rowMenuSub}
        visible={menu.menuOpen}
        busy={menu.busy}
        rows={menu.rows}
        onClose={menu.closeMenu}
      />
      <ExploreReportSheet
        visible={menu.reportOpen}
        busy={menu.busy}
        onClose={menu.closeReport}
        onPick={menu.report}
      />
    </AppScreen>
  );
}
