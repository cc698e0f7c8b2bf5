import type { MarketCategory } from '@/kernel/bff/catalog/market-categories';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import type { LocaleCode } from '@/kernel/i18n/locale';

type Labels = TextsOf<typeof MARKET_TEXTS>['categories'];

type Words = Partial<Record<LocaleCode, string>> & { en: string };

/** What they search for, in three languages: keys of the synonyms, without which a category finds nothing. */
const WORDS: Readonly<Record<keyof Labels, Words>> = {
  all: { en: '', zh: '', 'zh-Hant': '' },
  microapp: { en: 'Featured', zh: '应用', 'zh-Hant': '應用' },
  interactive: { en: 'Interactive', zh: '交互', 'zh-Hant': '互動' },
  create: { en: 'Creative', zh: '创作', 'zh-Hant': '創作' },
  office: { en: 'Productivity', zh: '效率', 'zh-Hant': '效率' },
  code: { en: 'Dev', zh: '代码', 'zh-Hant': '程式' },
  media: { en: 'Audio', zh: '音乐', 'zh-Hant': '音樂' },
  business: { en: 'Business', zh: '商业', 'zh-Hant': '商業' },
};

/** Only for the dev channel, when the server names none of them. */
const DEV_IDS = ['microapp', 'interactive'] as const;

/** The categories as people read them: those that the app knows in its own words. */
export function shownCategories(
  told: readonly MarketCategory[] | null,
  labels: Labels,
  locale: LocaleCode,
  isDev: boolean,
): MarketCategory[] {
  const own = (id: keyof Labels): MarketCategory => {
    const words = WORDS[id];
    return { id, label: labels[id], q: words[locale] ?? words.en };
  };
  const isOwn = (id: string): id is keyof Labels => Object.hasOwn(WORDS, id);
  const listed = (told ?? [])
    .map((category) => (isOwn(category.id) ? own(category.id) : category))
    .filter(({ label }) => label);
  const all = listed.length > 0 ? listed : (Object.keys(WORDS) as (keyof Labels)[]).map(own);
  if (!isDev || all.some(({ id }) => id === 'microapp')) return all;
  return [...all.slice(0, 1), ...DEV_IDS.map(own), ...all.slice(1)];
}
