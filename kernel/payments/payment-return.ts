import { inquiryAntomPayment } from '@/kernel/bff/antom';
import { inquiryStripeSession, type StripeSessionStatus } from '@/kernel/bff/stripe';
import { LINKS_TEXTS } from '@/kernel/i18n/modules/links/en';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { type LandedPayment, landPayment } from './landing/land-payment';
import { rereadWallet, tellLanded } from './landing/tell-landed';

/** What a link back from a web cashier names. */
interface PaymentReturn {
  stripeSession?: string | null;
  antomPayment?: string | null;
}

export interface ReturnedPayment {
  id: string;
  isPaid: boolean;
  /** Null when this device has not ordered it. */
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
  const landed = isPaid ? await landPayment(id) : null;
  if (isPaid) rereadWallet();
  return { id, isPaid, landed, before, amount: stripe };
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
