import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';

interface ItemWords {
  title: string;
  body: string;
}

/** Title and line as people read them. What an app says of itself comes before what its name suggests. */
export function shownTexts({ title, body }: ItemWords, locale: LocaleCode): ItemWords {
  const derived = getLocalizedAppCopy({ title, summary: body, body }, locale);
  return {
    title: derived.title || plain(title) || title,
    body: plain(body) || derived.summary || body,
  };
}

function plain(text: string): string {
  return cleanAppNomenclature(sanitizeUserFacingText(text)).trim();
}
