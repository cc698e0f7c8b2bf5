import { createBroadcast } from '@/kernel/signals/broadcast';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { setAppRefineOpen } from './app-refine';

/** The app on the run screen. */
export interface ActiveRunApp {
  appId: string;
  title: string;
  summary?: string;
  /** Its page, when the run has one. */
  url?: string;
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

export function useActiveRunApp(): ActiveRunApp | null {
  return useValue(active);
}

/** The app's page has changed on the device: where it runs, it is to start afresh. */
export const notifyAppReload = reloads.emit;
export const subscribeAppReload = reloads.subscribe;
