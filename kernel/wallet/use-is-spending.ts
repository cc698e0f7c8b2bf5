import { useSessionIdentityKey } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import { orderName, runningOrders } from './spend-once';

/** Whether the user's order with that key runs, whichever view has given it. */
export function useIsSpending(key: string): boolean {
  const account = useSessionIdentityKey();
  return useValue(runningOrders).has(orderName(account, key));
}
