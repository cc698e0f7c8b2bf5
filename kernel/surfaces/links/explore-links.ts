import { asChannelId, asContentId } from '@/kernel/bff/discover/discover-ids';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';

const channels = createParkedIntent<string>();

export function keepContentLinkId(text: string | null | undefined): string | null {
  return asContentId(text);
}

export function keepExploreChannelId(text: string | null | undefined): string | null {
  return asChannelId(text);
}

export function readExploreChannelParam(value: RouteParam): string | null {
  return keepExploreChannelId(firstParam(value));
}

export function openDiscoverList(): void {
  navigateScreen('/explore');
}

export function openDiscoverChannel(text: string): void {
  const channel = keepExploreChannelId(text) ?? 'recommend';
  channels.deliver(channel);
  navigateScreen(`/explore?channel=${encodeURIComponent(channel)}`);
}

/** The channel that was asked for shortly before the screen mounted, once. @public */
export function consumePendingExploreChannel(): string | null {
  return channels.take();
}

/** The listener gets such a channel too, and then it is gone. */
export function subscribeExploreChannel(listener: (channel: string) => void): () => void {
  return channels.subscribe(listener);
}
