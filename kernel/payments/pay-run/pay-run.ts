import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { textsNow } from '@/kernel/i18n/texts';
import type { StopFlag } from '@/kernel/payments/cashier/poll-until-paid';
import { checkoutFailCopy, checkoutNeedsAccount } from '@/kernel/payments/checkout/checkout-texts';
import { awaitBooking } from '@/kernel/payments/landing/await-booking';
import { landEarlier, landOpenPayments } from '@/kernel/payments/landing/land-open-payments';
import { landPayment } from '@/kernel/payments/landing/land-payment';
import { noteOpenPayment, type OpenPayment } from '@/kernel/payments/landing/open-payments';
import { subscribeSettledPurchase, tellLanded } from '@/kernel/payments/landing/tell-landed';
import { isSameItem, type OrderItem } from '@/kernel/payments/orders/order-item';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import { BEGINS_LATER, checkoutStoreProduct } from '@/kernel/payments/store/store-checkout';
import { storeErrand } from '@/kernel/payments/store/store-line';
import { isStoreIapSurface } from '@/kernel/platform/store-surface';
import { isSignedIn } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { requestCheckoutSignIn } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { orderAtCashier, type PayTicket } from './cashier-way';
import type { CheckoutPayOrder } from './pay-order';
import { tellBeginning } from './tell-beginning';

interface PayRunState {
  /** An answer is awaited. */
  pending: boolean;
  /** Of the cashier that was opened last. */
  ticket: PayTicket | null;
  /** The browser did not open its page, so the next press does that first. */
  isHeldBack: boolean;
}

/** A showing of the checkout. What was begun in one does nothing to the view of the next. */
interface Showing {
  /** What was bought has arrived. */
  finish: (item: OrderItem) => void;
  /** The phone's store has taken it and not brought it yet. */
  awaited?: OrderItem;
}

/** What a landing needs is taken at the press, and not when the answer comes. */
interface Press {
  showing: Showing;
  before: WalletState;
}

interface PayRun extends Source<PayRunState> {
  /** The checkout is in front. The answer is called when it no longer is. */
  show: (finish: Showing['finish']) => () => void;
  dropTicket: () => void;
  pay: (order: CheckoutPayOrder) => Promise<void>;
}

const IDLE: PayRunState = { pending: false, ticket: null, isHeldBack: false };

