/*
 * Runs the start-up decision against a real session store and a mocked sign-in, once for each kind
 * of session it may find, and checks who is signed in afterwards. The parsing of flags is tested
 * apart.
 */
import type * as SessionStore from '@/kernel/session/session-store';
import { envFlag } from './dev-settings';
import type * as DevSignIn from './dev-sign-in';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables whose names
 * start with "mock".
 */
const mockSignIn = jest.fn();
jest.mock('@/kernel/sign-in/api/auth-api', () => ({ signIn: mockSignIn }));

const user = { id: 'u-lab', username: 'lab', displayName: null, email: null, accountType: null };
const grant = { accessToken: 'acc-0123456789abcdef', refreshToken: null, sessionId: null, user };

afterEach(() => {
  for (const name of ['USERNAME', 'PASSWORD']) delete process.env[`EXPO_PUBLIC_DEV_LOGIN_${name}`];
  delete process.env.EXPO_PUBLIC_DEV_AUTO_SIGN_IN;
});

// The columns are the title, token, user id, auto sign-in flag and the user id expected in the
// end. An empty token means that no session is written.
test.each([
  ['a real session stays', 'tok-real', 'ana', 'on', 'ana'],
  ['a mock token goes', 'tok_mock_1', 'ana', '', null],
  ['the test user goes', 'tok-real', 'usr_test', '', null],
  ['a guest stays one', '', '', '', null],
  ['a guest becomes the developer, once asked for', '', '', ' YES ', 'u-lab'],
])('%s', async (_, token, userId, auto, expected) => {
  process.env.EXPO_PUBLIC_DEV_LOGIN_USERNAME = 'lab';
  process.env.EXPO_PUBLIC_DEV_LOGIN_PASSWORD = 'lab-demo';
  process.env.EXPO_PUBLIC_DEV_AUTO_SIGN_IN = auto;
  mockSignIn.mockReset().mockResolvedValue({ ok: true, value: grant });
  // Fresh modules for each case: `decided` stays true once set and would switch off the later
  // cases.
  await jest.isolateModulesAsync(async () => {
    const store: typeof SessionStore = require('@/kernel/session/session-store');
    const { maybeDevAutoSignIn }: typeof DevSignIn = require('./dev-sign-in');
    if (token) store.writeSession({ kind: 'signed-in', token, userId });
    // The second call starts while the first still waits, and must not send another request.
    await Promise.all([maybeDevAutoSignIn(), maybeDevAutoSignIn()]);
    expect(store.sessionUserId()).toBe(expected);
    expect(mockSignIn).toHaveBeenCalledTimes(expected === 'u-lab' ? 1 : 0);
  });
});

test('a number other than 1 switches nothing on', () => {
  expect([envFlag('2'), envFlag(undefined), envFlag(' On ')]).toEqual([false, false, true]);
});
