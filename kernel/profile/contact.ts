import { copyOrShow } from '@/kernel/ui/share/copy-and-tell';

/** What a screen reader says of an address that can be copied. */
export function contactCopyReading(contact: string, copyLabel: string): string {
  return [copyLabel, contact].filter(Boolean).join(', ');
}

/** Copies the address. Where nothing can be copied it is told instead. */
export function takeContact(contact: string, copiedText: string): Promise<void> {
  return copyOrShow(contact, copiedText);
}
