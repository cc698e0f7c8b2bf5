const COMMAS: Readonly<Record<string, string>> = {
  zh: '、',
  'zh-Hant': '、',
  ja: '、',
  ar: '، ',
};

/** "a, b, c" with the comma of the language. */
export function listed(parts: readonly string[], locale: string): string {
  return parts.join(COMMAS[locale] ?? ', ');
}
