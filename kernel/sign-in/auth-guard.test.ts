import { createSignedInSession } from '@/kernel/session/session-record';
import { clearSession, writeSession } from '@/kernel/session/session-store';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { ensureSignedIn } from './auth-guard';

jest.mock('@/kernel/surfaces/chrome/chrome-sheets', () => ({ openAuth: jest.fn() }));
jest.mock('@/kernel/ui/toast/show-toast', () => ({ showToast: jest.fn() }));

test('a guest is asked to sign in, and the action then runs by itself', async () => {
  const onResume = jest.fn();
  expect(ensureSignedIn({ intentKey: 'market:scope', onResume, message: '  ' })).toBe(false);
  expect(ensureSignedIn({ onResume, message: 'Sign in to star apps' })).toBe(false);
  expect(jest.mocked(showToast).mock.calls).toEqual([
    ['Sign in to continue', { type: 'warning' }],
    ['Sign in to star apps', { type: 'warning' }],
  ]);
  expect(openAuth).toHaveBeenCalledTimes(2);
  writeSession(createSignedInSession('tok-ana', 'ana'));
  expect(ensureSignedIn({ intentKey: 'market:scope', onResume })).toBe(true);
  await new Promise((done) => setTimeout(done, 5));
  expect(onResume).toHaveBeenCalledTimes(1);
  expect(openAuth).toHaveBeenCalledTimes(2);
  clearSession();
});
