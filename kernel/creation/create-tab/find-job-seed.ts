import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobs, fetchCreateJobDetail, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { jobIdOfNote } from '@/kernel/creation/works/ai-notes';
import { restoreDeletedWorks } from '@/kernel/creation/works/deleted-works';
import { workOfNote } from '@/kernel/creation/works/note-work';
import { seedOfWork } from '@/kernel/creation/works/work-seed';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';

/**
 * Finds the job that a link names: on the server, or else on the device. Some works exist only as a note, which no
 * server knows. "gone" means that the job was deleted, null that it can't be found.
 */
export async function findJobSeed(id: string): Promise<CreateJobSeed | 'gone' | null> {
  const deleted = await restoreDeletedWorks();
  const note = (await todayNotes.load()).find((held) => held.id === id);
  const jobId = note ? jobIdOfNote(note) : id;
  if (deleted.has(id) || (jobId && deleted.has(jobId))) return 'gone';
  if (note) return jobId ? seedOfWork(workOfNote(note, activeLocale())) : null;
  const job = (await fetchCreateJobDetail(id)) ?? (await readCreateJobs()).find(id);
  if (createJobs.get().isGone(id)) return 'gone';
  return job && { id: job.id, title: resolveFriendlyJobTitle(job), live: true };
}
