/*
 * Fills a list of at most `limit` apps in three passes: the scored apps with one per area, the
 * scored apps again without that rule, then `others` in their given order. The passes share
 * `picks`, `taken` and `areas`, so a later pass skips what an earlier one took.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { PersonalizedRecommendation } from './score-app';

const TEST_WORDS = ['测试', '測試', 'test', 'draft', 'demo', '占位', 'placeholder'];

/** Apps of the same name count as one. */
export function titleKey({ title }: CatalogApp): string {
  return title.trim().toLowerCase();
}

export function isTestApp(app: CatalogApp): boolean {
  return TEST_WORDS.some((word) => titleKey(app).includes(word));
}

/** The best ones, of different areas where possible. What is still missing then comes from `others`. */
export function selectPicks(
  scored: readonly PersonalizedRecommendation[],
  others: readonly PersonalizedRecommendation[],
  limit: number,
): PersonalizedRecommendation[] {
  // Copied first, because `sort` would reorder the caller's list.
  const ranked = [...scored].sort((a, b) => b.score - a.score);
  const picks: PersonalizedRecommendation[] = [];
  const taken = new Set<string>();
  const areas = new Set<string>();

  const addFrom = (
    list: readonly PersonalizedRecommendation[],
    mayAdd: (app: CatalogApp) => boolean = () => true,
  ) => {
    for (const pick of list) {
      const { app } = pick;
      // Either key alone blocks a repeat: after "Notes" with one id, " notes " with another id is
      // skipped.
      const keys = [app.appId, titleKey(app)];
      if (picks.length >= limit) return;
      if (isTestApp(app) || keys.some((key) => taken.has(key)) || !mayAdd(app)) continue;
      picks.push(pick);
      areas.add(app.domainLabel);
      for (const key of keys) taken.add(key);
    }
  };

  // For scores 9, 8, 7 in areas A, A, B this takes 9 and 7; the next pass appends 8, so the result
  // need not follow the scores.
  addFrom(ranked, ({ domainLabel }) => !areas.has(domainLabel));
  addFrom(ranked);
  addFrom(others);
  return picks;
}
