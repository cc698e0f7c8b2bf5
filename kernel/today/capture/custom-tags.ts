import { asText } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

export const CUSTOM_TAG_MAX = 12;
const MOST_TAGS = 20;

/** The tags that the user has made for notes, the latest first. */
export const customTags = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.today.custom_tags',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? boundTags(stored) : null),
  former: ['orvanta.today.custom_tags'],
});

/** Resolves to the tag as it was kept, and to null for a blank one or when the account has changed. */
export async function saveCustomTag(text: string): Promise<string | null> {
  const tag = asTag(text);
  const kept = tag && (await customTags.change((tags) => boundTags([tag, ...tags]), QUIETLY));
  return kept ? tag : null;
}

export async function removeCustomTag(tag: string): Promise<void> {
  await customTags.change((tags) => tags.filter((other) => other !== tag), QUIETLY);
}

/** No message if the list of tags can't be stored: notes keep their tags anyway. */
const QUIETLY = { tellUser: false };

function boundTags(tags: readonly unknown[]): string[] {
  return [...new Set(tags.flatMap((tag) => asTag(tag) ?? []))].slice(0, MOST_TAGS);
}

function asTag(value: unknown): string | null {
  return asText(asText(value, { max: CUSTOM_TAG_MAX, cut: true }));
}
