/*
 * Plays one device against a fake account that other devices may change as well, to check how the
 * two copies are joined. Tests store a page's edit with change, then call sync, which reads the
 * account, joins both texts and sends what the account lacks. Results are compared as a line of
 * ids, so the order of the entries counts too.
 */
import { clearSession } from '@/kernel/session/session-store';
import { tellConnection } from '@/testing/fake-connection';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { appValueName } from './account-place';
import { appValue } from './app-value';
import { bindUnsentAppValues } from './send-unsent';

const PATH = '/api/v1/mobile/app-storage';

/** The account's copy, which other devices may change as well. */
function openAccount(value: string | null = null) {
  const account = { value, isReached: true, losesAnswer: false };
  server.responders.set(PATH, ({ method, body }) => {
    if (!account.isReached) throw new TypeError('Network request failed');
    if (method === 'POST') account.value = (body as { value: string }).value;
    if (method === 'DELETE') account.value = null;
    // Thrown after the write has taken effect: the account holds the new value, but the device
    // can't know. An unreachable account throws before anything changes.
    if (method !== 'GET' && account.losesAnswer) throw new TypeError('Network request failed');
    const data = { exists: account.value !== null, value: account.value };
    return { body: { ok: true, data } };
  });
  return account;
}

const listOf = (...ids: string[]) => JSON.stringify(ids.map((id) => ({ id })));
const idsIn = (text: string | null) =>
  (JSON.parse(text ?? '[]') as { id: string }[]).map(({ id }) => id).join(' ');

/** Another app each time: what a test leaves must not reach the next. */
let apps = 0;
function open(userId = 'ana') {
  apps += 1;
  // The bucket has to be that of the account signed in, otherwise change stores nothing and sync
  // returns false.
  const bucket = `u.${userId}`;
  const value = appValue(appValueName(`app_${apps}`, bucket, 'list'), bucket);
  const held = async () => idsIn((await value.read()).text);
  return { value, held };
}

test('entries of two devices meet, also those made without a network', async () => {
  signInAs('ana');
  const account = openAccount(listOf('a'));
  const { value, held } = open();
  await value.sync();
  expect(await held()).toBe('a');

  account.isReached = false;
  // This notes 'a' as the common base. Measured against it, 'there' and 'here' are both additions,
  // so the join keeps both.
  await value.change(listOf('a', 'here'), listOf('a'));
  expect(await value.sync(true)).toBe(false);
  account.value = listOf('a', 'there');
  account.isReached = true;
  await value.sync();
  expect([await held(), idsIn(account.value)]).toEqual(['a there here', 'a there here']);

  // This device has nothing left to send, so it takes over what the account holds, deletions included.
  account.value = listOf('there');
  await value.sync();
  expect(await held()).toBe('there');
});

test('what was entered before the account could be read once is joined with what it holds', async () => {
  signInAs('ana');
  const account = openAccount(listOf('own'));
  account.isReached = false;
  const { value, held } = open();
  await value.sync();
  // The device holds no text yet, so the page's starting list 'sample' is noted as the base. The
  // account's list lacks that entry, which therefore counts as deleted, and only 'new' is added to
  // 'own'.
  await value.change(listOf('sample', 'new'), listOf('sample'));
  expect(await held()).toBe('sample new');
  account.isReached = true;
  await value.sync();
  expect([await held(), idsIn(account.value)]).toEqual(['own new', 'own new']);
});

test('a change whose answer is lost, or that comes while another is sent, is neither lost nor undone', async () => {
  signInAs('ana');
  const account = openAccount();
  const { value, held } = open();
  account.losesAnswer = true;
  await value.change(listOf('a'), null);
  const sending = value.sync();
  await value.change(listOf('a', 'b'), listOf('a'));
  await sending;
  account.losesAnswer = false;
  // Texts are noted as unsent before they are sent. The account's text is thus recognised as one
  // from this device, and 'b' replaces it without bringing 'a' back.
  await value.change(listOf('b'), listOf('a', 'b'));
  await value.sync(true);
  expect([await held(), idsIn(account.value)]).toEqual(['b', 'b']);
  account.value = listOf('c');
  await value.sync();
  expect(await held()).toBe('c');
});

test('what was deleted here stays so, though its arrival was never heard of and others have gone on', async () => {
  signInAs('ana');
  const account = openAccount(listOf('a'));
  const { value, held } = open();
  await value.sync();
  account.losesAnswer = true;
  await value.change(listOf('a', 'b'), listOf('a'));
  await value.sync(true);
  account.losesAnswer = false;
  // The base must now be the unconfirmed 'a b', not the older 'a'. Measured against 'a', the
  // account's 'b' would look like another device's addition and return after its deletion here.
  account.value = listOf('a', 'b', 'there');
  await value.change(listOf('a'), listOf('a', 'b'));
  await value.sync(true);
  expect([await held(), idsIn(account.value)]).toEqual(['a there', 'a there']);
});

test('an account gets what waits for it when the network or the account is back', async () => {
  signInAs('ana');
  const account = openAccount();
  bindUnsentAppValues();
  await settle();
  account.isReached = false;
  tellConnection(false);
  // Nothing subscribes to this value, so it won't sync by itself when the network returns; sending
  // it is left to bindUnsentAppValues.
  const { value } = open();
  await value.change(listOf('a'), null);
  await value.sync();
  account.isReached = true;
  tellConnection(true);
  await settle();
  expect(idsIn(account.value)).toBe('a');

  account.isReached = false;
  await value.change(listOf('a', 'b'), listOf('a'));
  await value.sync(true);
  clearSession();
  account.isReached = true;
  signInAs('ben');
  await settle();
  // Ana's waiting change must not go out while ben is signed in. It stays on the device until she
  // is back.
  expect(idsIn(account.value)).toBe('a');
  signInAs('ana');
  await settle();
  expect(idsIn(account.value)).toBe('a b');
});
