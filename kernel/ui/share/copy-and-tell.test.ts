/*
 * Runs `copyAndTell` twice per row, first with the default words and then with the caller's, which
 * is why each row expects two toasts; a failure ignores the caller's words.
 */
import { toasts } from '@/testing/toasts';
import { copyText } from './clipboard';
import { copyAndTell } from './copy-and-tell';

jest.mock('./clipboard', () => ({ copyText: jest.fn() }));

test.each([
  ['words', true, ['Copied', 'Prompt copied']],
  ['words', false, ['Couldn’t copy', 'Couldn’t copy']],
  // There is nothing to paste then.
  ['', true, ['Couldn’t copy', 'Couldn’t copy']],
])('"%s", taken by the clipboard: %s', async (text, isTaken, told) => {
  jest.mocked(copyText).mockResolvedValue(isTaken);
  // Empty text fails even where the mocked clipboard would take it.
  expect(await copyAndTell(text)).toBe(isTaken && text !== '');
  await copyAndTell(text, 'Prompt copied');
  expect(toasts()).toEqual(told);
});
