/*
 * Follows a draft through sign-in, sign-out and an expired session. A cell without a name can
 * bring a draft back from memory only, while a named one also stores it for its user until resume
 * finds the field empty.
 */
import { endApp } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { createDraftCell } from './draft-cell';
import { expireSession } from './session-renewal';
import { clearSession } from './session-store';

test('what is being written goes along into an account, and leaves with it', () => {
  const draft = createDraftCell('');
  draft.set('milk');
  signInAs('ana');
  expect(draft.get()).toBe('milk');
  // A plain sign-out is no expiry, so nothing is set aside and ana's next sign-in finds the field
  // blank.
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
  // An empty string leaves the field blank, so ana's letter can return. With 'newer' in it the
  // field is kept, and the letter is dropped because this cell has no name.
  draft.set(since);
  signInAs(user);
  expect(draft.get()).toBe(left);
});

test('what gives way to newer words waits for its writer, and for an empty field', async () => {
  const draft = createDraftCell('', 'letter');
  const opened = async () => {
    await draft.resume();
    await settle();
    return draft.get();
  };
  signInAs('ana');
  draft.set('a long letter');
  expireSession();
  draft.set('a few words');
  signInAs('ben');
  draft.reset();
  expect(await opened()).toBe('');
  clearSession();
  draft.set('a few words');
  signInAs('ana');
  // The field is not blank, so resume returns early and the letter goes on waiting.
  expect(await opened()).toBe('a few words');
  draft.reset();
  await settle();
  expect(draft.get()).toBe('');
  expect(await opened()).toBe('a long letter');
  draft.reset();
  // Standing in the field took the letter off the waiting list, so a second resume finds nothing.
  expect(await opened()).toBe('');
});

test('what was being written when the sign-in expired outlives the app', async () => {
  signInAs('cleo');
  const memo = createDraftCell('', 'memo');
  memo.set('a long memo');
  expireSession();
  // Expiring the session does not wait for the draft to be stored, so the write gets its turn
  // before the app ends.
  await settle();
  endApp();
  const cells: typeof import('./draft-cell') = require('./draft-cell');
  const signing: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  signing.signInAs('cleo');
  const next = cells.createDraftCell('', 'memo');
  await next.resume();
  expect(next.get()).toBe('a long memo');
});
