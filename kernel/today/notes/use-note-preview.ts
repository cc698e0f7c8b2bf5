import { useState } from 'react';
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { loadNoteChat } from '@/kernel/today/notebook/chat-record';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { fillPreviewReply, seedFromNote } from './note-preview';

interface Previewed {
  note: TodayNote;
  seed: MessagePreview;
}

/** The note that is read in full, as it was when it was opened. */
export function useNotePreview() {
  const [previewed, setPreviewed] = useState<Previewed | null>(null);
  return {
    note: previewed?.note ?? null,
    seed: previewed?.seed ?? null,
    async open(note: TodayNote): Promise<void> {
      const seed = seedFromNote(note);
      setPreviewed({ note, seed });
      if (seed.reply) return;
      const { conversation } = await loadNoteChat(note.id);
      setPreviewed((now) =>
        now?.note === note ? { note, seed: fillPreviewReply(seed, conversation) } : now,
      );
    },
    close: () => setPreviewed(null),
  };
}
