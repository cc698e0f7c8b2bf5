/*
 * Follows a custom avatar from picking through storage to what the server is told. The file picker
 * and the file system are mocked, while the device, the secure store and the server are fakes
 * whose contents the tests read directly. Several tests hold back an answer by hand, to fix the
 * order in which overlapping reads and saves finish.
 */
import { pickFile } from '@/kernel/platform/pick-file';
import { profileStore } from '@/kernel/profile/live-profile';
import { saveProfile } from '@/kernel/profile/save-profile';
import { device, secureStore } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { AVATAR_DELETED_VALUE, resolveEffectiveAvatar } from './avatar-image';
import { pickCustomAvatarImage, removeCustomAvatar, setCustomAvatar } from './change-avatar';
import { avatarKey, customAvatar, loadCustomAvatar } from './custom-avatar';

jest.mock('@/kernel/platform/pick-file', () => ({ pickFile: jest.fn() }));
jest.mock('expo-file-system/legacy', () => mockFiles);

/**
 * The `mock` prefix matters: Jest lets a hoisted mock factory refer to an outside variable only
 * when its name begins that way.
 */
const mockFiles = {
  documentDirectory: 'file:///documents/',
  getInfoAsync: async () => ({ exists: true }),
  copyAsync: jest.fn(async () => undefined),
  deleteAsync: jest.fn(async () => undefined),
};

const SERVERS = 'https://a.example/ana.png';
/**
 * The bodies of the PATCH requests so far, in the order received; other requests are left out.
 */
const patches = () =>
  server.received.flatMap(({ method, body }) => (method === 'PATCH' ? [body] : []));

// A custom value that is no image address gives way to the fallback, but the word for the letter
// beats even a good fallback. If neither is an image address, null remains.
test.each([
  ['file:///me.jpg', SERVERS, 'file:///me.jpg'],
  [null, SERVERS, SERVERS],
  [AVATAR_DELETED_VALUE, SERVERS, null],
  [' ', SERVERS, SERVERS],
  ['javascript:x', 'data:text/html,x', null],
])('with %s over %s the picture is %s', (custom, fallback, shown) => {
  expect(resolveEffectiveAvatar(custom, fallback)).toBe(shown);
});

// The dots become underscores while the hyphen stays, since the key allows it.
test.each([
  ['guest', 'orvanta_avatar_guest'],
  ['u.a.b-c', 'orvanta_avatar_u_a_b-c'],
])('that of %s lies under %s', (bucket, key) => {
  expect(avatarKey(bucket)).toBe(key);
});

test('a picked picture is kept where it stays, on this device alone, and takes the place of the last one', async () => {
  signInAs('ana');
  jest.mocked(pickFile).mockResolvedValue({
    ok: true,
    files: [{ uri: 'file:///cache/a.png', name: 'a.png', mime: 'image/png' }],
  });
  // The first round finds nothing stored before it, and the second finds the first picture and
  // drops it, hence the single deletion expected below.
  for (const _ of [1, 2]) {
    const pick = await pickCustomAvatarImage();
    if (!pick.ok) throw new Error('not picked');
    expect(pick.uri).toMatch(/^file:\/\/\/documents\/pictures\/\w+\.png$/);
    await setCustomAvatar(pick.uri);
    expect(customAvatar.get()).toBe(pick.uri);
  }
  // Dropping the old picture is not awaited by the setter, so it needs time to finish.
  await settle();
  expect(mockFiles.deleteAsync).toHaveBeenCalledTimes(1);
  expect([...secureStore.values.keys()]).toContain('orvanta_avatar_u_ana');
  expect([...device.values.keys()]).not.toContain('orvanta_avatar_u_ana');
  // A `file:` address means nothing off this device, so no request may go out.
  expect(patches()).toEqual([]);
});

test('the server hears that it is removed, with the name as it is now', async () => {
  signInAs('ana');
  server.answer('/api/v1/auth/me', { id: 'ana', display_name: 'Ana B' });
  server.answer('/api/v1/profile/me', {});
  await profileStore.load();
  // On another device.
  server.answer('/api/v1/auth/me', { id: 'ana', display_name: 'Ana C' });
  await removeCustomAvatar();
  await settle();
  // An empty address stands for the removal. The name is the one the server gives now, not the
  // "Ana B" loaded earlier.
  expect(patches()).toEqual([{ display_name: 'Ana C', avatar_url: '' }]);
});

test('a name that is being saved goes along, not the one before it', async () => {
  signInAs('ana');
  server.answer('/api/v1/auth/me', { id: 'ana', display_name: 'Ana' });
  await profileStore.load(true);
  let answer = () => {};
  const slow = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Holds the first save open, so that the removal begins while the new name is still unconfirmed.
  server.responders.set('/api/v1/profile/me', async ({ body }) => {
    await slow;
    return { body };
  });
  const saving = saveProfile('u.ana', { display_name: 'Ana B' });
  await removeCustomAvatar();
  await settle();
  answer();
  await saving;
  await settle();
  expect(patches()).toEqual([{ display_name: 'Ana B' }, { display_name: 'Ana B', avatar_url: '' }]);
});

test('a slow first read does not bring an old picture back', async () => {
  signInAs('mira');
  secureStore.values.set('orvanta_avatar_u_mira', 'file:///old.jpg');
  let answer = () => {};
  secureStore.busy = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const reading = loadCustomAvatar();
  // Lets the read reach the blocked store before the new picture is set; otherwise there would be
  // no race to test.
  await settle();
  const setting = setCustomAvatar('file:///new.jpg');
  answer();
  await Promise.all([reading, setting]);
  // The read began with nothing known and finds the new address known when it returns, so it
  // discards the old one.
  expect(customAvatar.get()).toBe('file:///new.jpg');
});
