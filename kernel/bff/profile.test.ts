import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { fetchProfileMe, PROFILE_ME_PATH } from './profile';

function fetchWith(fields: object) {
  signInAs('ana');
  server.answer(PROFILE_ME_PATH, { data: { id: 'u-ana', ...fields } });
  return fetchProfileMe();
}

test.each([
  ['a placeholder for a name', { display_name: 'Guest' }, { displayName: null }],
  ['an avatar that is no web address', { avatar_url: 'javascript:x' }, { avatar_url: null }],
  ['a number for an id', { id: 7, userName: 'ana' }, { id: '7', username: 'ana' }],
])('a profile with %s', async (_, fields, read) => {
  expect(await fetchWith(fields)).toMatchObject(read);
});

test.each([
  ['no id', { id: ' ' }],
  ['a name that is no text', { username: 5 }],
  ['a token in it', { access_token: 'x' }],
])('a profile with %s is none', async (_, fields) => {
  expect(await fetchWith(fields)).toBeNull();
});
