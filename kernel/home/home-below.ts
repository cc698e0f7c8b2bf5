import { getCachedChannelCards } from '@/kernel/explore/cards/cached-cards';
import { loadChannelCards } from '@/kernel/explore/cards/load-cards';
import { ChannelFeedHead } from './channel-feed/channel-feed-head';
import { openChannelCard } from './channel-feed/open-channel-card';
import { LowerSections } from './lower-sections';
import { ShelfFeedCard } from './shelf-feed-card';

/** What the first frame of Home has no use for, as one piece of code to fetch. */
export const HOME_BELOW = {
  Sections: LowerSections,
  FeedHead: ChannelFeedHead,
  Card: ShelfFeedCard,
  openCard: openChannelCard,
  cardsAtHand: getCachedChannelCards,
  loadCards: loadChannelCards,
};
