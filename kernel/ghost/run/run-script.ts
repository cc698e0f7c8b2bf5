/*
 * Starts one run of a script and joins it to what can end it: the caller's signal, a touch on the
 * page, `abort`, a failed check or the last pass. A single `Drive` carries the run's state: the
 * steps raise its counters, and `end` reads them back for the result. Listeners are attached
 * before the script is checked, so a refused script and a finished run leave by the same `end`,
 * which detaches them again.
 */
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import { scriptNeedsConfirm, validateScript } from '@/kernel/ghost/script/validate-script';
import { textOf, withoutNone } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { callSafely } from '@/kernel/signals/broadcast';
import { systemClock } from './clock';
import { type Drive, POINTER_START } from './drive';
import { collectMiddleware, collectOps } from './plugins';
import { createRunId } from './run-id';
import { createRunLife } from './run-life';
import type { GhostRunOptions } from './run-options';
import { createRunOutputs } from './run-outputs';
import { type RunFault, runPasses } from './run-passes';
import type { GhostRun, GhostRunResult } from './run-types';

/** Performs a script on a page, wherever the script came from. The run begins within the call. */
export function runScript(script: GhostScript | JsonRecord, options: GhostRunOptions): GhostRun {
  const { driver, overlay, signal } = options;
  const outputs = createRunOutputs();
  const drive = createDrive(script, options);
  const { life, runId } = drive;
  const abort = () => {
    life.stop('E_ABORTED');
  };
  const leave = [
    driver.onOutput(outputs.take),
    driver.onTouch(() => handOver(drive)),
    onceAborted(signal, abort),
  ];

  const end = (fault: RunFault | null): GhostRunResult => {
    life.fire(eventOf(fault));
    overlay?.fadeOut();
    for (const stop of leave) stop();
    reportEnd(drive, script, fault === null);
    // Read only now, because the steps have been changing these on the drive throughout the run.
    const { loops, executedSteps, skippedSteps } = drive;
    const tally = { outputs: outputs.all(), executedSteps, skippedSteps };
    return fault ? { ok: false, ...fault, ...tally } : { ok: true, loops, ...tally };
  };

  const begin = (): Promise<GhostRunResult> => {
    const check = validateScript(script, { extraOps: new Set(drive.ops.keys()) });
    // Both refusals call `end` synchronously, so such a run is already over when `runScript`
    // returns; only `done` settles later.
    if (!check.ok) return Promise.resolve(end({ code: 'E_SCRIPT_INVALID', atStep: -1 }));
    // Refused before the first step, so that a task can't get halfway and then have nobody to ask.
    // A showcase isn't held to this.
    if (drive.mode === 'task' && scriptNeedsConfirm(check.script) && !options.confirm) {
      return Promise.resolve(end({ code: 'E_CONFIRM_UNAVAILABLE', atStep: -1 }));
    }
    life.fire('start');
    return runPasses(drive, check.script, options).then(end);
  };

  return {
    runId,
    // A getter, so the caller reads the state of the moment and not the one at the start.
    get state() {
      return life.state();
    },
    pause: life.pause,
    resume: life.resume,
    abort,
    on: (event, listener) => life.events[event].subscribe((value) => listener(value)),
    done: begin(),
  };
}

/** The script has not been validated yet, so nothing in it can be taken for granted. */
function createDrive(script: unknown, options: GhostRunOptions): Drive {
  const { appId, mode, meta }: JsonRecord = isRecord(script) ? script : {};
  const { plugins = [], clock = systemClock, telemetry } = options;
  // The caller's id wins over the one in the script's `meta`; a new one is made only when both are
  // missing.
  const runId = options.runId ?? textOf(meta, 'runId') ?? createRunId();
  const told = { intent: textOf(meta, 'intent'), traceId: textOf(meta, 'traceId') };
  // Keeps `mode` as the script wrote it, while the drive below turns anything but 'showcase' into
  // 'task'.
  const common = { appId, mode, runId, ...withoutNone(told) };
  return {
    ...options,
    runId,
    clock,
    mode: mode === 'showcase' ? 'showcase' : 'task',
    life: createRunLife(),
    ops: collectOps(plugins),
    middleware: collectMiddleware(plugins),
    report: (name, props) =>
      callSafely((all) => telemetry?.emit(name, all), { ...common, ...props }),
    caps: [],
    pointer: POINTER_START,
    at: -1,
    loops: 0,
    executedSteps: 0,
    skippedSteps: 0,
  };
}

/** The user has touched the page, so the run ends at once and leaves it to them. */
function handOver({ life, overlay, at, report }: Drive): void {
  if (!life.stop('E_YIELDED')) return;
  // `end` fades the overlay too, but only after the passes have settled, and the user is on the
  // page now.
  overlay?.fadeOut();
  // A touch before the first step gives -1, the value that `at` starts with.
  life.events.yield.emit({ index: at });
  report('ghost_handover', { stepIndex: at });
}

function onceAborted(signal: AbortSignal | undefined, abort: () => void): () => void {
  // A signal that has already fired sends no further event, so it has to be looked at once by
  // hand.
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  return () => signal?.removeEventListener('abort', abort);
}

function eventOf(fault: RunFault | null) {
  if (!fault) return 'finish';
  if (fault.code === 'E_YIELDED') return 'touch';
  return fault.code === 'E_ABORTED' ? 'abort' : 'fail';
}

function reportEnd(drive: Drive, script: GhostScript | JsonRecord, ok: boolean): void {
  const { mode, report, executedSteps: executed, skippedSteps: skipped } = drive;
  if (mode === 'showcase') report('ghost_showcase_done', { ok, executed, skipped });
  else {
    // A refused script ends here too, so `steps` may be no list at all. The count is of steps as
    // written: if the third of five fails after two were done, the report says 5 steps, 2
    // executed, 0 skipped.
    const steps = Array.isArray(script?.steps) ? script.steps.length : 0;
    report('ghost_task_done', { steps, ok, executed, skipped });
  }
}
