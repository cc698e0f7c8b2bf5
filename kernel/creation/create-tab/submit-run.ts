import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { tellUnheard } from '@/kernel/creation/jobs/order-words';
import {
  askCreateJob,
  type OrderedWork,
  type StartOptions,
} from '@/kernel/creation/jobs/start-job';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { paidOf } from '@/kernel/net/paid';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Starts one job. Null when there is none, which the user has been told unless they stopped it. */
export async function submitCreateRun(
  kind: CreationKind,
  prompt: string,
  options: StartOptions,
): Promise<OrderedWork | null> {
  const answer = await askCreateJob(kind, prompt, options);
  if (answer.ok) return answer.value;
  const { reason, status } = answer.failure;
  // Whoever has signed in since, or has to, did not ask for it.
  if (reason === 'cancelled') return null;
  const { toastRetry, toastNoCredits } = textsNow(CREATION_TEXTS).create;
  if (status === 402) {
    showToast(toastNoCredits, { type: 'warning' });
    openCompute();
  } else if (paidOf(answer) === 'unknown') {
    tellUnheard();
  } else {
    showToast(toastRetry, { type: 'error' });
  }
  return null;
}
