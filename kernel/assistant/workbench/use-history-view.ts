import { useState } from 'react';
import type { MessagePreview } from '@/kernel/assistant/history/history-records';

interface HistoryViewOptions {
  /** The line that somebody came for. */
  entryLineId?: string;
  /** The account that the threads belong to. When it changes, the view is reset. */
  sessionKey: string;
}

/** Which line is looked at, and the one that is shown in full. */
export function useHistoryView({ entryLineId, sessionKey }: HistoryViewOptions) {
  const entry = entryLineId?.trim() || null;
  const [preview, setPreview] = useState<MessagePreview | null>(null);
  const [focus, setFocus] = useState({ lineId: entry, nonce: entry ? 1 : 0 });
  const [composerFocusNonce, setComposerFocusNonce] = useState(0);
  const focusOn = (lineId: string) => setFocus(({ nonce }) => ({ lineId, nonce: nonce + 1 }));
  const clearFocus = () => setFocus(({ nonce }) => ({ lineId: null, nonce }));

  const [shownEntry, setShownEntry] = useState(entry);
  if (entry !== shownEntry) {
    setShownEntry(entry);
    if (entry) focusOn(entry);
  }

  const [owner, setOwner] = useState(sessionKey);
  if (sessionKey !== owner) {
    setOwner(sessionKey);
    setPreview(null);
    clearFocus();
  }

  /** Brings the line into view, and the composer to hand. */
  function resumeAt(lineId: string): void {
    focusOn(lineId);
    setPreview(null);
    setComposerFocusNonce((nonce) => nonce + 1);
  }

  return {
    preview,
    focusLineId: focus.lineId,
    focusNonce: focus.nonce,
    composerFocusNonce,
    clearFocus,
    showPreview: setPreview,
    closePreview: () => setPreview(null),
    resumeAt,
    /** From the line that is shown, in its thread. */
    goOn: () => {
      if (preview) resumeAt(preview.id);
    },
  };
}
