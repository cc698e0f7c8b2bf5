import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  type KernelActions,
  KernelActionsContext,
  LocaleContext,
} from '@/kernel/signals/kernel-contexts';
import { MARKET_TEXTS } from './english/market';
import { en } from './english/shared/index';
import { I18nText } from './i18n-text';
import { I18nText as KeyedI18nText } from './keyed-i18n-text';
import { languageArrivals } from './language-arrivals';
import type { LocaleCode } from './locale';
import { useCopy, useI18n } from './locale-hooks';
import { useTexts } from './use-texts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names begin with `mock`.
 */
const mockLanguages: Record<string, object> = {
  de: { main: { common: { retry: 'Nochmal' } }, market: { title: 'Apps' } },
  fr: { main: { common: { retry: 'Réessayer' } }, market: { title: 'Apps' } },
};
jest.mock('./language-files', () => ({
  readLanguage: (code: string) => mockLanguages[code] ?? null,
}));

/**
 * The hooks under test take nothing but `setLocale` from the actions, so the rest is left out and
 * the cast hides it.
 */
const actions = { setLocale: jest.fn() } as Partial<KernelActions> as KernelActions;
const showMore = { en: 'Show {count} more', de: 'Noch {count} zeigen' };

function inLocale(locale: LocaleCode) {
  return ({ children }: { children: ReactNode }) => (
    <KernelActionsContext value={actions}>
      <LocaleContext value={{ locale, localeChoice: 'system' }}>{children}</LocaleContext>
    </KernelActionsContext>
  );
}

test("a screen translates in its own language, whatever the app's active one is", async () => {
  const { result, rerender } = await renderHook(() => useI18n(), { wrapper: inLocale('de') });
  const { t, copy, isZh, setLocale } = result.current;
  expect([isZh, setLocale, copy.common.retry]).toEqual([false, actions.setLocale, 'Nochmal']);
  expect(t('common.retry')).toBe('Nochmal');
  expect(t('common.retry', 'fr')).toBe('Réessayer');
  expect(t(showMore, { count: 3 })).toBe('Noch 3 zeigen');
  expect(t('common.nothing', { count: 3 }, 'fr', 'Rien')).toBe('Rien');
  // A text in second place ends the list, so "Rien" is ignored and the unknown key comes back as
  // it is.
  expect(t('common.nothing', 'fr', null, 'Rien')).toBe('common.nothing');
  // The same screen is drawn again with nothing changed. `t` and `copy` must be the same objects,
  // or effects that depend on them would run at each drawing.
  await rerender(undefined);
  expect(result.current.t).toBe(t);
  expect(result.current.copy).toBe(copy);
});

test("a screen reads a feature's texts in its language, and in English until that has arrived", async () => {
  const read = () => [useTexts(MARKET_TEXTS).title, useTexts().common.retry];
  const german = await renderHook(read, { wrapper: inLocale('de') });
  expect(german.result.current).toEqual(['Apps', 'Nochmal']);
  const italian = await renderHook(read, { wrapper: inLocale('it') });
  expect(italian.result.current).toEqual([MARKET_TEXTS.english.title, en.common.retry]);

  // A new entry alone redraws nothing; the signal makes the mounted hook read again. `act` waits
  // until that drawing is done.
  mockLanguages.it = { main: { common: { retry: 'Riprova' } }, market: { title: 'App' } };
  await act(async () => languageArrivals.emit());
  expect(italian.result.current).toEqual(['App', 'Riprova']);
});

test('Traditional Chinese is Chinese', async () => {
  const { result } = await renderHook(() => useI18n(), { wrapper: inLocale('zh-Hant') });
  expect(result.current.isZh).toBe(true);
});

test('outside the providers the hooks say what is missing', async () => {
  // React reports an error thrown while rendering to the console as well, which would clutter the
  // output of a passing test.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderHook(() => useCopy())).rejects.toThrow('KernelProviders is required');
});

test.each([
  [{ dict: showMore, path: 'common.retry', params: { count: 2 } }, 'Noch 2 zeigen'],
  [{ path: 'common.retry' }, 'Nochmal'],
  [{ path: 'common.nothing', fallback: 'Nichts' }, 'Nichts'],
  [{ children: 'Just so.' }, 'Just so.'],
  [{ children: 'common.retry' }, 'Nochmal'],
])('a translated text with %j shows %p', async (props, text) => {
  await render(<I18nText {...props} />, { wrapper: inLocale('de') });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  [{ k: 'common.retry', children: 'Ready' }, 'Nochmal'],
  [{ k: '', children: 'common.retry' }, 'common.retry'],
  [{ fallback: 'Nichts' }, 'Nichts'],
])('its keyed form with %j shows %p', async (props, text) => {
  await render(<KeyedI18nText {...props} />, { wrapper: inLocale('de') });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('English shows for a language without a dictionary', async () => {
  await render(<I18nText path="common.retry" />, { wrapper: inLocale('ko') });
  expect(screen.getByText(en.common.retry)).toBeOnTheScreen();
});
