import { Image } from 'expo-image';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { prefetchAddress } from './image-address';

const handedOver = new Set<string>();

/** Warms the cache with the first new pictures of a list. Each address is fetched ahead once. */
export function prefetchImages(addresses: readonly (string | null | undefined)[], limit = 6): void {
  if (IS_HARMONY) return;
  const fresh: string[] = [];
  for (const entry of addresses) {
    if (fresh.length >= limit) break;
    const address = prefetchAddress(entry);
    if (!address || handedOver.has(address)) continue;
    handedOver.add(address);
    fresh.push(address);
  }
  for (const address of fresh) {
    // Only a head start: the picture itself loads, or fails, where it is shown.
    Image.prefetch(address).catch(() => {});
  }
}

/** For hosts that have emptied the cache of pictures. @public */
export function clearPrefetchCache(): void {
  handedOver.clear();
}
