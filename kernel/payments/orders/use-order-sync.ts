import { useEffect, useState } from 'react';
import type { SessionIdentityKey } from '@/kernel/session/session-record';
import { syncOrdersFromGateway } from './order-receipts';

interface OrderSync {
  syncing: boolean;
  /** The last read did not reach the server. */
  missed: boolean;
  /** Resolves to whether the orders are up to date. */
  sync: () => Promise<boolean>;
}

/** Has the account's orders read anew for whoever opens them. */
export function useOrderSync(account: SessionIdentityKey): OrderSync {
  const [state, setState] = useState({ syncing: true, missed: false });

  async function readOrders(): Promise<boolean> {
    const { ok } = await syncOrdersFromGateway();
    setState({ syncing: false, missed: !ok });
    return ok;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has orders of its own.
  useEffect(() => void readOrders(), [account]);

  return {
    ...state,
    sync() {
      setState({ ...state, syncing: true });
      return readOrders();
    },
  };
}
