import { normalizeRunnableAppId, UNRUNNABLE_PLACEHOLDER_IDS } from '@/kernel/apps/app-aliases';
import { getCatalogApp } from '@/kernel/apps/catalog/catalog';
import {
  isForgedId,
  isOffered,
  knownCatalogRecord,
  readCatalogRecord,
} from '@/kernel/apps/page/catalog-record';
import { evaluateNavigation } from '@/kernel/apps/page/navigation-rule';
import { OFFICIAL_CDN_URL_MAP } from '@/kernel/apps/page/official-pages';
import { getMicroAppCachedHtml } from '@/kernel/apps/page/page-cache';
import { sanitizeExternalRunUrl } from '@/kernel/apps/page/run-page-url';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { CreationJob } from '@/kernel/bff/creation/creation-job';
import { fetchCreationJob } from '@/kernel/bff/creation/jobs-api';
import { getAppEnv } from '@/kernel/env/app-env';
import { buildCleanRunUrl, isCatalogAppId, TRIAL_APP_ID } from '@/kernel/env/app-id';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { parseUrl } from '@/kernel/env/url-host';
import { appOfPage } from '@/kernel/run/app-of-page';
import { buildConsumeSource, type ConsumeSource } from './consume-source';
import { probeAppSpec } from './probe-app-spec';
import {
  createDemoHandshake,
  createRuntimeHandshake,
  type RuntimeHandshake,
} from './runtime-handshake';
import { createSessionExchange } from './session-exchange';

interface PagePlan {
  appId: string;
  handshake: RuntimeHandshake;
  /** The app's page. In a "host" plan "" stands for one that the device has. */
  url: string;
  /** The origin that the page is expected to come from. */
  hostAudience: string;
  /** May hold only what the device knew, so that the page doesn't have to wait. `loadCatalog` gives the rest. */
  catalog: CatalogApp | null;
}

/** How an app is shown. */
export type RunLaunch =
  | ({ kind: 'host' } & PagePlan)
  /** Signed in on the run host. Where that fails, `url` shows the app without a session. */
  | ({ kind: 'consume'; source: ConsumeSource } & PagePlan)
  /** The run host has taken the app down, and says why. */
  | {
      kind: 'unavailable';
      appId: string;
      handshake: null;
      catalog: CatalogApp | null;
      reason: string | null;
    }
  /** No app at all. */
  | { kind: 'chrome'; appId: null; handshake: null; catalog: null };

type Run = Pick<PagePlan, 'appId' | 'handshake' | 'catalog'>;

/** Apps that open with their built-in page first, because it can use the device's sensors. */
const BUILT_IN_FIRST: ReadonlySet<string> = new Set(['app_sensor_motion', 'app_compass']);
const RUN_HOST_ID = /^(?:shelf|demo)\./;
const DELISTED = /下架|停用|delisted|disabled|suspended|deprecated/i;

/** Plans the run of an app, by its id, by the address of its page or by both. Never fails. */
export async function launchRun(appId?: string | null, url?: string): Promise<RunLaunch> {
  if (url) return launchPage(appId, url);
  if (appId == null) return { kind: 'chrome', appId: null, handshake: null, catalog: null };

  const runId = normalizeRunnableAppId(appId);
  const handshake = createRuntimeHandshake(runId);
  if (!handshake || !isCatalogAppId(runId)) {
    return hostDevicePage({
      appId: runId,
      handshake: handshake ?? createDemoHandshake(),
      catalog: null,
    });
  }
  const official = OFFICIAL_CDN_URL_MAP.get(runId);
  if (official) {
    return hostPage({ appId: runId, handshake, catalog: knownCatalogRecord(runId) }, official);
  }
  // Asks for the job and the catalog at the same time, so that a slow connection costs the waiting time only once.
  const isMade = !RUN_HOST_ID.test(runId) && !isBuiltInFirst(runId);
  const job = isMade ? fetchCreationJob(runId) : null;
  const listed = await readCatalogRecord(runId);
  const run = { appId: runId, handshake, catalog: isOffered(listed) ? listed : null };
  if (run.catalog?.cdnUrl) return hostPage(run, run.catalog.cdnUrl);
  if (isBuiltInFirst(runId)) return hostDevicePage(run);
  return job ? launchMadeApp(run, listed, job) : launchOnRunHost(run);
}

async function launchPage(given: string | null | undefined, address: string): Promise<RunLaunch> {
  const url = sanitizeExternalRunUrl(address);
  const appId = await appOfPage(given || TRIAL_APP_ID, url);
  const handshake = createRuntimeHandshake(appId) ?? createDemoHandshake();
  return hostPage({ appId, handshake, catalog: knownCatalogRecord(appId) }, url);
}

async function launchOnRunHost(run: Run): Promise<RunLaunch> {
  const { appId, handshake, catalog } = run;
  const { runBaseUrl, allowedRunHosts } = getAppEnv();
  const url = buildCleanRunUrl(runBaseUrl, appId);
  if (!url || !evaluateNavigation(url, allowedRunHosts).allowed) return hostDevicePage(run);

  // Side by side: an exchange that nobody uses is void within a minute.
  const [spec, exchange] = await Promise.all([
    appId.startsWith('shelf.') ? null : probeAppSpec(runBaseUrl, appId),
    createSessionExchange(appId, handshake.runtimeInstanceId),
  ]);
  if (spec?.ok === false && spec.reason && DELISTED.test(spec.reason)) {
    return { kind: 'unavailable', appId, handshake: null, catalog, reason: spec.reason };
  }
  const plan = hostPage(run, url);
  const source =
    exchange && buildConsumeSource(exchange, handshake, allowedRunHosts, plan.hostAudience);
  return source ? { ...plan, kind: 'consume', source } : plan;
}

/** An app that somebody has had made may have its page in the catalog before it is offered there, or in its job. */
async function launchMadeApp(
  run: Run,
  listed: CatalogApp | null,
  job: Promise<CreationJob | null>,
): Promise<RunLaunch> {
  const entry = isForgedId(run.appId) ? await getCatalogApp(run.appId) : listed;
  if (entry?.cdnUrl) return hostPage({ ...run, catalog: entry }, entry.cdnUrl);
  // Without a network, use the address of the stored copy. At any other address the page would not find its stored
  // data.
  const page = (await job)?.mediaUrl ?? (await getMicroAppCachedHtml(run.appId))?.url;
  return page ? hostPage(run, page) : hostDevicePage(run);
}

function isBuiltInFirst(appId: string): boolean {
  return UNRUNNABLE_PLACEHOLDER_IDS.has(appId) || BUILT_IN_FIRST.has(appId);
}

function hostPage(run: Run, url: string) {
  return { kind: 'host' as const, ...run, url, hostAudience: parseUrl(url)?.origin ?? '' };
}

function hostDevicePage(run: Run): RunLaunch {
  return { kind: 'host', ...run, url: '', hostAudience: platformHosts.officialFormats };
}
