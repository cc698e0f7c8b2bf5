/*
 * Drives `SessionNotice` through two streaks of refused writes and counts the toasts. The fake
 * store lets reads through and refuses the rest, so sessions change in memory but aren't kept.
 */
import { act, render } from '@testing-library/react-native';
import { en } from '@/kernel/i18n/english/shared';
import { clearSession } from '@/kernel/session/session-store';
import { secureStore } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { SessionNotice } from './session-notice';

test('a session that the device does not keep is told once a streak', async () => {
  await render(<SessionNotice />);
  secureStore.refuses = (operation) => operation !== 'read';
  signInAs('mira');
  await act(settle);
  clearSession();
  await act(settle);
  // Noah's sign-in is kept, which ends Mira's streak. Without it the last sign-out would stay
  // silent too.
  secureStore.refuses = () => false;
  signInAs('noah');
  await act(settle);
  secureStore.refuses = (operation) => operation !== 'read';
  clearSession();
  await act(settle);
  const { signInNotKept, signOutNotKept } = en.shell;
  expect(toasts()).toEqual([signInNotKept, signOutNotKept]);
});
