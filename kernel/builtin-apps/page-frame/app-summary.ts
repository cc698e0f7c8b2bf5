import { DEFAULT_APP_FALLBACK, type LocalizedAppCopy } from '@/kernel/apps/titles/fallback-copy';
import type { SandboxI18n } from './sandbox-i18n';

/** What a page says of an app that says nothing of itself: what is made up from its name is Chinese or English. */
export function appSummary(
  { summary }: LocalizedAppCopy,
  { locale, isEn, isZh }: SandboxI18n,
): string {
  return isEn || isZh ? summary : DEFAULT_APP_FALLBACK[locale].summary;
}
