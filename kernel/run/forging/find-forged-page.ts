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
  /** Its page may still be on its way. */
  | { state: 'made'; app: ForgedApp };

export interface ForgingWish {
  appId?: string;
  /** What the app was asked for as. Never the word that stands in for a name: it is part of many wishes. */
  title?: string;
}

/** Its page is known all the same, and has to run under some id. */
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

/** By its id wherever that stands in the list: an older job may have been asked for in the same words. */
function pickJob(jobs: readonly CreateJob[], { appId, title }: ForgingWish) {
  if (!appId) return jobs.find((job) => isAlike(job, title)) ?? jobs[0];
  return (
    jobs.find((job) => job.appId === appId || runIdOf(job.id) === runIdOf(appId)) ??
    jobs.find((job) => appId.includes(job.id)) ??
    jobs.find((job) => isAlike(job, title))
  );
}

/** One that failed says nothing: the same was asked for again. */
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
