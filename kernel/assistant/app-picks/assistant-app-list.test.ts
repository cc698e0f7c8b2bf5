/*
 * Checks the list of the assistant's screen against a faked catalog: which starter apps show at
 * once, how searches, opens and ownership order the rest, and which rows are dropped as drafts,
 * unavailable or doubles. The second test must sign in and fill the owned apps, searches and
 * recent opens before it asks, because the list is computed from them at the call.
 */
import { markAppAsOwned } from '@/kernel/apps/app-ownership';
import { recordRecentOpen } from '@/kernel/apps/recent-opens';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import {
  getInitialRecommendedApps,
  getPersonalizedRecommendedApps,
  getRecommendationCopy,
} from './assistant-app-list';

const listed = (app_id: string, title: string, domain_label = 'Home', rest: object = {}) => ({
  app_id,
  title,
  kind_label: 'App',
  domain_label,
  availability: 'available',
  ...rest,
});

test('what is there at once are starter apps', () => {
  const [first, second] = getStarterApps('en');
  expect(getInitialRecommendedApps('en')).toMatchObject([
    { appId: first?.appId, reason: 'Featured', score: 50, isOwner: false },
    { appId: second?.appId, meta: 'App · Productivity' },
  ]);
  expect(getRecommendationCopy('pt-BR').featured).toBe('Em destaque');
  expect(getRecommendationCopy('xx').featured).toBe('Featured');
});

test('what the user searched for, opened and made comes first, and of each kind one', async () => {
  signInAs('ana');
  server.answer('/api/v1/mobile/apps', {
    ok: true,
    data: {
      items: [
        listed('app_draft', 'My Draft'),
        listed('app_gone', 'Gone', 'Home', { availability: 'unavailable' }),
        listed('app_2048', '2048', 'Games'),
        listed('app_1024', '1024', 'Games'),
        listed('app_plan', 'Planner v1.2', 'Work'),
        listed('app_plan2', 'Planner (v2)', 'Work'),
        listed('app_found', 'Bill Split', 'Money'),
        listed('app_made', 'Mine', 'Home'),
      ],
    },
  });
  await markAppAsOwned('app_made');
  await marketSearchLane.remember('BILL');
  for (const appId of ['app_plan', 'app_found']) {
    await recordRecentOpen({ appId, title: 'Opened', iconUrl: 'https://a.com/a.png' });
  }
  const rows = await getPersonalizedRecommendedApps({ limit: 6, isSignedIn: true });
  // The sums are 85 + 25 for a search match opened last, 85 for a match alone, 50 + 23 for the app
  // opened before it, and 50 + 15 for the user's own.
  expect(rows.map(({ appId, score, reason }) => [appId, score, reason]).slice(0, 4)).toEqual([
    ['app_found', 110, 'Search Match'],
    ['app_7a80ced2bf', 85, 'Search Match'],
    ['app_plan', 73, 'Frequently Used'],
    ['app_made', 65, 'My Creation'],
  ]);
  // The limit is high enough to keep all rows, so what is absent now was filtered out and not
  // merely cut off.
  const all = await getPersonalizedRecommendedApps({ limit: 200, isSignedIn: true });
  const ids = all.map(({ appId }) => appId);
  // Titles made of digits alone would both shrink to nothing without version numbers, so they are
  // compared whole and both stay.
  expect(ids).toEqual(expect.arrayContaining(['app_2048', 'app_1024']));
  for (const id of ['app_draft', 'app_gone', 'app_plan2']) expect(ids).not.toContain(id);
  expect(all.find(({ appId }) => appId === 'app_made')?.isOwner).toBe(true);
  // This is a starter app. It can be improved like one's own, but must not be listed as made by the user.
  expect(all.find(({ appId }) => appId === 'daraz_pet_pulse')?.reason).toBe('Featured');
});
