/*
 * Checks how a raw answer is read into a profile and which part of a change is sent, with a fake
 * server in place of the network. Each case signs in as the same user and sets the answer first.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { askProfileMe, PROFILE_ME_PATH } from './profile';
import { saveProfileMe } from './save-profile-me';

async function profileWith(fields: object) {
  signInAs('ana');
  // The fields come last, so a case with an id of its own replaces u-ana.
  server.answer(PROFILE_ME_PATH, { data: { id: 'u-ana', ...fields } });
  const result = await askProfileMe();
  return result.ok ? result.value : null;
}

test.each([
  ['a placeholder for a name', { display_name: 'Guest' }, { displayName: null }],
  ['an avatar that is no web address', { avatar_url: 'javascript:x' }, { avatar_url: null }],
  ['a number for an id', { id: 7, userName: 'ana' }, { id: '7', username: 'ana' }],
])('a profile with %s', async (_, fields, read) => {
  expect(await profileWith(fields)).toMatchObject(read);
});

test.each([
  ['no id', { id: ' ' }],
  ['a name that is no text', { username: 5 }],
  ['a token in it', { access_token: 'x' }],
])('a profile with %s is none', async (_, fields) => {
  expect(await profileWith(fields)).toBeNull();
});

test.each([
  ['what the record holds', { bio: 'Foxes', color: 'red', email: null }, { bio: 'Foxes' }],
  ['a secret', { bio: 'Foxes', password: 'x' }, undefined],
  ['a picture that is no web address', { avatar_url: 'file:///me.jpg' }, undefined],
  ['nothing of it', { color: 'red' }, undefined],
])('of a change with %s is sent: %#', async (_, patch, body) => {
  signInAs('ana');
  server.answer(PROFILE_ME_PATH, { id: 'u-ana' });
  // A change that may not be sent gives null and leaves no PUT behind. An unknown field such as
  // color is only dropped when the rest can go.
  expect((await saveProfileMe(patch)) !== null).toBe(body !== undefined);
  expect(server.received.find(({ method }) => method === 'PUT')?.body).toEqual(body);
});
