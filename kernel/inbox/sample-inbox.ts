import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { SAMPLE_WELCOME_ID } from './sample-ids';

const MORNING = 8;

/** What a guest finds in the inbox: one word of welcome, of this morning. */
export function showcaseInbox({ assistant }: CopyTree): readonly InboxItem[] {
  const morning = new Date();
  if (morning.getHours() < MORNING) morning.setDate(morning.getDate() - 1);
  morning.setHours(MORNING, 0, 0, 0);
  return [
    {
      id: SAMPLE_WELCOME_ID,
      category: 'system',
      title: assistant.notifOneTitle,
      body: assistant.notifOneBody,
      createdAt: morning.toISOString(),
      read: false,
    },
  ];
}
