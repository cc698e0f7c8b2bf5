import { listOf, numberOf, textOf, timeOf, withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { readSession, subscribeAccountChange } from '@/kernel/session/session-store';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { runOnKvLine } from '@/kernel/signals/key-line';
import { createOnce } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { readKv, setKv } from '@/kernel/storage/kv-store';

/** Compute credits that the app itself has settled, kept on this device only. */
export interface ComputeUsageRecord {
  id: string;
  timestamp: number;
  /** "chat", "app_refine" … */
  type: string;
  /** Negative for what was spent. */
  amount: number;
  appId?: string;
  appTitle?: string;
  prompt?: string;
  note?: string;
  status: string;
  billingMode?: string;
  tokens?: number;
}

export type ComputeUsageInput = Omit<ComputeUsageRecord, 'id' | 'timestamp' | 'status'> & {
  status?: string;
};

export interface ComputeUsageFilter {
  appId?: string;
  type?: string;
}

export interface ComputeUsageStats {
  totalDeducted: number;
  refineCount: number;
  appCount: number;
}

type Ledger = readonly ComputeUsageRecord[];

const PREFIX = 'orvanta.compute.ledger';
const MOST_RECORDS = 500;
/** The last that a date can name. */
const LAST_SECOND = 8_640_000_000_000;

const changes = createBroadcast<Ledger>();
let held: { key: string; records: Ledger } | null = null;

const follow = createOnce(() => {
  subscribeAccountChange(() => {
    held = null;
    changes.emit([]);
  });
  // Another tab has written.
  subscribeKvChange(`${PREFIX}.`, (changed) => {
    if (changed === null || changed.has(ledgerKey())) void tellAfresh();
  });
});

export async function recordComputeUsage(input: ComputeUsageInput): Promise<ComputeUsageRecord> {
  const timestamp = Date.now();
  const id = `rec_${timestamp}_${Math.random().toString(36).slice(2, 8)}`;
  const record = { ...input, id, timestamp, status: input.status ?? 'settled' };
  await change((records) => [record, ...records].slice(0, MOST_RECORDS));
  return record;
}

export async function getComputeLedgerRecords(filter: ComputeUsageFilter = {}): Promise<Ledger> {
  const records = (await load(ledgerKey())) ?? [];
  const { appId, type } = filter;
  if (!appId && !type) return records;
  return records.filter(
    (record) => (!appId || record.appId === appId) && (!type || record.type === type),
  );
}

/** For readers outside of views. @public */
export async function getComputeStats(appId?: string): Promise<ComputeUsageStats> {
  return usageStats(await getComputeLedgerRecords({ appId }));
}

export function usageStats(records: Ledger): ComputeUsageStats {
  return {
    totalDeducted: records.reduce((sum, { amount }) => sum + Math.max(0, -amount), 0),
    refineCount: records.filter(({ type }) => type === 'app_refine').length,
    appCount: new Set(records.map(({ appId }) => appId).filter(Boolean)).size,
  };
}

/** Of one app, or all. */
export function clearComputeRecords(appId?: string): Promise<void> {
  return change((records) => (appId ? records.filter((record) => record.appId !== appId) : []));
}

/** Hears each new list, and an empty one when the account changes. */
export function subscribeComputeLedger(listener: (records: Ledger) => void): () => void {
  follow();
  return changes.subscribe(listener);
}

/** The user's id as it is, not the bucket of the workspace: what earlier releases kept lies under it. */
function ledgerKey(): string {
  const session = readSession();
  return `${PREFIX}.${session.kind === 'signed-in' ? session.userId : 'guest'}`;
}

async function tellAfresh(): Promise<void> {
  const key = ledgerKey();
  const records = await readInTurn(key);
  if (records && key === ledgerKey()) changes.emit(records);
}

async function load(key: string): Promise<Ledger | null> {
  follow();
  return held?.key === key ? held.records : readInTurn(key);
}

/** Waits for the changes that run: a read beside one would put the old list in place of the new one. */
function readInTurn(key: string): Promise<Ledger | null> {
  return runOnKvLine(key, () => read(key));
}

/** Null when the device could not read it: the next call looks again. */
async function read(key: string): Promise<Ledger | null> {
  const { failed, text } = await readKv(key);
  if (failed) return null;
  const records = listOf(parseJson(text), [], readUsage) ?? [];
  if (key === ledgerKey()) held = { key, records };
  return records;
}

/** One after the other, each on what the one before has left. */
function change(update: (records: Ledger) => Ledger): Promise<void> {
  const key = ledgerKey();
  return runOnKvLine(key, async () => {
    follow();
    // Not what is held: another tab may have written a moment ago.
    const known = await read(key);
    // Without the old list nothing is written: one missing use is better than a lost list.
    if (!known) return;
    const records = update(known);
    const isCurrent = key === ledgerKey();
    if (isCurrent) held = { key, records };
    const writing = setKv(key, JSON.stringify(records));
    if (isCurrent) changes.emit(records);
    await writing;
  });
}

/** A wrong field would break the list at every look. What else earlier releases wrote stays. */
function readUsage(row: unknown): ComputeUsageRecord | null {
  if (!isRecord(row)) return null;
  return withoutNone({
    ...row,
    id: textOf(row, 'id') ?? '',
    timestamp: timeOf(row, 'timestamp') ?? 0,
    type: textOf(row, 'type') ?? '',
    amount: numberOf(row, 'amount') ?? 0,
    appId: textOf(row, 'appId'),
    appTitle: textOf(row, 'appTitle'),
    prompt: textOf(row, 'prompt'),
    note: textOf(row, 'note'),
    status: textOf(row, 'status') ?? 'settled',
    billingMode: textOf(row, 'billingMode'),
    tokens: numberOf(row, 'tokens'),
    expiresAt: numberOf(row, 'expiresAt', { min: 0, max: LAST_SECOND }),
    periodValue: numberOf(row, 'periodValue'),
  });
}
