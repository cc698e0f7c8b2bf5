import { act, renderHook } from '@testing-library/react-native';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { loadLanguage } from '@/kernel/i18n/language-files';
import { useKernelPrefState } from './pref-state';

jest.mock('@/kernel/i18n/language-files', () => ({ loadLanguage: jest.fn(() => null) }));

test('where languages are fetched, the screens keep theirs until the last one chosen is there', async () => {
  const arrive = new Map<string, () => void>();
  jest
    .mocked(loadLanguage)
    .mockImplementation((code) =>
      code === 'en' ? null : new Promise((resolve) => arrive.set(code, resolve)),
    );
  const { result } = await renderHook(useKernelPrefState);
  const shown = () => [result.current.locale, activeLocale()];
  const { locale: choose } = result.current.slots;

  await act(async () => choose('fr'));
  expect(shown()).toEqual(['en', 'en']);
  await act(async () => choose('de'));
  await act(async () => arrive.get('de')?.());
  expect(shown()).toEqual(['de', 'de']);
  await act(async () => arrive.get('fr')?.());
  expect(shown()).toEqual(['de', 'de']);
});
