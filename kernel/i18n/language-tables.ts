import type { AuthTable, CopyOverlay, HomeTable } from './copy-types';
import type { LocaleCode } from './locale';

export type TranslatedLocale = Exclude<LocaleCode, 'en'>;

/** What a language lays over English. */
export interface LanguageTables {
  main: CopyOverlay;
  home: HomeTable;
  auth: AuthTable;
}

/** From the files of a language, in this order. Each table is the one export of its file, and typed there. */
export function tablesOf(files: readonly object[]): LanguageTables {
  const [main, home, auth] = files.map((file) => Object.values(file)[0]);
  return { main, home, auth };
}
