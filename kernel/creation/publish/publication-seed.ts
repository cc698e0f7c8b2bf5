/*
 * Turns a publication into the seed that the content overlay opens with.
 */
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import type { Publication } from '@/kernel/bff/publications/publication';
import { withoutNone } from '@/kernel/net/fields';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';

/** What the content overlay shows a published work with. */
export function publicationSeed(publication: Publication): ContentSeed {
  const { contentId, title, summary, coverUrl, mediaUrl } = publication;
  // `mediaUrl` stands in only where `coverUrl` is missing, not where a cover is there but can't be
  // drawn.
  const cover = drawableCover(coverUrl ?? mediaUrl);
  return withoutNone({ id: contentId, title, meta: summary, cover });
}
