import { runAddress } from '@/kernel/apps/run-address';
import { platformHosts } from '@/kernel/env/platform-hosts';
import type { ForgedApp } from './forged-app';

/** The address that runs an app after it was made, where no screen waits for it. */
export function forgedRoute({ appId, url, title }: ForgedApp): string {
  const isFoundById = url?.includes(`${platformHosts.cdn}/apps/app_`);
  return runAddress(appId, { title, url: !isFoundById && url });
}
