import { createBroadcast } from '@/kernel/signals/broadcast';

export type AssistantToastType = 'success' | 'error' | 'warning' | 'info';

export interface AssistantToastOptions {
  type?: AssistantToastType;
  /** Null for none, in place of the type's own. */
  icon?: string | null;
  durationMs?: number;
}

export interface AssistantToastItem {
  id: number;
  message: string;
  icon: string | null;
  type: AssistantToastType;
  /** How long it stays before it fades. */
  durationMs: number;
}

/** Carries notes to whoever shows them now. It keeps none: a note that nobody hears is lost. */
export interface AssistantToastBus {
  push(message: string, options?: AssistantToastOptions): void;
  subscribe(listener: (toast: AssistantToastItem) => void): () => void;
}

const DURATION_MS = 2200;

const ICONS: Record<AssistantToastType, string> = {
  success: 'check',
  error: 'close',
  warning: 'bulb',
  info: 'spark',
};

export function createToastBus(): AssistantToastBus {
  const toasts = createBroadcast<AssistantToastItem>();
  let count = 0;
  return {
    push(message, options = {}) {
      const type = toastType(options.type);
      const icon = options.icon === undefined ? ICONS[type] : options.icon;
      count += 1;
      toasts.emit({
        id: count,
        message,
        icon,
        type,
        durationMs: options.durationMs ?? DURATION_MS,
      });
    },
    subscribe: toasts.subscribe,
  };
}

let shared: AssistantToastBus | undefined;

/** For views that stand under no bus of their own. */
export function sharedToastBus(): AssistantToastBus {
  shared ??= createToastBus();
  return shared;
}

export function showKitToast(message: string, options?: AssistantToastOptions): void {
  sharedToastBus().push(message, options);
}

/** The other name that hosts know it by. @public */
export const showKitTip = showKitToast;

function toastType(type: AssistantToastType | undefined): AssistantToastType {
  return type && Object.hasOwn(ICONS, type) ? type : 'info';
}
