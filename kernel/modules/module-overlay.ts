import { shareBootstrap } from '@/kernel/bff/bootstrap';
import type { BootstrapParams } from '@/kernel/bff/bootstrap-params';
import { getAppEnv } from '@/kernel/env/app-env';
import { PRODUCT_DOMAIN } from '@/kernel/env/build-settings';
import { setDynamicEndpoint } from '@/kernel/env/dynamic-endpoint';
import { setRemoteArcOrder } from '@/kernel/nav/arc-order';
import { ask } from '@/kernel/net/ask';
import { unwrapConfiguration } from '@/kernel/net/envelope';
import { parseJson } from '@/kernel/net/parse-json';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { parseChannelFlags } from './channel-gate';
import {
  type ExtraChannel,
  mergeExtraChannels,
  parseBootstrapChannels,
  parseExtraChannels,
} from './extra-channels';
import type { ModuleRemote } from './module-rule';
import {
  mergeModuleRemote,
  parseBootstrapModuleParams,
  parseModuleRemote,
} from './module-switches';

export const MODULES_PATH = '/api/v1/mobile/modules';

const DEFAULT_PAY_TENANT = 'orvanta';
const LOCAL_BASE = /127\.0\.0\.1|localhost|10\.0\.2\.2/;

/** What the server lays over the built-in sections and channels. */
export interface ModuleOverlay {
  remote: ModuleRemote | null;
  extras: ExtraChannel[] | null;
}

/** Reads both sources of the configuration. A source that fails counts as one that says nothing. */
export async function loadModuleOverlay(): Promise<ModuleOverlay> {
  const [body, bootstrap] = await Promise.all([
    ask(MODULES_PATH, unwrapConfiguration).then(valueOr(null)),
    shareBootstrap(),
  ]);
  const params = bootstrap?.params ?? null;
  if (isRecord(body)) moveEndpoint(body);
  const arcOrder = findArcOrder(body, params);
  if (arcOrder) setRemoteArcOrder(arcOrder);
  return {
    remote: mergeModuleRemote(
      parseBootstrapModuleParams(params),
      parseModuleRemote(body),
      parseChannelFlags(body),
    ),
    extras: mergeExtraChannels(parseBootstrapChannels(params), parseExtraChannels(body)),
  };
}

function moveEndpoint(body: Record<string, unknown>): void {
  const { api_base_url: apiBaseUrl, active_domain: activeDomain, pay_tenant: payTenant } = body;
  if (typeof apiBaseUrl !== 'string' && typeof activeDomain !== 'string') return;
  if (LOCAL_BASE.test(getAppEnv().apiBaseUrl)) return;
  // Only a base of the product's own is accepted there; without one, the domain's is taken.
  setDynamicEndpoint({
    rootDomain: PRODUCT_DOMAIN,
    apiBaseUrl: typeof apiBaseUrl === 'string' ? apiBaseUrl : undefined,
    payTenant: typeof payTenant === 'string' ? payTenant : DEFAULT_PAY_TENANT,
  });
}

/** The bootstrap's order, a list as JSON text, wins over the configuration's. */
function findArcOrder(body: unknown, params: BootstrapParams | null): unknown[] | undefined {
  const ordered = isRecord(body) ? [body.arc_order, body.arc_items] : [];
  return [parseJson(params?.arc_order), ...ordered].find(Array.isArray);
}
