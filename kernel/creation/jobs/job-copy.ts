import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

type JobCopy = TextsOf<typeof CREATION_TEXTS>['job'];

/** A status that this version doesn't know is shown as the server sent it. */
export function createJobStatusLabel(status: string, locale: string): string {
  const labels: Readonly<Record<string, string>> = textsIn(locale, CREATION_TEXTS).jobStatus;
  return (Object.hasOwn(labels, status) && labels[status]) || status;
}

/** What a deletion means, before it is confirmed. */
export function removeBodyFor(copy: JobCopy, title?: string | null, isPublished = false): string {
  if (!title?.trim()) return copy.removeBody;
  const body = isPublished ? copy.removeSharedBody : copy.removeNamedBody;
  // `interpolate` puts the title in as it is: `String.replace` would give a meaning to signs such as "$&".
  return interpolate(body, { title: nameInText(title) });
}
