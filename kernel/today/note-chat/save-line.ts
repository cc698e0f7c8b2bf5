import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';
import { saveAsNote } from '@/kernel/today/save-as-note';
import { tellTooLong } from '@/kernel/today/too-long';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { noteAutoSave } from './auto-save-pref';
import { markNoteLineSaved } from './line-marks';
import { getNoteChatAiTitle } from './note-titles';

function noteOfLine(text: string, contextTitle: string | undefined) {
  return { title: getNoteChatAiTitle(contextTitle), body: text, kind: 'ideas' as const };
}

/** Keeps a reply as a note, and says how that went. */
export async function saveNoteChatLineToTodayNote(
  lineId: string,
  text: string,
  contextTitle?: string,
): Promise<void> {
  const { saveToNoteSuccess } = textsNow(TODAY_TEXTS).today;
  const note = await saveAsNote(noteOfLine(text, contextTitle), saveToNoteSuccess);
  if (note) await markNoteLineSaved(lineId);
}

/** Saves an answer automatically if the user has switched that on. An answer that is too long is left out. */
export async function saveByItself(
  lineId: string,
  text: string,
  contextTitle?: string,
): Promise<void> {
  if (!(await noteAutoSave.load()).enabled) return;
  const input = noteOfLine(text, contextTitle);
  if (tellTooLong('note', input)) return;
  const note = await appendTodayNote({ ...input, isTurn: true });
  if (!note) return;
  await markNoteLineSaved(lineId);
  showToast(textsNow(TODAY_TEXTS).today.autoSavedToNote, { type: 'success', icon: 'note' });
}
