import type { GhostStep } from '@/kernel/ghost/script/script-types';
import { isGhostError } from '@/kernel/ghost/wire/ghost-error';
import type { Drive } from './drive';
import type { GhostErrorCode, GhostStepContext } from './run-types';
import { driveStep, type StepOutcome } from './step-actions';

/** An optional step is skipped for these; any other failure is one of the run. */
const ABSORBED: ReadonlySet<GhostErrorCode> = new Set([
  'E_TARGET_NOT_FOUND',
  'E_EXPECT_TIMEOUT',
  'E_CAP_UNSUPPORTED',
]);

/** Performs the steps in order. Gives the code of the failure that ended them, or null when all went well. */
export async function runSteps(
  drive: Drive,
  steps: readonly GhostStep[],
): Promise<GhostErrorCode | null> {
  for (const [index, step] of steps.entries()) {
    await drive.life.whenOpen();
    drive.life.checkAlive();
    drive.at = index;
    const code = await runStep(drive, step);
    if (code) return code;
  }
  return null;
}

async function runStep(drive: Drive, written: GhostStep): Promise<GhostErrorCode | null> {
  const { life, middleware } = drive;
  const context = contextOf(drive);
  let step = written;
  const tell = (ok: boolean) => {
    for (const hooks of middleware) quietly(() => hooks.afterStep?.(step, ok, context));
  };
  try {
    const prepared = await prepare(drive, written, context);
    if (prepared === 'skip') {
      count(drive, written, 'skipped');
      return null;
    }
    step = prepared;
    const outcome = await driveStep(drive, step);
    tell(true);
    count(drive, step, outcome);
    return null;
  } catch (error) {
    life.checkAlive();
    const code = isGhostError(error) ? error.code : 'E_TARGET_NOT_FOUND';
    tell(false);
    const forgiven = middleware.some(
      (hooks) => quietly(() => hooks.onError?.(code, step, context)) === 'skip',
    );
    if (forgiven || (step.optional && ABSORBED.has(code))) {
      count(drive, step, 'skipped', code);
      return null;
    }
    life.events.step.emit({ index: drive.at, op: step.op, ok: false, code });
    drive.report('ghost_step_fail', { reason: code, stepIndex: drive.at });
    return code;
  }
}

/** A hook that throws here fails the step: it may have meant to keep it from happening. */
async function prepare(
  { middleware, life }: Drive,
  written: GhostStep,
  context: GhostStepContext,
): Promise<GhostStep | 'skip'> {
  let step = written;
  for (const hooks of middleware) {
    if (!hooks.beforeStep) continue;
    const next = await hooks.beforeStep(step, context);
    life.checkAlive();
    if (next === 'skip') return next;
    step = next;
  }
  return step;
}

function count(drive: Drive, { op }: GhostStep, outcome: StepOutcome, code?: GhostErrorCode): void {
  const skipped = outcome === 'skipped';
  if (skipped) drive.skippedSteps += 1;
  else drive.executedSteps += 1;
  drive.life.events.step.emit({
    index: drive.at,
    op,
    ok: true,
    ...(skipped && { skipped }),
    ...(code && { code }),
  });
}

function contextOf({ runId, at, mode, locale, loops }: Drive): GhostStepContext {
  return { runId, index: at, mode, locale, loop: loops };
}

/** What watches a run must not change how it goes. */
function quietly<T>(hook: () => T): T | undefined {
  try {
    return hook();
  } catch {
    return undefined;
  }
}
