import { markAppAsOwned } from '@/kernel/apps/app-ownership';
import { createAndPublishMicroApp } from '@/kernel/apps/catalog/catalog';
import { loadApps } from '@/kernel/apps/catalog/catalog-lists';
import type { NewMicroApp } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { askComputeBalance } from '@/kernel/bff/credits/compute-balance';
import { listOf, numberOf, textOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Failure, Result } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { asText, type JsonRecord } from '@/kernel/net/values';
import { SIGNED_OUT, spendOnce } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** One app at a time: of another one it could not be told which of the two was paid for. */
export const NEW_APP_ORDER = 'new-app';

/**
 * - made: by its name it may be the app before, whose answer had got lost
 * - short: there are too few credits
 * - failed: there is no app, and nothing was paid; the server may say why
 * - unreached: nothing was sent, or nobody can tell yet what came of it
 */
type NewAppOutcome =
  | { state: 'made'; app: CatalogApp; name: string }
  | { state: 'short'; balance: number }
  | { state: 'failed' | 'unreached'; reason?: string };

interface Built {
  app: CatalogApp;
  name: string;
}

/** An app that was paid for stands in no list while it is being built. */
const LONGEST_BUILD_MS = 180_000;
const NOT_YET: Failure = { reason: 'offline', status: 0, error: 'network' };
const SHORT: Failure = { reason: 'refused', status: 402, error: 'http' };

/** Has an app built and published. */
export async function orderNewApp(request: NewMicroApp, cost: number): Promise<NewAppOutcome> {
  /** "over": there is no app of what was sent. */
  let trace: 'none' | 'sent' | 'over' = 'none';
  const bucket = workspaceCacheBucket();
  const result = await spendOnce<Built>({
    key: NEW_APP_ORDER,
    wish: JSON.stringify(request),
    async order(note) {
      trace = 'none';
      // The apps and the balance before the order: by these it can be told later whether the app was paid for.
      const [mine, credits] = await Promise.all([loadApps('mine', '', true), askComputeBalance()]);
      // The next account would pay for it.
      if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
      if (!credits.ok) return credits;
      const balance = credits.value;
      if (balance < cost) return { ok: false, failure: SHORT };
      if (!mine.ok) return mine;
      const { name } = request;
      const apps = mine.value.map(({ appId }) => appId);
      const idempotencyKey = await note({ name, cost, balance, apps });
      trace = 'sent';
      const made = await createAndPublishMicroApp(request, idempotencyKey);
      return made.ok ? { ok: true, value: { app: made.value, name } } : made;
    },
    async find(before, sentAt) {
      const found = await findBuilt(before, sentAt);
      if (trace === 'sent' && found.ok) trace = 'over';
      return found;
    },
  });
  if (result.ok) {
    if (stillCurrentWorkspace(bucket)) void markAppAsOwned(result.value.app.appId);
    return { state: 'made', ...result.value };
  }
  const { failure } = result;
  if (failure.status === SHORT.status) {
    // The server says that there are too few credits. Some may have been spent on another device, so the balance is
    // read anew.
    await walletStore.hydrateCompute(true);
    return { state: 'short', balance: walletStore.getState().computeBalance ?? 0 };
  }
  const isOver = paidOf(result) === 'refused' || (trace as string) === 'over';
  return { state: isOver ? 'failed' : 'unreached', reason: serverWords(failure) ?? undefined };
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
  const left = (numberOf(before, 'balance') ?? 0) - (numberOf(before, 'cost') ?? 0);
  // Asked from the server: if it can't be read anew, the wallet's balance is the one from before the order.
  const credits = await askComputeBalance();
  const isOpen = !credits.ok || credits.value <= left;
  return isOpen ? { ok: false, failure: NOT_YET } : { ok: true, value: null };
}
