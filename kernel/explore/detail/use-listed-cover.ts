import { discoverFeeds } from '@/kernel/bff/discover/feed';
import { liveCover } from '@/kernel/explore/assembly/live-record';
import { useValue } from '@/kernel/signals/use-value';

/** The picture of a piece in its channel's list: of a song or a film the server may tell nothing but the file. */
export function useListedCover(id: string, channel?: string | null): string | undefined {
  const items = useValue(discoverFeeds.of(channel ?? 'recommend'));
  return liveCover(items?.find((item) => item.id === id));
}
