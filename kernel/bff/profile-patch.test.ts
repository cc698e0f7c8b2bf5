/*
 * Checks when a changed profile counts as saved. A patch is refused on the spot or sent to the
 * newer path, with the older one as a way out when the newer is unknown. The answer is then
 * compared with what was sent, and after a lost answer the stored profile is read instead. The
 * last test covers the name that the edit form starts with.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { type ProfilePatch, saveProfilePatch } from './profile-patch';
import { editableDisplayName } from './profile-rules';

const NEW_WAY = '/api/v1/profile/me';
const OLD_WAY = '/api/v1/users/u-ana';
const refused = { ok: false, reason: 'refused' };
const needsAccount = { ok: false, reason: 'needs-account' };

/**
 * The name has blanks around it on purpose: "Ana B" is what must be sent and returned.
 */
const save = (patch: Partial<ProfilePatch> = {}) =>
  saveProfilePatch({ display_name: ' Ana B ', ...patch });

const sent = () => server.received.map(({ path, body }) => ({ path, body }));

test('a guest saves nothing', async () => {
  expect(await save()).toEqual(needsAccount);
  expect(sent()).toEqual([]);
});

test.each([
  ['a blank name', { display_name: ' ' }],
  ['a name that is too long', { display_name: 'x'.repeat(129) }],
  ['the word for nobody', { display_name: 'Guest' }],
  ['a bio that is too long', { bio: 'x'.repeat(281) }],
])('%s is not even sent', async (_, patch) => {
  signInAs('u-ana');
  expect(await save(patch)).toEqual(refused);
  expect(sent()).toEqual([]);
});

// An answer that repeats nothing is believed, but a repeated field must match what was sent. The
// blank bio and the server's null both mean no bio, while "Hel" for "Hello" shows that the text
// was not stored as written.
test.each([
  ['it repeats the name', { data: { display_name: 'Ana B' } }, {}, { ok: true, name: 'Ana B' }],
  ['it repeats nothing', { ok: true }, {}, { ok: true, name: 'Ana B' }],
  ['it holds another name', { data: { display_name: 'Ana' } }, {}, refused],
  ['it says no', { ok: false }, {}, refused],
  ['an emptied bio is none', { data: { bio: null } }, { bio: ' ' }, { ok: true, name: 'Ana B' }],
  ['it has cut the bio', { data: { bio: 'Hel' } }, { bio: 'Hello' }, refused],
])('the server answers: %s', async (_, body, patch, result) => {
  signInAs('u-ana');
  server.answer(NEW_WAY, body);
  expect(await save(patch)).toEqual(result);
});

// A 504 leaves open whether the change was stored, so the profile that is read back decides:
// "Owls" instead of "Foxes" means that it was not.
test.each([
  ['holds', { display_name: 'Ana B', bio: 'Foxes' }, { ok: true, name: 'Ana B' }],
  ['does not hold', { display_name: 'Ana B', bio: 'Owls' }, refused],
])('an answer got lost, and the profile %s what was sent', async (_, profile, result) => {
  signInAs('u-ana');
  server.answer(NEW_WAY, {}, 504);
  server.answer('/api/v1/auth/me', { id: 'u-ana', ...profile });
  expect(await save({ bio: 'Foxes' })).toEqual(result);
});

test('a silent server is waited for once', async () => {
  signInAs('u-ana');
  for (const path of [NEW_WAY, OLD_WAY, '/api/v1/auth/me']) {
    // A promise that never settles, so only the app's own time limit can end the wait.
    server.responders.set(path, () => new Promise(() => {}));
  }
  const answer = jest.fn();
  // Not awaited here, because the promise can settle only after the clock is moved on below.
  void save().then(answer);
  // All the waiting together must be over within these 20 seconds, whichever of the silent paths
  // are tried.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(answer).toHaveBeenCalledWith(refused);
});

test('a server without the new way is asked in the old one, which knows no bio', async () => {
  signInAs('u-ana');
  server.answer(NEW_WAY, {}, 404);
  server.answer(OLD_WAY, {});
  expect(await save({ avatar_url: '' })).toEqual({ ok: true, name: 'Ana B' });
  // The empty picture address is sent along as a value and not dropped as missing.
  expect(sent().at(-1)).toEqual({
    path: OLD_WAY,
    body: { display_name: 'Ana B', avatar_url: '' },
  });
  // The old path could not store the bio, so the patch is refused after the new path alone instead
  // of being saved in part.
  expect(await save({ bio: 'Hello' })).toEqual(refused);
  expect(sent().at(-1)?.path).toBe(NEW_WAY);

  // Only an unknown path leads to the old way. A 403 is a real answer, about the account, and ends
  // the attempt.
  server.answer(NEW_WAY, {}, 403);
  expect(await save()).toEqual(needsAccount);
  expect(sent().at(-1)?.path).toBe(NEW_WAY);
});

// The display name wins once trimmed, then the username; a username that is a mail address is not
// offered as a name, and the field starts empty.
test.each([
  [' Ana ', 'ana', 'Ana'],
  [null, 'ana.m', 'ana.m'],
  [undefined, 'ana@example.com', ''],
])('of the names %s and %s one begins with "%s"', (displayName, username, name) => {
  expect(editableDisplayName(displayName, username)).toBe(name);
});
