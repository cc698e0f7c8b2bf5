/*
 * Gives a view the usage records with their totals, and keeps them up to date. A broadcast serves
 * only as a signal: the list is then read again through the filter, because the one sent covers
 * all apps.
 */
import { useEffect, useState } from 'react';
import {
  type ComputeUsageRecord,
  type ComputeUsageStats,
  clearComputeRecords,
  getComputeLedgerRecords,
  subscribeComputeLedger,
  usageStats,
} from './usage-ledger';

export interface ComputeLedgerView {
  records: readonly ComputeUsageRecord[];
  stats: ComputeUsageStats;
  loading: boolean;
  refresh(): Promise<void>;
  clear(appId?: string): Promise<void>;
}

/** What was spent on one app, or on all. */
export function useComputeLedger(appId?: string): ComputeLedgerView {
  // Null until a read has ended, which tells loading from an empty list.
  const [records, setRecords] = useState<readonly ComputeUsageRecord[] | null>(null);

  useEffect(() => {
    // Keeps a late read for an earlier `appId` from replacing the newer list.
    let shown = true;
    const read = async () => {
      const found = await getComputeLedgerRecords({ appId });
      if (shown) setRecords(found);
    };
    void read();
    const leave = subscribeComputeLedger(() => void read());
    return () => {
      shown = false;
      leave();
    };
  }, [appId]);

  return {
    records: records ?? [],
    stats: usageStats(records ?? []),
    loading: records === null,
    refresh: async () => setRecords(await getComputeLedgerRecords({ appId })),
    clear: clearComputeRecords,
  };
}
