/*
 * Blocks an author by passing the same string to blockCreator twice, then says in a toast how it
 * went and returns the result, so that callers can act on it.
 */
import { blockCreator } from '@/kernel/explore/kept/blocked-creators';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Whether the user sees nothing of them any more. */
export async function blockAuthor(author: string): Promise<boolean> {
  const isBlocked = await blockCreator(author, author);
  if (isBlocked) showToast(textsNow(MODERATION_TEXTS).creatorBlocked, { type: 'success' });
  else showToast(textsNow(EXPLORE_TEXTS).detail.hideFailed, { type: 'error' });
  return isBlocked;
}
