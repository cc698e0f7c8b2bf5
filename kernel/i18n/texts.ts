import { activeLocale } from './active-locale';
import { getCopy } from './copy-tree';
import type { CopyTree } from './copy-types';
import type { TextTable } from './define-texts';
import { readLanguage } from './language-files';
import { type LocaleCode, normalizeSupportedLocale } from './locale';

/** The texts of a feature in one language, or without a table those that the features share. */
export function textsIn(locale: string): CopyTree;
export function textsIn<T extends object>(locale: string, table: TextTable<string, T>): T;
export function textsIn(locale: string, table?: TextTable): object {
  const code = normalizeSupportedLocale(locale);
  return table ? (translationOf(table, code) ?? table.english) : getCopy(code);
}

/** For code outside of views: the texts in the app's language as it is at this moment. Views take `useTexts`. */
export function textsNow(): CopyTree;
export function textsNow<T extends object>(table: TextTable<string, T>): T;
export function textsNow(table?: TextTable): object {
  return table ? textsIn(activeLocale(), table) : textsIn(activeLocale());
}

/** Undefined for English, and while a browser is still fetching the language. */
export function translationOf<T extends object>(
  { name }: TextTable<string, T>,
  code: LocaleCode,
): T | undefined {
  if (code === 'en') return undefined;
  const tables: { readonly [name: string]: object } | null = readLanguage(code, name);
  // The compiler has held each table of a language against the English one.
  return tables?.[name] as T | undefined;
}
