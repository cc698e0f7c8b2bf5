import { LONGEST_NOTE } from '@/kernel/bff/workspace/note-row';
import { wordsOfNote } from '@/kernel/creation/works/ai-notes';
import { cutText } from '@/kernel/i18n/cut-text';
import { mapCreateCategoryToNoteKind } from '@/kernel/today/notebook/kinds/note-kind';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import {
  appendTodayNote,
  findTodayNoteByReplyLine,
  updateTodayNote,
} from '@/kernel/today/notebook/notes/note-store';
import type { CreateJob } from './create-job';

/** Who started the job. */
export const JOB_NOTE_SOURCES = ['today', 'home-engine'] as const;
export type JobNoteSource = (typeof JOB_NOTE_SOURCES)[number];

/** Keeps a note of what was asked for, in the user's own words. Asked for again, it is the same note. */
export async function writeCreateNote(
  demand: string,
  job: Pick<CreateJob, 'id' | 'kind'>,
  source: JobNoteSource = 'today',
): Promise<void> {
  const body = cutText(demand.trim(), LONGEST_NOTE);
  const kind = mapCreateCategoryToNoteKind(job.kind, body);
  const held =
    (await findTodayNoteByReplyLine(job.id)) ??
    (await todayNotes.load()).find((note) => wordsOfNote(note) === body);
  if (held) {
    await updateTodayNote(held.id, { body, kind });
    return;
  }
  // The note doesn't say how far the job is: the job itself does.
  const userLineId = `create_${Date.now().toString(36)}`;
  const conversation = { threadId: 'create', userLineId, replyLineId: job.id };
  await appendTodayNote({ body, kind, source, conversation });
}
