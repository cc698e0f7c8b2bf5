/*
 * Reports one miss of each kind and compares the toasts with the English texts, in order. The
 * second bind would double every toast if it subscribed again.
 */
import { en } from '@/kernel/i18n/english/shared';
import { releaseKeepEcho, reportKeep } from '@/kernel/storage/keep-echo';
import { toasts } from '@/testing/toasts';
import { bindKeepReceipt } from './keep-receipt';

test('a write that was not kept is told once, in the words for what was lost', () => {
  bindKeepReceipt();
  bindKeepReceipt();
  for (const kind of ['pref', 'mark', 'entry'] as const) {
    releaseKeepEcho();
    reportKeep(false, kind);
  }
  const { prefNotKept, markNotKept, entryNotKept } = en.common;
  expect(toasts()).toEqual([prefNotKept, markNotKept, entryNotKept]);
});
