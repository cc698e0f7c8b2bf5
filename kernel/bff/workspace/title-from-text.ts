import { cutText } from '@/kernel/i18n/cut-text';

/** The title of a note or a task that has none. */
export function titleFromText(text: string): string {
  return cutText(text, 80);
}
