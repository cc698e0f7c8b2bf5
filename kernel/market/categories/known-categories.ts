import type { MarketCategory } from '@/kernel/bff/catalog/market-categories';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LocaleCode } from '@/kernel/i18n/locale';
import type { MARKET_CATEGORIES_TEXTS } from '@/kernel/i18n/modules/market-categories/en';

type Labels = TextsOf<typeof MARKET_CATEGORIES_TEXTS>;

/** What they search for, in English and in Chinese: keys of the synonyms, without which a category finds nothing. */
const WORDS: Readonly<Record<keyof Labels, readonly [string, string]>> = {
  all: ['', ''],
  microapp: ['Featured', '应用'],
  interactive: ['Interactive', '交互'],
  create: ['Creative', '创作'],
  office: ['Productivity', '效率'],
  code: ['Dev', '代码'],
  media: ['Audio', '音乐'],
  business: ['Business', '商业'],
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
    const [english, chinese] = WORDS[id];
    return { id, label: labels[id], q: locale.startsWith('zh') ? chinese : english };
  };
  const isOwn = (id: string): id is keyof Labels => Object.hasOwn(WORDS, id);
  const listed = (told ?? [])
    .map((category) => (isOwn(category.id) ? own(category.id) : category))
    .filter(({ label }) => label);
  const all = listed.length > 0 ? listed : (Object.keys(WORDS) as (keyof Labels)[]).map(own);
  if (!isDev || all.some(({ id }) => id === 'microapp')) return all;
  return [...all.slice(0, 1), ...DEV_IDS.map(own), ...all.slice(1)];
}
