import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { askAppPurchase } from '@/kernel/bff/credits/spend-credits';
import { readAppUser } from '@/kernel/market/rights/app-user';
import { askIsBought } from '@/kernel/market/rights/ask-is-bought';
import { appPrice, appRight } from '@/kernel/market/rights/may-run';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { type PurchaseKind, spendOnce, UNREAD } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

/**
 * "bought": paid for; "held": the user may run it without paying; "short": there are not enough credits. But for the first,
 * nothing was sent.
 */
type AppPurchase = { kind: 'bought' | 'held' } | { kind: 'short'; credits: number };

export function appPurchaseKey(appId: string): string {
  return `app ${appId}`;
}

export const LICENCE: PurchaseKind<AppPurchase> = {
  async find({ before }) {
    const isBought = await askIsBought(textOf(before, 'appId') ?? '', true);
    if (!isBought.ok) return isBought;
    return isBought.value ? { ok: true, value: { kind: 'bought' } } : null;
  },
};

/** Pays for a year of the app what its card says. */
export function payForApp(app: CatalogApp): Promise<Result<AppPurchase>> {
  const { appId } = app;
  const price = appPrice(app);
  return spendOnce<AppPurchase>({
    ...LICENCE,
    key: appPurchaseKey(appId),
    async prepare() {
      // All of it afresh: on another device the user may have bought it, or become a member.
      const [{ failure }] = await Promise.all([mySubscriptions.load(true), walletStore.reread()]);
      const right = appRight(app, await readAppUser(app));
      const credits = walletStore.get().computeBalance;
      if (failure || right === 'unknown' || credits === null) return { ok: false, failure: UNREAD };
      if (right !== 'priced') return { ok: true, value: { kind: 'held' } };
      if (credits < price) return { ok: true, value: { kind: 'short', credits } };
      return { before: { appId } };
    },
    async send(idempotencyKey) {
      const note = inThisWorkspace(noteLicence);
      const result = await askAppPurchase(idempotencyKey, appId, price);
      if (!result.ok) return result;
      note(appId, price);
      return { ok: true, value: { kind: 'bought' } };
    },
  });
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
      expiresAt: startsAt + 365 * 86_400,
      status: 'active',
      note: '',
      remainingDays: 365,
    },
    ...held,
  ]);
  void mySubscriptions.load(true);
}
