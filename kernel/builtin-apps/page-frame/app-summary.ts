import { DEFAULT_APP_FALLBACK, type LocalizedAppCopy } from '@/kernel/apps/titles/fallback-copy';
import type { SandboxI18n } from './sandbox-i18n';

/**
 * The summary for an app that has none. The one made from its name exists only in Chinese and English, so other
 * languages get a general one.
 */
export function appSummary(
  { summary }: LocalizedAppCopy,
  { locale, isEn, isZh }: SandboxI18n,
): string {
  return isEn || isZh ? summary : DEFAULT_APP_FALLBACK[locale].summary;
}
