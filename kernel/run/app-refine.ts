import { createBroadcast } from '@/kernel/signals/broadcast';

/** The platform's own app that is improved where nobody names another. */
export const PRESET_REFINE_APP_ID = 'daraz_orvanta_refine';

const changes = createBroadcast<boolean>();
let open = false;

/** Whether the assistant is in front to improve the running app. */
export function getAppRefineOpen(): boolean {
  return open;
}

export function setAppRefineOpen(next: boolean): void {
  open = next;
  changes.emit(next);
}

export function subscribeAppRefineOpen(listener: (open: boolean) => void): () => void {
  return changes.subscribe(listener);
}
