/*
 * Rates one app for one user by adding points from four signals: the words of the request, the
 * open app, past searches and the most frequent areas, plus a little for a favourite.
 * `wordsOfPrompt` prepares the request once, and `scoreApp` can then run for each app with the
 * same words and profile. The strongest signal alone supplies the source and the reason, while the
 * score is the sum of all. Nothing is stored between calls, and the profile also decides the
 * language of the reasons.
 */
import { STARTER_APP_IDS as ids } from '@/kernel/apps/starter/starter-app-ids';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { holdsWord, isUnspaced } from '@/kernel/i18n/holds-word';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import type { RecommendationProfile } from './user-profile';

/** An app for this user, and why. */
export interface PersonalizedRecommendation {
  app: CatalogApp;
  score: number;
  /** In one line. */
  reason: string;
  source:
    | 'intent_exact'
    | 'active_context'
    | 'search_history'
    | 'recent_affinity'
    | 'featured_baseline';
  /** The words of the request and the searches that speak for it. */
  matchedTags: string[];
}

type Part = Pick<PersonalizedRecommendation, 'source' | 'reason'> & { points: number };

/**
 * The floor for a score, also given to apps that nothing speaks for: 8 points for a second habit
 * become 10.
 */
export const LEAST_SCORE = 10;
const MOST_FOR_INTENT = 55;
const MOST_FOR_SEARCHES = 25;
const FOR_FAVORITE = 5;

/** Apps that are good to have beside another one. */
const COMPANIONS: Readonly<Record<string, readonly string[]>> = {
  [ids.DEEP_WORK_TIMER]: [ids.ROUTINE_TRACKER, ids.TICK_LIST, ids.KANBAN_BOARD],
  [ids.ROUTINE_TRACKER]: [ids.DEEP_WORK_TIMER, ids.TICK_LIST, ids.SPOKEN_ALERTS],
  [ids.PRESENT_LEDGER]: [ids.TRIP_EXPENSES, ids.SALON_EVENTS],
  [ids.TRIP_EXPENSES]: [ids.PRESENT_LEDGER, ids.EVENING_HANDOFF],
};

