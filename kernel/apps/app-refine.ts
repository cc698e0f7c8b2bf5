import { createBroadcast } from '@/kernel/signals/broadcast';
import { useValue } from '@/kernel/signals/use-value';

/** The platform's own app that is improved where nobody names another. */
export const PRESET_REFINE_APP_ID = 'daraz_orvanta_refine';

const changes = createBroadcast<boolean>();
let isOpen = false;

/** Whether the assistant is in front to improve the running app. */
export function getAppRefineOpen(): boolean {
  return isOpen;
}

/** Tells it each time: asked for once more, the assistant may have to come back. */
export function setAppRefineOpen(open: boolean): void {
  isOpen = open;
  changes.emit(open);
}

export const subscribeAppRefineOpen = changes.subscribe;

export function useAppRefineOpen(): [boolean, (open: boolean) => void] {
  return [useValue({ get: getAppRefineOpen, subscribe: subscribeAppRefineOpen }), setAppRefineOpen];
}
