import { shareWork } from '@/kernel/creation/share/share-work';
import { contentShareLink } from '@/kernel/env/share-link';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { EXPLORE_TEXTS } from '@/kernel/i18n/modules/explore/en';
import { EXPLORE_ROW_TEXTS } from '@/kernel/i18n/modules/explore-row/en';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { showToast } from '@/kernel/ui/toast/show-toast';

export async function shareCard({ id, title, body, seed }: ChannelCard): Promise<void> {
  const { shareContent } = textsNow(EXPLORE_ROW_TEXTS);
  const text = interpolate(shareContent, { title, body }).trim();
  // What comes with the app has no page of its own.
  const url = seed && contentShareLink(id);
  const outcome = await shareWork({ title, text, url });
  const { shareOpened, shareCopied, shareFailed } = textsNow(EXPLORE_TEXTS).detail;
  if (outcome === 'opened') showToast(shareOpened);
  if (outcome === 'copied') showToast(shareCopied, { type: 'success' });
  if (outcome === 'failed') showToast(shareFailed, { type: 'error' });
}
