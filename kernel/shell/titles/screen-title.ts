/** For hosts that have a window to name. @public */

import type { CopyTree } from '@/kernel/i18n/copy-types';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { VENTURE_TEXTS } from '@/kernel/i18n/english/venture';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { tabRouteForPath, titleForTab } from '@/kernel/nav/tab-table';

/** What a window that shows this address would be called. */
export function screenWebTitle(path: string, copy: CopyTree, locale: LocaleCode): string {
  const { appName } = copy.common;
  const route = path === '/' ? null : tabRouteForPath(path);
  if (route === null) return appName;
  if (route === 'market') return `${textsIn(locale, MARKET_TEXTS).title} · ${appName}`;
  if (route === 'venture') return `${textsIn(locale, VENTURE_TEXTS).title} · ${appName}`;
  return `${titleForTab(route, copy)} · ${appName}`;
}
