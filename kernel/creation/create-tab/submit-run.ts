import { type CreationKind, InsufficientCreditsError } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { type StartOptions, startCreateJob } from '@/kernel/creation/jobs/start-job';
import { textsNow } from '@/kernel/i18n/texts';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

/** Starts one job. Null when there is none, which the user has been told unless they stopped it. */
export async function submitCreateRun(
  kind: CreationKind,
  prompt: string,
  options: StartOptions,
): Promise<CreateJob | null> {
  // The message is only for the account that asked for the work.
  const tellHere = inThisWorkspace((say: () => void) => say());
  const tell = (say: () => void) => {
    if (!options.signal?.aborted) tellHere(say);
    return null;
  };
  const { toastRetry, toastNoCredits } = textsNow().create;
  try {
    const job = await startCreateJob(kind, prompt, options);
    return job ?? tell(() => showToast(toastRetry, { type: 'error' }));
  } catch (error) {
    if (!(error instanceof InsufficientCreditsError)) throw error;
    return tell(() => {
      showToast(toastNoCredits, { type: 'warning' });
      openCompute();
    });
  }
}
