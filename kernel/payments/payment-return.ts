import { inquiryAntomPayment } from '@/kernel/bff/antom';
import { inquiryStripeSession } from '@/kernel/bff/stripe';
import { LINKS_TEXTS } from '@/kernel/i18n/modules/links/en';
import { textsNow } from '@/kernel/i18n/texts';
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
  const texts = textsNow(LINKS_TEXTS);
  if (settled === null) {
    showToast(texts.returnedApp);
  } else if (settled) {
    showToast(texts.paySuccess, { type: 'success' });
    void walletStore.hydrateMembership(true);
    void walletStore.hydrateCompute(true);
  } else {
    showToast(texts.checkingOrder);
  }
}

/** Null when there is no payment to ask about. */
async function askCashier({ stripeSession, antomPayment }: PaymentReturn): Promise<boolean | null> {
  if (stripeSession) return (await inquiryStripeSession(stripeSession)).ok;
  if (antomPayment) return (await inquiryAntomPayment(antomPayment)).ok;
  return null;
}
