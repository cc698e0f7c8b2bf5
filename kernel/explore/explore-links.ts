import { LINKS_TEXTS } from '@/kernel/i18n/modules/links/en';
import { textsNow } from '@/kernel/i18n/texts';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';
import { showToast } from '@/kernel/ui/toast/show-toast';

const channels = createParkedIntent<string>();

export function keepContentLinkId(text: string | null | undefined): string | null {
  const id = text?.trim() ?? '';
  return /^[\w.:-]{1,128}$/.test(id) ? id : null;
}

export function keepExploreChannelId(text: string | null | undefined): string | null {
  const id = text?.trim() ?? '';
  return /^[a-z][a-z0-9_-]{0,31}$/.test(id) ? id : null;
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

/** The listener also gets a channel that was asked for shortly before the screen mounted. */
export function subscribeDiscoverChannel(listener: (channel: string) => void): () => void {
  return channels.subscribe(listener);
}

export function openContentById(text: string | null | undefined): void {
  openDiscoverList();
  const id = keepContentLinkId(text);
  if (id) void presentContentById(id);
}

/** The app has no content of its own to look the id up in yet, so each link to some ends here. */
export async function presentContentById(_id: string): Promise<void> {
  showToast(textsNow(LINKS_TEXTS).contentAway, { type: 'warning' });
}