/** What separates two words. The Western comma is left out, so that "1,000" stays one word. */
const BETWEEN_WORDS = /[，。！？、\s+]+/;
const AT_ITS_ENDS = /^["'(]+|["').,:;!?]+$/g;
/** Words that are part of asking for an app, but don't say which kind. */
const ASKING =
  /^(?:an?|the|some|for|me|my|to|and|of|in|with|recommend|suggest|find|show|best|good|apps?)$/i;

export function wordsOfPrompt(prompt: string): string[] {
  // Trimming comes before the filter, so that "app?" is recognised as a word of asking and
  // dropped. Case is kept: "Recommend an app for FOCUS timer" gives "FOCUS" and "timer".
  const words = prompt.split(BETWEEN_WORDS).map((word) => word.replace(AT_ITS_ENDS, ''));
  return words.filter((word) => word.length >= 2 && !ASKING.test(word));
}

export function scoreApp(
  app: CatalogApp,
  words: readonly string[],
  profile: RecommendationProfile,
): PersonalizedRecommendation {
  const wanted = words
    .map((word) => (isUnspaced(word) ? labelIn(word, app) : { word, points: pointsFor(app, word) }))
    .filter(({ points }) => points > 0);
  const searched = searchesFor(app, profile);
  const parts = [
    rateIntent(wanted, profile),
    rateActiveApp(app, profile),
    rateSearches(searched, profile),
    rateHabits(app, profile),
  ];
  // Only a higher value replaces the first, so on a tie the earlier part wins: with 12 points
  // each, the request goes before the searches.
  const best = parts.reduce((first, part) => (part.points > first.points ? part : first));
  const favorite = profile.favoriteAppIds.includes(app.appId) ? FOR_FAVORITE : 0;
  const score = parts.reduce((sum, { points }) => sum + points, favorite);
  // A favourite adds 5 points but no reason, so an app with nothing else still gets the baseline.
  const { source, reason } = best.points > 0 ? best : baseline(profile);
  const matchedTags = [...new Set([...wanted.map(({ word }) => word), ...searched])];
  return { app, score: Math.max(LEAST_SCORE, score), reason, source, matchedTags };
}

function textsFor({ locale }: RecommendationProfile) {
  return textsIn(locale, ASSISTANT_TEXTS).picks;
}

function baseline(profile: RecommendationProfile): Omit<Part, 'points'> {
  return { source: 'featured_baseline', reason: textsFor(profile).featuredDefault };
}

const FOR_TITLE = 30;
const FOR_LABEL = 12;

/**
 * The first field that holds the word decides and the others add nothing: a word in both title and
 * subtitle gives 30, not 48.
 */
function pointsFor(app: CatalogApp, word: string): number {
  const holds = (text: string) => holdsWord(text, [word]);
  if (holds(app.title)) return FOR_TITLE;
  if (holds(app.subtitle)) return 18;
  return holds(app.domainLabel) || holds(app.kindLabel) ? FOR_LABEL : 0;
}

/**
 * For languages without spaces, a whole sentence counts as one word. So look for parts of the app's labels inside it.
 */
function labelIn(sentence: string, { title, domainLabel }: CatalogApp) {
  const name = sharedPart(title, sentence);
  if (name) return { word: name, points: FOR_TITLE };
  const area = sharedPart(domainLabel, sentence);
  return { word: area, points: area ? FOR_LABEL : 0 };
}

/** The longest part of the label that stands in the sentence; one sign alone means nothing. */
function sharedPart(label: string, sentence: string): string {
  let longest = '';
  for (let start = 0; start < label.length; start += 1) {
    // Only parts longer than the best so far are tried. For the label 番茄钟 and the sentence 我要番茄钟,
    // start 0 grows from 番茄 to 番茄钟, and later starts would run past the end.
    let end = start + Math.max(2, longest.length + 1);
    while (end <= label.length && sentence.includes(label.slice(start, end))) {
      longest = label.slice(start, end);
      end += 1;
    }
  }
  return longest;
}

function rateIntent(
  wanted: readonly { word: string; points: number }[],
  profile: RecommendationProfile,
): Part {
  const sum = wanted.reduce((total, { points }) => total + points, 0);
  // The 0 keeps an empty list from yielding `-Infinity`. On equal points, the first such word of
  // the request is named in the reason.
  const most = Math.max(0, ...wanted.map(({ points }) => points));
  const word = wanted.find(({ points }) => points === most)?.word ?? '';
  return {
    points: Math.min(MOST_FOR_INTENT, sum),
    source: 'intent_exact',
    reason: interpolate(textsFor(profile).intentReason, { word }),
  };
}

function rateActiveApp(app: CatalogApp, profile: RecommendationProfile): Part {
  const { activeAppId, activeAppTitle, frequentDomains } = profile;
  const texts = textsFor(profile);
  const source = 'active_context';
  // A companion earns 28 and returns here, so the 14 for a shared area are not added.
  if (activeAppId && COMPANIONS[activeAppId]?.includes(app.appId)) {
    const reason = interpolate(texts.activeSynergyReason, { app: activeAppTitle || 'App' });
    return { points: 28, source, reason };
  }
  // Compares the app's area with the user's most frequent one. The same match earns 15 in
  // `rateHabits`, so both give 29 and the habit, being higher, goes before this part as the
  // reason.
  const sharesArea = !!activeAppId && !!app.domainLabel && frequentDomains[0] === app.domainLabel;
  const reason = interpolate(texts.activeDomainReason, { area: app.domainLabel });
  return { points: sharesArea ? 14 : 0, source, reason };
}

function searchesFor(app: CatalogApp, { searchTerms }: RecommendationProfile): string[] {
  const { title, subtitle, kindLabel, domainLabel } = app;
  const text = [title, subtitle, kindLabel, domainLabel].join(' ');
  // Terms of one sign are left out; the others keep their order, and the first one left is named
  // in the reason.
  return searchTerms.filter((term) => term.length > 1 && holdsWord(text, [term]));
}

function rateSearches(searched: readonly string[], profile: RecommendationProfile): Part {
  return {
    points: Math.min(MOST_FOR_SEARCHES, searched.length * 12),
    source: 'search_history',
    reason: interpolate(textsFor(profile).searchRecallReason, { word: searched[0] ?? '' }),
  };
}

function rateHabits({ domainLabel: area }: CatalogApp, profile: RecommendationProfile): Part {
  const texts = textsFor(profile);
  const source = 'recent_affinity';
  // An app without an area gets -1, like an area outside the list, and so no points.
  const place = area ? profile.frequentDomains.indexOf(area) : -1;
  if (place === 0) {
    return { points: 15, source, reason: interpolate(texts.domainHabitReason, { area }) };
  }
  const reason = interpolate(texts.domainSceneReason, { area });
  return { points: place === 1 ? 8 : 0, source, reason };
}
