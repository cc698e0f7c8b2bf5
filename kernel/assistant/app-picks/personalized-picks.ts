/*
 * Builds the recommendation result in one pass: profile, candidates, scores, picks, then the
 * summary and the digest that tell what the picks rest on. The profile is needed first because it
 * gives the locale for the candidates and texts, and the open app to leave out. A caller can hand
 * in a profile, and then none is read.
 */
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { loadCandidates } from './candidates';
import { LEAST_SCORE, type PersonalizedRecommendation, scoreApp, wordsOfPrompt } from './score-app';
import { selectPicks } from './select-picks';
import { extractRecommendationProfile, type RecommendationProfile } from './user-profile';

export interface PicksOptions {
  /** What the user asked for. */
  prompt?: string;
  /** Up to 6. */
  limit?: number;
  excludeAppIds?: readonly string[];
  /** Only apps of these areas, while there are enough. */
  domainFilter?: string | readonly string[];
}

export interface PersonalizedRecommendationResult {
  items: readonly PersonalizedRecommendation[];
  /** In one line. */
  summary: string;
  /** What the recommendations are based on. */
  profileDigest: {
    basedOnSearch: boolean;
    basedOnRecents: boolean;
    basedOnActiveApp: boolean;
  };
}

const USUAL_LIMIT = 3;
const HIGHEST_LIMIT = 6;

/** A few apps for this user, chosen on the device. */
export async function getPersonalizedRecommendations(
  { prompt = '', limit = USUAL_LIMIT, excludeAppIds = [], domainFilter }: PicksOptions = {},
  givenProfile?: RecommendationProfile,
): Promise<PersonalizedRecommendationResult> {
  const profile = givenProfile ?? (await extractRecommendationProfile());
  // The open app is excluded as well. Both lists below start from `candidates`, so no excluded app
  // can return as a filler.
  const excluded = [...excludeAppIds, profile.activeAppId];
  const candidates = (await loadCandidates(profile.locale)).filter(
    ({ appId }) => !excluded.includes(appId),
  );
  // An empty array matches no area, unlike `undefined`, which lets all areas through.
  const areas = typeof domainFilter === 'string' ? [domainFilter] : domainFilter;
  const words = wordsOfPrompt(prompt);
  const { hotFeatured } = textsIn(profile.locale, ASSISTANT_TEXTS).picks;
  // The scored apps keep to the wanted areas; the second list has every candidate at the least
  // score, to fill the places that these leave open. A limit of 9 becomes 6, and 0 becomes 1.
  const items = selectPicks(
    candidates
      .filter(({ domainLabel }) => !areas || areas.includes(domainLabel))
      .map((app) => scoreApp(app, words, profile)),
    candidates.map((app) => ({
      app,
      score: LEAST_SCORE,
      reason: hotFeatured,
      source: 'featured_baseline',
      matchedTags: [],
    })),
    Math.min(HIGHEST_LIMIT, Math.max(1, limit)),
  );
  // A pick has one source, that of its strongest part, so weaker signals don't show up here.
  const restsOn = (wanted: PersonalizedRecommendation['source']) =>
    items.some(({ source }) => source === wanted);
  const profileDigest = {
    basedOnSearch: restsOn('search_history'),
    basedOnRecents: restsOn('recent_affinity'),
    basedOnActiveApp: restsOn('active_context'),
  };
  return { items, summary: summarize(profile, prompt, profileDigest), profileDigest };
}

function summarize(
  { locale, activeAppTitle }: RecommendationProfile,
  prompt: string,
  { basedOnSearch, basedOnRecents }: PersonalizedRecommendationResult['profileDigest'],
): string {
  const texts = textsIn(locale, ASSISTANT_TEXTS).picks;
  // The title of the open app decides before all else, even if no pick rests on it.
  if (activeAppTitle) return interpolate(texts.activeSynergySummary, { app: activeAppTitle });
  if (prompt.trim()) return texts.promptSummary;
  if (basedOnSearch) return texts.searchSummary;
  return basedOnRecents ? texts.recentsSummary : texts.featuredSummary;
}
