type Unread = number | null;

// The app has no inbox yet: nothing in it is unread, and that never changes.

export function inboxUnreadCount(): Unread {
  return 0;
}

export function subscribeInboxUnread(_listener: (count: Unread) => void): () => void {
  return () => {};
}

/** How many messages wait; null while that is not known. */
export function useInboxUnread(): Unread {
  return inboxUnreadCount();
}
