import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** What a screen reader says of an address that can be copied. */
export function contactCopyReading(contact: string, copyLabel: string): string {
  return [copyLabel, contact].filter(Boolean).join(', ');
}

/** Copies the address. Where nothing can be copied it is told instead. */
export async function takeContact(contact: string, copiedText: string): Promise<void> {
  if (await copyText(contact)) showToast(copiedText, { type: 'success' });
  else showToast(contact, { type: 'warning' });
}
