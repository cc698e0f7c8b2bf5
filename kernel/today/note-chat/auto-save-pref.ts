import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** Whether each reply in the chat about a note becomes a note by itself. */
export const noteAutoSave = createKeptRecord<{ enabled: boolean }>({
  prefix: 'orvanta.pref.note_chat_auto_save',
  empty: { enabled: true },
  // An earlier release wrote the plain word.
  parse: (stored) => ({
    enabled: !(stored === false || (isRecord(stored) && stored.enabled === false)),
  }),
  // Off if either says so: nobody gets notes that they did not want.
  merge: (account, guest) => ({ enabled: account.enabled && guest.enabled }),
});

export async function saveNoteAutoSavePref(enabled: boolean): Promise<void> {
  await noteAutoSave.change(() => ({ enabled }));
}
