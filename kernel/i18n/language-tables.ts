import type { CopyOverlay } from './copy-types';
import type { TextTable } from './define-texts';
import type * as English from './languages/en';
import type { LocaleCode } from './locale';

export type TranslatedLocale = Exclude<LocaleCode, 'en'>;

type Tables = typeof English;

/** What a language's file in `languages/` must export: a table for each one of English, under the table's own name. */
export type LanguageTables = {
  readonly [Name in keyof Tables]: Tables[Name] extends TextTable<Name, infer T> ? T : never;
} & {
  /** What it lays over the texts that the features share. */
  readonly main: CopyOverlay;
};

/** What is there of a language while the first screen shows. */
export type FirstTables = Pick<LanguageTables, 'main'> & Partial<LanguageTables>;
