import { inquiryAntomPayment } from '@/kernel/bff/antom';
import { inquiryStripeSession } from '@/kernel/bff/stripe';
import { NAV_TOAST_DICT } from '@/kernel/i18n/modules/links/nav-toasts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { walletStore } from '@/kernel/wallet/wallet-store';

/** What a link back from a web cashier names. */
export interface PaymentReturn {
  stripeSession?: string | null;
  antomPayment?: string | null;
}

/** Tells the user how a payment stands, and shows what it brought. */
export async function checkPaymentReturn(back: PaymentReturn): Promise<void> {
  const settled = await askCashier(back);
  if (settled === null) {
    showToast(NAV_TOAST_DICT.returnedApp);
  } else if (settled) {
    showToast(NAV_TOAST_DICT.paySuccess, { type: 'success' });
    void walletStore.hydrateMembership(true);
    void walletStore.hydrateCompute(true);
  } else {
    showToast(NAV_TOAST_DICT.checkingOrder);
  }
}

/** Null when there is no payment to ask about. */
async function askCashier({ stripeSession, antomPayment }: PaymentReturn): Promise<boolean | null> {
  if (stripeSession) return (await inquiryStripeSession(stripeSession)).ok;
  if (antomPayment) return (await inquiryAntomPayment(antomPayment)).ok;
  return null;
}
