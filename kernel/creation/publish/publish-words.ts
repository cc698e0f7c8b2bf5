import type { TextsOf } from '@/kernel/i18n/define-texts';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsIn, textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import type { PublishPhase } from './publish-state';
import type { PublishOutcome } from './publish-work';

export type PublishCopy = TextsOf<typeof PUBLISH_TEXTS>;

export function publishOutcomeToast(copy: PublishCopy, outcome: PublishOutcome): string {
  switch (outcome) {
    case 'published':
    case 'already-published':
      return copy.published;
    case 'queued':
      return copy.queuedToast;
    case 'need-sign-in':
      return copy.needSignIn;
    case 'need-finished':
      return copy.needFinished;
    case 'failed':
      return copy.retryLater;
    case 'unknown':
      return textsNow().common.unreachedBody;
  }
}

/** What is asked before a withdrawal. A publication without a job can't be brought back from here. */
export function withdrawBodyFor(copy: PublishCopy, title?: string, hasJob = true): string {
  return hasJob
    ? naming(title, copy.withdrawNamedBody, copy.withdrawBody)
    : naming(title, copy.withdrawAwayNamedBody, copy.withdrawAwayBody);
}

export function republishBodyFor(copy: PublishCopy, title?: string): string {
  return naming(title, copy.republishNamedBody, copy.republishBody);
}

/** A status that is not known here is shown as it came. */
export function publicationStatusLabel(status: string, locale: string): string {
  const labels: Readonly<Record<string, string>> = textsIn(locale, PUBLISH_TEXTS).status;
  return Object.hasOwn(labels, status) ? (labels[status] ?? status) : status;
}

export function publishBadgeLabel(phase: PublishPhase, locale: string): string {
  return publicationStatusLabel(phase === 'published' ? 'published' : 'pending', locale);
}

function naming(title: string | undefined, named: string, unnamed: string): string {
  // `interpolate` puts the title in as it is: `String.replace` would give a meaning to signs such as "$&".
  return title?.trim() ? interpolate(named, { title: nameInText(title) }) : unnamed;
}
