/*
 * Finds the works to put in front, first among the recommendations of one section and, when
 * nothing usable comes of them, in the discover feed. Both kinds of item go through one shared
 * reader, which makes focuses of them under the same rules: ids are unique and nine is the most.
 * The cached path looks at recommendations alone; only the loading path turns to the feed.
 */
import { fetchDiscoverFeed } from '@/kernel/bff/discover/feed';
import type { RecommendationItem } from '@/kernel/bff/recommendations/recommendation-item';
import {
  getCachedSectionRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { listOf } from '@/kernel/net/fields';
import { focusFromDiscover, focusFromRecommendation, type WonderFocus } from './focus';

const SECTION = 'wonder_featured';
const MOST = 9;

/** The works that are known already, however old. Sends no request. */
export function getCachedWonderFocuses(locale: LocaleCode): WonderFocus[] | null {
  // Nothing usable becomes null rather than an empty list, so a caller can tell it from works that
  // are known.
  const focuses = recommended(getCachedSectionRecommendations(SECTION), locale);
  return focuses.length > 0 ? focuses : null;
}

/** What the server recommends, or what people have published lately. Never fails. */
export async function readWonderFocuses(
  forceRefresh: boolean,
  locale: LocaleCode,
): Promise<WonderFocus[]> {
  const items = await getSectionRecommendations(SECTION, { limit: MOST, forceRefresh });
  const focuses = recommended(items, locale);
  // Counted after the items were read, not before: a reply whose items all turn out unreadable
  // still leads on to the feed.
  if (focuses.length > 0) return focuses;
  const creative = (await fetchDiscoverFeed('creative', { forceRefresh })) ?? [];
  // The second channel is asked only when the first gave null or an empty list, so the two are
  // never mixed.
  const published =
    creative.length > 0 ? creative : await fetchDiscoverFeed('recommend', { forceRefresh });
  return readAll(published ?? [], focusFromDiscover, locale);
}

function recommended(
  items: readonly RecommendationItem[] | null,
  locale: LocaleCode,
): WonderFocus[] {
  return readAll(items ?? [], focusFromRecommendation, locale);
}

function readAll<Item extends object>(
  items: readonly Item[],
  read: (item: Item, usualBody: string) => WonderFocus | null,
  locale: LocaleCode,
): WonderFocus[] {
  // The body that a work gets when it brings no words of its own, in the language asked for.
  const { focusSub } = textsIn(locale, WONDER_TEXTS);
  const rules = { max: MOST, unique: 'id' } as const;
  return listOf<WonderFocus>(items, [], (item) => read(item as Item, focusSub), rules) ?? [];
}
