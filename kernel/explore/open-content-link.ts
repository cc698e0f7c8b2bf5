import { openWork } from '@/kernel/apps/open-work';
import { fetchDiscoverContent } from '@/kernel/bff/discover/content';
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import { fetchDiscoverFeedById } from '@/kernel/bff/discover/feed';
import { drawableCover, mediaKindOf } from '@/kernel/bff/discover/media-kind';
import { LINKS_TEXTS } from '@/kernel/i18n/english/links';
import { textsNow } from '@/kernel/i18n/texts';
import { withoutNone } from '@/kernel/net/fields';
import { soon } from '@/kernel/signals/soon';
import { keepContentLinkId, openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { handContentQueue, openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { resolveWorkType } from '@/kernel/ui/visuals/work-visual';
import { detailSeed, liveCover } from './assembly/live-record';
import { loadBlockedCreatorIds } from './kept/blocked-creators';
import { loadDiscoverHides } from './kept/hidden-items';
import { withoutHidden } from './kept/without-hidden';

/** So long the piece waits for its picture. */
const PATIENCE_MS = 1500;

/** Opens Explore, with the piece in front when there is one of that id. */
export function openContentById(text: string | null | undefined): void {
  openDiscoverList();
  const id = keepContentLinkId(text);
  if (id) void presentContentById(id);
}

export async function presentContentById(id: string): Promise<void> {
  const content = await fetchDiscoverContent(id);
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
  openContent({ ...work, cover: drawableCover(mediaUrl) ?? (await coverInList(content)) });
  void handSiblings(content);
}

/** The kind decides if it is known. By its words alone, an article about apps would count as an app. */
function isApp({ contentId, title, meta, kind }: DiscoverContent): boolean {
  return kind ? kind === 'app' : resolveWorkType({ id: contentId, title, meta }) === 'app';
}

/** For a song, the server sends only the sound here. The picture is in the channel's list. */
async function coverInList({ contentId, channel }: DiscoverContent): Promise<string | undefined> {
  const items = channel && (await soon(fetchDiscoverFeedById(channel), PATIENCE_MS));
  return liveCover((items || []).find(({ id }) => id === contentId));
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
