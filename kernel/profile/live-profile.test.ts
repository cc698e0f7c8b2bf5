import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { liveProfileRow, notifyProfileSaved, profileStore } from './live-profile';

const answerName = (display_name: string) =>
  server.answer('/api/v1/auth/me', { id: 'ana', display_name });

test('a saved name covers that of the server until it tells the same', async () => {
  signInAs('ana');
  answerName('Ana');
  await profileStore.load();
  notifyProfileSaved('u.ben', 'Not mine');
  expect(liveProfileRow()?.displayName).toBe('Ana');

  notifyProfileSaved('u.ana', 'Ana B');
  expect(liveProfileRow()?.displayName).toBe('Ana B');
  await settle();
  await profileStore.load(true);
  expect(liveProfileRow()?.displayName).toBe('Ana B');

  answerName('Ana B');
  await profileStore.load(true);
  // Changed on another device.
  answerName('Ana C');
  await profileStore.load(true);
  expect(liveProfileRow()?.displayName).toBe('Ana C');
});
