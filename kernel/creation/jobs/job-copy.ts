import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

type JobCopy = TextsOf<typeof CREATION_TEXTS>['job'];

/** A word that the server has learned since is shown as it came. */
export function createJobStatusLabel(status: string, locale: string): string {
  const labels: Readonly<Record<string, string>> = textsIn(locale, CREATION_TEXTS).jobStatus;
  return (Object.hasOwn(labels, status) && labels[status]) || status;
}

/** What a deletion means, before it is confirmed. */
export function removeBodyFor(copy: JobCopy, title?: string | null, isPublished = false): string {
  const name = title?.trim();
  if (!name) return copy.removeBody;
  const body = isPublished ? copy.removeSharedBody : copy.removeNamedBody;
  // By a function: a title may hold the signs that a replacement gives a meaning.
  return interpolate(body, { title: name });
}
