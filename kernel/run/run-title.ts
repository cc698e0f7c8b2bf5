import { cleanAppDisplayTitle } from '@/kernel/apps/display-title';
import type { AppCopySource } from '@/kernel/apps/titles/bilingual-meta';
import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';

/** The names that a page gave itself. */
export type PageTitles = Pick<AppCopySource, 'title' | 'title_zh' | 'title_en' | 'i18n'>;

/** What stands above the running app: its name in the user's language, else the fallback. */
export function runTitle(
  base: string | null | undefined,
  titles: PageTitles | null,
  { locale, fallback }: { locale: string; fallback: string },
): string {
  const source = { ...titles, title: base };
  const own = isNamed(source) ? getLocalizedAppCopy(source, locale).title || base : '';
  const title = cleanAppDisplayTitle(sanitizeUserFacingText(own), fallback);
  return cleanAppNomenclature(title) || fallback;
}

/** Null when the page said nothing that could be a name. */
export function readPageTitles(payload: JsonRecord | string): PageTitles | null {
  if (!isRecord(payload)) return asText(payload) ? { title: payload } : null;
  const titles = {
    title: asText(payload.title),
    title_zh: asText(payload.title_zh),
    title_en: asText(payload.title_en),
    i18n: readTranslations(payload.i18n),
  };
  return isNamed(titles) ? titles : null;
}

function readTranslations(value: unknown): PageTitles['i18n'] {
  if (!isRecord(value)) return null;
  return Object.fromEntries(
    Object.entries(value).flatMap(([locale, copy]) => {
      const title = isRecord(copy) && asText(copy.title);
      return title ? [[locale, { title }]] : [];
    }),
  );
}

/** Without any name the titles' own rules would invent one. */
function isNamed({ title, title_zh, title_en, i18n }: PageTitles): boolean {
  const names = [
    title,
    title_zh,
    title_en,
    ...Object.values(i18n ?? {}).map((copy) => copy?.title),
  ];
  return names.some((name) => name?.trim());
}
