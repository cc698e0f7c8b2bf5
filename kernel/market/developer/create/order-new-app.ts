import { markAppAsOwned } from '@/kernel/apps/app-ownership';
import { createAndPublishMicroApp } from '@/kernel/apps/catalog/catalog';
import { loadApps } from '@/kernel/apps/catalog/catalog-lists';
import { openApp } from '@/kernel/apps/open-app';
import type { NewMicroApp } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { askComputeBalance } from '@/kernel/bff/credits/compute-balance';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { dropSentDraft, type SentDraft } from '@/kernel/market/developer/lab-draft';
import { listOf, recordOf, textOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Failure, Result } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { asText } from '@/kernel/net/values';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { isOpen } from '@/kernel/wallet/order-life';
import {
  type PurchaseKind,
  type PurchaseOrder,
  purchaseOrders,
} from '@/kernel/wallet/purchase-orders';
import { SIGNED_OUT, UNHEARD } from '@/kernel/wallet/spend-failures';
import { spendOnce } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  inThisWorkspace,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';

/** One press at a time. */
export const NEW_APP_ORDER = 'new-app';

/**
 * - made: the app that was asked for. Where its answer had got lost it was found among the user's apps, and only a
 *   "certain" one is that very app beyond doubt
 * - short: there are too few credits
 * - failed: there is no app, and nothing was paid; the server may say why
 * - unheard: it was ordered, now or before, and no answer came. For ten minutes the next press only looks for it
 * - unreached: nothing was sent
 */
type NewAppOutcome =
  | { state: 'made'; app: CatalogApp; isCertain: boolean }
  | { state: 'short'; balance: number }
  | { state: 'failed' | 'unheard' | 'unreached'; reason?: string };

export interface BuiltApp {
  app: CatalogApp;
  isCertain: boolean;
}

const SHORT: Failure = { reason: 'refused', status: 402, error: 'http' };

/** An app takes minutes to be built, and "My apps" shows nothing of it before. */
export const NEW_APP: PurchaseKind<BuiltApp> = {
  latestMs: 600_000,
  nameOf: ({ app }) => app.appId,
  find: findBuilt,
  tellLate: tellBuilt,
};

/** Has an app built and published. */
export async function orderNewApp(
  request: NewMicroApp,
  cost: number,
  /** What stands in the form, and leaves it once the app is there. */
  draft: Partial<SentDraft> = {},
): Promise<NewAppOutcome> {
  const bucket = workspaceCacheBucket();
  let isSent = false;
  const result = await spendOnce<BuiltApp>({
    ...NEW_APP,
    key: NEW_APP_ORDER,
    wish: JSON.stringify(request),
    isApart: true,
    async order(note) {
      // The apps before the order: by these it can be told later whether one has come of it.
      const [mine, credits] = await Promise.all([loadApps('mine', '', true), askComputeBalance()]);
      // The next account would pay for it.
      if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
      if (!credits.ok) return credits;
      if (credits.value < cost) return { ok: false, failure: SHORT };
      if (!mine.ok) return mine;
      const apps = mine.value.map(({ appId }) => appId);
      const idempotencyKey = await note({ apps, name: request.name, draft: { ...draft } });
      isSent = true;
      const made = await createAndPublishMicroApp(request, idempotencyKey);
      return made.ok ? { ok: true, value: { app: made.value, isCertain: true } } : made;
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
  const reason = serverWords(failure) ?? undefined;
  if (paidOf(result) === 'refused') return { state: 'failed', reason };
  return { state: isSent || failure === UNHEARD ? 'unheard' : 'unreached', reason };
}

/** An app that has come since. Of several orders without an answer each gets the one that bears its name. */
async function findBuilt(
  { before, came }: PurchaseOrder,
  others: readonly PurchaseOrder[],
): Promise<Result<BuiltApp | null>> {
  const mine = await loadApps('mine', '', true);
  if (!mine.ok) return mine;
  const known = listOf(before, 'apps', (id) => asText(id)) ?? [];
  const taken = [...known, ...others.flatMap((other) => other.came ?? [])];
  const fresh = mine.value.filter(({ appId }) => (came ? appId === came : !taken.includes(appId)));
  const named = fresh.find(({ title }) => title === textOf(before, 'name'));
  const app = named ?? (others.some(isOpen) ? undefined : fresh[0]);
  const isCertain = fresh.length === 1 && named !== undefined;
  return { ok: true, value: app ? { app, isCertain } : null };
}

/**
 * Its user has waited for it, or has given it up. What was written for it stays in the form until they have seen the app:
 * pressed again, it opens.
 */
function tellBuilt(order: PurchaseOrder, { app }: BuiltApp): void {
  const { appId, title, cdnUrl } = app;
  void markAppAsOwned(appId);
  const onPress = inThisWorkspace(() => {
    void purchaseOrders.noteTold(order.key, workspaceCacheBucket());
    void dropSentDraft(draftOf(order));
    void openApp(appId, title, cdnUrl);
  });
  const { earlierReady } = textsNow(DEVELOPER_TEXTS).create;
  showToast(interpolate(earlierReady, { name: nameInText(title) }), {
    type: 'success',
    action: { label: textsNow(MARKET_TEXTS).detailOpen, onPress },
  });
}

function draftOf({ before }: PurchaseOrder): SentDraft {
  const text = (field: string) => String(recordOf(before, 'draft')?.[field] ?? '');
  return {
    appName: text('appName'),
    prompt: text('prompt'),
    selectedTemplateId: text('selectedTemplateId'),
  };
}
