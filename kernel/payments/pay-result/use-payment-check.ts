import { useEffect, useState } from 'react';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { rereadWallet } from '@/kernel/payments/landing/tell-landed';
import {
  type ReturnedPayment,
  settlePaymentReturn,
  tellPaymentReturn,
} from '@/kernel/payments/payment-return';

export interface PaymentCheck {
  /** "open": nobody has confirmed it yet; "guest" and "another": it waits for them (`Payer`). */
  view: 'checking' | 'paid' | 'guest' | 'another' | 'open' | 'cancelled';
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
    const timer = setTimeout(() => replaceScreen('/'), stayMs);
    const look = async () => {
      if (isCancelled) return setCheck({ view: 'cancelled' });
      const returned = await settlePaymentReturn({ stripeSession, antomPayment });
      if (isShown) {
        setCheck({ view: viewOf(returned), amount: returned?.amount });
        if (!returned?.isPaid) rereadWallet();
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
  if (!returned?.isPaid) return 'open';
  const payer = returned.landed?.payer ?? 'present';
  return payer === 'present' ? 'paid' : payer;
}
