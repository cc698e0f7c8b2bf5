import { render } from '@testing-library/react-native';
import { en } from '@/kernel/i18n/copy/en';
import { createSignedInSession } from '@/kernel/session/session-record';
import { clearSession, writeSession } from '@/kernel/session/session-store';
import { device } from '@/kernel/storage/fake-device';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { SessionNotice } from './session-notice';

jest.mock('@/kernel/storage/native-kv', () => jest.requireActual('@/kernel/storage/fake-device'));
jest.mock('@/kernel/ui/toast/show-toast', () => ({ showToast: jest.fn() }));

const written = () => new Promise((resolve) => setTimeout(resolve, 20));

test('a session that the device does not keep is told once a streak', async () => {
  await render(<SessionNotice />);
  device.refuses = (operation) => operation !== 'read';
  writeSession(createSignedInSession('token-of-mira', 'mira'));
  await written();
  clearSession();
  await written();
  device.refuses = () => false;
  writeSession(createSignedInSession('token-of-noah', 'noah'));
  await written();
  device.refuses = (operation) => operation !== 'read';
  clearSession();
  await written();
  const { signInNotKept, signOutNotKept } = en.auth;
  const texts = jest.mocked(showToast).mock.calls.map(([text]) => text);
  expect(texts).toEqual([signInNotKept, signOutNotKept]);
});
