import { activeLocale } from '@/kernel/i18n/active-locale';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { containsTechJargon, sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { friendlyKindLabel, friendlyStatusLabel } from './job-labels';
import type { TitledJob } from './job-title';
import { isDevPlaceholderTitle, isGenericTitle } from './placeholder-title';

/** The line below a job's title: kind, status, and what its title has not said yet. */
export function resolveFriendlyJobMeta(
  job: TitledJob,
  title: string,
  locale: string = activeLocale(),
): string {
  const parts = [friendlyKindLabel(job.kind, locale), friendlyStatusLabel(job.status, locale)];
  const spoken = job.i18n?.[normalizeSupportedLocale(locale)]?.summary;
  const detail = [spoken, job.summary, job.prompt].find((text) => text?.trim())?.trim() ?? '';
  const shown = cleanAppNomenclature(sanitizeUserFacingText(detail));
  if (detail !== title && shown !== title && saysSomething(detail, shown)) parts.push(shown);
  return parts.join(' · ');
}

function saysSomething(detail: string, shown: string): boolean {
  if (shown.length < 2 || isGenericTitle(shown) || isDevPlaceholderTitle(detail)) return false;
  // Little is left where internal words were taken out.
  return shown.length >= 6 || !containsTechJargon(detail);
}
