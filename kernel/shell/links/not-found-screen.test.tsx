/*
 * Mounts the not-found screen behind a small route table and checks where addresses without a
 * screen end up. Each test opens a URL in the real router, lets the landing's timer fire, then
 * reads the pathname, the plans handed to the mocked openVip and the text that can be seen.
 */
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { StrictMode } from 'react';
import { Text } from 'react-native';
import { openApp } from '@/kernel/apps/open-app';
import { backScreen, canGoBackScreen, pushScreen } from '@/kernel/nav/go-screen';
import { openVip } from '@/kernel/surfaces/chrome/chrome-sheets';
import { registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { inApp } from '@/testing/render-in-app';
import { LINK_TARGETS } from './link-table';
import { NotFoundScreen } from './not-found-screen';

jest.unmock('expo-router');

jest.mock('@/kernel/surfaces/chrome/chrome-sheets');
jest.mock('@/kernel/surfaces/overlay/overlay-store');
// Runs the callback at once, so a landing finishes inside its own timer and no test has to settle
// a session.
jest.mock('@/kernel/session/session-settle', () => ({
  ...jest.requireActual('@/kernel/session/session-settle'),
  whenSessionSettled: (callback: () => void) => callback(),
}));

const Page = () => <Text>A page</Text>;

/**
 * Strict mode runs effects twice on mount, so a landing that its cleanup failed to cancel would
 * show up as a second plan.
 */
const NotFound = () => (
  <StrictMode>
    <NotFoundScreen />
  </StrictMode>
);

async function open(initialUrl: string) {
  const routes = { index: Page, create: Page, wonder: Page, reels: Page, '+not-found': NotFound };
  await renderRouter(routes, { initialUrl, wrapper: inApp() });
  // Fires the landing's zero-delay timer, yet stays far below the 1200 ms after which the lost
  // page replaces the blank.
  await act(async () => jest.advanceTimersByTime(5));
}

beforeEach(() => {
  jest.mocked(openVip).mockClear();
});

registerLinkTargets({ follow: (name, query) => LINK_TARGETS[name](query), openApp });

test.each([
  ['/membership?plan=pro', '/', ['pro']],
  ['/pay?plan=max', '/', ['max']],
  ['/wonders?segment=play', '/wonder?segment=play', []],
  ['/shorts', '/reels', []],
])('%s lands on %s, once, and nothing dead lies behind it', async (path, lands, plans) => {
  await open(path);
  expect(screen).toHavePathnameWithParams(lands);
  expect(jest.mocked(openVip).mock.calls.map(([plan]) => plan)).toEqual(plans);
  // Walks the history down to its start, where a dead address that was pushed over instead of
  // replaced would come up again.
  while (canGoBackScreen()) await act(async () => backScreen('/'));
  expect(screen.queryByText('Page not found')).toBeNull();
});

test('an address that names nothing says so, and leaves later screens alone', async () => {
  await open('/nowhere');
  // The not-found screen stays mounted behind this one. If it took the front pathname for its own,
  // it could follow /create and replace it.
  await act(async () => pushScreen('/create?job=j1'));
  expect(screen).toHavePathnameWithParams('/create?job=j1');
  await act(async () => backScreen('/'));
  await fireEvent.press(screen.getByRole('button', { name: 'Back to Home' }));
  expect(screen).toHavePathname('/');
});
