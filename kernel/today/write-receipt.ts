import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import type { ToastType } from '@/kernel/ui/toast/toast-queue';
import { todayWriteLanding } from './notebook/landing';

/** What to tell of a note or to-do that was written. */
export interface WriteReceipt {
  line: string;
  type: ToastType;
  /** False: nothing was kept, and who wrote it gets it back. */
  landed: boolean;
}

type Texts = Pick<
  TextsOf<typeof TODAY_TEXTS>['today'],
  'toastWrote' | 'toastWroteDevice' | 'toastWroteMissed'
>;

export function todayWriteReceipt(texts: Texts, id: string | null | undefined): WriteReceipt {
  const receipts = {
    kept: { line: texts.toastWrote, type: 'success', landed: true },
    device: { line: texts.toastWroteDevice, type: 'warning', landed: true },
    missed: { line: texts.toastWroteMissed, type: 'error', landed: false },
  } as const;
  return receipts[todayWriteLanding(id)];
}
