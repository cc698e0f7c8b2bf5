/*
 * Offers the versions of an app and turns a pick into its mark or address.
 */
import { buildAppSafePath } from '@/kernel/env/cdn-paths';
import { platformHosts } from '@/kernel/env/platform-hosts';

export const VERSION_ITEMS = ['latest', '1', '2', '3'] as const;
export type AppVersion = (typeof VERSION_ITEMS)[number];

/**
 * '2' becomes 'v2'; 'latest' stays.
 */
export function versionMark(version: AppVersion): string {
  return version === 'latest' ? version : `v${version}`;
}

export function versionUrl(appId: string, version: AppVersion): string {
  // The path takes '2' as the number 2.
  const path = buildAppSafePath(appId, version === 'latest' ? version : Number(version));
  return `${platformHosts.officialApps}/${path}`;
}
