import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { languageArrivals } from './language-arrivals';
import type { FirstTables, LanguageTables, TranslatedLocale } from './language-tables';

/** Twenty languages weigh more than the rest of the first screen, so a browser fetches the one that it shows. */
const ALL_TEXTS: Readonly<Record<TranslatedLocale, () => Promise<LanguageTables>>> = {
  zh: () => import('./languages/zh'),
  'zh-Hant': () => import('./languages/zh-hant'),
  ja: () => import('./languages/ja'),
  ko: () => import('./languages/ko'),
  de: () => import('./languages/de'),
  nl: () => import('./languages/nl'),
  sv: () => import('./languages/sv'),
  no: () => import('./languages/no'),
  fr: () => import('./languages/fr'),
  es: () => import('./languages/es'),
  it: () => import('./languages/it'),
  pt: () => import('./languages/pt'),
  ru: () => import('./languages/ru'),
  tr: () => import('./languages/tr'),
  ar: () => import('./languages/ar'),
  hi: () => import('./languages/hi'),
  id: () => import('./languages/id'),
  vi: () => import('./languages/vi'),
  th: () => import('./languages/th'),
};

/** What the first screen shows of them; `scripts/start-code.mjs` keeps it so. */
const FIRST_TEXTS: Readonly<Record<TranslatedLocale, () => Promise<FirstTables>>> = {
  zh: () => import('./first-texts/zh'),
  'zh-Hant': () => import('./first-texts/zh-hant'),
  ja: () => import('./first-texts/ja'),
  ko: () => import('./first-texts/ko'),
  de: () => import('./first-texts/de'),
  nl: () => import('./first-texts/nl'),
  sv: () => import('./first-texts/sv'),
  no: () => import('./first-texts/no'),
  fr: () => import('./first-texts/fr'),
  es: () => import('./first-texts/es'),
  it: () => import('./first-texts/it'),
  pt: () => import('./first-texts/pt'),
  ru: () => import('./first-texts/ru'),
  tr: () => import('./first-texts/tr'),
  ar: () => import('./first-texts/ar'),
  hi: () => import('./first-texts/hi'),
  id: () => import('./first-texts/id'),
  vi: () => import('./first-texts/vi'),
  th: () => import('./first-texts/th'),
};

export const LANGUAGES_ARE_FETCHED = true;

const arrived = new Map<string, FirstTables>();
const whole = new Set<string>();

// None of these fails: a language that doesn't come shows English, and the next one who asks for it tries again.

/** For a change of language. Null where the texts of what is on the screen are at hand. */
export function loadLanguage(code: string): Promise<void> | null {
  return arrived.has(code) ? null : loadAllTexts(code);
}

/** For the first screen alone. */
export function loadFirstTexts(code: string): Promise<void> | null {
  return isTranslated(code) && !arrived.has(code) ? fetchFirst(code) : null;
}

/** For all that comes after the first screen. Null where they are at hand. */
export function loadAllTexts(code: string): Promise<void> | null {
  return isTranslated(code) && !whole.has(code) ? fetchAll(code) : null;
}

/** Null until the language has been loaded. */
export function readLanguage(code: TranslatedLocale, _name?: string): FirstTables | null {
  return arrived.get(code) ?? null;
}

const fetchFirst = createKeyedSingleFlight(async (code: TranslatedLocale) => {
  const tables = await FIRST_TEXTS[code]().catch(() => null);
  if (!tables || whole.has(code)) return;
  arrived.set(code, tables);
  languageArrivals.emit();
});

const fetchAll = createKeyedSingleFlight(async (code: TranslatedLocale) => {
  const tables = await ALL_TEXTS[code]().catch(() => null);
  if (!tables) return;
  arrived.set(code, tables);
  whole.add(code);
  languageArrivals.emit();
});

function isTranslated(code: string): code is TranslatedLocale {
  return Object.hasOwn(ALL_TEXTS, code);
}
