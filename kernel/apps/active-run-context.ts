import { isTrialAppId } from '@/kernel/env/app-id';
import { hostOf } from '@/kernel/env/url-host';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { setAppRefineOpen } from './app-refine';

/** The app on the run screen. */
export interface ActiveRunApp {
  appId: string;
  title: string;
  /** As the catalog has it. The title may be the page's own idea, or that of a link. */
  name?: string;
  summary?: string;
  /** Its page, when the run has one. */
  url?: string;
  /** What shows is made up from the app's name, because the platform can't be asked for its page. */
  isStandIn?: boolean;
}

const active = createCell<ActiveRunApp | null>(null);
const reloads = createBroadcast<string>();

export const getActiveRunApp = active.get;
export const subscribeActiveRunApp = active.subscribe;

export function setActiveRunApp(app: ActiveRunApp | null): void {
  // Nothing is improved any more when no app runs.
  if (!app) setAppRefineOpen(false);
  active.set(app);
}

/** What to call the app of a page where its user decides about it. */
export function runningAppName(appId: string): string {
  const app = active.get();
  // A page that belongs to no app is known by whoever serves it.
  if (isTrialAppId(appId)) return hostOf(app?.url ?? '') ?? appId;
  if (app?.appId !== appId) return appId;
  return app.name || app.title;
}

export function useActiveRunApp(): ActiveRunApp | null {
  return useValue(active);
}

/** The app's page has changed on the device: where it runs, it is to start afresh. */
export const notifyAppReload = reloads.emit;
export const subscribeAppReload = reloads.subscribe;
