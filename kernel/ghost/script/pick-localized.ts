import type { GhostText } from './script-types';

/** Without a locale, Chinese is preferred, because scripts that name no language are written in it. */
export function pickLocalized(value: GhostText | null | undefined, locale = 'zh'): string {
  if (value === null || value === undefined) return '';
  if (typeof value === 'string') return value;
  const [primary = ''] = locale.split(/[-_]/);
  for (const key of [locale, primary, 'en']) {
    const text = Object.hasOwn(value, key) ? value[key] : undefined;
    if (text !== undefined) return text;
  }
  return Object.values(value).find((text) => text !== undefined) ?? '';
}
