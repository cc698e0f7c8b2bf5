import { useState } from 'react';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

export type IncomeSheet = 'subscriptions' | 'earnings';

const SubscriptionsSheet = lazyScreen(
  async () =>
    (await import('@/kernel/market/subscriptions/subscriptions-sheet')).MySubscriptionsSheet,
  { hold: 'none' },
);
const EarningsSheet = lazyScreen(
  async () => (await import('@/kernel/market/earnings/earnings-sheet')).CreatorEarningsSheet,
  { hold: 'none' },
);

interface IncomeSheetsProps {
  open: IncomeSheet | null;
  onClose: () => void;
}

/** What the user has bought in the App Center and earned there, over the panel. */
export function IncomeSheets({ open, onClose }: IncomeSheetsProps) {
  // Their code comes when one is first opened, and what was chosen there stays.
  const [had, setHad] = useState<readonly IncomeSheet[]>([]);
  if (open && !had.includes(open)) setHad([...had, open]);
  return (
    <>
      {had.includes('subscriptions') && (
        <SubscriptionsSheet visible={open === 'subscriptions'} onClose={onClose} />
      )}
      {had.includes('earnings') && (
        <EarningsSheet visible={open === 'earnings'} onClose={onClose} />
      )}
    </>
  );
}
