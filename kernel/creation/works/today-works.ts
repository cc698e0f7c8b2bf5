import { createJobs } from '@/kernel/creation/jobs/job-list';
import { appLanguage } from '@/kernel/i18n/app-language';
import type { Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { jobIdOfNote } from './ai-notes';
import { buildWorks } from './build-works';
import type { CreationWork } from './creation-work';
import { isDeletedWork } from './deleted-works';

export interface CreationWorksRead {
  /** Newest first, each once, in the user's language. Null while they are not known. */
  works: readonly CreationWork[] | null;
  /** The server could not be read, and nothing was at hand. */
  unread: boolean;
}

/** The works are built from the jobs and from the notes about them. A deleted job is also reported as a change. */
const sources = joinSources(createJobs, todayNotes, ({ rows, unread }, notes) => ({
  rows,
  unread,
  notes: notes?.filter(isOfKeptWork) ?? [],
}));

/** What the user has made, or is having made. It follows the jobs, and whoever follows it has them read. */
export const cachedWorks: Source<CreationWorksRead> = joinSources(
  sources,
  appLanguage,
  ({ rows, unread, notes }, { locale }) => ({
    works: rows && buildWorks(rows, locale, notes),
    unread,
  }),
);

function isOfKeptWork(note: TodayNote): boolean {
  const jobId = jobIdOfNote(note);
  return jobId !== null && !isDeletedWork(jobId) && !isDeletedWork(note.id);
}
