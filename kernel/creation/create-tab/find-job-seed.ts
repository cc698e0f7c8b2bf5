import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { fetchCreateJobDetail, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { jobIdOfNote } from '@/kernel/creation/works/ai-notes';
import { workOfNote } from '@/kernel/creation/works/note-work';
import { seedOfWork } from '@/kernel/creation/works/work-seed';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';

/** The job that a link names: from the server, else as the device knows it. No server knows a work that is but a note. */
export async function findJobSeed(id: string): Promise<CreateJobSeed | null> {
  const note = (await todayNotes.load()).find((held) => held.id === id);
  if (note) return jobIdOfNote(note) ? seedOfWork(workOfNote(note, activeLocale())) : null;
  const job = (await fetchCreateJobDetail(id)) ?? (await readCreateJobs()).find(id);
  return job && { id: job.id, title: resolveFriendlyJobTitle(job), live: true };
}
