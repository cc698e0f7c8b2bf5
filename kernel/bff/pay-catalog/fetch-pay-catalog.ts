import { getAppEnv } from '@/kernel/env/app-env';
import { ask } from '@/kernel/net/ask';
import { createHttp } from '@/kernel/net/http-client';
import { valueOr } from '@/kernel/net/result';
import { storeSurface } from '@/kernel/platform/store-surface';
import { type PayCatalog, parsePayCatalog } from './parse-pay-catalog';

const PAY_CATALOG_PATH = '/api/v1/payments/catalog';

/** Each service knows a part of what is on sale, or all of it: they are asked in turn until nothing is missing. */
export async function fetchPayCatalog(): Promise<PayCatalog | null> {
  const { payGatewayUrl, payTenant, timeoutMs } = getAppEnv();
  const headers = { 'X-Pay-Tenant': payTenant || undefined };
  const query = { surface: storeSurface() };
  const services = [
    { path: '/api/v1/payments/options', query },
    { path: PAY_CATALOG_PATH, query },
    { path: '/api/v1/membership/catalog' },
    { path: '/api/v1/wallet/catalog' },
  ];
  let found: PayCatalog = { packs: [], plans: [], channels: [] };
  for (const service of services) {
    const told = await ask({ ...service, headers }, parsePayCatalog).then(valueOr(null));
    if (told) found = join(found, told);
    if (found.packs.length > 0 && found.plans.length > 0) return found;
  }
  if (found.packs.length > 0 || found.plans.length > 0) return found;
  // The gateway is another party: it gets neither the session nor the user's id.
  const http = createHttp({ baseUrl: payGatewayUrl, timeoutMs });
  return ask({ path: PAY_CATALOG_PATH, query, headers, http }, parsePayCatalog).then(valueOr(null));
}

function join(known: PayCatalog, told: PayCatalog): PayCatalog {
  return {
    packs: told.packs.length > 0 ? told.packs : known.packs,
    plans: told.plans.length > 0 ? told.plans : known.plans,
    channels: told.channels.length > 0 ? told.channels : known.channels,
  };
}
