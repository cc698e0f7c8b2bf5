/*
 * Shows that a token carries its own claims: one granted by the first Accounts object is accepted
 * by a second that shares no memory with it. A sign-out then ends the access and the refresh token
 * together.
 */
import { Accounts } from './accounts.ts';

const start = () => new Accounts((_, unasked) => unasked);

test('who is signed in stays so when the stand-in restarts, until they sign out', () => {
  const before = start();
  const ana = before.find('ana');
  if (!ana) throw new Error('no demo account');
  const { access_token, refresh_token } = before.grantTo(ana);

  const after = start();
  expect(after.behind(`Bearer ${access_token}`)?.username).toBe('ana');
  expect(after.behind(`Bearer ${after.refresh(refresh_token)}`)?.username).toBe('ana');
  expect(after.behind(`Bearer ${refresh_token}`)).toBeNull();

  after.signOut(`Bearer ${access_token}`);
  expect([after.behind(access_token), after.refresh(refresh_token)]).toEqual([null, null]);
  // The sign-out raised the count for ana to 1, and a token granted now carries that 1, so it
  // passes.
  expect(after.behind(after.grantTo(ana).access_token)?.username).toBe('ana');
});

test.each([undefined, '', 'Bearer x', 'Bearer acc.%%.x', 'Bearer acc.bnVsbA.x'])(
  '%p is nobody',
  (authorization) => expect(start().behind(authorization)).toBeNull(),
);
