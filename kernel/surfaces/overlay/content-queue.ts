import { addressOf, textOf, withoutNone } from '@/kernel/net/fields';

const QUEUE_MAX = 60;

/** A piece that the content overlay shows, as far as the list it stood in knows it. */
export interface ContentSeed {
  id: string;
  title: string;
  meta?: string;
  /** A heat label. */
  hot?: string;
  /** The picture that was just tapped: some pieces have no content on the server that would bring it. */
  cover?: string;
  author?: string;
}

/** Grows the queue page by page. */
export interface ContentMore {
  /** How many pieces are not yet in the queue. */
  left: number;
  /** Answers with the whole queue so far, the first pages included. */
  expand: () => { queue: readonly ContentSeed[]; left: number };
}

/** What a caller hands in: any row that has an id and a title. */
export interface ContentItem {
  id: unknown;
  title: unknown;
  meta?: unknown;
  hot?: unknown;
  cover?: unknown;
  author?: unknown;
}

export function keepContentSeed(item: ContentItem | null | undefined): ContentSeed | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  if (!id || !title) return null;
  return withoutNone({
    id,
    title,
    meta: textOf(item, 'meta'),
    hot: textOf(item, 'hot'),
    cover: addressOf(item, 'cover'),
    author: textOf(item, 'author'),
  });
}

/** The pieces to step through, the opened one among them; none when there is nowhere to step. */
export function keepQueue(
  seed: ContentSeed,
  items: readonly ContentItem[] | null | undefined,
  hasMore: boolean,
): readonly ContentSeed[] {
  if (!items?.length) return [];
  const kept = new Map<string, ContentSeed>();
  for (const item of items) {
    if (kept.size === QUEUE_MAX) break;
    const piece = keepContentSeed(item);
    if (piece && !kept.has(piece.id)) kept.set(piece.id, piece);
  }
  const queue = kept.has(seed.id) ? [...kept.values()] : [seed, ...kept.values()];
  return queue.length > 1 || hasMore ? queue : [];
}
