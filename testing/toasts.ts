import { type ToastItem, toastQueue } from '@/kernel/ui/toast/toast-queue';

const add = jest.spyOn(toastQueue, 'add');

/** What the app has told its user since the test began. */
export function toasts(): string[] {
  return add.mock.calls.map(([{ message }]) => message);
}

export function lastToast(): ToastItem | undefined {
  return add.mock.lastCall?.[0];
}
