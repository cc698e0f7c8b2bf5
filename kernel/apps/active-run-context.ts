import { isTrialAppId } from '@/kernel/env/app-id';
import { hostOf } from '@/kernel/env/url-host';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { createCell } from '@/kernel/signals/cell';
import { soon } from '@/kernel/signals/soon';
import { useValue } from '@/kernel/signals/use-value';
import { lastAppName, noteAppName } from './app-names';
import { setAppRefineOpen } from './app-refine';
import { resolveAppLaunchMeta } from './launch-texts';
import { loadCatalog } from './page/catalog-record';

/** The app on the run screen. */
export interface ActiveRunApp {
  appId: string;
  title: string;
  /** The app's name in the catalog. The title can't be trusted: it may come from the page itself, or from a link. */
  name?: string;
  summary?: string;
  /** The address of the app's page, when the run has one. */
  url?: string;
  /**
   * True while the page shown is one that Orvanta made up from the app's name, because the platform can't be asked for
   * the real one.
   */
  isStandIn?: boolean;
}

/** How long a question to the user may be held back until the catalog has told the app's name. */
const PATIENCE_MS = 800;

const active = createCell<ActiveRunApp | null>(null);
const reloads = createBroadcast<string>();

export const getActiveRunApp = active.get;
/** For followers outside of views. @public */
export const subscribeActiveRunApp = active.subscribe;

export function setActiveRunApp(app: ActiveRunApp | null): void {
  // The assistant was open to improve the running app: once no app runs, there is nothing left to improve.
  if (!app) setAppRefineOpen(false);
  active.set(app);
  if (app && isName(app.name)) noteAppName(app.appId, app.name);
}

/**
 * What to call the app of a page where its user decides about it: by its listing, now or when it last ran, else by its
 * id. Every other name may be the page's own idea, or that of a link.
 */
export async function runningAppName(appId: string): Promise<string> {
  const app = active.get();
  // A page that belongs to no app is known by whoever serves it.
  if (isTrialAppId(appId)) return hostOf(app?.url ?? '') ?? appId;
  const known = app?.appId === appId ? app.name : null;
  // The run may not have heard from the catalog yet, so ask it here.
  const name = known || (await soon(loadCatalog(appId), PATIENCE_MS))?.title;
  if (!isName(name)) return (await lastAppName(appId)) ?? appId;
  noteAppName(appId, name);
  return name;
}

/** An app without a name of its own is listed by what every such app is called. */
function isName(name: string | undefined): name is string {
  return Boolean(name) && name !== resolveAppLaunchMeta().defaultTitle;
}

export function useActiveRunApp(): ActiveRunApp | null {
  return useValue(active);
}

/** The app's page has changed on the device: where it runs, it is to start afresh. */
export const notifyAppReload = reloads.emit;
export const subscribeAppReload = reloads.subscribe;
