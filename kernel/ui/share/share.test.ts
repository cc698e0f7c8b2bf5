/*
 * Follows a share from the request to the system sheet, the clipboard and the toast. Only the
 * outer ends are mocked, so the code of the bridge, the sheet and the clipboard runs together.
 * Each test sets the sheet's answer first, then checks the outcome and what reached the mocks.
 */
import { setStringAsync } from 'expo-clipboard';
import { Share } from 'react-native';
import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { nativeShareOrCopy, shareAnalysisReport } from './share-bridge';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
jest.mock('@/kernel/ui/toast/show-toast');

const sheet = jest.spyOn(Share, 'share');
const answers = (action: string) => sheet.mockResolvedValue({ action, activityType: undefined });
const clipboard = jest.mocked(setStringAsync);
const whole = { title: ' A ', content: ' B ', url: ' C ' };

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets the calls but keeps the answers, so a clipboard that a test made
  // refuse has to be set right again.
  clipboard.mockResolvedValue(true);
});

// Without content the message is the link alone, since the title travels beside it, but the copy
// has no such field and starts with the title: "A\nC". Blank content counts as none.
test.each([
  [whole, 'B\n\nC', 'B\nC'],
  [{ title: 'A', url: 'C' }, 'C', 'A\nC'],
  [{ title: 'A', content: ' ' }, 'A', 'A'],
])('%j goes out as %j and is copied as %j', async (request, message, copied) => {
  answers(Share.sharedAction);
  expect(await nativeShareOrCopy(request)).toBe('shared');
  expect(sheet).toHaveBeenCalledWith({ title: 'A', message }, { dialogTitle: 'A' });
  expect(clipboard).toHaveBeenCalledWith(copied);
});

test('a browser that answers with nothing has shared', async () => {
  sheet.mockResolvedValue(undefined as never);
  expect(await nativeShareOrCopy(whole)).toBe('shared');
});

// The error is known by its words, the plain object by its name, as it has no message.
test.each([
  ['the sheet says so', () => answers(Share.dismissedAction)],
  ['it fails as cancelled', () => sheet.mockRejectedValue(new Error('User Cancelled'))],
  ['it fails as aborted', () => sheet.mockRejectedValue({ name: 'AbortError' })],
])('backing out is quiet when %s', async (_how, answer) => {
  answer();
  expect(await nativeShareOrCopy(whole)).toBe('dismissed');
  expect(clipboard).not.toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
});

test('without a sheet the clipboard takes over, and its failure is reported as one', async () => {
  sheet.mockRejectedValue(new Error('not supported'));
  expect(await nativeShareOrCopy(whole)).toBe('copied');
  expect(showToast).toHaveBeenLastCalledWith(UI_TEXTS.english.share.fallbackToast, {
    type: 'success',
  });
  // The sheet still rejects from above, so now both ways are closed.
  clipboard.mockRejectedValue(new Error('denied'));
  expect(await nativeShareOrCopy(whole)).toBe('failed');
  expect(showToast).toHaveBeenLastCalledWith(UI_TEXTS.english.share.failedToast, { type: 'error' });
});

test('a report is its sections in order', async () => {
  answers(Share.sharedAction);
  // The empty title falls back to the default one.
  await shareAnalysisReport('', [
    { title: 'One', body: 'first' },
    { title: 'Two', body: 'second' },
  ]);
  expect(sheet).toHaveBeenCalledWith(
    { title: 'Analysis report', message: '### One\nfirst\n\n### Two\nsecond' },
    { dialogTitle: 'Share report' },
  );
});
