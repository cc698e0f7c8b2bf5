import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { formatRecommendationReply } from '@/kernel/assistant/app-picks';
import type { PersonalizedRecommendation } from '@/kernel/assistant/app-picks/score-app';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { holdsWord } from '@/kernel/i18n/holds-word';
import { type LocaleCode, normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { buildDomainMatchers } from './domain-matchers';
import {
  formatRecommendationReason,
  formatRecommendationSummary,
} from './texts/recommendation-lines';

const MOST_PICKS = 3;
/** With more apps than these there is enough to choose from for one of each kind. */
const FEW_APPS = 10;
const TEST_WORDS = ['测试', 'test', 'draft'];

/** Starter apps for a request, when nothing is known of the user. */
export function buildShowcaseRecommendation(prompt: string, givenLocale: LocaleCode): string {
  const locale = normalizeSupportedLocale(givenLocale);
  const domain = buildDomainMatchers(locale).find(({ keywords }) => holdsWord(prompt, keywords));
  const picks = pickStarters(getStarterApps(locale), domain?.filter);
  // Some apps are only there to fill the list, and don't belong to the requested field.
  const belongs = picks.map((app) => domain?.filter(app) === true);
  const items = picks.map((app, place): PersonalizedRecommendation => {
    const usual = domain || place > 0 ? 'featured' : 'pref';
    return {
      app,
      score: domain ? 98 - 4 * place : 92 - 6 * place,
      reason: formatRecommendationReason(
        belongs[place] ? 'domain' : usual,
        domain?.domainName,
        locale,
      ),
      source: belongs[place] ? 'intent_exact' : 'featured_baseline',
      matchedTags: [app.domainLabel, app.kindLabel].filter(Boolean),
    };
  });
  const named = belongs.includes(true) ? domain?.domainName : undefined;
  const summary = formatRecommendationSummary(named, locale);
  // These recommendations are not based on anything known about the user.
  const profileDigest = { basedOnActiveApp: false, basedOnSearch: false, basedOnRecents: false };
  return formatRecommendationReply({ items, summary, profileDigest }, locale);
}

function pickStarters(
  starters: readonly CatalogApp[],
  belongs: (app: CatalogApp) => boolean = () => false,
): CatalogApp[] {
  const picks: CatalogApp[] = [];
  const nameOf = ({ title }: CatalogApp) => title.trim().toLowerCase();
  const add = (mayAdd: (app: CatalogApp) => boolean) => {
    for (const app of starters) {
      const name = nameOf(app);
      if (picks.length === MOST_PICKS) return;
      const isBarred =
        picks.some((pick) => nameOf(pick) === name) ||
        TEST_WORDS.some((word) => name.includes(word));
      if (!isBarred && mayAdd(app)) picks.push(app);
    }
  };
  add(belongs);
  if (starters.length > FEW_APPS) {
    add(({ kindLabel }) => picks.every((pick) => pick.kindLabel !== kindLabel));
  }
  // Fill the list with any other apps: in most languages all starter apps are of the same kind.
  add(() => true);
  return picks;
}
