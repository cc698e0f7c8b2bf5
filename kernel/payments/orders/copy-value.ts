import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Where the clipboard refuses it, the toast shows it to be read off. */
export async function copyValue(value: string, said: string): Promise<void> {
  if (await copyText(value)) showToast(said, { type: 'success' });
  else showToast(value, { type: 'warning' });
}
