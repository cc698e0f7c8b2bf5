import type { ChannelCard } from '@/kernel/explore/cards/channel-card';

interface AuthorInfo {
  name: string;
  /** The letter that is shown in place of a profile picture. */
  initial: string;
}

const HANDLE = /@[\w\u4e00-\u9fa5]+/;

/** Who made the piece, as far as its card tells: by its author, or by a handle that its text names. */
export function getAuthorInfo(
  { author, body }: Pick<ChannelCard, 'author' | 'body'>,
  unknown: string,
): AuthorInfo {
  const name = author?.trim() || HANDLE.exec(body)?.[0] || unknown;
  const [initial = 'A'] = name.replace(/^@/, '');
  return { name, initial: initial.toUpperCase() };
}
