import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { listOf, textOf } from '@/kernel/net/fields';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { accountMark } from './account-mark';
import { type Billing, billingModule, dropBilling } from './billing-module';
import { loadLaterPlan, noteLaterPlan } from './later-plan';
import { type PlanChange, planChange } from './plan-change';
import { setGooglePlayAvailableOverride } from './play-availability';
import { productIdFor } from './product-ids';
import { isSubscription } from './purchase-evidence';
import {
  registerStorePorts,
  type StorePurchaseResult,
  type StoreRestoreTickets,
} from './purchase-ports';
import { buyAndHear, setupIapTransactionListener } from './purchase-updates';
import { codeOf, type StoreFault, storeFault } from './store-errors';
import { readStoreList } from './store-list';

type Refusal = { ok: false; reason: string };

const UNAVAILABLE: Refusal = { ok: false, reason: 'store_module_unavailable' };

const REASONS: Partial<Record<StoreFault, string>> = {
  cancelled: 'cancelled',
  pending: 'store_pending',
  // Nothing was paid, and the alert has said why.
  owned: 'cancelled',
  'no-billing': UNAVAILABLE.reason,
  'no-module': UNAVAILABLE.reason,
};

/** Lets the app buy from the phone's store, if it has one. */
export function mountStoreIap(): void {
  // Comes first: without the store's events, nobody would hear how a purchase went.
  setupIapTransactionListener();
  registerStorePorts(billingModule() && { purchase, restore });
}

async function purchase(productId: string): Promise<StorePurchaseResult> {
  const billing = billingModule();
  if (!billing) return UNAVAILABLE;
  try {
    await billing.initConnection();
    const { sku, offerToken } = await findProduct(billing, productId);
    const change = isSubscription(sku) ? planChange(sku, (await readStoreList()).purchases) : null;
    const after = change?.isLater ? change.running.productId : undefined;
    // A membership that begins later is handed over by a server, and no server knows a guest.
    if (after && !accountMark()) return explain({ code: 'already-owned' });
    const later = await loadLaterPlan();
    if (after) noteLaterPlan(sku);
    const outcome = await buyAndHear(sku, () => request(billing, sku, offerToken, change), after);
    if ('error' in outcome) {
      // The one that was chosen before still begins.
      if (after && storeFault(outcome.error) === 'cancelled') noteLaterPlan(later);
      return explain(outcome.error);
    }
    const bought = outcome.purchase;
    if (after) {
      // The store must hear that the purchase was received, or it takes it back. If it can't be reached now, the next
      // look tells it.
      if (bought?.isPaid) await bought.finish().catch(() => undefined);
      return { ok: true, purchase: null };
    }
    if (!bought) return { ok: false, reason: 'store_no_receipt' };
    return bought.isPaid ? { ok: true, purchase: bought } : { ok: false, reason: 'store_pending' };
  } catch (error) {
    return explain(error);
  }
}

async function restore(): Promise<StoreRestoreTickets> {
  try {
    return { ok: true, purchases: (await readStoreList()).purchases };
  } catch (error) {
    const fault = storeFault(error);
    // A phone without a usable store has nothing to bring back.
    return fault === 'no-billing' ? { ok: true, purchases: [] } : refusalOf(fault);
  }
}

/** The name under which the store sells it, and for a membership the offer that holds for this buyer. */
async function findProduct(billing: Billing, productId: string) {
  const sku = productIdFor(productId);
  const skus = [sku, gatewayProductId(sku)];
  try {
    const type = typeOf(productId);
    const found = await billing.fetchProducts({ skus, type });
    const product = listOf(found, [], (row) => Object(row))?.[0];
    const offers = listOf(
      product,
      ['subscriptionOffers', 'subscriptionOfferDetailsAndroid'],
      (row) => textOf(row, ['offerTokenAndroid', 'offerToken']),
    );
    return { sku: textOf(product, ['productId', 'id']) ?? sku, offerToken: offers?.[0] };
  } catch {
    // The store says what is wrong with it when it is asked to sell it.
    return { sku };
  }
}

function request(
  billing: Billing,
  sku: string,
  offerToken?: string,
  change?: PlanChange | null,
): Promise<unknown> {
  const google = { skus: [sku], obfuscatedAccountId: accountMark() };
  if (!isSubscription(sku)) return billing.requestPurchase({ type: 'in-app', request: { google } });
  const subscriptionOffers = offerToken ? [{ sku, offerToken }] : undefined;
  const replacement = change && {
    purchaseToken: change.running.token,
    subscriptionProductReplacementParams: {
      oldProductId: change.running.productId,
      replacementMode: change.isLater ? ('deferred' as const) : ('charge-full-price' as const),
    },
  };
  return billing.requestPurchase({
    type: 'subs',
    request: { google: { ...google, subscriptionOffers, ...replacement } },
  });
}

function typeOf(productId: string): 'subs' | 'in-app' {
  return isSubscription(productId) ? 'subs' : 'in-app';
}

/** Tells the user what they can do about it. */
function explain(error: unknown): Refusal {
  const fault = storeFault(error);
  if (fault === 'no-billing' || fault === 'no-module') setGooglePlayAvailableOverride(false);
  const alert = alertFor(fault, codeOf(error) || 'E_STORE');
  if (alert) {
    const { okBtn } = textsNow(CHECKOUT_TEXTS).storeAlerts;
    void askUser({ ...alert, answers: [{ label: okBtn, value: true, look: 'primary' }] });
  }
  return refusalOf(fault);
}

function refusalOf(fault: StoreFault): Refusal {
  if (fault === 'no-module') {
    dropBilling();
    registerStorePorts(null);
  }
  return { ok: false, reason: REASONS[fault] ?? 'store_failed' };
}

function alertFor(fault: StoreFault, code: string): { title: string; body: string } | null {
  const texts = textsNow(CHECKOUT_TEXTS).storeAlerts;
  switch (fault) {
    case 'cancelled':
    case 'pending':
      return null;
    case 'owned':
      return { title: texts.alreadyOwnedTitle, body: texts.alreadyOwnedMsg };
    case 'not-sold':
      return { title: texts.skuNotFoundTitle, body: texts.skuNotFoundMsg };
    case 'no-billing':
    case 'no-module':
      return { title: texts.switchedAntomTitle, body: texts.switchedAntomMsg };
    case 'other': {
      const fill = (text: string) => interpolate(text, { service: 'Google Play', code });
      return {
        title: fill(texts.serviceUnavailableTitle),
        body: fill(texts.serviceUnavailableMsg),
      };
    }
  }
}
