import { feedFromCatalog, feedFromDiscover } from '@/kernel/explore/assembly/feed-cards';
import { isCatalogApp, type LiveRecord } from '@/kernel/explore/assembly/live-record';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';

/** The card that the feed would show for a record, so that it opens in the same way everywhere. */
export function recordCard(record: LiveRecord, fallbackTag = ''): ChannelCard | null {
  const [card = null] = isCatalogApp(record)
    ? feedFromCatalog([record], fallbackTag)
    : feedFromDiscover([record], fallbackTag);
  return card;
}
