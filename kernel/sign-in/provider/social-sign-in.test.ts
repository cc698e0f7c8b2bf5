/*
 * Plays provider sign-ins from start to end with the browser, the incoming links and the server
 * calls mocked, while the attempt, the redirect rules and the session store are real. A test calls
 * begin, which leaves the sign-in waiting at the browser, then answers through closeBrowser,
 * sendLink or land, and awaits the outcome. The attempt under way is module state that outlives a
 * test, so tests close the browser and await the outcome even where they check nothing more.
 */
import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { holdWindow } from '@/kernel/platform/held-window';
import { claimIncomingLinks } from '@/kernel/platform/incoming-links';
import { clearSession, readSession } from '@/kernel/session/session-store';
import {
  exchangeSocialAccessToken,
  exchangeSocialCode,
  initiateSocial,
} from '@/kernel/sign-in/api/social-api';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { landOauthReturn } from './land-oauth-return';
import {
  beginSocialAttempt,
  endSocialAttempt,
  isAwaitedRedirect,
  takeSocialReturn,
} from './social-attempt';
import { paramsFromUrl } from './social-redirect';
import { signInWithSocial } from './social-sign-in';

jest.mock('expo-web-browser', () => ({
  openAuthSessionAsync: jest.fn(),
  dismissAuthSession: jest.fn(),
}));
jest.mock('@/kernel/platform/held-window', () => ({ holdWindow: jest.fn(() => null) }));
jest.mock('@/kernel/platform/incoming-links', () => ({ claimIncomingLinks: jest.fn() }));
jest.mock('@/kernel/platform/own-link', () => ({ ownLink: (path: string) => `app://${path}` }));
jest.mock('@/kernel/nav/go-screen', () => ({ replaceScreen: jest.fn() }));
jest.mock('@/kernel/surfaces/links/hop-return', () => ({ takeHopReturn: () => null }));
jest.mock('@/kernel/surfaces/chrome/chrome-sheets', () => ({
  concludeChromeIntentPageHop: jest.fn(),
  restoreChromeTrail: jest.fn(),
  openAuth: jest.fn(),
}));
// The real module stays underneath because redeemRedirect also needs its readAccessToken and
// socialFailure.
jest.mock('@/kernel/sign-in/api/social-api', () => ({
  ...jest.requireActual('@/kernel/sign-in/api/social-api'),
  initiateSocial: jest.fn(),
  exchangeSocialCode: jest.fn(),
  exchangeSocialAccessToken: jest.fn(),
}));

/**
 * Must be what the mocked ownLink makes of the callback path, or the answers would not count as
 * leading back to the attempt.
 */
const REDIRECT = 'app://oauth/callback';
const user = { id: 'u-1', username: 'gail', displayName: null, email: null, accountType: null };
const granted = {
  ok: true,
  value: { accessToken: 'acc-0123456789abcdef', refreshToken: null, sessionId: null, user },
} as const;
const cancelled = { ok: false, cancelled: true };
const refused = { ok: false, failure: { status: 422, reason: null } };

/**
 * Both are set only once a sign-in has claimed the links and opened the browser, so they are of
 * use after begin.
 */
let sendLink: (link: string) => boolean;
let closeBrowser: (redirect?: string) => void;

beforeEach(() => {
  // Forgets the calls but keeps the implementations, so the defaults below are set anew for each
  // test.
  jest.clearAllMocks();
  clearSession();
  jest.mocked(initiateSocial).mockResolvedValue({
    ok: true,
    value: 'https://provider.example/authorize?state=s1',
  });
  jest.mocked(exchangeSocialCode).mockResolvedValue(granted);
  jest.mocked(exchangeSocialAccessToken).mockResolvedValue(granted);
  jest.mocked(claimIncomingLinks).mockImplementation((take) => {
    sendLink = take;
    return () => undefined;
  });
  // Stays pending until the test calls closeBrowser; without an address it ends as a dismissal.
  jest.mocked(openAuthSessionAsync).mockImplementation(
    () =>
      new Promise((resolve) => {
        closeBrowser = (url) =>
          resolve(url ? { type: 'success', url } : ({ type: 'dismiss' } as never));
      }),
  );
});

async function begin(platform = 'google') {
  const outcome = signInWithSocial(platform);
  // Lets the mocked page address arrive, so that the browser is open when begin returns. The
  // outcome goes out inside an object, since an async function that returned the promise itself
  // would wait for the sign-in to end.
  await new Promise(process.nextTick);
  return { outcome };
}

// The page names state s1, so an answer without a state, or with another one, is refused even when
// it carries a token. In the second row the fragment lies over the query, and c1 replaces old.
test.each([
  ['?code=c1&state=s1', granted],
  ['?code=old&state=s1#code=c1', granted],
  ['?access_token=did&state=s1', granted],
  ['?access_token=did', refused],
  ['?code=c1', refused],
  ['?code=c1&state=foreign', refused],
  ['?access_token=did&state=foreign', refused],
  ['?error=server_error', refused],
  ['?error=access_denied', cancelled],
  ['', cancelled],
])('the browser comes back with "%s"', async (answer, expected) => {
  const { outcome } = await begin();
  closeBrowser(answer && REDIRECT + answer);
  expect(await outcome).toEqual(expected);
  if (answer.includes('c1') && expected === granted) {
    expect(exchangeSocialCode).toHaveBeenCalledWith('google', 'c1', 's1');
  }
});

