/*
 * Leads a run through its passes: greet the page, perform the steps, then either end or start
 * over. A task has one pass and ends at its first fault, while a looping showcase outlives some
 * faults until too many passes fail in a row. Faults come back as values, and errors thrown on the
 * way are turned into them too.
 */
import { LOOP_GAP_MS, SHOWCASE_MAX_FAIL_LOOPS } from '@/kernel/ghost/script/limits';
import { BASELINE_CAPS } from '@/kernel/ghost/script/operations';
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import { isGhostError, SHOWCASE_SILENT_RETRY } from '@/kernel/ghost/wire/ghost-error';
import { cutShort } from './cut-short';
import { type Drive, POINTER_START } from './drive';
import type { GhostRunOptions } from './run-options';
import { runSteps } from './run-steps';
import type { GhostErrorCode } from './run-types';

export interface RunFault {
  code: GhostErrorCode;
  atStep: number;
}

type LoopOptions = Pick<GhostRunOptions, 'maxLoops' | 'reloadBetweenLoops'>;

/** Greets the page and performs the steps, a looping showcase again and again. Null when it ended well. */
export async function runPasses(
  drive: Drive,
  { loop, steps }: GhostScript,
  { maxLoops = Number.POSITIVE_INFINITY, reloadBetweenLoops = true }: LoopOptions,
): Promise<RunFault | null> {
  const isTask = drive.mode === 'task';
  const performed = isTask ? steps.filter(({ demoOnly }) => demoOnly !== true) : steps;
  const limit = !isTask && loop === true ? maxLoops : 1;
  let failedInRow = 0;
  try {
    for (;;) {
      // The greeting is repeated for each pass, since the page may have been reloaded in between.
      if (!(await greet(drive))) return { code: 'E_NO_RECEIVER', atStep: -1 };
      const code = await runSteps(drive, performed);
      if (code && (isTask || !SHOWCASE_SILENT_RETRY.has(code))) return { code, atStep: drive.at };
      drive.loops += 1;
      drive.life.events.loop.emit({ loop: drive.loops });
      // One good pass clears the count, so only failures in direct succession end a showcase.
      failedInRow = code ? failedInRow + 1 : 0;
      if (code && failedInRow >= SHOWCASE_MAX_FAIL_LOOPS) return { code, atStep: drive.at };
      if (drive.loops >= limit) return null;
      await startOver(drive, reloadBetweenLoops);
    }
  } catch (error) {
    // Waits that are cut short reject with a plain error, so the reason for the stop is asked for
    // first. Other errors without a code count as E_ABORTED.
    const code = drive.life.stoppedBy() ?? (isGhostError(error) ? error.code : 'E_ABORTED');
    return { code, atStep: drive.at };
  }
}

async function greet(drive: Drive): Promise<boolean> {
  const { driver, life, mode, runId, overlay } = drive;
  life.checkAlive();
  const greeting = driver.hello(mode === 'task' ? 'live' : 'demo', runId);
  const ready = await cutShort(greeting, life.signal);
  life.checkAlive();
  if (!ready) return false;
  // An empty list is treated like a missing one.
  drive.caps = ready.caps?.length ? ready.caps : BASELINE_CAPS;
  life.fire('ready');
  overlay?.fadeIn();
  // `loops` counts finished passes, so this is reported for the first pass only.
  if (mode === 'showcase' && drive.loops === 0) {
    drive.report('ghost_showcase_start', { source: 'script' });
  }
  return true;
}

async function startOver(drive: Drive, reloads: boolean): Promise<void> {
  const { driver, clock, life } = drive;
  await clock.sleep(LOOP_GAP_MS, life.signal);
  life.checkAlive();
  life.fire('loop');
  drive.pointer = POINTER_START;
  if (reloads) await cutShort(driver.reload('demo'), life.signal);
}
