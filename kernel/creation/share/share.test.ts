/*
 * Checks what leaves the app when a work or its media is shared, and which outcome is reported.
 * The share sheet, the clipboard and the two platform helpers are faked, while the sharing code
 * between them runs for real. By default the sheet and the clipboard succeed, and a test overrides
 * the one that should fail.
 */
import { setStringAsync } from 'expo-clipboard';
import { Share } from 'react-native';
import { openOutside } from '@/kernel/platform/open-outside';
import { shareDataUrl } from '@/kernel/platform/share-data-url';
import { shareContent } from './share-content';
import { shareWork } from './share-work';
import { takeMediaAway } from './take-media-away';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
jest.mock('@/kernel/platform/open-outside');
jest.mock('@/kernel/platform/share-data-url');

const sheet = jest.spyOn(Share, 'share');
const clipboard = jest.mocked(setStringAsync);
const LINK = 'https://site.example/a';

beforeEach(() => {
  // This clears recorded calls but keeps set results, so the defaults are set again below.
  // Otherwise a sheet rejected in one test would stay rejected in the next.
  jest.clearAllMocks();
  clipboard.mockResolvedValue(true);
  sheet.mockResolvedValue({ action: Share.sharedAction, activityType: undefined });
});

// A link already in the text isn't repeated, and blank text leaves the link alone. Without a link
// only the trimmed text goes out.
test.each([
  ['Night song', LINK, `Night song\n${LINK}`],
  [`See ${LINK}`, LINK, `See ${LINK}`],
  [' ', LINK, LINK],
  [' Night song ', undefined, 'Night song'],
])('%j with %j goes out and onto the clipboard as %j', async (text, url, message) => {
  expect(await shareWork({ title: 'Song', text, url })).toBe('opened');
  expect(sheet.mock.lastCall?.[0]).toEqual({ title: 'Song', message });
  expect(clipboard).toHaveBeenCalledWith(message);
});

test('a published work goes out with its whole link, however long its summary is', async () => {
  const words = { shareOpened: 'a', shareCopied: 'b', shareFailed: 'c' };
  await shareContent({ id: 'c_1', title: 'Song', summary: 'x'.repeat(5000) }, words);
  const message = clipboard.mock.lastCall?.[0];
  // The text may take 2000 less the link's length less 1 for the line break, so a long summary
  // fills the limit exactly.
  expect(message).toHaveLength(2000);
  expect(message).toMatch(/^Song\nx+\n\S+content=c_1$/);
});

test('whoever backs out finds the clipboard as it was', async () => {
  // Only the error's message tells backing out from a missing sheet: the next test rejects too,
  // but ends at the clipboard.
  sheet.mockRejectedValue(new Error('User cancelled'));
  expect(await shareWork({ title: 'Song', text: 'Song' })).toBe('cancel');
  expect(clipboard).not.toHaveBeenCalled();
});

test('without a share sheet the clipboard takes over, and says when it fails', async () => {
  sheet.mockRejectedValue(new Error('not supported'));
  expect(await shareWork({ title: 'Song', text: 'Song' })).toBe('copied');
  clipboard.mockResolvedValue(false);
  expect(await shareWork({ title: 'Song', text: 'Song' })).toBe('failed');
});

test('media that nothing opens is copied as a link', async () => {
  jest.mocked(openOutside).mockResolvedValue(false);
  expect(await takeMediaAway(LINK, 'Song')).toBe('copied');
  clipboard.mockResolvedValue(false);
  expect(await takeMediaAway(LINK, 'Song')).toBe('missed');
});

test('a picture inside its address leaves as a file, never as text', async () => {
  // Even when the file can't be handed over, neither the browser nor the clipboard is tried
  // instead.
  jest.mocked(shareDataUrl).mockResolvedValue(false);
  expect(await takeMediaAway('data:image/png;base64,AA==', 'Cat')).toBe('missed');
  expect(openOutside).not.toHaveBeenCalled();
  expect(clipboard).not.toHaveBeenCalled();
});
