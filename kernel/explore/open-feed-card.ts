import { openApp } from '@/kernel/apps/open-app';
import { openWork } from '@/kernel/apps/open-work';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import { drawableCover, mediaKindOf } from '@/kernel/bff/discover/media-kind';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { hostOf } from '@/kernel/env/url-host';
import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import type { ChannelCard } from './cards/channel-card';
import { isCardApp } from './feed/card-kind';

const APP_ID = /^(?:app_|shelf\.)/;
const APP_ID_IN_PAGE = /(?:app_|shelf\.)\w+/;
const { officialApps, officialFormats } = platformHosts;

/** Opens a card of the feed: an app runs, anything else is shown with the others of its list to step through. */
export function openFeedCard(
  card: ChannelCard,
  queue?: readonly ContentSeed[],
  more?: ContentMore | null,
): void {
  const { id, title, body, tag, cover, kind, seed } = card;
  const appId = isCardApp(card) ? appIdOf(card) : undefined;
  if (appId) {
    void openApp(appId, title, pageOf(card), { origin: '/explore' });
  } else if (seed) {
    openContent(seed, queue, more);
  } else {
    const meta = [tag, body].filter(Boolean).join(' · ');
    openWork({ id, title, meta, cover: drawableCover(cover), type: kind, appId: card.appId });
  }
}

function appIdOf(card: ChannelCard): string {
  const { id, appId } = card;
  const cdnUrl = pageOf(card);
  const named = appId ?? (APP_ID.test(id) ? id : APP_ID_IN_PAGE.exec(cdnUrl ?? '')?.[0]);
  return named ?? resolveWorkAppId({ id, cdnUrl });
}

function pageOf({ cdnUrl, cover }: ChannelCard): string | undefined {
  return cdnUrl ?? (cover && isAppPage(cover) ? cover : undefined);
}

/**
 * Some rows have the address of an app's page in place of a picture. An app's icon is stored beside its page, but it is
 * a picture.
 */
function isAppPage(address: string): boolean {
  if (mediaKindOf(address)) return false;
  const isHosted = [officialApps, officialFormats].some(
    (origin) => hostOf(origin) === hostOf(address),
  );
  return isHosted || address.includes('/apps/') || address.endsWith('.html');
}
