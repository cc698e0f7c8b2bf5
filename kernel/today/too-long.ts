import { LONGEST_NOTE, LONGEST_NOTE_TITLE } from '@/kernel/bff/workspace/note-row';
import { LONGEST_TASK, LONGEST_TASK_TITLE } from '@/kernel/bff/workspace/task-row';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { groupCount } from '@/kernel/i18n/group-amount';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { showToast } from '@/kernel/ui/toast/show-toast';

const LIMITS = {
  note: { text: LONGEST_NOTE, title: LONGEST_NOTE_TITLE },
  task: { text: LONGEST_TASK, title: LONGEST_TASK_TITLE },
};

/**
 * Whether a note or to-do is too long to be kept. If so, the user is told why. `seen` is the one that is being changed.
 * If the device has only the beginning of its text, a changed text is refused: it would overwrite the rest.
 */
export function tellTooLong(
  what: keyof typeof LIMITS,
  { title = '', body }: { title?: string; body: string },
  seen?: { body: string; isCut?: boolean },
): boolean {
  const text = body.trim();
  const name = title.trim();
  const most = LIMITS[what];
  const wouldLoseRest = seen?.isCut && text !== seen.body.trim();
  // A title alone is the text as well.
  const isLong = (text || name).length > most.text;
  if (!wouldLoseRest && !isLong && (!text || name.length <= most.title)) return false;
  const { tooLong } = textsNow(TODAY_TEXTS).notes;
  const reason = isLong ? tooLong[what] : tooLong.title;
  const line = interpolate(wouldLoseRest ? tooLong.rest : reason, {
    most: groupCount(isLong ? most.text : most.title),
  });
  showToast(line, { type: 'error' });
  return true;
}
