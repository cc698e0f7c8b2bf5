/*
 * Gives a view the balance, prices and last settlement of the assistant. Balance and session come
 * from their own hooks, while each event of `billingEvents` brings the settlement and makes the
 * hook read the configuration again.
 */
import { useEffect, useState } from 'react';
import { useSession } from '@/kernel/hooks';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import {
  billingEvents,
  calculateTurnCost,
  getBillingConfig,
  precheckTurnCompute,
  type TurnPrecheck,
  type TurnSettlement,
} from './turn-billing';
import type { BillingConfig } from './turn-price';

interface AssistantBilling {
  /** Null while it is not known. */
  balance: number | null;
  formattedBalance: string | null;
  costPerTurn: number;
  /** A guest without credits pays nothing for a reply. */
  isFree: boolean;
  config: BillingConfig;
  /** Of the last turn that was paid while the view was there. */
  lastSettlement: TurnSettlement | null;
  precheck: (taskKind?: string, isDeepThinking?: boolean) => TurnPrecheck;
}

export function useAssistantBilling(): AssistantBilling {
  const { computeBalance, computeSource, formattedBalance } = useWalletBalance();
  const isGuest = useSession().kind !== 'signed-in';
  // The price of a plain turn, with no kind, deep thinking or token usage.
  const [costPerTurn] = useState(() => calculateTurnCost());
  const [config, setConfig] = useState(getBillingConfig);
  const [lastSettlement, setLastSettlement] = useState<TurnSettlement | null>(null);
  // The effect returns what `subscribe` returns, so the subscription ends with the view.
  useEffect(
    () =>
      billingEvents.subscribe((settlement) => {
        setLastSettlement(settlement);
        // The settlement carries only the mode, so the whole configuration is fetched here.
        setConfig(getBillingConfig());
      }),
    [],
  );
  return {
    balance: computeBalance,
    formattedBalance,
    costPerTurn,
    isFree: isGuest && computeSource === 'showcase',
    config,
    lastSettlement,
    // Reads wallet and session at the moment of the call, not as they were when the view was last
    // drawn.
    precheck: (taskKind, isDeepThinking) => precheckTurnCompute({ taskKind, isDeepThinking }),
  };
}
