import { isAppLikeItem } from '@/kernel/apps/app-likeness';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import type { CreateJobDetail, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { platformHosts } from '@/kernel/env/platform-hosts';

/** An app that a job has made. */
interface AppToOpen {
  appId: string;
  url: string;
}

/** Run pages of the platform need a session of their own: they open by their app, not by their address. */
const HOSTED_RUNS = [`${platformHosts.cdn}/run`, '/run?tenant='];

/** Null for any other work, and for an app whose page can't be opened by itself. */
export function appToOpen(
  detail: CreateJobDetail,
  seed: CreateJobSeed,
  title: string,
): AppToOpen | null {
  if (detail.status !== 'completed' || !isAppLikeItem({ ...detail, title })) return null;
  const url = detail.openUrl || detail.mediaUrl || seed.openUrl || seed.mediaUrl || '';
  if (!opensByAddress(url)) return null;
  return { appId: resolveWorkAppId({ id: detail.id, appId: detail.appId, openUrl: url }), url };
}

/** Whether an app's page can be opened by itself. */
export function opensByAddress(url: string): boolean {
  return /^https?:\/\//i.test(url) && !HOSTED_RUNS.some((run) => url.includes(run));
}
