import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import type { InboxDestination } from '@/kernel/inbox/destination';

type InboxTexts = TextsOf<typeof INBOX_TEXTS>;

/** Where a press on the row leads; null when it only opens the message. */
export function inboxGoLabel(texts: InboxTexts, destination: InboxDestination): string | null {
  const { goJob: job, goApp: app, goRoute: route } = texts;
  return destination === 'preview' ? null : { job, app, route }[destination];
}

/** What a screen reader says of a row: all that it shows, in the order in which it matters. */
export function inboxRowReading(parts: readonly (string | null | false)[]): string {
  return parts.filter(Boolean).join(', ');
}
