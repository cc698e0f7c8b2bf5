import { checkPromptModeration } from '@/kernel/assistant/prompts/moderation/prompt-moderation';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { routeIntent } from '@/kernel/bff/intent/route-intent';
import { ORCH_JOB_KINDS } from '@/kernel/bff/orch/orch-model';
import { openForgingRun } from '@/kernel/creation/jobs/open-forging-run';
import { startedWords } from '@/kernel/creation/jobs/order-words';
import { branchToStart } from '@/kernel/engine/branches/branch-choices';
import { intentBranchLabel, intentStartedToast } from '@/kernel/engine/branches/branch-texts';
import { runIntentBranch, startsJob } from '@/kernel/engine/branches/run-intent-branch';
import { tellBranchFailure } from '@/kernel/engine/branches/tell-failure';
import { rememberNote } from '@/kernel/engine/draft/engine-note';
import type { EngineDesk, IntentSheetState } from '@/kernel/engine/engine-state';
import { followsPlan, goalOf } from '@/kernel/engine/lab/applied-plan';
import { orchSendHint } from '@/kernel/engine/orchestration/orch-gate';
import { trySubmitOrch } from '@/kernel/engine/orchestration/try-orchestration';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { textsNow } from '@/kernel/i18n/texts';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { stageIsFree } from '@/kernel/stage/stage';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { isQuestion } from '@/kernel/today/notebook/kinds/is-question';
import { mapBranchToNoteKind, suggestIntentBranch } from '@/kernel/today/notebook/kinds/note-kind';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { settleRun } from './settle-run';
import { showJob } from './show-job';

/** The kinds of plans that end in a job, which belongs to an account. */
const JOB_PLANS: readonly string[] = [...ORCH_JOB_KINDS, 'app'];

/** Finds out what a request wants and begins it, or asks. */
export async function sendPrompt(prompt: string, desk: EngineDesk): Promise<void> {
  if (!mayBeSent(prompt)) return;
  const guess = suggestIntentBranch(prompt);
  const { plan, noteOn, signal } = desk;
  // Whoever has shaped a plan in the lab gets that plan, whatever a word of it sounds like.
  if (followsPlan(plan, prompt)) {
    if (JOB_PLANS.includes(plan.kindId ?? '') && !isSignedIn('plan', desk)) return;
  } else if (guess === 'coding' && !isQuestion(prompt)) {
    return startBranch(guess, prompt, desk);
  }
  const bucket = workspaceCacheBucket();
  const run = await trySubmitOrch(prompt, desk);
  if (run) {
    // Work that has started is shown even if the user has pressed Stop since, but not to another account.
    if (!stillSameHand(bucket)) return;
    const goal = goalOf(plan, prompt);
    settleRun(run, goal, desk);
    if (noteOn && run.started && !run.job && !run.noted) void rememberNote(goal);
    return;
  }
  if (signal.aborted) return;
  leavePlan(prompt, desk);
  const route = await routeIntent(prompt);
  if (signal.aborted) return;
  const branch = branchToStart(route, guess);
  // Of a question nothing is made, and paid for, unless its user says so.
  const isClear = branch && !(startsJob(branch) && isQuestion(prompt));
  if (isClear) await startBranch(branch, prompt, desk);
  else await askIntent({ prompt, route }, desk);
}

/** Tells the user that the lab's plan is not used for this request. */
function leavePlan(prompt: string, { plan, dropPlan }: EngineDesk): void {
  if (!plan) return;
  const { labUseLabFirst, labOrchFallback } = textsNow(HOME_TEXTS);
  if (orchSendHint(plan, prompt) === 'intent') showToast(labUseLabFirst, { type: 'warning' });
  else showToast(labOrchFallback, { type: 'info' });
  dropPlan();
}

/** For a request that a link brought: nothing begins before the user has chosen. */
export async function askAboutPrompt(prompt: string, desk: EngineDesk): Promise<void> {
  if (!mayBeSent(prompt)) return;
  const route = await routeIntent(prompt);
  if (!desk.signal.aborted) await askIntent({ prompt, route }, desk);
}

/**
 * Asks what the request is for. If something else is open, the question waits until it is closed. Only an earlier
 * question is replaced.
 */
async function askIntent(intent: IntentSheetState, desk: EngineDesk): Promise<void> {
  if (!desk.isAsking && !stageIsFree()) await whenStageFree();
  if (!desk.signal.aborted) desk.show({ intent });
}

export async function sendToBranch(branch: IntentBranch, prompt: string, desk: EngineDesk) {
  if (mayBeSent(prompt)) await startBranch(branch, prompt, desk);
}

async function startBranch(branch: IntentBranch, prompt: string, desk: EngineDesk): Promise<void> {
  const { noteOn, request, signal } = desk;
  if (startsJob(branch) && branch !== 'coding' && !isSignedIn(branch, desk)) return;
  const outcome = await runIntentBranch(branch, prompt, { rememberNote: noteOn, request, signal });
  if (signal.aborted) return;
  const home = textsNow(HOME_TEXTS);
  if (!outcome.ok) {
    // Jobs belong to accounts: trying again would not help a guest.
    if (!startsJob(branch) || isSignedIn(branch, desk)) tellBranchFailure(outcome.reason);
    desk.isAwaited = outcome.reason === 'unheard';
    return;
  }
  // For an app, the screen that opens shows that it is being made.
  if (branch !== 'coding') {
    const usual = intentStartedToast(home, branch);
    const words = outcome.kind === 'media' ? startedWords(outcome.job, usual) : usual;
    showToast(words, { type: 'success' });
  }
  desk.clear();
  if (outcome.kind !== 'media') {
    if (noteOn) void rememberNote(prompt, mapBranchToNoteKind(branch, prompt));
    return;
  }
  if (branch === 'coding') openForgingRun(outcome.job, prompt, '/');
  else void showJob(outcome.job, intentBranchLabel(home, branch));
}

/** Whoever signs in now gets what they asked for without another tap. */
function isSignedIn(what: string, { resume }: EngineDesk): boolean {
  return ensureSignedIn({
    intentKey: `home:engine:${what}`,
    message: textsNow(CREATION_TEXTS).create.loginRequired,
    onResume: resume,
  });
}

function mayBeSent(prompt: string): boolean {
  const verdict = checkPromptModeration(prompt);
  if (verdict.ok) return true;
  const { blockedWithWord } = textsNow(MODERATION_TEXTS);
  showToast(blockedWithWord(verdict.blockedWord), { type: 'error' });
  return false;
}
