/*
 * Pins how the shown account name falls back from the profile row to the session to fixed copy,
 * and how one letter is drawn from a name.
 */
import type { ProfileMe } from '@/kernel/bff/profile';
import { en } from '@/kernel/i18n/english/shared/index';
import { createGuestSession, createSignedInSession } from '@/kernel/session/session-record';
import { accountDisplayName } from './account-view';
import { identityLetter } from './identity-letter';

/**
 * Sets both names to null unless given, so a case names just the field it is about.
 */
const row = (names: Partial<ProfileMe>) =>
  ({ displayName: null, username: null, ...names }) as ProfileMe;
const ana = createSignedInSession('token-of-ana-01234', 'u-ana', { displayName: 'Ana' });

test.each([
  ['a guest', createGuestSession(), row({ displayName: 'Ben' }), 'Guest'],
  ['an account whose profile is not read yet', ana, null, 'Ana'],
  ['a profile with a user name alone', ana, row({ username: 'ana.m' }), 'ana.m'],
  ['a profile with an unfit name', ana, row({ displayName: 'not connected' }), 'Ana'],
])('the name of %s', (_, session, profile, name) => {
  expect(accountDisplayName(en, profile, session)).toBe(name);
});

// Leading blanks are skipped, an emoji made of two UTF-16 units stays whole, and a blank name
// still gives a letter.
test.each([
  [' ana', 'A'],
  ['🦊 fox', '🦊'],
  ['  ', 'A'],
])('the letter of "%s" is %s', (name, letter) => {
  expect(identityLetter(name)).toBe(letter);
});
