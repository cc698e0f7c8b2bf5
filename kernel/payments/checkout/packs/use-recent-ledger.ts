import { useRef, useState } from 'react';
import { askComputeLedger, type ComputeLedgerEntry } from '@/kernel/bff/credits/compute-ledger';

const ROWS = 6;

interface RecentLedger {
  /** Null until the first read is in. Rows that were read stay when a later read fails. */
  rows: readonly ComputeLedgerEntry[] | null;
  reading: boolean;
  hasFailed: boolean;
}

/** The account's last movements, as the server keeps them. */
export function useRecentLedger() {
  const [ledger, setLedger] = useState<RecentLedger>({
    rows: null,
    reading: false,
    hasFailed: false,
  });
  const reads = useRef(0);

  async function read(): Promise<void> {
    reads.current += 1;
    const own = reads.current;
    setLedger((held) => ({ ...held, reading: true }));
    const answer = await askComputeLedger(ROWS);
    // A later read has begun, and its answer is newer.
    if (own !== reads.current) return;
    setLedger(({ rows }) => ({
      rows: answer.ok ? answer.value : rows,
      reading: false,
      hasFailed: !answer.ok,
    }));
  }

  return { ...ledger, read };
}
