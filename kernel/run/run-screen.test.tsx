/*
 * Runs the whole run screen against a fake server to check whose app it takes the page for, what
 * is offered while an app is being made, how a finished app is entered, and what signing in does
 * to a running one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { server } from '@/testing/fake-server';
import { renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { SESSION_EXCHANGES_PATH } from './launch/session-exchange';
import { KernelRunScreen } from './run-screen';

// Animations are switched off: drawing a minute of them would make the test take a minute.
jest.mock('@/kernel/ui/motion/reduced-motion', () => ({ useReducedMotion: () => true }));

const FOLDER = `${platformHosts.officialApps}/users/5f`;
/**
 * Lies in the folder of `u_1`, while the tests sign in as `ana`, whose own page lies under
 * `u_ana`.
 */
const THEIRS = `${FOLDER}/u_1/app_2/v1/index.html`;

// Each row gives the id and page of the link, then the id it must run as and whether the user
// counts as owner. In the second row the link pairs the user's own id with a stranger's page:
// since there is a url, the screen takes the id from the launch plan, `demo.test`, and offers no
// improving.
test.each([
  ['opened by its id', 'daraz_mine', undefined, 'daraz_mine', true],
  ['of a stranger, under the name of one’s own app', 'daraz_mine', THEIRS, 'demo.test', false],
  ['of a stranger, which nobody has named', undefined, THEIRS, 'demo.test', false],
])('an app that is %s', async (_, appId, url, runsAs, isOwner) => {
  const cdn_url = `${FOLDER}/u_ana/mine/v1/index.html`;
  server.answer(`${CATALOG_PATH}/daraz_mine`, { app_id: 'daraz_mine', title: 'Mine', cdn_url });
  await renderInApp(<KernelRunScreen appId={appId} url={url} title="Mine" />, { userId: 'ana' });
  await act(settle);
  expect(screen.getByTestId('page')).toBeOnTheScreen();
  expect(getActiveRunApp()?.appId).toBe(runsAs);
  expect(screen.queryByRole('button', { name: 'Improve app' }) !== null).toBe(isOwner);
});

test('an app in the making can not be improved yet', async () => {
  await renderInApp(<KernelRunScreen appId="daraz_new?forging=1" />, { userId: 'ana' });
  await act(settle);
  expect(screen.queryByRole('button', { name: 'Improve app' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Ask the assistant' })).toBeOnTheScreen();
  expect(getActiveRunApp()).toMatchObject({ appId: 'daraz_new', isStandIn: true });
});

test('an app that is entered without its address is looked for once more', async () => {
  await renderInApp(<KernelRunScreen appId="app_new?forging=1" />, { userId: 'ana' });
  // Time moves on second by second, each in its own `act`, so that renders and newly set timers of
  // one second are in place before the next.
  for (let second = 0; second < 36; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  const cdn_url = `${platformHosts.officialApps}/apps/0a/app_new/v1/index.html`;
  // The catalog learns the address only now, after the wait, so the page can only come from a
  // lookup made on entering.
  server.answer(`${CATALOG_PATH}/app_new`, { app_id: 'app_new', title: 'New', cdn_url });
  await fireEvent.press(screen.getByRole('button', { name: 'Open app' }));
  await act(settle);
  expect(screen.getByTestId('page').props.source.uri).toContain(cdn_url);
});

test('whoever signs in while an app runs gets a session of their own there', async () => {
  // Filters the server's record afresh at each call, so the counts before and after signing in can
  // be compared.
  const exchanges = () => server.received.filter(({ path }) => path === SESSION_EXCHANGES_PATH);
  await renderInApp(<KernelRunScreen appId="shelf.tips" />);
  await act(settle);
  expect(exchanges()).toHaveLength(0);
  await act(async () => signInAs('ana'));
  await act(settle);
  expect(exchanges()).toHaveLength(1);
});
