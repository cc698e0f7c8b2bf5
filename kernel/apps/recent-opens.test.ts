/*
 * Checks the list of recently opened apps through the functions that record, load and clear it,
 * with a fake device as the storage and a fake server as the catalog.
 */
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { clearRecentOpens, loadRecentOpens, recordRecentOpen } from './recent-opens';

const KEY = 'orvanta.home.recents';
const openedAt = '2026-01-05T09:30:00.000Z';
const iconUrl = 'https://a.example/i.png';
/**
 * Gives a title and an icon, so that no catalog lookup starts behind these calls.
 */
const open = (appId: string, title = appId.slice(4)) => recordRecentOpen({ appId, title, iconUrl });

test('the newest twelve stay, each app once', async () => {
  signInAs('ana');
  for (let app = 1; app <= 13; app += 1) await open(`app_n${app}`);
  // After thirteen opens n1 has dropped off. The old entry of n3 is taken out before the new one
  // goes first, so n2 keeps its place.
  await open('app_n3');
  const shown = (await loadRecentOpens()).map(({ title }) => title);
  expect(shown).toEqual('n3 n13 n12 n11 n10 n9 n8 n7 n6 n5 n4 n2'.split(' '));
  expect([await clearRecentOpens(), await loadRecentOpens()]).toEqual([
    { cleared: 12, returning: 0 },
    [],
  ]);
});

test('an app without a name or an icon gets them from the catalog', async () => {
  signInAs('ana');
  const app = { app_id: 'app_x', title: 'Tips', icon_url: iconUrl };
  server.answer(`${CATALOG_PATH}/app_x`, app);
  expect(await recordRecentOpen({ appId: ' app_x ', title: 'app_x' })).toMatchObject({
    appId: 'app_x',
    title: 'Quick open',
  });
  // The lookup is started but not awaited, so the entry returned above still has the general
  // title, and the catalog's title and icon reach the list later.
  await settle();
  expect(await loadRecentOpens()).toMatchObject([{ appId: 'app_x', title: 'Tips', iconUrl }]);
  expect(await recordRecentOpen({ appId: 'no app' })).toBeNull();
  // The name may be a whole wish, and its end must be no half emoji.
  expect(await open('app_y', `${'y'.repeat(39)}🎈`)).toMatchObject({ title: 'y'.repeat(39) });
});

test('what was stored wrongly is left out, and a guest takes the rest into the account', async () => {
  // A bad icon costs the first entry only its icon. The others are dropped whole: for an
  // unreadable date, a blank title, a wrong id, and for being no record.
  const stored = [
    { appId: 'app_a', title: 'x'.repeat(50), openedAt, iconUrl: 'javascript:alert(1)' },
    { appId: 'app_b', title: 'B', openedAt: 'soon' },
    { appId: 'app_c', title: ' ', openedAt },
    { appId: 'no app', title: 'D', openedAt },
    null,
  ];
  device.values.set(`${KEY}.guest`, JSON.stringify(stored));
  signInAs('ben');
  expect(await loadRecentOpens()).toEqual([{ appId: 'app_a', title: 'x'.repeat(40), openedAt }]);
});
