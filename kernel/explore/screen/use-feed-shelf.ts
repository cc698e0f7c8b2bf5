/*
 * Gathers the live feed, the catalog, the showcase and the user's own state into one stock and
 * turns it into what the screen draws. The order matters: the shelf is made first, the room then
 * limits its list to the rows shown, and the posters are chosen last, from the shelf and those
 * rows. The actions given to the posters lead to other screens or overlays.
 */
import { openFeaturedApp } from '@/kernel/apps/open-app';
import { useOwnContentPhases } from '@/kernel/creation/publish/use-publish-phases';
import { allowCatalogFallback, EXPLORE_FEED_PAGE } from '@/kernel/explore/assembly/feed-cards';
import type { ExploreActions } from '@/kernel/explore/assembly/posters';
import { createCategoryForExplore } from '@/kernel/explore/assembly/studio-category';
import { channelCards } from '@/kernel/explore/cards/cached-cards';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { homePosters } from '@/kernel/explore/posters';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { isSignedIn } from '@/kernel/session/session-settle';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { openAssistant, openContent } from '@/kernel/surfaces/overlay/overlay-store';
import type { ChannelTab } from './channel-tabs';
import { type FeedStock, shelveFeed, shelvePosters } from './feed-shelf';
import type { useExploreFeedLane } from './use-feed-lane';
import { useFeedRoom } from './use-feed-room';

type Lane = ReturnType<typeof useExploreFeedLane>;

/** All that the screen shows of a channel. */
export function useExploreFeedShelf({ id: channel, label }: ChannelTab, { live, catalog }: Lane) {
  const home = useTexts(HOME_TEXTS);
  const { mineChip, mineQueuedChip } = useTexts(EXPLORE_TEXTS).detail;
  const account = useSessionIdentityKey();
  const hasHero = useModuleOn('explore.spotlight');
  const hidden = useHiddenDiscoverIds();
  const owned = useOwnContentPhases(account);

  // Used twice below, for the feed and for the posters, so both start from the same hidden ids,
  // owned works and texts.
  const stock: FeedStock = {
    channel,
    live,
    catalog,
    catalogOk: allowCatalogFallback(channel),
    showcase: channelCards(home, channel, label, EXPLORE_FEED_PAGE),
    showcasePosters: homePosters(home, openContent),
    hidden,
    owned,
    chips: { mine: mineChip, queued: mineQueuedChip },
    tag: home.posterTag,
  };
  const shelf = shelveFeed(stock, hasHero);
  // Names the feed by channel and account, such as music|guest. When either changes, the room
  // starts its scroll gate afresh; new items within the same feed leave the key alone, so a
  // refresh does not.
  const feedKey = `${channel}|${account}`;
  const room = useFeedRoom(shelf.feedList, feedKey);
  const actions = exploreActions(channel);
  const posters = shelvePosters(stock, shelf, room.rows, actions);
  // The shelf is spread first, so the names after it win if it has any of the same.
  return { ...shelf, stock, feedKey, room, posters, actions };
}

/**
 * The channel matters just for the category with which creating begins; the other actions are the
 * same in each channel.
 */
function exploreActions(channel: string): ExploreActions {
  return {
    // Whether somebody is signed in is asked at the press, not when the actions are made, so a
    // later sign-in counts.
    openDemo: () => (isSignedIn() ? openAppMarket() : void openFeaturedApp()),
    openExplore: openDiscoverList,
    // The wrapper keeps arguments of the caller, such as a press event, from reaching the call.
    openAssistant: () => openAssistant(),
    openCreate: () => openCreateStudio(createCategoryForExplore(channel)),
    openDetail: (seed) => openContent(seed),
  };
}
