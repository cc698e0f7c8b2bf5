import { openApp } from '@/kernel/apps/open-app';
import { isPublicAppId } from '@/kernel/env/app-id';

/** Runs the app, or does something else where there is none. */
export function openLiveApp(
  appId: string | null | undefined,
  otherwise: () => void,
  title?: string,
  pageUrl?: string,
): void {
  if (appId && isPublicAppId(appId)) void openApp(appId, title, pageUrl);
  else otherwise();
}
