import { DEMO_APP_ID, isCatalogAppId, isPublicAppId, TRIAL_APP_ID } from '@/kernel/env/app-id';
import { textsNow } from '@/kernel/i18n/texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { markScreenParam, pushScreen } from '@/kernel/nav/go-screen';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { clearStage } from '@/kernel/stage/stage';
import { track } from '@/kernel/telemetry/track';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { normalizeRunnableAppId, UNRUNNABLE_PLACEHOLDER_IDS } from './app-aliases';
import { cleanAppDisplayTitle } from './display-title';
import { launchHarmonyMicroApp } from './harmony/launch-container';
import { resolveMicroAppMeta } from './harmony/launcher-meta';
import { recordRecentOpen } from './recent-opens';
import { type RunnableApp, resolveFeaturedApp, resolveRunnableApp } from './resolve-runnable-app';
import { runAddress } from './run-address';
import { isRunInFront } from './run-in-front';
import { setRunOrigin } from './run-origin';
import { noteWishedTask } from './wished-tasks';
import { resolveWorkAppId } from './work-app-id';

type Text = string | null | undefined;

export interface OpenAppOptions {
  /** The app is still being made. */
  forging?: boolean;
  /** A task that is done in the app before the user's eyes once it is ready. */
  ghostScript?: object;
  /** Where closing the app leads back to. */
  origin?: string;
}

const APP_ID_IN_PAGE = [
  /\/run\/([\w.-]+)/,
  /\/apps\/[0-9a-f]{2}\/([\w.-]+)\//,
  /[?&]tenant(?:_id)?=([\w.-]+)/,
];

/**
 * The one way to open a micro-app, by whatever a screen knows of it: an id, that of a work, or a name. Resolves to
 * whether it came; the user has been told if not.
 */
export async function openApp(
  id: Text,
  title?: Text,
  pageUrl?: Text,
  { forging = false, ghostScript, origin }: OpenAppOptions = {},
): Promise<boolean> {
  const bare = (id ?? '').replace(/^cnt_/, '').replace(/^feed_/, '');
  const appId = normalizeRunnableAppId(bare);
  const app = await resolve(appId, bare, title, pageUrl);
  const shownTitle = title || app.title;
  return push(
    {
      ...app,
      title: shownTitle && cleanAppDisplayTitle(shownTitle),
      cdnUrl: pageUrl || app.cdnUrl,
      forging: forging || app.forging,
    },
    { ghostScript, origin },
  );
}

export async function openFeaturedApp(): Promise<boolean> {
  return push(await resolveFeaturedApp());
}

/** For trying a page that may belong to no app at all. */
export function openTestAppUrl(address: string, title?: Text): void {
  const url = address.trim();
  if (!url) return;
  const named = APP_ID_IN_PAGE.map((pattern) => pattern.exec(url)?.[1]).find(Boolean) ?? '';
  pushScreen(runAddress(isCatalogAppId(named) ? named : TRIAL_APP_ID, { url, title }));
}

async function resolve(
  appId: string,
  id: string,
  title: Text,
  pageUrl: Text,
): Promise<RunnableApp> {
  if (appId === DEMO_APP_ID) return { appId };
  const isRunnable = isPublicAppId(appId) && !UNRUNNABLE_PLACEHOLDER_IDS.has(appId);
  return resolveRunnableApp(isRunnable ? appId : resolveWorkAppId({ id }), title, pageUrl);
}

/**
 * The app runs already, so its page is brought to the front. If it were opened twice, each page would overwrite what
 * the user entered in the other.
 */
function showRunningApp(task?: object): void {
  dismissKeyboard();
  clearStage();
  if (!task) return;
  noteWishedTask(task);
  markScreenParam('gt_script', JSON.stringify(task));
}

async function push(
  { appId, title, iconUrl, cdnUrl, forging }: RunnableApp,
  { ghostScript, origin }: Pick<OpenAppOptions, 'ghostScript' | 'origin'> = {},
): Promise<boolean> {
  if (!forging && appId !== TRIAL_APP_ID && isRunInFront(appId)) {
    showRunningApp(ghostScript);
    return true;
  }
  if (origin) setRunOrigin(origin);
  // Neither the making of an app nor a task in it can be shown by the system's container.
  if (IS_HARMONY && !forging && !ghostScript) {
    const meta = resolveMicroAppMeta(appId, title, cdnUrl);
    if (await launchHarmonyMicroApp(meta.cdnUrl, meta.title)) return opened();
  }
  try {
    const script = ghostScript && JSON.stringify(ghostScript);
    if (ghostScript) noteWishedTask(ghostScript);
    const query = { title, url: cdnUrl, forging: forging && '1', gt_script: script };
    pushScreen(runAddress(appId, query));
    return opened();
  } catch {
    showToast(textsNow().common.emptyTitle, { type: 'error' });
    return false;
  }

  function opened(): true {
    track('open_app', { appId });
    void recordRecentOpen({ appId, title, iconUrl });
    return true;
  }
}
