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
  /** Asked when its turn comes, and at `lookAgain`: by then, what it tells may not be so any more. */
  isSo?: () => boolean;
}

interface Entry {
  item: ToastItem;
  queuedAt: number;
  /** Queued while nothing could draw it: such a toast grows stale. */
  stashed: boolean;
}

const MOST_WAITING = 3;
const STALE_AFTER_MS = 4000;
const GAP_MS = 270;

/** One toast at a time, for the whole app: every mounted host draws the same one. */
export function createToastQueue() {
  const changes = createBroadcast<ToastItem | null>();
  let waiting: Entry[] = [];
  let current: ToastItem | null = null;
  let phase: 'idle' | 'showing' | 'cooling' = 'idle';
  let timer: ReturnType<typeof setTimeout> | undefined;

  function after(ms: number, next: () => void): void {
    clearTimeout(timer);
    timer = setTimeout(next, ms);
  }

  function add(item: ToastItem): void {
    if (!item.action) {
      if (phase === 'showing' && current?.message === item.message) {
        after(item.durationMs, dismiss);
        return;
      }
      if (waiting.at(-1)?.item.message === item.message) return;
    }
    waiting.push({ item, queuedAt: Date.now(), stashed: changes.listening() === 0 });
    waiting = waiting.slice(-MOST_WAITING);
    pump();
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
    phase = 'showing';
    changes.emit(item);
    after(item.durationMs, dismiss);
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

  return {
    add,
    current: () => current,
    /** Ends the toast when it is still the one on screen. */
    dismiss(item: ToastItem): void {
      if (current === item) dismiss();
    },
    /** What they tell, the one on screen and those that wait, may not be so any more. */
    lookAgain(): void {
      waiting = waiting.filter(({ item }) => isStillSo(item));
      if (current && !isStillSo(current)) dismiss();
    },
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

export const toastQueue = createToastQueue();
