import { useEffect, useRef } from 'react';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { textsNow } from '@/kernel/i18n/texts';
import { type InboxRows, inboxStore } from '@/kernel/inbox/inbox-store';
import { openInboxItem } from '@/kernel/inbox/open-inbox-item';
import { markInboxRead, unmarkInboxRead } from '@/kernel/inbox/read-marks';
import { hapticLight } from '@/kernel/platform/haptics';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

interface InboxVerbsInput {
  rows: InboxRows | null;
  onClose: () => void;
  /** Shows a message that leads nowhere else. */
  onPreview: (item: InboxItem) => void;
}

/** What can be done with messages. Each verb tells the user what came of it. */
export function useInboxVerbs({ rows, onClose, onPreview }: InboxVerbsInput) {
  const known = useKnownIds(rows);

  function open(item: InboxItem) {
    hapticLight();
    void markInboxRead([item.id]);
    if (!openInboxItem(item, onClose)) onPreview(item);
  }

  function unread({ id }: InboxItem) {
    void unmarkInboxRead([id]);
    showToast(textsNow(INBOX_TEXTS).markedUnread, { type: 'success' });
  }

  function markAll(ids: readonly string[]) {
    const texts = textsNow(INBOX_TEXTS);
    void markInboxRead(ids);
    showToast(texts.markedRead(ids.length), {
      type: 'success',
      action: { label: texts.undo, onPress: undoOf(ids) },
    });
  }

  async function refresh() {
    const { value, failure } = await inboxStore.load(true);
    const texts = textsNow(INBOX_TEXTS);
    if (failure) {
      showToast(texts.refreshFailed, { type: 'error' });
      return;
    }
    const news = known.take(value === 'sample' ? [] : (value ?? []));
    if (news > 0) showToast(texts.refreshedNew(news), { type: 'success' });
    else showToast(texts.refreshedNone);
  }

  return { open, unread, markAll, refresh };
}

/** If the account has changed since, the user is told that there is nothing to undo in this one. */
function undoOf(ids: readonly string[]): () => void {
  const bucket = workspaceCacheBucket();
  return () => {
    const texts = textsNow(INBOX_TEXTS);
    if (!stillCurrentWorkspace(bucket)) {
      showToast(texts.undoNotYours, { type: 'warning' });
      return;
    }
    void unmarkInboxRead(ids);
    showToast(texts.markedUnreadCount(ids.length), { type: 'success' });
  };
}

/**
 * Remembers which messages were there when the inbox was opened or last refreshed. All others count as new, even if
 * they came in without a refresh.
 */
function useKnownIds(rows: InboxRows | null) {
  const ids = useRef<ReadonlySet<string> | null>(null);
  useEffect(() => {
    if (rows && !ids.current) ids.current = idsOf(rows);
  }, [rows]);
  return {
    take(fresh: InboxRows): number {
      const news = fresh.filter(({ id }) => !ids.current?.has(id));
      ids.current = idsOf(fresh);
      return news.length;
    },
  };
}

function idsOf(rows: InboxRows): ReadonlySet<string> {
  return new Set(rows.map(({ id }) => id));
}
