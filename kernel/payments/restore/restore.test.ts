/*
 * Covers the two ends of a restore: the sentence that reports it, and the armed restore that waits
 * for a fresh sign-in. The armed one lives in module state, so the steps of its test build on each
 * other and their order matters.
 */
import type { LocaleCode } from '@/kernel/i18n/locale';
import { clearSession } from '@/kernel/session/session-store';
import { signInAs } from '@/testing/sign-in-as';
import { armRestoreForSignIn, takeArmedRestore } from './armed-restore';
import { restoreReportToast } from './restore-report';
import type { StoreRestoreReport } from './run-restore';

jest.mock('expo-secure-store', () => ({}));

test.each<[StoreRestoreReport['report'], string[], LocaleCode, string]>([
  ['restored', ['credits.1000', 'credits.5000'], 'en', 'Restored 2 credit packs'],
  ['restored', ['vip.pro.month', 'vip.pro.year'], 'en', 'Restored PRO membership'],
  ['restored', ['vip.max.year'], 'en', 'Restored 1 purchase'],
  [
    'restored-elsewhere',
    ['vip.plus.month', 'credits.1000', 'vip.ultra.year'],
    'en',
    'Restored PLUS membership, 1 credit pack and 1 more purchase to the account you were signed in to before',
  ],
  ['none', [], 'en', 'No restorable store entitlements on this account'],
])('%s %j in %s: %s', (report, ids, locale, text) => {
  expect(restoreReportToast({ report, ids }, locale)).toBe(text);
});

test('an armed restore goes on once, at its place, under a new sign-in within five minutes', () => {
  signInAs('ana');
  armRestoreForSignIn('checkout');
  // The gateway would refuse the same session again.
  expect(takeArmedRestore('checkout')).toBe(false);
  clearSession();
  expect(takeArmedRestore('checkout')).toBe(false);
  signInAs('ben');
  // The wrong place is asked first to show that a refusal there doesn't use up the restore, which
  // checkout can still take.
  expect([takeArmedRestore('settings'), takeArmedRestore('checkout')]).toEqual([false, true]);
  expect(takeArmedRestore('checkout')).toBe(false);

  // The second clock was set back meanwhile.
  for (const later of [300_001, -3_600_000]) {
    // Each round arms under the current session and then signs in anew, so place and token both
    // fit and the age alone decides. The first age is one millisecond past the limit of 300,000.
    armRestoreForSignIn('settings');
    signInAs(`later${later}`);
    jest.setSystemTime(Date.now() + later);
    expect(takeArmedRestore('settings')).toBe(false);
  }
});
