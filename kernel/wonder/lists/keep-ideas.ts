/** For ideas that come from outside. @public */

import { rejectText } from '@/kernel/i18n/display-copy';

/** The ideas that may be shown, each once. */
export function keepWonderIdeas(texts: readonly unknown[]): string[] {
  return [...new Set(texts.flatMap((text) => rejectText(text) ?? []))];
}
