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
  const [kind, ...detail] = friendlyJobFacts(job, title, locale);
  return [kind, friendlyStatusLabel(job.status, locale), ...detail].join(' · ');
}

/** The same without the status, for where that stands by itself. */
export function friendlyJobFacts(job: TitledJob, title: string, locale: string): string[] {
  const spoken = job.i18n?.[normalizeSupportedLocale(locale)]?.summary;
  const detail = [spoken, job.summary, job.prompt].find((text) => text?.trim())?.trim() ?? '';
  const shown = cleanAppNomenclature(sanitizeUserFacingText(detail));
  const isNews = detail !== title && shown !== title && saysSomething(detail, shown);
  return [friendlyKindLabel(job.kind, locale), ...(isNews ? [shown] : [])];
}

function saysSomething(detail: string, shown: string): boolean {
  if (shown.length < 2 || isGenericTitle(shown) || isDevPlaceholderTitle(detail)) return false;
  // If internal words were removed and little is left, the rest says nothing.
  return shown.length >= 6 || !containsTechJargon(detail);
}
