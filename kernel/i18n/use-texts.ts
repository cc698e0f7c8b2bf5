import type { CopyTree } from './copy-types';
import type { TextTable } from './define-texts';
import { useArrivedTexts } from './language-arrivals';
import { useLocale } from './locale-hooks';
import { textsIn } from './texts';

/** The texts of a feature in the language of the screens, or without a table those that the features share. */
export function useTexts(): CopyTree;
export function useTexts<T extends object>(table: TextTable<string, T>): T;
export function useTexts(table?: TextTable): object {
  const locale = useLocale();
  return useArrivedTexts<object>(() => (table ? textsIn(locale, table) : textsIn(locale)));
}
