import {
  askGatewayConfirm,
  askGatewayOrders,
  askGatewayRestore,
} from '@/kernel/bff/pay-gateway/gateway-calls';
import { type GatewayOrder, gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { landSettledPurchase } from '@/kernel/payments/landing/tell-landed';
import { itemOfProduct } from '@/kernel/payments/orders/order-item';
import { readOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { isSettledStatus } from '@/kernel/payments/orders/order-status';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import type { GuestGain } from '@/kernel/wallet/guest-record';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  GUEST_BUCKET,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { isForWhoeverIsThere } from './account-mark';
import { forgetAwaited } from './awaited-products';
import { giveToAccount, handToGuest, isHandedOver } from './guest-purchases';
import { PROVIDER } from './purchase-evidence';
import type { StorePurchase } from './purchase-ports';
import { normalizeStoreChannel } from './store-channel';
import { storeGain } from './store-grants';

interface Landing {
  /** False: the money is with the store, and the purchase will be tried again. */
  landed: boolean;
  /** The gateway's number, when it has one. */
  orderId?: number;
}

interface Ordered {
  /** What the user chose, where the store sells it under another name. */
  productId: string;
  /** The gateway's order for it, when there is one. */
  order: Promise<GatewayOrder | null>;
}

const OPEN: Landing = { landed: false };
const ORDERS_READ = 20;

/** The landings by the token of the purchase. Finished ones stay, because the store may tell of a purchase again. */
const landings = new Map<string, Promise<Landing>>();
/** What somebody has, but the store has not heard of. */
const credited = new Map<string, Landing>();

/**
 * The one way from a purchase in the phone's store to the credits, whoever tells of it: the checkout, the store later,
 * or its list at the next start. The store is told only when the purchase is in safe hands, since it names no
 * finished one again.
 */
export function landPurchase(purchase: StorePurchase, ordered?: Ordered): Promise<Landing> {
  const landing = landings.get(purchase.token) ?? begin(purchase, ordered);
  void landing.then(({ landed }) => {
    if (landed) forgetAwaited(gatewayProductId(purchase.productId));
  });
  return landing;
}

function begin(purchase: StorePurchase, ordered?: Ordered): Promise<Landing> {
  const { token } = purchase;
  const landing = land(purchase, ordered).catch(() => OPEN);
  landings.set(token, landing);
  void landing.then(({ landed }) => {
    if (!landed || credited.has(token)) landings.delete(token);
  });
  return landing;
}

async function land(purchase: StorePurchase, ordered?: Ordered): Promise<Landing> {
  await Promise.all([isSignedInSettled(), guestEntitlement.load()]);
  let landing = credited.get(purchase.token) ?? { landed: isHandedOver(purchase) };
  if (!landing.landed) {
    if (!isForWhoeverIsThere(purchase)) return OPEN;
    const owner = workspaceCacheBucket();
    if (owner === GUEST_BUCKET) return { landed: await handToGuest(purchase) };
    // Before the gateway is asked: its answer may get lost, and then a guest would get the same once more.
    await giveToAccount(purchase, owner, 'reserved');
    landing = await credit(purchase, ordered);
    if (landing.landed) void giveToAccount(purchase, owner, 'granted');
  }
  if (!landing.landed) return OPEN;
  credited.set(purchase.token, landing);
  try {
    await purchase.finish();
    credited.delete(purchase.token);
  } catch {
    // Its owner has the purchase. Only the store wasn't reached, and is told the next time.
  }
  return landing;
}

async function credit(purchase: StorePurchase, ordered?: Ordered): Promise<Landing> {
  const owner = workspaceCacheBucket();
  const productId = ordered?.productId ?? gatewayProductId(purchase.productId);
  const { token, evidence, boughtAt } = purchase;
  const made = await ordered?.order;
  // A purchase that comes late has an order too, which would stay in the history as unpaid if nobody confirmed it. An
  // order made after the purchase belongs to another one, and must be left for it.
  const isOwn = (order: GatewayOrder) =>
    !isSettledStatus(order.status) && Date.parse(order.created_at ?? '') <= boughtAt;
  const order = made ?? (await findOrder(productId, isOwn));
  // The purchase belongs to the account that was signed in before, which finds it when it comes back.
  if (!stillCurrentWorkspace(owner)) return OPEN;
  const confirmed = order && (await askGatewayConfirm(order.id, evidence));
  let orderId =
    confirmed?.ok && isSettledStatus(confirmed.value.status) ? confirmed.value.id : null;
  if (orderId === null) {
    if (made || !stillCurrentWorkspace(owner)) return OPEN;
    if (!(await askGatewayRestore(PROVIDER, [evidence])).ok) return OPEN;
    const receipts = await readOrderReceipts();
    // The order of an earlier purchase has its receipt here.
    const isEarlier = ({ id }: GatewayOrder) =>
      receipts.some((receipt) => receipt.reference === `${id}` && receipt.token !== token);
    const isWanted = (order: GatewayOrder) => isSettledStatus(order.status) && !isEarlier(order);
    orderId = (await findOrder(productId, isWanted))?.id ?? null;
  }
  const before = walletStore.getState();
  const gain = storeGain(productId);
  if (stillCurrentWorkspace(owner)) show(gain);
  const item = itemOfProduct(productId);
  void landSettledPurchase({ orderNumber: orderId ?? 0, item, owner, before, gain, token });
  return { landed: true, orderId: orderId ?? undefined };
}

/** The account's latest such order for the product in the phone's store. */
async function findOrder(
  productId: string,
  isWanted: (order: GatewayOrder) => boolean,
): Promise<GatewayOrder | undefined> {
  const page = await askGatewayOrders({ size: ORDERS_READ });
  if (!page.ok) return undefined;
  return page.value.items.find(
    (order) =>
      order.product_id === productId &&
      normalizeStoreChannel(order.channel) === 'google' &&
      isWanted(order),
  );
}

/** At once; the server's own figures follow. */
function show({ credits, tier, period }: GuestGain): void {
  if (tier && period) walletStore.rewardMembership(tier, period);
  walletStore.rewardCompute(credits);
  void walletStore.hydrateMembership(true);
}
