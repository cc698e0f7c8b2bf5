import { en } from '@/kernel/i18n/copy/en';
import { releaseKeepEcho, reportKeep } from '@/kernel/storage/keep-echo';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { bindKeepReceipt } from './keep-receipt';

jest.mock('@/kernel/ui/toast/show-toast', () => ({ showToast: jest.fn() }));
jest.mock('@/kernel/i18n/active-locale', () => ({ activeLocale: () => 'en' }));

test('a write that was not kept is told once, in the words for what was lost', () => {
  bindKeepReceipt();
  bindKeepReceipt();
  for (const kind of ['pref', 'mark', 'entry'] as const) {
    releaseKeepEcho();
    reportKeep(false, kind);
  }
  const { prefNotKept, markNotKept, entryNotKept } = en.common;
  const texts = jest.mocked(showToast).mock.calls.map(([text]) => text);
  expect(texts).toEqual([prefNotKept, markNotKept, entryNotKept]);
});
