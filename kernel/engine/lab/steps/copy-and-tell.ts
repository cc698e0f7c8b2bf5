/*
 * Copies a text and tells the outcome in a toast.
 */
import { textsNow } from '@/kernel/i18n/texts';
import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';

export async function copyAndTell(text: string): Promise<void> {
  const isCopied = await copyText(text);
  // The texts are read after the wait, just before the toast.
  const { common, today } = textsNow();
  if (isCopied) showToast(today.copySuccess, { type: 'success' });
  else showToast(common.copyErrorMissed, { type: 'error' });
}
