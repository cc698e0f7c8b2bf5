import { textsNow } from '@/kernel/i18n/texts';
import { createOnce } from '@/kernel/signals/single-flight';
import { type KeepKind, subscribeKeepMiss } from '@/kernel/storage/keep-echo';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** From its first call on, tells the user when the device did not keep what they changed. */
export const bindKeepReceipt = createOnce(() => {
  subscribeKeepMiss((kind) => showToast(missText(kind), { type: 'warning' }));
});

function missText(kind: KeepKind): string {
  const { common } = textsNow();
  if (kind === 'pref') return common.prefNotKept;
  return kind === 'mark' ? common.markNotKept : common.entryNotKept;
}
