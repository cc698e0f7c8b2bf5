import { ask } from '@/kernel/net/ask';
import { valueOr } from '@/kernel/net/result';
import { type DiscoverContent, mapContent } from './content-item';
import { asContentId } from './discover-ids';

export const DISCOVER_CONTENT_PATH = '/api/v1/mobile/discover/content';

/** Null when there is no such piece, or it can't be read. */
export async function fetchDiscoverContent(id: string): Promise<DiscoverContent | null> {
  const contentId = asContentId(id);
  if (!contentId) return null;
  const path = `${DISCOVER_CONTENT_PATH}/${encodeURIComponent(contentId)}`;
  return ask(path, mapContent).then(valueOr(null));
}
