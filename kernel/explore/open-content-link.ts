import { openWork } from '@/kernel/apps/open-work';
import { fetchDiscoverContent } from '@/kernel/bff/discover/content';
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import { discoverFeeds, fetchDiscoverFeedById } from '@/kernel/bff/discover/feed';
import { drawableCover, mediaKindOf } from '@/kernel/bff/discover/media-kind';
import { LINKS_TEXTS } from '@/kernel/i18n/english/links';
import { textsNow } from '@/kernel/i18n/texts';
import { withoutNone } from '@/kernel/net/fields';
import { subscribeRouteChange } from '@/kernel/stage/stage';
import { keepContentLinkId, openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { handContentQueue, openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { resolveWorkType } from '@/kernel/ui/visuals/work-visual';
import { detailSeed, liveCover } from './assembly/live-record';
import { loadBlockedCreatorIds } from './kept/blocked-creators';
import { loadDiscoverHides } from './kept/hidden-items';
import { withoutHidden } from './kept/without-hidden';

/** Opens Explore, with the piece in front when there is one of that id. */
export function openContentById(text: string | null | undefined): void {
  openDiscoverList();
  const id = keepContentLinkId(text);
  if (id) void presentContentById(id);
}

/** Opens the piece over Explore, unless the user has left for another screen before it came. */
export async function presentContentById(id: string): Promise<void> {
  let hasLeft = false;
  const rest = subscribeRouteChange((path) => {
    if (path !== '/explore') hasLeft = true;
  });
  const content = await fetchDiscoverContent(id);
  rest();
  if (hasLeft) return;
  if (!content) {
    showToast(textsNow(LINKS_TEXTS).contentAway, { type: 'warning' });
    return;
  }
  const { contentId, title, mediaUrl, meta, hot, author } = content;
  const work = withoutNone({ id: contentId, title, meta, hot, author });
  if (isApp(content)) {
    const cdnUrl = mediaKindOf(mediaUrl) === 'picture' ? undefined : (mediaUrl ?? undefined);
    openWork({ ...work, type: 'app', cdnUrl });
    return;
  }
  const listed = discoverFeeds.get(content.channel ?? '')?.find((item) => item.id === contentId);
  openContent({ ...work, cover: drawableCover(mediaUrl) ?? liveCover(listed) });
  void handSiblings(content);
}

/** The kind decides if it is known. By its words alone, an article about apps would count as an app. */
function isApp({ contentId, title, meta, kind }: DiscoverContent): boolean {
  return kind ? kind === 'app' : resolveWorkType({ id: contentId, title, meta }) === 'app';
}

/** The others of its channel, to step through: those that the user still wants to see. */
async function handSiblings({ contentId, channel }: DiscoverContent): Promise<void> {
  const items = channel ? await fetchDiscoverFeedById(channel) : null;
  if (!items || items.length < 2) return;
  const hidden = new Set([
    ...Object.keys(await loadDiscoverHides()),
    ...(await loadBlockedCreatorIds()),
  ]);
  const wanted = withoutHidden(items, hidden);
  handContentQueue(
    contentId,
    items
      .filter((item) => item.id === contentId || wanted.includes(item))
      .map(detailSeed)
      .filter((seed) => seed !== null),
  );
}
