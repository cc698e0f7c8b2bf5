/*
 * Turns the outcome of a planned run into what the user sees. A toast comes first, and the desk is
 * cleared unless the run was refused. Then a job, and after it the steps that need a confirmation,
 * are shown in turn, without the caller waiting for them.
 */
import { openForgingRun } from '@/kernel/creation/jobs/open-forging-run';
import { tellBranchFailure } from '@/kernel/engine/branches/tell-failure';
import type { EngineDesk } from '@/kernel/engine/engine-state';
import type { OrchOutcome } from '@/kernel/engine/orchestration/execute-actions';
import { cutText } from '@/kernel/i18n/cut-text';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsNow } from '@/kernel/i18n/texts';
import { sessionUserId } from '@/kernel/session/session-store';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { showJob } from './show-job';

const LONGEST_TITLE = 40;

/** Shows what a planned request has come to. */
export function settleRun(outcome: OrchOutcome, goal: string, desk: EngineDesk): void {
  const { job, openedApp, needsConfirm, refusal } = outcome;
  if (refusal) {
    tellBranchFailure(refusal.reason);
    desk.isAwaited = refusal.reason === 'unheard';
  } else {
    // An opened app outranks open confirmations in the toast; those are still shown later.
    const waits = needsConfirm && !openedApp;
    const { labOpenedApp, labNeedConfirm, labRunToast } = textsNow(HOME_TEXTS);
    const message = openedApp ? labOpenedApp : waits ? labNeedConfirm : labRunToast;
    showToast(message, { type: waits ? 'warning' : 'success' });
    desk.clear();
  }
  if (job?.kind === 'code' && !openedApp) openForgingRun(job, goal, '/');
  void showInTurn(outcome, goal, desk);
}

/** Shows the results one after the other. Opened together, each would close the one before it. */
async function showInTurn({ job, confirmPrompts }: OrchOutcome, goal: string, desk: EngineDesk) {
  // Remembered before the waits below, since another account may have signed in by the time the
  // stage is free.
  const user = sessionUserId();
  if (job && job.kind !== 'code') await showJob(job, cutText(goal, LONGEST_TITLE));
  if (confirmPrompts.length === 0) return;
  await whenStageFree();
  // The confirm sheet uses titles as keys, so each may occur once.
  const titles = [...new Set(confirmPrompts)];
  if (sessionUserId() === user) desk.show({ confirm: { titles, goal } });
}
