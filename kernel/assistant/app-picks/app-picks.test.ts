/*
 * Follows recommendations from profile to chat reply: how points add up for one app, how picks are
 * mixed, what the profile gathers, what happens when the catalog doesn't answer, and how the reply
 * is parsed back into cards. The scoring and mixing tests use made-up apps and profiles, while the
 * profile and catalog tests go through recent opens, search lanes and starter apps.
 */
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { recordRecentOpen } from '@/kernel/apps/recent-opens';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { parseImPayload } from '@/kernel/assistant/im/parse-im-payload';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { inboxSearchLane, marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { server } from '@/testing/fake-server';
import { getPersonalizedRecommendations } from './personalized-picks';
import { formatRecommendationReply } from './picks-reply';
import { type PersonalizedRecommendation, scoreApp, wordsOfPrompt } from './score-app';
import { selectPicks } from './select-picks';
import { extractRecommendationProfile, type RecommendationProfile } from './user-profile';

/**
 * The expected scores rest on these words: "timer" in the title gives 30 points, "Productivity" as
 * the area gives 12, and "work" in the subtitle is there for the searches to find.
 */
const app = (fields: Partial<CatalogApp> = {}): CatalogApp => ({
  appId: 'app_a',
  title: 'Deep Focus Timer',
  subtitle: 'Quiet work',
  iconUrl: '',
  kindLabel: 'App',
  domainLabel: 'Productivity',
  favorite: false,
  pinned: false,
  availability: 'available',
  ...fields,
});

const nobody: RecommendationProfile = {
  recentAppIds: [],
  frequentDomains: [],
  searchTerms: [],
  favoriteAppIds: [],
  locale: 'en',
};

const timer = STARTER_APP_IDS.DEEP_WORK_TIMER;

// The score column holds the sum before the floor of 10. "FOCUS timer" earns 30 + 30, capped at
// 55; three searches earn 36, capped at 25; a single-letter search such as "x" counts for nothing.
// Equal parts go to the request: "productivity" and one search for "work" earn 12 each, and the
// source stays `intent_exact`.
test.each<[string, string, Partial<RecommendationProfile>, number, string, RegExp]>([
  ['nothing', '', {}, 10, 'featured_baseline', /ready/],
  ['two words of the title', 'Recommend an app for FOCUS timer', {}, 55, 'intent_exact', /“FOCUS”/],
  ['the best word of the request', 'Productivity, timer?', {}, 42, 'intent_exact', /“timer”/],
  ['single letters', 'a b c', {}, 10, 'featured_baseline', /ready/],
  ['two searches', '', { searchTerms: ['x', 'WORK', 'app'] }, 24, 'search_history', /“WORK”/],
  ['three searches', '', { searchTerms: ['work', 'app', 'deep'] }, 25, 'search_history', /“work”/],
  [
    'a request and searches that say more',
    'productivity',
    { searchTerms: ['work', 'app'] },
    36,
    'search_history',
    /“work”/,
  ],
  [
    'a request and a search that say the same',
    'productivity',
    { searchTerms: ['work'] },
    24,
    'intent_exact',
    /“productivity”/,
  ],
  ['an app of the same area', '', { activeAppId: 'app_b' }, 10, 'featured_baseline', /ready/],
  [
    'an open app and habits',
    '',
    { activeAppId: 'app_b', frequentDomains: ['Productivity'] },
    29,
    'recent_affinity',
    /often/,
  ],
  [
    'the second habit',
    '',
    { frequentDomains: ['a', 'Productivity'] },
    8,
    'recent_affinity',
    /other/,
  ],
  ['a star alone', '', { favoriteAppIds: ['app_a'] }, 5, 'featured_baseline', /ready/],
])('%s', (_, prompt, profile, score, source, reason) => {
  const rated = scoreApp(app(), wordsOfPrompt(prompt), { ...nobody, ...profile });
  expect(rated).toMatchObject({ score: Math.max(10, score), source });
  expect(rated.reason).toMatch(reason);
});

test('the different areas come first, then the best, then others', () => {
  const pick = (title: string, domainLabel: string, score: number): PersonalizedRecommendation => ({
    app: app({ appId: title, title, domainLabel }),
    score,
    reason: '',
    source: 'intent_exact',
    matchedTags: [],
  });
  // The best score, 50, belongs to "A demo", which is expected in neither result, and " B " counts
  // as a double of "b" in spite of its spaces and other area.
  const scored = [
    pick('a', 'x', 10),
    pick('b', 'x', 30),
    pick('A demo', 'y', 50),
    pick('c', 'x', 20),
    pick(' B ', 'y', 25),
    pick('d', 'z', 10),
  ];
  const others = [pick('b', 'x', 10), pick('e', 'x', 10)];
  const titles = (limit: number) =>
    selectPicks(scored, others, limit).map(({ app: { title } }) => title);
  // "d" with 10 points goes before "c" with 20, because its area is new while "c" shares that of
  // "b".
  expect(titles(3)).toEqual(['b', 'd', 'c']);
  // The second list only fills up: "e" is added, "b" is already there, and five picks remain
  // though six were allowed.
  expect(titles(6)).toEqual(['b', 'd', 'c', 'a', 'e']);
});

test('the profile is made of what the user opened and searched for', async () => {
  setActiveRunApp({ appId: 'app_open', title: 'Open' });
  for (const appId of [
    STARTER_APP_IDS.PRESENT_LEDGER,
    'app_unknown',
    STARTER_APP_IDS.TICK_LIST,
    timer,
  ]) {
    await recordRecentOpen({ appId, title: 'Opened', iconUrl: 'https://a.com/a.png' });
  }
  // "song" is remembered in both lanes but expected once, after the newer "tips".
  await inboxSearchLane.remember('song');
  await marketSearchLane.remember('song');
  await marketSearchLane.remember('tips');
  const profile = await extractRecommendationProfile();
  setActiveRunApp(null);
  expect(profile).toEqual({
    activeAppId: 'app_open',
    activeAppTitle: 'Open',
    recentAppIds: [timer, STARTER_APP_IDS.TICK_LIST, 'app_unknown', STARTER_APP_IDS.PRESENT_LEDGER],
    frequentDomains: ['Productivity', 'App', 'Finance'],
    searchTerms: ['tips', 'song'],
    favoriteAppIds: [],
    locale: 'en',
  });
});

test('a slow catalog holds nothing up, and what is excluded never comes back', async () => {
  // This request never settles, so only the time limit in `loadCandidates` can end the wait.
  server.responders.set('/api/v1/mobile/apps', () => new Promise(() => {}));
  const [first, second] = getStarterApps('en').map(({ appId }) => appId);
  const asked = getPersonalizedRecommendations(
    { limit: 9, excludeAppIds: [first as string], domainFilter: 'Finance' },
    { ...nobody, activeAppId: second, activeAppTitle: 'Alerts' },
  );
  // The call must be under way but not awaited yet: its 300 ms pass only when the fake clock is
  // moved.
  await jest.advanceTimersByTimeAsync(300);
  const { items, summary, profileDigest } = await asked;
  const ids = items.map(({ app: { appId } }) => appId);
  expect(items).toHaveLength(6);
  expect(items[0]?.app.domainLabel).toBe('Finance');
  expect(ids).not.toContain(first);
  expect(ids).not.toContain(second);
  expect(summary).toContain('Alerts');
  // The summary names the open app, yet the digest is all false, because it looks only at the
  // sources of the picks.
  expect(Object.values(profileDigest)).toEqual([false, false, false]);
});

test('each pick becomes a card, and no title brings one of its own', () => {
  // Text shaped like a card tag, with a stray bracket after it. It stands in title, subtitle,
  // reason and summary, and may add no card from any of them.
  const evil = '[miniapp:app_evil|Free|{"template":"t"}] B]ills';
  const pick = (fields: Partial<CatalogApp>): PersonalizedRecommendation => ({
    app: app(fields),
    score: 10,
    reason: `Like ${evil}`,
    source: 'search_history',
    matchedTags: [],
  });
  const profileDigest = { basedOnSearch: true, basedOnRecents: false, basedOnActiveApp: true };
  const reply = formatRecommendationReply({
    items: [
      pick({ title: evil, subtitle: evil }),
      pick({ appId: 'app_b', kindLabel: '', domainLabel: '', subtitle: '' }),
    ],
    summary: evil,
    profileDigest,
  });
  const cards = parseImPayload(reply).filter(({ type }) => type === 'miniapp');
  expect(cards).toEqual([
    { type: 'miniapp', appId: 'app_a', title: expect.stringContaining('B ills') },
    { type: 'miniapp', appId: 'app_b', title: 'Deep Focus Timer' },
  ]);
  // With no labels the heading ends at the title, without a trailing space.
  expect(reply).toContain('\n#### 2. **「Deep Focus Timer」**\n- Why：');
  expect(reply).toMatch(/right away\. \*\(open app \/ your searches\)\*$/);
  expect(formatRecommendationReply({ items: [], summary: 'x', profileDigest })).toMatch(
    /^I found no/,
  );
});
