import { useState } from 'react';
import { loadNoteChat } from '@/kernel/today/notebook/chat-record';
import type { ConversationRef } from '@/kernel/today/notebook/notes/conversation-ref';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { hydrateTodayNotesFromWorkspace } from '@/kernel/today/notebook/notes/note-store';
import { fillPreviewReply, noteNow, seedFromNote } from './note-preview';

interface Previewed {
  note: TodayNote;
  conversation?: ConversationRef;
}

/** The note that is read in full, as it is in the list now. */
export function useNotePreview(notes: readonly TodayNote[]) {
  const [previewed, setPreviewed] = useState<Previewed | null>(null);
  const note = previewed && noteNow(previewed.note, notes);
  return {
    note,
    seed: note && fillPreviewReply(seedFromNote(note), previewed?.conversation),
    async open(note: TodayNote): Promise<void> {
      setPreviewed({ note });
      // Whoever goes on with it here should have before them what they wrote on another device.
      void hydrateTodayNotesFromWorkspace();
      const { conversation } = await loadNoteChat(note.id);
      setPreviewed((now) => (now?.note === note ? { note, conversation } : now));
    },
    close: () => setPreviewed(null),
  };
}
