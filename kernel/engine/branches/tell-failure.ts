/*
 * Sends each failure to the notice that fits it, with an error toast as the default.
 */
import { tellUnheard } from '@/kernel/creation/jobs/order-words';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { tellShortage } from '@/kernel/wallet/tell-shortage';
import { intentFailToast } from './branch-texts';
import type { BranchFailure } from './run-intent-branch';

/** Why nothing has begun, and what helps. */
export function tellBranchFailure(reason?: BranchFailure): void {
  const words = intentFailToast(reason);
  // The order may still be carried out, so the retry words are not shown here.
  if (reason === 'unheard') tellUnheard();
  else if (reason === 'credits') tellShortage(words);
  else showToast(words, { type: 'error' });
}
