import type { CreateJob, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { fetchCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import { restoreCreateJobs } from '@/kernel/creation/jobs/job-list';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { restoreWorksSnapshot } from '@/kernel/creation/works/today-works';
import { withoutNone } from '@/kernel/net/fields';
import { workAsJob } from './work-as-job';

/** The job that a link names: from the server, else as the device knows it. */
export async function findJobSeed(id: string): Promise<CreateJobSeed | null> {
  const detail = await fetchCreateJobDetail(id);
  if (detail) return seedOf(detail, resolveFriendlyJobTitle(detail));
  const isWanted = (known: { id: string }) => known.id === id;
  const work = (await restoreWorksSnapshot()).works.find(isWanted);
  if (work) return seedOf(workAsJob(work), work.title);
  const job = (await restoreCreateJobs())?.rows.find(isWanted);
  return job ? seedOf(job, resolveFriendlyJobTitle(job)) : null;
}

function seedOf(job: CreateJob, title: string): CreateJobSeed {
  const { id, kind, status, progress, summary, prompt, coverUrl, imageUrl } = job;
  return withoutNone({
    id,
    title,
    live: true,
    kind,
    status,
    progress,
    summary,
    prompt,
    coverUrl: coverUrl ?? imageUrl,
  });
}
