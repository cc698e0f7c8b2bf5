/*
 * Drives `useKernelPrefState` through language changes whose texts arrive late, out of order or
 * not at all.
 */
import { act, renderHook } from '@testing-library/react-native';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { loadLanguage } from '@/kernel/i18n/language-files';
import { toasts } from '@/testing/toasts';
import { useKernelPrefState } from './pref-state';

/**
 * The `mock` prefix is required: Jest hoists `jest.mock` above this line and lets its factory use
 * outer variables only with such names.
 */
const mockArrived = new Set<string>();
jest.mock('@/kernel/i18n/language-files', () => ({
  loadLanguage: jest.fn(() => null),
  readLanguage: (code: string) => (mockArrived.has(code) ? {} : null),
}));

test('where languages are fetched, the screens keep theirs until the last one chosen is there', async () => {
  const settle = new Map<string, () => void>();
  // Null for English means there is nothing to wait for, while other languages stay pending until
  // the test calls their stored resolver.
  jest
    .mocked(loadLanguage)
    .mockImplementation((code) =>
      code === 'en' ? null : new Promise((resolve) => settle.set(code, resolve)),
    );
  const { result } = await renderHook(useKernelPrefState);
  const shown = () => [result.current.locale, activeLocale()];
  const { locale: choose } = result.current.slots;
  const arrive = (code: string) => {
    mockArrived.add(code);
    return act(async () => settle.get(code)?.());
  };

  await act(async () => choose('fr'));
  expect(result.current.localeChoice).toBe('fr');
  expect(shown()).toEqual(['en', 'en']);
  await act(async () => choose('de'));
  await arrive('de');
  expect(shown()).toEqual(['de', 'de']);
  // French was chosen before German, so its late arrival no longer matches the last choice and
  // changes nothing.
  await arrive('fr');
  expect(shown()).toEqual(['de', 'de']);

  // One that doesn't come leaves no screen in English.
  await act(async () => choose('sv'));
  // Resolved without entering `mockArrived`, so `readLanguage` still gives null and the hook shows
  // a toast instead of switching.
  await act(async () => settle.get('sv')?.());
  expect(shown()).toEqual(['de', 'de']);
  expect(toasts()).toEqual(['Can’t connect']);
});
