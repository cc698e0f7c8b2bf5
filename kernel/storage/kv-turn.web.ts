import { inTurn } from '@/kernel/platform/one-tab';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import type { KvStep } from './kv-step';
import { deleteKv, isStaged, readBeneath, setKv, stageKv, unstageKv } from './kv-store';

/** Steps of one key that wait to be written together. */
interface Batch {
  steps: KvStep[];
  /** Writes them, once, whoever calls it first. */
  write(): Promise<void>;
  isKept: Promise<boolean>;
}

/** How long other tabs may still read what stood there before a write. */
const ARRIVAL_MS = 40;
/** A browser may put a tab to sleep while it has its turn. */
const LONGEST_WAIT_MS = 3_000;

const waiting = new Map<string, Batch>();
/** The keys whose turn this tab has. */
const turns = new Map<string, { hasWritten: boolean }>();
let isLeaving = false;

export const isStoreShared: boolean = true;

/**
 * The tabs write one after the other, each from what the one before has written. A tab that is being left has no time to
 * wait for its turn.
 */
export function stepKv(key: string, step: KvStep): Promise<boolean> {
  // Whoever has written the key here since they were held back has read them, and they are done.
  const others = isStaged(key) ? waiting.get(key) : undefined;
  if (others) others.steps.push(step);
  stageKv(key, step.to);
  const batch = others ?? begin(key, step);
  const turn = turns.get(key);
  if (turn) turn.hasWritten = true;
  if (turn || isLeaving) void batch.write();
  return batch.isKept;
}

export async function settleKv(key: string): Promise<void> {
  await waiting.get(key)?.isKept;
}

/** From then on, what is changed while the tab is being left is written at once. */
export const followLeaving: () => void = createOnce(() => {
  const leave = () => {
    isLeaving = true;
    for (const batch of waiting.values()) void batch.write();
    // Only a tab that stays open in the background comes to this.
    setTimeout(() => {
      isLeaving = false;
    });
  };
  subscribeForegroundLeave(leave);
  // A tab that is closed in the background doesn't leave the foreground.
  window.addEventListener('pagehide', leave);
});

function begin(key: string, first: KvStep): Batch {
  let write = () => Promise.resolve();
  const isKept = new Promise<boolean>((resolve, reject) => {
    write = createOnce(() => writeBatch(key, batch).then(resolve, reject));
  });
  const batch = { steps: [first], write, isKept };
  waiting.set(key, batch);
  if (!turns.has(key)) {
    void inTurn(`kv ${key}`, (hasTurn) => (hasTurn ? writeAndStay(key, write) : write()));
    setTimeout(write, LONGEST_WAIT_MS);
  }
  return batch;
}

/** Keeps the turn until the next tab can read what was written. Until then this one writes on. */
async function writeAndStay(key: string, write: () => Promise<void>): Promise<void> {
  const turn = { hasWritten: true };
  turns.set(key, turn);
  await write();
  while (turn.hasWritten) {
    turn.hasWritten = false;
    await new Promise((resolve) => setTimeout(resolve, ARRIVAL_MS));
  }
  turns.delete(key);
}

async function writeBatch(key: string, batch: Batch): Promise<boolean> {
  const stored = await readBeneath(key);
  // Who has written or deleted the key here since then has read what was held back.
  if (waiting.get(key) !== batch) return true;
  waiting.delete(key);
  if (!unstageKv(key)) return true;
  const { steps } = batch;
  const ours = [steps[0]?.from, ...steps.map(({ to }) => to)];
  const text =
    stored.failed || ours.includes(stored.text)
      ? ours.at(-1)
      : steps.reduce((now, { again }) => again(now) ?? now, stored.text);
  return typeof text === 'string' ? setKv(key, text) : deleteKv(key);
}
