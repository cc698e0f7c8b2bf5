import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { marketCopy } from '@/kernel/i18n/modules/market/market-copy';
import { ventureCopy } from '@/kernel/i18n/modules/venture/venture-copy';
import { tabRouteForPath, titleForTab } from '@/kernel/nav/tab-table';

/** What a window that shows this address would be called. */
export function screenWebTitle(path: string, copy: CopyTree, locale: LocaleCode): string {
  const { appName } = copy.common;
  const route = path === '/' ? null : tabRouteForPath(path);
  if (route === null) return appName;
  if (route === 'market') return `${marketCopy(locale).title} · ${appName}`;
  if (route === 'venture') return `${ventureCopy(locale).title} · ${appName}`;
  return `${titleForTab(route, copy)} · ${appName}`;
}
