/*
 * Checks that a text handed to a composer vanishes when the sign-in expires, and that the same
 * user finds it again while another does not.
 */
import { expireSession } from '@/kernel/session/session-renewal';
import { signInAs } from '@/testing/sign-in-as';
import { draftAt, handToDraft } from './drafts';

test.each([
  ['ana', 'Half a question'],
  ['ben', ''],
])('a question that was being written when the sign-in expired: %s signs in', (user, found) => {
  signInAs('ana');
  handToDraft('tab', 'Half a question');
  expireSession();
  expect(draftAt('tab').get()).toBe('');
  signInAs(user);
  expect(draftAt('tab').get()).toBe(found);
});
