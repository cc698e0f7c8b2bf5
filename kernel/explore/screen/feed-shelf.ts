import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import { keepFeedCards, liftHeroCards } from '@/kernel/explore/assembly/feed-cards';
import { markOwnTags } from '@/kernel/explore/assembly/own-tags';
import {
  type ExploreActions,
  type ExplorePoster,
  keepPosters,
  postersBeyond,
} from '@/kernel/explore/assembly/posters';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { type HiddenIds, withoutHidden } from '@/kernel/explore/kept/without-hidden';

type Cards = readonly ChannelCard[];
type Posters = readonly ExplorePoster[];

/** What there is to show in a channel. */
export interface FeedStock {
  channel: string;
  live: readonly DiscoverItem[] | null;
  catalog: readonly CatalogApp[];
  /** Whether apps of the catalog may stand in for the channel's feed. */
  catalogOk: boolean;
  /** What comes with the app. */
  showcase: Cards;
  showcasePosters: Posters;
  hidden: HiddenIds;
  /** The user's own publications, and how they are marked. */
  owned: ReadonlyMap<string, ReceiptPhase>;
  chips: { mine: string; queued: string };
  /** For what has no tag of its own. */
  tag: string;
}

interface FeedShelf {
  /** What was published, as far as the user wants to see it. */
  visibleLive: readonly DiscoverItem[];
  /** The cards before anything is hidden, to know what can be put back. */
  feedPool: Cards;
  feedAll: Cards;
  /** All but what the hero cards above show already. */
  feedList: Cards;
  lifted: Cards;
}

export function shelveFeed(stock: FeedStock, hasHero: boolean): FeedShelf {
  const { channel, live, catalog, catalogOk, showcase, hidden, owned, chips, tag } = stock;
  const visibleLive = withoutHidden(live ?? [], hidden);
  const feedPool = keepFeedCards(showcase, live, catalog, tag, catalogOk, channel);
  const feedAll = markOwnTags(withoutHidden(feedPool, hidden), owned, chips);
  const app = catalogOk ? catalog[0]?.appId : undefined;
  const heroIds = hasHero ? [visibleLive[0]?.id ?? app, visibleLive[1]?.id ?? app] : [];
  const { lifted, list } = liftHeroCards(feedAll, heroIds);
  return { visibleLive, feedPool, feedAll, feedList: list, lifted };
}

/** The works that don't stand on the page already. */
export function shelvePosters(
  stock: FeedStock,
  { visibleLive, lifted }: FeedShelf,
  page: Cards,
  actions: ExploreActions,
): Posters {
  const { channel, catalog, catalogOk, showcasePosters, hidden, owned, chips, tag } = stock;
  const shown = [...lifted, ...page];
  const posters = keepPosters(
    postersBeyond(showcasePosters, shown),
    postersBeyond(visibleLive, shown),
    postersBeyond(catalog, shown),
    tag,
    actions,
    catalogOk,
    channel,
  );
  return markOwnTags(withoutHidden(posters, hidden), owned, chips);
}
