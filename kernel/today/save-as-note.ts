import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import type { TodayNote, TodayNoteInput } from '@/kernel/today/notebook/notes/note-record';
import { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';
import { todayWriteReceipt } from '@/kernel/today/write-receipt';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { tellTooLong } from './too-long';

/**
 * Keeps a note and tells the user. `line` is the message for a note that was stored where it belongs. Null when it was
 * not kept.
 */
export async function saveAsNote(note: TodayNoteInput, line: string): Promise<TodayNote | null> {
  if (tellTooLong('note', note)) return null;
  const kept = await appendTodayNote(note);
  const receipt = todayWriteReceipt(textsNow(TODAY_TEXTS).today, kept?.id);
  showToast(receipt.type === 'success' ? line : receipt.line, { type: receipt.type });
  return kept;
}
