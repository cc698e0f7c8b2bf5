/*
 * Makes the handlers that open a card or poster together with a queue of its neighbours. For a
 * card in the feed the queue comes from the room, so stepping past its end also grows the rows on
 * the screen. For the longer lists it is put together from the ids in the paging, and the feed
 * stays as it is.
 */
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import type { ExplorePoster } from '@/kernel/explore/assembly/posters';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import type { ExploreMorePaging } from '@/kernel/explore/more/more-rows';
import { openFeedCard } from '@/kernel/explore/open-feed-card';
import { hapticLight } from '@/kernel/platform/haptics';
import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { pagedMoreByIds, queueByIds, seedIndexOf, seedsOf } from './page-queue';
import { recordCard } from './record-card';
import type { useFeedRoom } from './use-feed-room';

interface Shelves {
  live: readonly DiscoverItem[] | null;
  room: ReturnType<typeof useFeedRoom>;
  cards: readonly ChannelCard[];
  posters: readonly ExplorePoster[];
}

/** Each piece opens with the others of its shelf to step through. */
export function shelfOpeners({ live, room, cards, posters }: Shelves) {
  // Opens as a card if a live item has the poster's id and a card can be made of it. Otherwise the
  // poster's own press runs, and the queue goes unused.
  function openPoster(
    poster: ExplorePoster,
    queue: readonly ContentSeed[],
    more?: ContentMore | null,
  ): void {
    const item = live?.find(({ id }) => id === poster.id);
    const card = item && recordCard(item, poster.tag);
    if (card) openFeedCard(card, queue, more);
    else poster.onPress();
  }

  return {
    card(card: ChannelCard): void {
      hapticLight();
      const { queue, more } = room.queue();
      openFeedCard(card, queue, more);
    },
    cardOfMany(card: ChannelCard, paging: ExploreMorePaging): void {
      const { queue, more } = pagedQueue(cards, paging);
      openFeedCard(card, queue, more);
    },
    // Passes no pager, as the queue holds the seeds of all posters from the start.
    poster(poster: ExplorePoster): void {
      hapticLight();
      openPoster(poster, seedsOf(posters));
    },
    posterOfMany(poster: ExplorePoster, paging: ExploreMorePaging): void {
      const { queue, more } = pagedQueue(posters, paging);
      openPoster(poster, queue, more);
    },
  };
}

/**
 * One index serves both parts, so an id without a seed is missing from either.
 */
function pagedQueue(
  shelf: readonly { id: string; seed?: ContentSeed }[],
  { peerIds, restIds, page }: ExploreMorePaging,
) {
  const index = seedIndexOf(shelf);
  return {
    queue: queueByIds(index, peerIds),
    more: pagedMoreByIds(index, peerIds, restIds, page),
  };
}
