import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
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
  const { i18n } = source;
  const own = clean(source.summary || source.body);

  const exact = i18n?.[locale ?? ''] ?? i18n?.[code];
  const exactTitle = clean(exact?.title);
  if (exactTitle) return { title: exactTitle, summary: clean(exact?.summary) || own };

  const isChinese = code.startsWith('zh');
  const hant = code === 'zh-Hant' ? i18n?.['zh-Hant'] : null;
  const title = clean(
    isChinese
      ? hant?.title || i18n?.zh?.title || source.title_zh
      : i18n?.en?.title || source.title_en,
  );
  const summary =
    clean(
      isChinese
        ? hant?.summary || i18n?.zh?.summary || source.desc_zh
        : i18n?.en?.summary || source.desc_en,
    ) || own;
  if (title && isChinese) return { title, summary };
  if (title && !containsChinese(title)) {
    const isReadable = !containsChinese(summary);
    return { title, summary: isReadable ? summary : `${title} · Minimal interactive experience` };
  }

  const meta = resolveAppBilingualMeta({ title: source.title, summary: own, i18n });
  const { titleZh, titleEn } = meta;
  const [shown, given] = isChinese ? [titleZh, titleEn] : [titleEn, titleZh];
  if (fitsAnyApp(shown)) {
    // A real name in the other language is better than a title that would fit any app.
    if (!fitsAnyApp(given)) return { title: given, summary: own };
    // Neither language has a real name, so the general title is shown in the user's own language.
    if (code !== 'en' && !isChinese) return DEFAULT_APP_FALLBACK[code];
  }
  return { title: shown, summary: isChinese ? meta.descZh : meta.descEn };
}

function fitsAnyApp(title: string): boolean {
  const { en, zh } = DEFAULT_APP_FALLBACK;
  return title === en.title || title === zh.title;
}
