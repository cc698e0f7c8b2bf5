import { feedFromCatalog, feedFromDiscover } from '@/kernel/explore/assembly/feed-cards';
import { isCatalogApp, type LiveRecord } from '@/kernel/explore/assembly/live-record';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';

/** As the feed would show it, so that it opens in the same way wherever it stands. */
export function recordCard(record: LiveRecord, fallbackTag = ''): ChannelCard | null {
  const [card = null] = isCatalogApp(record)
    ? feedFromCatalog([record], fallbackTag)
    : feedFromDiscover([record], fallbackTag);
  return card;
}
