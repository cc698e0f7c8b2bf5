import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { listed } from '@/kernel/i18n/listed';
import type { AccountShelf, ShelfCounts } from './shelves';

type ProfileTexts = TextsOf<typeof PROFILE_EDIT_TEXTS>;

/** Shelves in words: "2 order numbers, 5 recent searches". */
interface SaidShelves {
  list: string;
  /** What has to stand before the list where it follows other words. */
  lead: '' | ' ';
  /** It names a single thing. */
  one: boolean;
}

const TOLD_ON_DELETE = ['orders', 'refs', 'draft', 'terms', 'taps', 'reads'] as const;
/** Read marks are missing here: nobody misses them after a sign-out. */
const TOLD_ON_SIGN_OUT = ['orders', 'refs', 'draft', 'terms', 'taps'] as const;

/** These languages write no blanks between words, but one before a number. */
const CLOSE_LOCALES = ['zh', 'zh-Hant', 'ja', 'ko'];

export function shelvesSaid(
  order: readonly AccountShelf[],
  countOf: (shelf: AccountShelf) => number,
  texts: ProfileTexts,
  locale: string,
): SaidShelves | null {
  const held = order.filter((shelf) => countOf(shelf) > 0);
  const [first] = held;
  if (!first) return null;
  const list = listed(
    held.map((shelf) => shelfPhrase(shelf, countOf(shelf), texts)),
    locale,
  );
  return {
    list,
    lead: CLOSE_LOCALES.includes(locale) && /^[a-z0-9]/i.test(list) ? ' ' : '',
    one: held.length === 1 && countOf(first) === 1,
  };
}

export function saidAfter({ lead, list }: SaidShelves): string {
  return lead + list;
}

/** What a deletion removes from this device. */
export function shelvesToldOnDelete(counts: ShelfCounts, texts: ProfileTexts, locale: string) {
  return shelvesSaid(TOLD_ON_DELETE, (shelf) => counts[shelf], texts, locale);
}

/** What stays on it after a sign-out. */
export function shelvesToldOnSignOut(counts: ShelfCounts, texts: ProfileTexts, locale: string) {
  return shelvesSaid(TOLD_ON_SIGN_OUT, (shelf) => counts[shelf], texts, locale);
}

export function shelfPhrase(shelf: AccountShelf, count: number, texts: ProfileTexts): string {
  if (shelf === 'draft') return texts.shelfDraft;
  const phrases = {
    terms: texts.shelfTerms,
    orders: texts.shelfOrders,
    refs: texts.shelfRefs,
    taps: texts.shelfTaps,
    reads: texts.shelfReads,
  };
  return phrases[shelf](count);
}
