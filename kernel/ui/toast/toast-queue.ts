import { createBroadcast } from '@/kernel/signals/broadcast';
import { msSince } from '@/kernel/signals/elapsed';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

export type ToastType = 'success' | 'error' | 'warning' | 'info';

export interface ToastAction {
  label: string;
  onPress: () => void;
}

export interface ToastItem {
  id: number;
  message: string;
  type: ToastType;
  icon: AppIconName | null;
  durationMs: number;
  action?: ToastAction;
  /** What it speaks of. The next toast about the same takes its place: it may tell the opposite. */
  about?: string;
  /** Asked when its turn comes, with each new toast and at `lookAgain`: what it tells may not be so any more. */
  isSo?: () => boolean;
}

interface Entry {
  item: ToastItem;
  queuedAt: number;
  /** Queued while nothing could draw it: such a toast grows stale. */
  stashed: boolean;
}

const MOST_WAITING = 3;
/** Nothing stays longer than this while a shorter one waits. */
export const TURN_MS = 5200;
const STALE_AFTER_MS = 4000;
const GAP_MS = 270;

/** One toast at a time, for the whole app: every mounted host draws the same one. */
export function createToastQueue() {
  const changes = createBroadcast<ToastItem | null>();
  let waiting: Entry[] = [];
  let current: ToastItem | null = null;
  /** "lingering": it has had its turn, and goes as soon as a shorter one comes. */
  let phase: 'idle' | 'showing' | 'lingering' | 'cooling' = 'idle';
  let timer: ReturnType<typeof setTimeout> | undefined;

  function after(ms: number, next: () => void): void {
    clearTimeout(timer);
    timer = setTimeout(next, ms);
  }

  function add(item: ToastItem): void {
    drop((other) => !isStillSo(other) || isOutdatedBy(item, other));
    if (!item.action) {
      if (current?.message === item.message) {
        stay(item.durationMs);
        return;
      }
      if (waiting.at(-1)?.item.message === item.message) return;
    }
    waiting.push({ item, queuedAt: Date.now(), stashed: changes.listening() === 0 });
    waiting = waiting.slice(-MOST_WAITING);
    if (phase === 'lingering' && isShort(item)) dismiss();
    else pump();
  }

  function stay(ms: number): void {
    phase = 'showing';
    after(Math.min(ms, TURN_MS), () => {
      if (ms <= TURN_MS || waiting.some(({ item }) => isShort(item))) return dismiss();
      phase = 'lingering';
      after(ms - TURN_MS, dismiss);
    });
  }

  function pump(): void {
    if (phase !== 'idle' || changes.listening() === 0) return;
    const next = waiting.findIndex(
      ({ item, stashed, queuedAt }) =>
        (!stashed || msSince(queuedAt) <= STALE_AFTER_MS) && isStillSo(item),
    );
    const item = waiting[next]?.item;
    waiting = next < 0 ? [] : waiting.slice(next + 1);
    if (!item) return;
    current = item;
    stay(item.durationMs);
    changes.emit(item);
  }

  function dismiss(): void {
    current = null;
    phase = 'cooling';
    changes.emit(null);
    after(GAP_MS, () => {
      phase = 'idle';
      pump();
    });
  }

  function drop(isOver: (item: ToastItem) => boolean): void {
    waiting = waiting.filter(({ item }) => !isOver(item));
    if (current && isOver(current)) dismiss();
  }

  return {
    add,
    current: () => current,
    /** Ends the toast when it is still the one on screen. */
    dismiss(item: ToastItem): void {
      if (current === item) dismiss();
    },
    /** What they tell, the one on screen and those that wait, may not be so any more. */
    lookAgain: () => drop((item) => !isStillSo(item)),
    /** For hosts: what waited for the first of them shows at once. */
    subscribe(listener: (item: ToastItem | null) => void): () => void {
      const leave = changes.subscribe(listener);
      pump();
      return leave;
    },
  };
}

export function isStillSo({ isSo }: ToastItem): boolean {
  return isSo?.() !== false;
}

function isShort({ durationMs }: ToastItem): boolean {
  return durationMs <= TURN_MS;
}

/** The same words once more are a repeat. */
function isOutdatedBy({ about, message }: ToastItem, earlier: ToastItem): boolean {
  return about !== undefined && earlier.about === about && earlier.message !== message;
}

export const toastQueue = createToastQueue();
