import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { textsNow } from '@/kernel/i18n/texts';
import { LONG_TOAST_MS, showToast } from '@/kernel/ui/toast/show-toast';
import { copyText } from './clipboard';

/** Copies the text and says what came of it, in the caller's own words if there are any. Whether it is copied. */
export async function copyAndTell(text: string, told?: string): Promise<boolean> {
  const isCopied = text !== '' && (await copyText(text));
  if (isCopied) showToast(told ?? textsNow().common.copied, { type: 'success' });
  else showToast(textsNow(UI_TEXTS).clipboard.failed, { type: 'error' });
  return isCopied;
}

/** The same for something short: where the clipboard refuses it, the toast shows it to be read off. */
export async function copyOrShow(text: string, told: string): Promise<void> {
  if (await copyText(text)) showToast(told, { type: 'success' });
  else showToast(text, { type: 'warning', durationMs: LONG_TOAST_MS });
}
