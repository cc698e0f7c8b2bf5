import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { askAppPurchase } from '@/kernel/bff/credits/spend-credits';
import { readAppUser } from '@/kernel/market/rights/app-user';
import { askIsBought } from '@/kernel/market/rights/ask-is-bought';
import { appPrice, appRight } from '@/kernel/market/rights/may-run';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import type { PurchaseKind } from '@/kernel/wallet/purchase-orders';
import { SIGNED_OUT } from '@/kernel/wallet/spend-failures';
import { spendOnce } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/**
 * "bought": paid for; "held": the user may run it without paying; "short": there are not enough credits; "unread": what
 * they have could not be read. But for the first, nothing was sent.
 */
type AppPurchase = { kind: 'bought' | 'held' | 'unread' } | { kind: 'short'; credits: number };

const YEAR_SECONDS = 365 * 86_400;

export function appPurchaseKey(appId: string): string {
  return `app ${appId}`;
}

export const LICENCE: PurchaseKind<AppPurchase> = {
  async find({ before }) {
    const isBought = await askIsBought(textOf(before, 'appId') ?? '', true);
    if (!isBought.ok) return isBought;
    return { ok: true, value: isBought.value ? { kind: 'bought' } : null };
  },
};

/** Pays for a year of the app what its card says. */
export function payForApp(app: CatalogApp): Promise<Result<AppPurchase>> {
  return spendOnce({
    ...LICENCE,
    key: appPurchaseKey(app.appId),
    order: (note) => pay(app, note),
  });
}

async function pay(
  app: CatalogApp,
  note: (before: JsonRecord) => Promise<string>,
): Promise<Result<AppPurchase>> {
  const bucket = workspaceCacheBucket();
  // All of it afresh: on another device the user may have bought it, or become a member.
  const [{ failure }] = await Promise.all([mySubscriptions.load(true), walletStore.reread()]);
  const right = appRight(app, await readAppUser(app));
  const price = appPrice(app);
  const credits = walletStore.get().computeBalance;
  if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
  if (failure || right === 'unknown' || credits === null) return outcome({ kind: 'unread' });
  if (right !== 'priced') return outcome({ kind: 'held' });
  if (credits < price) return outcome({ kind: 'short', credits });
  const result = await askAppPurchase(await note({ appId: app.appId }), app.appId, price);
  if (!result.ok) return result;
  if (stillCurrentWorkspace(bucket)) noteLicence(app.appId, price);
  return outcome({ kind: 'bought' });
}

/** Holds from this moment on, until the server has told of it. */
function noteLicence(appId: string, creditsPaid: number): void {
  const startsAt = Math.floor(Date.now() / 1000);
  mySubscriptions.change((held) => [
    {
      id: `new ${appId}`,
      userId: '',
      appId,
      subscriptionType: 'annual',
      creditsPaid,
      startsAt,
      expiresAt: startsAt + YEAR_SECONDS,
      status: 'active',
      note: '',
      remainingDays: 365,
    },
    ...held,
  ]);
  void mySubscriptions.load(true);
}

function outcome(value: AppPurchase): Result<AppPurchase> {
  return { ok: true, value };
}