/** Takes orders from the press to what they bring, one at a time, and tells how each goes. */
export function createPayRun(): PayRun {
  const state = createCell(IDLE);
  let shown: Showing | null = null;
  let polling: StopFlag = { stopped: true };

  const change = (news: Partial<PayRunState>) => state.set({ ...state.get(), ...news });

  async function pay(order: CheckoutPayOrder): Promise<void> {
    const { pending, ticket, isHeldBack } = state.get();
    if (pending || !shown) return;
    const press = { showing: shown, before: walletStore.getState() };
    change({ pending: true });
    try {
      // An open cashier is asked first, whatever is chosen by now: with a second one open, both could be paid.
      if (ticket && isHeldBack) await goToPay(ticket, press);
      else if (ticket) await verify(ticket, press);
      else await begin(order, press);
    } catch {
      if (shown === press.showing) tellFailure('failed');
    }
    if (shown === press.showing) change({ pending: false });
  }

  async function begin(order: CheckoutPayOrder, press: Press): Promise<void> {
    if (order.channel !== 'store') return openNew(order.channel, order, press);
    if (isStoreIapSurface()) return buy(order, press);
    if (isSignedIn()) return openNew('web', order, press);
    requestCheckoutSignIn();
  }

  async function openNew(
    cashier: OpenPayment['cashier'],
    order: CheckoutPayOrder,
    press: Press,
  ): Promise<void> {
    const owner = workspaceCacheBucket();
    const { item } = order;
    // The same item may have been paid for already, before the app ended or after the checkout was closed.
    const [ordered, hasLanded] = await Promise.all([
      orderAtCashier(cashier, order),
      landEarlier(item),
    ]);
    if (shown !== press.showing) return;
    if (hasLanded) return finish(item, press.showing);
    if (!ordered.ok) {
      tellFailure(ordered.reason);
      if (cashier === 'web' && checkoutNeedsAccount(ordered.reason)) requestCheckoutSignIn();
      return;
    }
    const ticket = ordered.order;
    // Noted before anybody can pay, because the app may end while the cashier is open.
    const isNoted = await noteOpenPayment(ticket.payment, owner);
    // The checkout was closed meanwhile, or another tab has changed the account.
    if (shown !== press.showing || !stillCurrentWorkspace(owner)) return;
    if (!isNoted) return tellFailure('not_kept');
    change({ ticket });
    await goToPay(ticket, press);
  }

  async function goToPay(ticket: PayTicket, press: Press): Promise<void> {
    if (!(await openPage(ticket))) return;
    showToast(textsNow(CHECKOUT_TEXTS).plans.hold.webOpened);
    watch(ticket, press).catch(() => undefined);
  }

  /** Safari opens a page only at the press itself, and not after a request: there it takes another press. */
  async function openPage(ticket: PayTicket): Promise<boolean> {
    const isOpen = await ticket.open();
    change({ isHeldBack: !isOpen });
    if (!isOpen) showToast(textsNow(CHECKOUT_TEXTS).plans.hold.webOpenFailed, { type: 'error' });
    return isOpen;
  }

  /** Asks again and again whether the cashier was paid, since the user may come back without any signal from it. */
  async function watch(ticket: PayTicket, press: Press): Promise<void> {
    polling.stopped = true;
    const stop = { stopped: false };
    polling = stop;
    if (await ticket.poll(stop)) await land(ticket, press);
  }

  async function verify(ticket: PayTicket, press: Press): Promise<void> {
    const isPaid = await ticket.isPaid();
    if ((isPaid && (await land(ticket, press))) || shown !== press.showing) return;
    if (isPaid) return tellFailure('not_kept');
    // Dropped meanwhile: whoever has signed in since would pay for the one before.
    if (state.get().ticket !== ticket) return;
    showToast(textsNow(CHECKOUT_TEXTS).plans.hold.webPending);
    await openPage(ticket);
  }

  /** Hands over what was paid. False when the device could not keep it: the payment stays open, and is tried again. */
  async function land({ payment }: PayTicket, press: Press): Promise<boolean> {
    const landed = await landPayment(payment.id);
    if (!landed) return false;
    void awaitBooking(landed.payer, press.before, payment.gain);
    void tellLanded(payment.id, landed, press.before);
    finish(payment.item, press.showing);
    return true;
  }

  async function buy({ item }: CheckoutPayOrder, press: Press): Promise<void> {
    const { hold } = textsNow(CHECKOUT_TEXTS).plans;
    // A purchase from an earlier showing of the checkout still runs.
    if (storeErrand.get() === 'checkout') return showToast(hold.settlingOnClose);
    const bought = await checkoutStoreProduct(productIdFor(item.id));
    if (bought.ok) {
      if (bought.status === BEGINS_LATER) tellBeginning(item);
      return finish(item, press.showing);
    }
    if (shown !== press.showing) return;
    if (!bought.pending) return tellFailure(bought.reason);
    showToast(hold.storePending);
    press.showing.awaited = item;
  }

  function finish(item: OrderItem, showing: Showing): void {
    if (shown !== showing) return;
    // The poll and a press may both get here, and the second would close the sheet beneath.
    shown = null;
    polling.stopped = true;
    state.set(IDLE);
    showing.finish(item);
  }

  function dropTicket(): void {
    if (state.get().ticket) change({ ticket: null });
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    show(onFinish) {
      const showing: Showing = { finish: onFinish };
      shown = showing;
      state.set(IDLE);
      void landOpenPayments();
      // Whoever signs in now would pay for the one before.
      const unfollow = subscribeAccountChange(dropTicket);
      const unhear = subscribeSettledPurchase((item) => {
        const { awaited } = showing;
        if (awaited && isSameItem(awaited, item)) finish(awaited, showing);
      });
      return () => {
        unfollow();
        unhear();
        polling.stopped = true;
        if (shown === showing) shown = null;
      };
    },
    dropTicket,
    pay,
  };
}

function tellFailure(reason: string): void {
  const type = reason === 'cancelled' ? 'info' : 'error';
  showToast(checkoutFailCopy(reason, textsNow(CHECKOUT_TEXTS).pay), { type });
}
