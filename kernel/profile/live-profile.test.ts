/*
 * Checks how profileStore weighs a value saved here against what the server tells: the saved one
 * covers a read only while the server repeats its last answer. That answer and the saved fields
 * are module-level state in live-profile, so the order of reads and saves matters in each test.
 */
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { liveProfileRow, notifyProfileSaved, profileStore } from './live-profile';

const answerName = (display_name: string, bio = '') =>
  server.answer('/api/v1/auth/me', { id: 'ana', display_name, bio });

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

// The failed read never reaches withSaved, so the last answer is still 'Ana'. 'Ana C' differs from
// it, and the saved 'Ana B' gives way.
test('a name that another device saves after this one shows, though no read came in between', async () => {
  signInAs('ana');
  answerName('Ana');
  await profileStore.load(true);
  server.answer('/api/v1/auth/me', {}, 500);
  notifyProfileSaved('u.ana', 'Ana B');
  await settle();
  answerName('Ana C');
  await profileStore.load(true);
  expect(liveProfileRow()?.displayName).toBe('Ana C');
});

// An undefined name leaves the name alone, while '' is a real bio and must not be dropped as none.
// The server repeats 'Foxes' during the loop, so each saved bio covers it.
test('a bio is known as soon as it is saved, an emptied one too', async () => {
  signInAs('ana');
  answerName('Ana', 'Foxes');
  await profileStore.load();
  for (const bio of ['Owls', '']) {
    notifyProfileSaved('u.ana', undefined, bio);
    await settle();
    expect(liveProfileRow()).toMatchObject({ displayName: 'Ana', bio });
  }
  answerName('Ana', '');
  await profileStore.load(true);
  // Changed on another device.
  answerName('Ana', 'Bears');
  await profileStore.load(true);
  expect(liveProfileRow()?.bio).toBe('Bears');
});
