/*
 * Checks that a very long comment can still be kept and carried into the composer in every
 * supported language, and that the user's own comment is signed with the right name. Both tests
 * call the functions directly, without rendering.
 */
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { createGuestSession, createSignedInSession } from '@/kernel/session/session-record';
import { canSeedComposer } from '@/kernel/surfaces/links/create-links';
import { formatCommentStudioPrompt } from '@/kernel/wonder/play/templates';
import { keepAndTell } from '@/kernel/wonder/sparks/keep-and-tell';
import { localVoice, voiceSpark } from './comment-rows';

/**
 * Trimming takes off the last space, which leaves 59 characters for the author and 1999 for the
 * body.
 */
const LONGEST = {
  id: 'x'.repeat(128),
  author: 'Wordy '.repeat(10).trim(),
  time: 'Today',
  body: 'So much to say. '.repeat(125).trim(),
};

test.each([...SUPPORTED_LOCALES])(
  '%s: the longest comment can be kept and gone on from',
  async (locale) => {
    const texts = textsIn(locale, WONDER_PLAY_TEXTS);
    expect(await keepAndTell(voiceSpark(LONGEST, texts, 'Brief'))).toBe(true);
    expect(canSeedComposer(formatCommentStudioPrompt(texts, LONGEST.author, LONGEST.body))).toBe(
      true,
    );
  },
);

// A handle is @ and at most six characters of the user id: user-1234 is cut to user-1, while ana1
// is shorter and stays whole. A guest has no id and gets the fixed name.
test.each([
  [createGuestSession(), '@TovranePioneer'],
  [createSignedInSession('token', 'user-1234'), '@user-1'],
  [createSignedInSession('token', 'ana1'), '@ana1'],
])('a thought of one’s own is signed', (session, author) => {
  expect(localVoice('Hi', session)).toMatchObject({ author, body: 'Hi' });
});
