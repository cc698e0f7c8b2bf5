/*
 * Tests the way an app opens on HarmonyOS: which title, page and texts are chosen for it, when the
 * system's container gets the page, and when the run screen takes over. The link to the system and
 * the screen change are both mocked, so the tests tell the two ways apart by which mock was
 * called. The counts hold only if the calls are cleared between tests.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/kernel/apps/open-app';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { pushScreen } from '@/kernel/nav/go-screen';
import { openOutside } from '@/kernel/platform/open-outside';
import { renderInApp } from '@/testing/render-in-app';
import { MicroAppNativeLauncherCard } from './launcher-card';
import { resolveMicroAppMeta } from './launcher-meta';

// Jest lifts these mocks above the imports, so the modules under test already see the flag as true
// when they load.
jest.mock('@/kernel/platform/flags', () => ({ IS_HARMONY: true }));
jest.mock('@/kernel/platform/open-outside');
jest.mock('@/kernel/nav/go-screen');

const starter = getStarterApps('en')[0] as CatalogApp;
/**
 * The host must be among the allowed run hosts, or the launch stops before it asks the system.
 */
const PAGE = 'https://apps.lumekit.example/apps/aa/app_a/v1/index.html';

// The first entry of each row is spread as the arguments. With no id, part of a title is enough to
// find a starter app and its page, as `slice(1)` shows.
test.each([
  [[starter.appId], { appId: starter.appId, title: starter.title, cdnUrl: starter.cdnUrl }],
  [
    [`cnt_feed_${starter.appId}`, 'Mine', PAGE],
    { appId: starter.appId, title: 'Mine', cdnUrl: PAGE },
  ],
  [[null, starter.title.slice(1)], { appId: starter.appId, cdnUrl: starter.cdnUrl }],
  // A starter app with the same title lends its subtitle, but its page must not be opened.
  [['app_own', starter.title], { subtitle: starter.subtitle, cdnUrl: '' }],
  [[], { appId: 'app_custom', title: 'All-Scenario App', domainLabel: 'Productivity' }],
])('the app for %j', (named, meta) => {
  expect(resolveMicroAppMeta(...named)).toMatchObject(meta);
});

const open = (url: string, title = 'A & B') => openApp('app_a', title, url);

test('an app opens in the system’s container, and where that refuses on the run screen', async () => {
  jest.mocked(openOutside).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await open(PAGE)).toBe(true);
  // The ampersand in the title must be encoded, or the link would end the title at "A " and begin
  // another parameter.
  const link = `orvanta://microapp?url=${encodeURIComponent(PAGE)}&title=A%20%26%20B`;
  expect(openOutside).toHaveBeenCalledWith(link);
  expect(pushScreen).not.toHaveBeenCalled();
  await open(PAGE);
  // One call in total: the first open added none, and the refused second one added this.
  expect(pushScreen).toHaveBeenCalledTimes(1);
});

// One address has a foreign host, one is not a web page's address, and one carries a user name and
// password.
test.each(['https://evil.example/run', 'data:text/html,x', 'https://a:b@apps.lumekit.example/'])(
  'the container is never asked for %s',
  async (url) => {
    await open(url);
    expect(openOutside).not.toHaveBeenCalled();
    expect(pushScreen).toHaveBeenCalledTimes(1);
  },
);

test('the card opens its app by itself, unless it is gone by then', async () => {
  jest.mocked(openOutside).mockResolvedValue(true);
  const onAutoLaunch = jest.fn();
  const card = <MicroAppNativeLauncherCard title="Tips" url={PAGE} onAutoLaunch={onAutoLaunch} />;
  const { unmount } = await renderInApp(card);
  // The card goes before its 150 ms are over, so the clock can run on to 1000 without a launch.
  await unmount();
  await jest.advanceTimersByTimeAsync(1000);
  expect(onAutoLaunch).not.toHaveBeenCalled();

  await renderInApp(card);
  expect(screen.getByText('Tips')).toBeTruthy();
  await jest.advanceTimersByTimeAsync(1000);
  expect(onAutoLaunch).toHaveBeenCalledTimes(1);
  expect(openOutside).toHaveBeenCalledTimes(1);
});
