import { type LocaleCode, normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { cleanAppNomenclature as clean } from '@/kernel/i18n/microapp-words';
import { type AppCopySource, containsChinese, resolveAppBilingualMeta } from './bilingual-meta';
import { DEFAULT_APP_FALLBACK, type LocalizedAppCopy } from './fallback-copy';

/** What a screen shows of an app in one language. The title is never empty; the summary may be. */
export function getLocalizedAppCopy(
  source: AppCopySource | null | undefined,
  locale?: string | null,
): LocalizedAppCopy {
  const code = normalizeSupportedLocale(locale);
  if (!source) return DEFAULT_APP_FALLBACK[code];
  const summary = clean(source.summary || source.body);
  const exact = source.i18n?.[locale ?? ''] ?? source.i18n?.[code];
  const title = clean(exact?.title);
  if (title) return { title, summary: clean(exact?.summary) || summary };
  return givenCopy(source, code, summary) ?? guessedCopy(source, code, summary);
}

/** What the app says in Chinese to those who read it, and in English to all others. Null if it has no such title. */
function givenCopy(
  source: AppCopySource,
  code: LocaleCode,
  ownSummary: string,
): LocalizedAppCopy | null {
  const texts = textsFor(source, code);
  const title = clean(texts.find((text) => text?.title)?.title);
  const summary = clean(texts.find((text) => text?.summary)?.summary) || ownSummary;
  if (!title) return null;
  if (readsChinese(code)) return { title, summary };
  if (containsChinese(title)) return null;
  const isReadable = !containsChinese(summary);
  return { title, summary: isReadable ? summary : `${title} · Minimal interactive experience` };
}

/** The best first. */
function textsFor(source: AppCopySource, code: LocaleCode) {
  const { i18n, title_zh, desc_zh, title_en, desc_en } = source;
  if (!readsChinese(code)) return [i18n?.en, { title: title_en, summary: desc_en }];
  const simplified = [i18n?.zh, { title: title_zh, summary: desc_zh }];
  return code === 'zh-Hant' ? [i18n?.['zh-Hant'], ...simplified] : simplified;
}

/** A title worked out from whatever the app says. */
function guessedCopy(source: AppCopySource, code: LocaleCode, summary: string): LocalizedAppCopy {
  const { title, i18n } = source;
  const { titleZh, titleEn, descZh, descEn } = resolveAppBilingualMeta({ title, summary, i18n });
  const isChinese = readsChinese(code);
  const guess = isChinese
    ? { title: titleZh, summary: descZh }
    : { title: titleEn, summary: descEn };
  if (!fitsAnyApp(guess.title)) return guess;
  // A real name in the other language is better than a title that would fit any app.
  const other = isChinese ? titleEn : titleZh;
  if (!fitsAnyApp(other)) return { title: other, summary };
  // The general title at least is in the user's own language.
  return isChinese || code === 'en' ? guess : DEFAULT_APP_FALLBACK[code];
}

function readsChinese(code: LocaleCode): boolean {
  return code.startsWith('zh');
}

function fitsAnyApp(title: string): boolean {
  const { en, zh } = DEFAULT_APP_FALLBACK;
  return title === en.title || title === zh.title;
}
