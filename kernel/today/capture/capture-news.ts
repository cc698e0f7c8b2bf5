import { useSession } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { isUnread } from '@/kernel/inbox/live-rows';
import { inboxReadMarks } from '@/kernel/inbox/read-marks';
import { useValue } from '@/kernel/signals/use-value';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';

/** One line on the capture card while there is no note yet: what is new in the inbox, else what the card is for. */
export function useCaptureNews(): string | null {
  const { today } = useTexts(TODAY_TEXTS);
  const isGuest = useSession().kind === 'guest';
  const notes = useValue(todayNotes);
  const { value: messages } = useValue(inboxStore);
  const marks = new Set(useValue(inboxReadMarks));

  if (notes?.length !== 0) return null;
  if (isGuest || !messages || messages === 'sample') return today.captureMeta;
  const message = messages.find((row) => isUnread(row, marks)) ?? messages[0];
  return message?.title ?? today.captureMeta;
}
