import { useEffect, useState } from 'react';
import { replaceScreen } from '@/kernel/nav/go-screen';
import type { Payer } from '@/kernel/payments/landing/land-payment';
import {
  type ReturnedPayment,
  settlePaymentReturn,
  tellPaymentReturn,
} from '@/kernel/payments/payment-return';
import { walletStore } from '@/kernel/wallet/wallet-store';

export interface PaymentCheck {
  /** "open": nobody has confirmed it yet; "paid": it is for whoever is there, and else for the `Payer`. */
  view: 'checking' | 'paid' | Exclude<Payer, 'present'> | 'open' | 'cancelled';
  amount?: ReturnedPayment['amount'];
}

interface Return {
  stripeSession?: string;
  antomPayment?: string;
  isCancelled?: boolean;
  /** How long the screen stays, counted from its opening. */
  stayMs: number;
}

/** Asks once how the payment stands with which a cashier hands back, and goes home after a while. */
export function usePaymentCheck({
  stripeSession,
  antomPayment,
  isCancelled = false,
  stayMs,
}: Return): PaymentCheck {
  const [check, setCheck] = useState<PaymentCheck>({ view: 'checking' });

  useEffect(() => {
    let isShown = true;
    let tellLater = () => {};
    const timer = setTimeout(() => {
      replaceScreen('/');
      tellLater();
    }, stayMs);
    const look = async () => {
      if (isCancelled) return setCheck({ view: 'cancelled' });
      const returned = await settlePaymentReturn({ stripeSession, antomPayment });
      if (isShown) {
        setCheck({ view: viewOf(returned), amount: returned?.amount });
        if (!returned?.isPaid) void walletStore.reread();
        // The toast that says who has got the purchase takes longer to read than the screen may stay, so it comes
        // afterwards.
        const { isNew = false, payer } = returned?.landed ?? {};
        if (returned && isNew && payer !== 'present') tellLater = () => tellPaymentReturn(returned);
      } else if (returned?.isPaid) {
        tellPaymentReturn(returned);
      }
    };
    void look();
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [stripeSession, antomPayment, isCancelled, stayMs]);

  return check;
}

function viewOf(returned: ReturnedPayment | null): PaymentCheck['view'] {
  const payer = returned?.landed?.payer ?? 'open';
  return payer === 'present' ? 'paid' : payer;
}
