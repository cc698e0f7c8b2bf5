/*
 * Builds the one message of the sample inbox and works out its time from the device's clock, in
 * local time.
 */
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { SAMPLE_WELCOME_ID } from './sample-ids';

const MORNING = 8;

/** What a guest finds in the inbox: one word of welcome, of this morning. */
export function showcaseInbox(texts: TextsOf<typeof INBOX_TEXTS>): readonly InboxItem[] {
  const morning = new Date();
  // At 7:30 eight o'clock is still to come, so yesterday's is taken; otherwise the message would
  // lie in the future.
  if (morning.getHours() < MORNING) morning.setDate(morning.getDate() - 1);
  morning.setHours(MORNING, 0, 0, 0);
  return [
    {
      id: SAMPLE_WELCOME_ID,
      category: 'system',
      title: texts.welcomeTitle,
      body: texts.welcomeBody,
      createdAt: morning.toISOString(),
      read: false,
    },
  ];
}
