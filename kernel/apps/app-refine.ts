import { createBroadcast } from '@/kernel/signals/broadcast';
import { useValue } from '@/kernel/signals/use-value';

/** The id of the app to improve when the caller names none. */
export const PRESET_REFINE_APP_ID = 'daraz_orvanta_refine';

const changes = createBroadcast<boolean>();
let isOpen = false;

/** Whether the assistant is in front to improve the running app. */
export function getAppRefineOpen(): boolean {
  return isOpen;
}

/**
 * Tells the listeners even when the value stays the same: the user may have left the assistant and ask for it again.
 */
export function setAppRefineOpen(open: boolean): void {
  isOpen = open;
  changes.emit(open);
}

export const subscribeAppRefineOpen = changes.subscribe;

export function useAppRefineOpen(): [boolean, (open: boolean) => void] {
  return [useValue({ get: getAppRefineOpen, subscribe: subscribeAppRefineOpen }), setAppRefineOpen];
}
