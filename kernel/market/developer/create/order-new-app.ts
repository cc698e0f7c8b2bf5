import { markAppAsOwned } from '@/kernel/apps/app-ownership';
import { createAndPublishMicroApp } from '@/kernel/apps/catalog/catalog';
import { loadApps } from '@/kernel/apps/catalog/catalog-lists';
import type { NewMicroApp } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { askComputeBalance } from '@/kernel/bff/credits/compute-balance';
import { askOnceMore } from '@/kernel/net/ask-for-sure';
import { listOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Failure, Result } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { asText } from '@/kernel/net/values';
import { msSince } from '@/kernel/signals/elapsed';
import { type PastOrder, SIGNED_OUT, spendOnce } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** One app at a time: of another one it could not be told which of the two was paid for. */
export const NEW_APP_ORDER = 'new-app';

/**
 * - made: the app that was asked for
 * - earlier: one that was ordered before and whose answer had got lost. Nothing was ordered now
 * - short: there are too few credits
 * - failed: there is no app, and nothing was paid; the server may say why
 * - unheard: it was ordered, now or before, and no answer came. Asked for again, it is paid for once
 * - unreached: nothing was sent
 */
type NewAppOutcome =
  | { state: 'made' | 'earlier'; app: CatalogApp }
  | { state: 'short'; balance: number }
  | { state: 'failed' | 'unheard' | 'unreached'; reason?: string };

interface Built {
  app: CatalogApp;
  isEarlier: boolean;
}

/** The server remembers a key for a day. After that it would make, and charge for, a second app. */
const KEY_KNOWN_MS = 72_000_000;
const SHORT: Failure = { reason: 'refused', status: 402, error: 'http' };

/** Has an app built and published. */
export async function orderNewApp(request: NewMicroApp, cost: number): Promise<NewAppOutcome> {
  const bucket = workspaceCacheBucket();
  let isRepeat = false;
  let isSent = false;
  const result = await spendOnce<Built>({
    key: NEW_APP_ORDER,
    wish: JSON.stringify(request),
    isSlow: true,
    nameOf: ({ app }) => app.appId,
    async order(note) {
      // The apps before the order: by these it can be told later whether one has come of it.
      const [mine, credits] = await Promise.all([loadApps('mine', '', true), askComputeBalance()]);
      // The next account would pay for it.
      if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
      if (!credits.ok) return credits;
      // What is left may be less because it was paid for already.
      if (!isRepeat && credits.value < cost) return { ok: false, failure: SHORT };
      if (!mine.ok) return mine;
      const idempotencyKey = await note({ apps: mine.value.map(({ appId }) => appId) });
      isSent = true;
      const made = await askOnceMore(
        () => createAndPublishMicroApp(request, idempotencyKey),
        (first) => paidOf(first) === 'unknown',
      );
      return made.ok ? { ok: true, value: { app: made.value, isEarlier: false } } : made;
    },
    async find(past) {
      isRepeat ||= past.isSame;
      // Asked for under its key, the server gives the very app. In the list it could only be guessed at.
      const isKnown = past.isSame && !past.came && msSince(past.sentAt) < KEY_KNOWN_MS;
      return isKnown ? { ok: true, value: null } : findBuilt(past);
    },
  });
  if (result.ok) {
    const { app, isEarlier } = result.value;
    if (stillCurrentWorkspace(bucket)) void markAppAsOwned(app.appId);
    return { state: isEarlier ? 'earlier' : 'made', app };
  }
  const { failure } = result;
  if (failure.status === SHORT.status) {
    // The server says that there are too few credits. Some may have been spent on another device, so the balance is
    // read anew.
    await walletStore.hydrateCompute(true);
    return { state: 'short', balance: walletStore.getState().computeBalance ?? 0 };
  }
  const reason = serverWords(failure) ?? undefined;
  if (paidOf(result) === 'refused') return { state: 'failed', reason };
  return { state: isSent || isRepeat ? 'unheard' : 'unreached', reason };
}

/** An app that has come since, of an order without an answer. */
async function findBuilt({ before, came, others }: PastOrder): Promise<Result<Built | null>> {
  const mine = await loadApps('mine', '', true);
  if (!mine.ok) return mine;
  const known = [...others, ...(listOf(before, 'apps', (id) => asText(id)) ?? [])];
  const app = mine.value.find(({ appId }) => (came ? appId === came : !known.includes(appId)));
  return { ok: true, value: app ? { app, isEarlier: !came } : null };
}
