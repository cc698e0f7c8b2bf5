import { runAddress } from '@/kernel/apps/run-address';
import { platformHosts } from '@/kernel/env/platform-hosts';
import type { ForgedApp } from './forged-app';

/** The address that opens a finished app, for callers that are not on the run screen. */
export function forgedRoute({ appId, url, title }: ForgedApp): string {
  const isFoundById = url?.includes(`${platformHosts.cdn}/apps/app_`);
  return runAddress(appId, { title, url: !isFoundById && url });
}
