import { useSessionIdentityKey } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import { orderName, runningOrders } from './spend-once';

/** Whether the user's order with that key runs, whichever view has given it. */
export function useIsSpending(key: string): boolean {
  return useSpending(key) !== null;
}

/** How far that order is. "sent": it is carried out even if the user leaves. Null while none runs. */
export function useSpending(key: string): 'begun' | 'sent' | null {
  const account = useSessionIdentityKey();
  return useValue(runningOrders).get(orderName(key, account)) ?? null;
}
