import { UNRUNNABLE_PLACEHOLDER_IDS } from '@/kernel/apps/app-aliases';
import { ownedApps } from '@/kernel/apps/app-ownership';
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { loadRecentOpens } from '@/kernel/apps/recent-opens';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { sessionUserId } from '@/kernel/session/session-store';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';

/** A row of the apps that the assistant's screen recommends. */
export interface RecommendedAppCard {
  appId: string;
  title: string;
  meta: string;
  /** Why it stands there, in a word or two. */
  reason: string;
  iconUrl?: string;
  /** The account has made it. */
  isOwner: boolean;
  score: number;
}

interface AppListOptions {
  locale?: LocaleCode;
  limit?: number;
  isSignedIn?: boolean;
}

type Labels = typeof ASSISTANT_TEXTS.english.picks.labels;
type Rating = Pick<RecommendedAppCard, 'score' | 'isOwner'> & { label: keyof Labels };

const FEW = 2;
const TEST_WORDS = ['测试', '測試', 'test', 'draft', '占位', 'placeholder'];
const FEATURED: Rating = { score: 50, label: 'featured', isOwner: false };

export function getRecommendationCopy(locale: string): Labels {
  return textsIn(locale, ASSISTANT_TEXTS).picks.labels;
}

/** The starter apps, which can be shown at once while the real recommendations are still loading. */
export function getInitialRecommendedApps(
  locale: LocaleCode = activeLocale(),
): RecommendedAppCard[] {
  const labels = getRecommendationCopy(locale);
  return withoutDoubles(getStarterApps(locale))
    .slice(0, FEW)
    .map((app) => toCard(app, FEATURED, labels));
}

/** Chosen by what the user searched for, opened and made. Empty when there is nothing to recommend. */
export async function getPersonalizedRecommendedApps({
  locale = activeLocale(),
  limit = FEW,
  isSignedIn = false,
}: AppListOptions = {}): Promise<RecommendedAppCard[]> {
  const [opens, searches, listed] = await Promise.all([
    loadRecentOpens(),
    marketSearchLane.load(),
    listCatalogApps(isSignedIn ? 'mine' : 'featured'),
    // Loaded here, because `rate` then reads it from memory.
    ownedApps.load(),
  ]);
  const terms = searches.map((term) => term.toLowerCase());
  const recents = opens.map(({ appId }) => appId);
  const rated = withoutDoubles([...listed, ...getStarterApps(locale)])
    .map((app) => ({ app, rating: rate(app, terms, recents) }))
    .sort((a, b) => b.rating.score - a.rating.score);
  const labels = getRecommendationCopy(locale);
  return pickMixed(rated, Math.max(1, limit)).map(({ app, rating }) => toCard(app, rating, labels));
}

function rate(app: CatalogApp, terms: readonly string[], recents: readonly string[]): Rating {
  const text = `${app.title}\n${app.subtitle}`.toLowerCase();
  const rating = terms.some((term) => text.includes(term))
    ? { ...FEATURED, score: 85, label: 'searchMatch' as const }
    : { ...FEATURED };
  const place = recents.lastIndexOf(app.appId);
  if (place >= 0) {
    rating.score += Math.max(10, 25 - 2 * place);
    if (rating.score < 80) rating.label = 'frequentlyUsed';
  }
  // The catalog names an app's author too, and the device may not know the list of the user's own apps yet.
  const isMade = app.creatorUserId === sessionUserId();
  if (isMade || ownedApps.get()?.includes(app.appId)) {
    rating.isOwner = true;
    rating.score += 15;
    if (rating.label === 'featured') rating.label = 'myCreation';
  }
  return rating;
}

/** One of each kind and area first, when there are more than fit. */
function pickMixed<Row extends { app: CatalogApp }>(rows: readonly Row[], limit: number): Row[] {
  if (rows.length <= limit) return [...rows];
  const categories = new Set<string>();
  const first = rows.filter(({ app }) => {
    const category = `${app.kindLabel}:${app.domainLabel}`.toLowerCase();
    const isNew = !categories.has(category);
    categories.add(category);
    return isNew;
  });
  return [...new Set([...first.slice(0, limit), ...rows])].slice(0, limit);
}

function withoutDoubles(apps: readonly CatalogApp[]): CatalogApp[] {
  const seen = new Set<string>();
  return apps.filter((app) => {
    const keys = [app.appId, titleKey(app.title)];
    if (!isEligible(app) || keys.some((key) => seen.has(key))) return false;
    for (const key of keys) seen.add(key);
    return true;
  });
}

function isEligible({ appId, title, availability }: CatalogApp): boolean {
  return (
    availability === 'available' &&
    !UNRUNNABLE_PLACEHOLDER_IDS.has(appId) &&
    !appId.startsWith('shelf.starter.') &&
    !TEST_WORDS.some((word) => title.toLowerCase().includes(word))
  );
}

/** The title without version numbers and punctuation: apps that differ only in these count as the same. */
function titleKey(title: string): string {
  const name = title.toLowerCase();
  return name.replace(/v?\d+(?:\.\d+)?/g, '').replace(/[^\p{L}\p{N}]/gu, '') || name.trim();
}

function toCard(app: CatalogApp, { label, ...rating }: Rating, labels: Labels): RecommendedAppCard {
  const meta = [app.kindLabel, app.domainLabel].filter(Boolean).join(' · ');
  return {
    appId: app.appId,
    title: sanitizeUserFacingText(app.title) || app.title,
    meta: meta || app.subtitle || labels.defaultSubtitle,
    reason: labels[label],
    ...(app.iconUrl && { iconUrl: app.iconUrl }),
    ...rating,
  };
}
