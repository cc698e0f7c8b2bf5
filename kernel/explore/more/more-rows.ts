import type { ExplorePoster } from '@/kernel/explore/assembly/posters';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { withoutNone } from '@/kernel/net/fields';

/** The rows around the one that is pressed, so that the user can step through the list. */
export interface ExploreMorePaging {
  peerIds: readonly string[];
  /** Those that match too, but are not shown yet. */
  restIds: readonly string[];
  page: number;
}

export interface ExploreMoreRow {
  id: string;
  title: string;
  body: string;
  tag?: string;
  createdAt?: string;
  cover?: string;
  play?: boolean;
  onPress: (paging: ExploreMorePaging) => void;
}

/** The two shelves of Explore that can be seen whole. */
export type ExploreShelfKind = 'feed' | 'posters';

interface Shelves {
  kind: ExploreShelfKind | null;
  feedCards: readonly ChannelCard[];
  posters: readonly ExplorePoster[];
  onFeedPress: (card: ChannelCard, paging: ExploreMorePaging) => void;
  onPosterPress: (poster: ExplorePoster, paging: ExploreMorePaging) => void;
}

export function exploreMoreRows(shelves: Shelves): ExploreMoreRow[] {
  const { kind, feedCards, posters, onFeedPress, onPosterPress } = shelves;
  if (kind === 'posters') {
    return posters.map((poster) => {
      const { id, title, meta, tag, createdAt, cover } = poster;
      return {
        ...withoutNone({ id, title, body: meta, tag, createdAt, cover }),
        onPress: (paging) => onPosterPress(poster, paging),
      };
    });
  }
  if (kind !== 'feed') return [];
  return feedCards.map((card) => {
    const { id, title, body, tag, createdAt, cover, play } = card;
    return {
      ...withoutNone({ id, title, body, tag, createdAt, cover, play: play || null }),
      onPress: (paging) => onFeedPress(card, paging),
    };
  });
}
