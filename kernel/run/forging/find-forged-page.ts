import { getCatalogApp } from '@/kernel/apps/catalog/catalog';
import { isJobLost } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { fetchCreateJobDetail, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { runIdOf } from '@/kernel/creation/jobs/run-id';
import type { ForgedApp } from './forged-app';

/** What is known of an app that was asked for. */
export type ForgingNews =
  | { state: 'unknown' }
  | { state: 'making' }
  /** Given up, by the platform or by the user. */
  | { state: 'failed' }
  /** The app is finished, but its page may not be available yet. */
  | { state: 'made'; app: ForgedApp };

export interface ForgingWish {
  appId?: string;
  /** The words with which the app was requested. Don't pass a placeholder name: it would match many other requests. */
  title?: string;
}

/** The id for an app whose page is known although its own id is not. */
const NAMELESS_APP_ID = 'app_daraz';

/** Looks once. Never fails. */
export async function findForgedPage(wish: ForgingWish): Promise<ForgingNews> {
  const { appId } = wish;
  const bareId = appId?.replace(/^job_/, '').replace(/^daraz_/, '');
  const job = await firstOf([appId, bareId], fetchCreateJobDetail);
  const news = readNews(job, wish);
  if (news.state === 'failed' || (news.state === 'made' && news.app.url)) return news;

  // A draft is in no catalog.
  const app = appId?.startsWith('draft_') ? null : await firstOf([bareId, appId], getCatalogApp);
  if (app?.cdnUrl) {
    return { state: 'made', app: { appId: app.appId, url: app.cdnUrl, title: app.title } };
  }
  return job ? news : readNews(pickJob((await readCreateJobs()).rows ?? [], wish), wish);
}

function readNews(job: CreateJob | null | undefined, { appId }: ForgingWish): ForgingNews {
  if (!job) return { state: 'unknown' };
  if (job.status !== 'completed') return { state: isJobLost(job) ? 'failed' : 'making' };
  const url = job.mediaUrl ?? job.openUrl;
  const id = job.appId || appId || (url && NAMELESS_APP_ID);
  return id ? { state: 'made', app: { appId: id, url, title: job.title } } : { state: 'unknown' };
}

/** Finds the job by its id if possible. Only then by its words, since an older job may have the same ones. */
function pickJob(jobs: readonly CreateJob[], { appId, title }: ForgingWish) {
  if (!appId) return jobs.find((job) => isAlike(job, title)) ?? jobs[0];
  return (
    jobs.find((job) => job.appId === appId || runIdOf(job.id) === runIdOf(appId)) ??
    jobs.find((job) => appId.includes(job.id)) ??
    jobs.find((job) => isAlike(job, title))
  );
}

/**
 * Whether a job was made from these words. A failed or cancelled one doesn't count: the user may have asked for the
 * same again.
 */
function isAlike({ prompt, status }: CreateJob, title: string | undefined): boolean {
  if (!prompt || !title || status === 'failed' || status === 'cancelled') return false;
  return prompt.includes(title) || title.includes(prompt);
}

async function firstOf<T>(
  ids: readonly (string | undefined)[],
  read: (id: string) => Promise<T | null>,
): Promise<T | null> {
  for (const id of new Set(ids)) {
    const found = id ? await read(id) : null;
    if (found) return found;
  }
  return null;
}
