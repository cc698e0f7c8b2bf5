import { markAppAsOwned } from '@/kernel/apps/app-ownership';
import { createAndPublishMicroApp } from '@/kernel/apps/catalog/catalog';
import { loadApps } from '@/kernel/apps/catalog/catalog-lists';
import type { NewMicroApp } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { listOf, numberOf, textOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Failure, Result } from '@/kernel/net/result';
import { asText, type JsonRecord } from '@/kernel/net/values';
import { spendOnce } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';

/** One app at a time: of another one it could not be told which of the two was paid for. */
export const APP_ORDER = 'new-app';

/**
 * - made: by its name it may be the app before, whose answer had got lost
 * - short: there are too few credits
 * - failed: there is no app, and nothing was paid
 * - unreached: nothing was sent, or nobody can tell yet what came of it
 */
type AppOrderOutcome =
  | { state: 'made'; app: CatalogApp; name: string }
  | { state: 'short'; balance: number }
  | { state: 'failed' | 'unreached' };

interface Built {
  app: CatalogApp;
  name: string;
}

/** An app that was paid for stands in no list while it is being built. */
const LONGEST_BUILD_MS = 180_000;
const NOT_YET: Failure = { reason: 'offline', status: 0, error: 'network' };
const SHORT: Failure = { reason: 'refused', status: 402, error: 'http' };

/** Has an app built and published. */
export async function orderApp(request: NewMicroApp, cost: number): Promise<AppOrderOutcome> {
  /** "over": there is no app of what was sent. */
  let trace: 'none' | 'sent' | 'over' = 'none';
  const result = await spendOnce<Built>({
    key: APP_ORDER,
    async order(note) {
      const balance = balanceNow();
      if (balance < cost) return { ok: false, failure: SHORT };
      trace = 'none';
      const mine = await loadApps('mine', '', true);
      if (!mine.ok) return mine;
      const { name } = request;
      const apps = mine.value.map(({ appId }) => appId);
      await note({ name, cost, balance, apps });
      trace = 'sent';
      const made = await createAndPublishMicroApp(request);
      return made.ok ? { ok: true, value: { app: made.value, name } } : made;
    },
    async find(before, sentAt) {
      const found = await findBuilt(before, sentAt);
      if (trace === 'sent' && found.ok) trace = 'over';
      return found;
    },
  });
  if (result.ok) {
    void markAppAsOwned(result.value.app.appId);
    return { state: 'made', ...result.value };
  }
  const { failure } = result;
  if (failure.status === SHORT.status) {
    // The server knew of payments that were made elsewhere.
    if (failure !== SHORT) await walletStore.hydrateCompute(true);
    return { state: 'short', balance: balanceNow() };
  }
  const isOver = paidOf(result) === 'refused' || (trace as string) === 'over';
  return { state: isOver ? 'failed' : 'unreached' };
}

/** The app that has come of an order since. */
async function findBuilt(before: JsonRecord, sentAt: number): Promise<Result<Built | null>> {
  const mine = await loadApps('mine', '', true);
  if (!mine.ok) return mine;
  const name = textOf(before, 'name') ?? '';
  const known = listOf(before, 'apps', (id) => asText(id)) ?? [];
  const added = mine.value.filter(({ appId }) => !known.includes(appId));
  // The platform may have found a better title.
  const app = added.find(({ title }) => title === name) ?? added[0];
  if (app) return { ok: true, value: { app, name } };
  // A clock that was set back says nothing about how long it has taken: then it is still being built.
  if (Date.now() - sentAt > LONGEST_BUILD_MS) return { ok: true, value: null };
  await walletStore.hydrateCompute(true);
  const left = (numberOf(before, 'balance') ?? 0) - (numberOf(before, 'cost') ?? 0);
  return balanceNow() <= left ? { ok: false, failure: NOT_YET } : { ok: true, value: null };
}

/** An order begins once it is known. */
function balanceNow(): number {
  return walletStore.getState().computeBalance ?? 0;
}
