/*
 * Pins down how a text table is chosen for a locale: lazy tables load on first read, a chosen
 * table is not merged with the fallback, and Chinese tags share one form.
 */
import { resolveLocaleDict, resolveSliceCopy } from '@/kernel/i18n/locale-dict';
import { type LocaleDicts, lazyLocaleDicts, resolveModuleCopy } from './pick';

test("a feature's dictionary loads the language that is read, and that once", () => {
  const loaded: string[] = [];
  // Records each loader run, so `loaded` shows both which languages were read and how often.
  const load = <T>(code: string, table: T) => {
    loaded.push(code);
    return table;
  };
  // In a feature each line requires its file, as in `en`; all languages look alike.
  const dicts: LocaleDicts<{ title: string }> = lazyLocaleDicts({
    en: () => load('en', (require('./auth/en') as typeof import('./auth/en')).EN),
    de: () => load('de', { title: 'Anmelden' }),
    pt: () => load('pt', { title: 'Entrar' }),
  });
  expect(loaded).toEqual([]);
  const fallback = { title: 'Sign in' };
  expect(resolveLocaleDict('de-AT', dicts, fallback).title).toBe('Anmelden');
  // `toBe` compares identity: a second load would also add another `de` to `loaded`.
  expect(resolveLocaleDict('de', dicts, fallback)).toBe(dicts.de);
  expect(loaded).toEqual(['de']);
  expect(resolveLocaleDict(null, dicts, fallback)).toBe(dicts.en);
  // `ja` has no loader, so the caller's object comes back, not `dicts.en`.
  expect(resolveLocaleDict('ja', dicts, fallback)).toBe(fallback);
});

test('a table is taken whole, even when it lacks keys of the fallback', () => {
  const dicts: { de: { a?: string; b?: string } } = { de: { a: 'A' } };
  expect(resolveModuleCopy(dicts, 'de', { a: 'a', b: 'b' })).toBe(dicts.de);
});

test('both Chinese locales take the Chinese form', () => {
  expect(['zh-TW', 'zh', 'ja', undefined].map((tag) => resolveSliceCopy(tag, 1, 2))).toEqual([
    2, 2, 1, 1,
  ]);
});
