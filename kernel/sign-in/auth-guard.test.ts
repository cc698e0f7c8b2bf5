/*
 * Takes one user from guest to signed in and checks what the guard returns, says and opens, with
 * the sheet mocked.
 */
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { ensureSignedIn } from './auth-guard';

jest.mock('@/kernel/surfaces/chrome/chrome-sheets', () => ({ openAuth: jest.fn() }));

test('a guest is asked to sign in, and the action then runs by itself', () => {
  const onResume = jest.fn();
  // A message of blanks trims to nothing, so the standard text appears.
  expect(ensureSignedIn({ intentKey: 'market:scope', onResume, message: '  ' })).toBe(false);
  expect(ensureSignedIn({ onResume, message: 'Sign in to star apps' })).toBe(false);
  expect(toasts()).toEqual(['Sign in to continue', 'Sign in to star apps']);
  expect(lastToast()?.type).toBe('warning');
  expect(openAuth).toHaveBeenCalledTimes(2);
  signInAs('ana');
  expect(ensureSignedIn({ intentKey: 'market:scope', onResume })).toBe(true);
  jest.runAllTimers();
  // Once, not twice: the second request had no `intentKey`, so its `onResume` was not kept.
  expect(onResume).toHaveBeenCalledTimes(1);
  expect(openAuth).toHaveBeenCalledTimes(2);
});
