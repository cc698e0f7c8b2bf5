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
import { activeLocale } from '@/kernel/i18n/active-locale';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { textsNow } from '@/kernel/i18n/texts';
import { readSession, sessionUserId } from '@/kernel/session/session-store';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { stageIsFree } from '@/kernel/stage/stage';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { mapBranchToNoteKind, suggestIntentBranch } from '@/kernel/today/notebook/kinds/note-kind';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { settleRun } from './settle-run';
import { showJob } from './show-job';

/** The kinds of plans that end in a job, which belongs to an account. */
const JOB_PLANS: readonly string[] = [...ORCH_JOB_KINDS, 'app'];

/** Finds out what a request wants and begins it, or asks. */
export async function sendPrompt(prompt: string, desk: EngineDesk, signal: AbortSignal) {
  if (!mayBeSent(prompt)) return;
  const guess = suggestIntentBranch(prompt);
  const { plan, noteOn, request, begun } = desk;
  // Whoever has shaped a plan in the lab gets that plan, whatever a word of it sounds like.
  if (followsPlan(plan, prompt)) {
    if (JOB_PLANS.includes(plan.kindId ?? '') && !isSignedInForPlan(prompt, desk)) return;
  } else if (guess === 'coding') {
    return startBranch({ branch: guess, prompt, desk, signal });
  }
  const user = sessionUserId();
  const run = await trySubmitOrch(prompt, {
    ...{ plan, noteOn, request, begun, signal },
    locale: activeLocale(),
  });
  if (run) {
    // Work that has started is shown even if the user has pressed Stop since, but not to another account.
    if (sessionUserId() !== user) return;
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
  if (branch) await startBranch({ branch, prompt, desk, signal });
  else await askIntent({ prompt, route }, desk, signal);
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
export async function askAboutPrompt(prompt: string, desk: EngineDesk, signal: AbortSignal) {
  if (!mayBeSent(prompt)) return;
  const route = await routeIntent(prompt);
  if (!signal.aborted) await askIntent({ prompt, route }, desk, signal);
}

/**
 * Asks what the request is for. If something else is open, the question waits until it is closed. Only an earlier
 * question is replaced.
 */
async function askIntent(question: IntentSheetState, desk: EngineDesk, signal: AbortSignal) {
  if (!desk.isAsking && !stageIsFree()) await whenStageFree();
  if (!signal.aborted) desk.askIntent(question);
}

interface BranchStart {
  branch: IntentBranch;
  prompt: string;
  desk: EngineDesk;
  signal: AbortSignal;
}

export async function sendToBranch(start: BranchStart): Promise<void> {
  if (mayBeSent(start.prompt)) await startBranch(start);
}

async function startBranch(start: BranchStart): Promise<void> {
  const { branch, prompt, desk, signal } = start;
  if (startsJob(branch) && branch !== 'coding' && !isSignedInFor(start)) return;
  const outcome = await runIntentBranch(branch, prompt, {
    locale: activeLocale(),
    rememberNote: desk.noteOn,
    request: desk.request,
    signal,
  });
  if (signal.aborted) return;
  const home = textsNow(HOME_TEXTS);
  if (!outcome.ok) {
    // Jobs belong to accounts: trying again would not help a guest.
    if (startsJob(branch) && readSession().kind !== 'signed-in') isSignedInFor(start);
    else tellBranchFailure(outcome.reason);
    if (outcome.reason === 'unheard') desk.awaitAnswers();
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
    if (desk.noteOn) void rememberNote(prompt, mapBranchToNoteKind(branch, prompt));
    return;
  }
  if (branch === 'coding') openForgingRun(outcome.job, prompt, '/');
  else void showJob(outcome.job, intentBranchLabel(home, branch));
}

function isSignedInForPlan(prompt: string, desk: EngineDesk): boolean {
  return ensureSignedIn({
    intentKey: 'home:engine:plan',
    message: textsNow(CREATION_TEXTS).create.loginRequired,
    onResume: () => desk.resume((signal) => sendPrompt(prompt, desk, signal)),
  });
}

/** Whoever signs in now gets what they asked for without another tap. */
function isSignedInFor(start: BranchStart): boolean {
  return ensureSignedIn({
    intentKey: `home:engine:${start.branch}`,
    message: textsNow(CREATION_TEXTS).create.loginRequired,
    onResume: () => start.desk.resume((signal) => sendToBranch({ ...start, signal })),
  });
}

function mayBeSent(prompt: string): boolean {
  const verdict = checkPromptModeration(prompt);
  if (verdict.ok) return true;
  const { blockedWithWord } = textsNow(MODERATION_TEXTS);
  showToast(blockedWithWord(verdict.blockedWord), { type: 'error' });
  return false;
}