test('the waiting sign-in keeps its way back to itself, and leaves every other link alone', async () => {
  const { outcome } = await begin();
  expect(isAwaitedRedirect(`${REDIRECT}?code=c1&state=s1`)).toBe(true);
  expect(sendLink('app://vip?code=c2')).toBe(false);
  // The same answer arrives by link and by browser, yet the code may be exchanged only once.
  expect(sendLink(`${REDIRECT}?code=c1&state=s1`)).toBe(true);
  closeBrowser(`${REDIRECT}?code=c1&state=s1`);
  expect(await outcome).toEqual(granted);
  expect(exchangeSocialCode).toHaveBeenCalledTimes(1);
  expect(isAwaitedRedirect(REDIRECT)).toBe(false);
});

test('an answer that comes before the page is known signs nobody in', async () => {
  let name = (_page: never) => {};
  // Keeps the page request open until name is called. Until then the attempt exists but is not
  // addressed, so redeemRedirect refuses before any exchange.
  jest.mocked(initiateSocial).mockReturnValue(new Promise((resolve) => (name = resolve)));
  const { outcome } = await begin();
  await land('?access_token=of-a-stranger');
  expect(exchangeSocialAccessToken).not.toHaveBeenCalled();
  name({ ok: true, value: 'https://provider.example/authorize?state=s1' } as never);
  await new Promise(process.nextTick);
  closeBrowser();
  await outcome;
});

test('a window opened at the press is led on, or closed when there is nowhere to lead it', async () => {
  const held = { name: 'held', closed: false, close: jest.fn() };
  jest.mocked(holdWindow).mockReturnValue(held as unknown as Window);
  const { outcome } = await begin();
  expect(jest.mocked(openAuthSessionAsync).mock.lastCall?.[2]).toMatchObject({
    windowName: 'held',
  });
  expect(held.close).not.toHaveBeenCalled();
  closeBrowser();
  await outcome;

  // Forgets what the first sign-in did with the window, so the count below belongs to the second
  // alone.
  held.close.mockClear();
  jest.mocked(initiateSocial).mockResolvedValue({ ...refused, ok: false });
  expect(await signInWithSocial('google')).toEqual(refused);
  expect(held.close).toHaveBeenCalledTimes(1);
  // Still the one call from the first sign-in: without a page the second opened no browser.
  expect(openAuthSessionAsync).toHaveBeenCalledTimes(1);
  // beforeEach does not set this mock again, so the held window would reach the tests that follow.
  jest.mocked(holdWindow).mockReturnValue(null);
});

test('a sign-in that gave way to another opens no browser', async () => {
  // Not awaited: the second sign-in has to replace the pending attempt before the first one gets
  // its page.
  const first = signInWithSocial('google');
  const { outcome } = await begin('microsoft');
  expect(await first).toEqual(cancelled);
  expect(openAuthSessionAsync).toHaveBeenCalledTimes(1);
  closeBrowser();
  await outcome;
});

// Either scheme, in any case and with any number of slashes, becomes own:oauth/callback. In the
// last row a hyphen follows that text, not a question mark, hash or slash, so it is another path.
test.each([
  ['revididavu://oauth/callback', 'REVIDIDAVU:///oauth/callback?code=c', true],
  ['revididavu://oauth/callback', 'orvanta:/oauth/callback#access_token=t', true],
  ['revididavu://oauth/callback', 'orvanta://oauth/callback-of-others?code=c', false],
])('to %s leads %s: %s', (redirectUri, link, leads) => {
  const attempt = beginSocialAttempt('google', redirectUri);
  expect(isAwaitedRedirect(link)).toBe(leads);
  endSocialAttempt(attempt);
});

test('a browser that does not open is a failure, and one left open is closed for the next', async () => {
  // This browser is left open on purpose: the next sign-in has to dismiss it before opening its
  // own.
  await begin();
  jest.mocked(openAuthSessionAsync).mockRejectedValue(new Error('blocked'));
  const { outcome } = await begin();
  expect(dismissAuthSession).toHaveBeenCalledTimes(1);
  expect(await outcome).toEqual({ ok: false, failure: { status: 502, reason: null } });
});

const land = (query: string) => landOauthReturn(paramsFromUrl(query), () => true);

test('a way back that arrives as a screen is redeemed once, at the provider that was asked', async () => {
  const { outcome } = await begin('microsoft');
  await land('?code=c1&state=s1');
  expect(exchangeSocialCode).toHaveBeenCalledWith('microsoft', 'c1', 's1');
  expect(readSession()).toMatchObject({ userId: 'u-1' });
  expect(replaceScreen).toHaveBeenCalledWith('/');
  // The screen has already marked the attempt as redeemed, so the browser's copy of the answer
  // ends as cancelled, without a second exchange.
  closeBrowser(`${REDIRECT}?code=c1&state=s1`);
  expect(await outcome).toEqual(cancelled);
  expect(exchangeSocialCode).toHaveBeenCalledTimes(1);
});

test('a foreign answer on that screen signs nobody in, and the sign-in sheet says that it failed', async () => {
  const { outcome } = await begin();
  await land('?code=c1&state=foreign');
  // The sheet is reopened from a zero timeout and after the session has settled, so the timers
  // must run before openAuth can be expected.
  await jest.runAllTimersAsync();
  expect(exchangeSocialCode).not.toHaveBeenCalled();
  expect(readSession().kind).toBe('guest');
  expect(openAuth).toHaveBeenCalled();
  expect(takeSocialReturn()).toEqual({ kind: 'failed', failure: refused.failure });
  closeBrowser();
  await outcome;
});

// With no attempt open, even a well-formed code is ignored: one replaceScreen, no sign-in sheet.
test('without a sign-in under way the screen only leads home', async () => {
  await land('?code=c1&state=s1');
  expect(exchangeSocialCode).not.toHaveBeenCalled();
  expect([replaceScreen, openAuth].map((call) => jest.mocked(call).mock.calls.length)).toEqual([
    1, 0,
  ]);
});
