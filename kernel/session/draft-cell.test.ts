import { signInAs } from '@/testing/sign-in-as';
import { createDraftCell } from './draft-cell';
import { expireSession } from './session-renewal';
import { clearSession } from './session-store';

test('what is being written goes along into an account, and leaves with it', () => {
  const draft = createDraftCell('');
  draft.set('milk');
  signInAs('ana');
  expect(draft.get()).toBe('milk');
  clearSession();
  expect(draft.get()).toBe('');
  signInAs('ana');
  expect(draft.get()).toBe('');
});

test.each([
  ['is back when they sign in again', 'ana', '', 'a long letter'],
  ['is nothing for another user', 'ben', '', ''],
  ['gives way to what was written since', 'ana', 'newer', 'newer'],
])('what somebody was writing when their sign-in expired %s', (_name, user, since, left) => {
  const draft = createDraftCell('');
  signInAs('ana');
  draft.set('a long letter');
  expireSession();
  expect(draft.get()).toBe('');
  draft.set(since);
  signInAs(user);
  expect(draft.get()).toBe(left);
});
