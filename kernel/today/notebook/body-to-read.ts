import { cutAtWord } from '@/kernel/i18n/cut-text';

/** The text of a note or to-do for whoever reads or copies it. Where the device has only its beginning, it says so. */
export function bodyToRead({ body, isCut }: { body: string; isCut?: boolean }): string {
  return isCut ? `${cutAtWord(body, body.length - 1)}…` : body;
}
