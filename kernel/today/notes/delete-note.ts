/*
 * Asks the user to confirm, then deletes a note through the function it is handed, and reports the
 * outcome in a toast.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface NoteDelete {
  noteId: string;
  /** What it is called where it is shown. */
  name?: string;
  /**
   * False means that the note was not removed, and leads to the error toast.
   */
  removeNote: (id: string) => Promise<boolean>;
  /** The user is sure. */
  onDeleted?: () => void;
}

export async function executeNoteDelete({ noteId, name, removeNote, onDeleted }: NoteDelete) {
  const { common } = textsNow();
  const { today } = textsNow(TODAY_TEXTS);
  const isSure = await askUser({
    title: today.deleteNoteConfirmTitle,
    body: [name, today.deleteNoteConfirmMessage].filter(Boolean).join('\n\n'),
    answers: [
      { label: today.deleteNoteConfirmAction, value: true, look: 'danger' },
      { label: common.cancel, value: false },
    ],
  });
  if (!isSure) return;
  // Runs before the removal has finished, so it is called even when that fails afterwards.
  onDeleted?.();
  if (await removeNote(noteId)) showToast(today.deleteNoteSuccess);
  else showToast(today.toastWroteMissed, { type: 'error' });
}
