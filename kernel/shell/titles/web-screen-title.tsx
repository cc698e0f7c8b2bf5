import { useEffect } from 'react';
import { subscribeInboxUnread } from '@/kernel/inbox/inbox-unread';

/** Draws nothing. Its listener keeps the unread count fresh while no screen shows it. */
export function WebScreenTitle() {
  useEffect(() => subscribeInboxUnread(() => {}), []);
  return null;
}
