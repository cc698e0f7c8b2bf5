/*
 * Turns a feed card into a title, a text and, for some cards, a link, and hands them on to be
 * shared.
 */
import { shareAndTell } from '@/kernel/creation/share/share-and-tell';
import { contentShareLink } from '@/kernel/env/share-link';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

export async function shareCard({ id, title, body, seed }: ChannelCard): Promise<void> {
  // This runs outside of rendering, where a hook such as useTexts cannot be called.
  const { shareContent } = textsNow(EXPLORE_TEXTS).row;
  const text = interpolate(shareContent, { title, body }).trim();
  // What comes with the app has no page of its own.
  const url = seed && contentShareLink(id);
  await shareAndTell({ title, text, url }, textsNow(EXPLORE_TEXTS).detail);
}
