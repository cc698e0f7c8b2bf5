/** The texts of a feature in English. Each language has a table of the same name in its file. */
export interface TextTable<Name extends string = string, T extends object = object> {
  readonly name: Name;
  readonly english: T;
}

export function defineTexts<const Name extends string, T extends object>(
  name: Name,
  english: T,
): TextTable<Name, T> {
  return { name, english };
}

/** What a translation holds: every key of the English table and no other. */
export type TextsOf<Table> = Table extends TextTable<string, infer T> ? T : never;
