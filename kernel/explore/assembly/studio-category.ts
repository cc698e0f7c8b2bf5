/*
 * Chooses the category in which the studio opens, either by channel alone or by a piece's words,
 * kind and channel. Words go before the kind, the kind before the channel, and a channel that its
 * table doesn't list gives 'visual'.
 */
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { resolveWorkType, type WorkType } from '@/kernel/ui/visuals/work-visual';

type Text = string | null | undefined;

const BY_TYPE: Record<WorkType, CreateCategory> = {
  image: 'visual',
  video: 'video',
  music: 'music',
  article: 'notes',
  app: 'coding',
};

const BY_KIND = new Map<Text, CreateCategory>([
  ['video', 'video'],
  ['audio', 'music'],
  ['music', 'music'],
  ['article', 'notes'],
  ['app', 'coding'],
]);

const BY_CHANNEL = new Map<Text, CreateCategory>([
  ['theater', 'video'],
  ['agents', 'assistant'],
  ['insights', 'notes'],
  ['apps', 'coding'],
  ['manga', 'manga'],
  ['comic', 'manga'],
  ['music', 'music'],
  ['audio', 'music'],
]);

/** Where the studio opens for somebody who comes from a channel. */
export function createCategoryForExplore(channel: Text): CreateCategory {
  return BY_CHANNEL.get(channel) ?? 'visual';
}

/** Where it opens for somebody who wants something like a piece. */
export function createCategoryForContent(
  kind: Text,
  channel: Text,
  title: Text,
  tag: Text,
): CreateCategory {
  // Empty strings count as missing, so a piece with neither title nor tag goes by its kind:
  // 'audio' gives 'music', while 'image', which BY_KIND doesn't list, falls through to the
  // channel.
  if (title || tag) return BY_TYPE[resolveWorkType({ title, tag, type: kind })];
  return BY_KIND.get(kind) ?? createCategoryForExplore(channel);
}
