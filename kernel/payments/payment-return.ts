import { inquiryAntomPayment } from '@/kernel/bff/antom';
import { inquiryStripeSession, type StripeSessionStatus } from '@/kernel/bff/stripe';
import { LINKS_TEXTS } from '@/kernel/i18n/english/links';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { awaitBooking } from './landing/await-booking';
import { type LandedPayment, landPayment } from './landing/land-payment';
import { tellLanded } from './landing/tell-landed';
import { syncOrdersFromGateway } from './orders/order-receipts';

/** What a link back from a web cashier names. */
interface PaymentReturn {
  stripeSession?: string | null;
  antomPayment?: string | null;
}

export interface ReturnedPayment {
  id: string;
  isPaid: boolean;
  /** Null while it is not paid, and when the device can't keep it now. */
  landed: LandedPayment | null;
  /** What the user had before. */
  before: WalletState;
  /** Only Stripe tells what was paid. */
  amount?: Pick<StripeSessionStatus, 'amountTotal' | 'currency'>;
}

/** Asks how a payment stands, and hands over what it has brought. Null when there is none to ask about. */
export async function settlePaymentReturn({
  stripeSession,
  antomPayment,
}: PaymentReturn): Promise<ReturnedPayment | null> {
  const before = walletStore.getState();
  const id = stripeSession || antomPayment;
  if (!id) return null;
  const stripe = stripeSession ? await inquiryStripeSession(id) : undefined;
  const { ok: isPaid } = stripe ?? (await inquiryAntomPayment(id));
  const found = isPaid ? await landPayment(id) : null;
  if (isPaid) void awaitBooking(found?.payer ?? 'unknown', before, found?.gain);
  const isOurs = found?.payer === 'unknown' && (await hasOrdered(id));
  const landed = isOurs ? { ...found, payer: 'present' as const } : found;
  return { id, isPaid, landed, before, amount: stripe };
}

/** Whether the account has ordered this payment on another device, or so long ago that this one has forgotten it. */
async function hasOrdered(id: string): Promise<boolean> {
  const orders = await syncOrdersFromGateway();
  return orders.ok && orders.value.some(({ outTradeNo }) => outTradeNo === id);
}

/** Answers a link back from a cashier. */
export async function checkPaymentReturn(back: PaymentReturn): Promise<void> {
  const returned = await settlePaymentReturn(back);
  if (returned) tellPaymentReturn(returned);
  else showToast(textsNow(LINKS_TEXTS).returnedApp);
}

export function tellPaymentReturn({ id, isPaid, landed, before }: ReturnedPayment): void {
  const texts = textsNow(LINKS_TEXTS);
  if (landed?.isNew) void tellLanded(id, landed, before);
  else if (isPaid) showToast(texts.paySuccess, { type: 'success' });
  else showToast(texts.checkingOrder);
}
