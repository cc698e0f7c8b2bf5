import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { takeWishedTask } from '@/kernel/apps/wished-tasks';
import { cancelOrchRun, reportOrchStepReceipt } from '@/kernel/bff/orch/orch-runs';
import { createWireDriver, runScript } from '@/kernel/ghost/core';
import type { GhostOverlayHandle } from '@/kernel/ghost/overlay/ghost-overlay';
import type { GhostRunOptions } from '@/kernel/ghost/run/run-options';
import type {
  GhostConfirmAnswer,
  GhostConfirmRequest,
  GhostRun,
  GhostRunResult,
  GhostStepEvent,
  GhostWireDriver,
} from '@/kernel/ghost/run/run-types';
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import type { GhostWireTransport } from '@/kernel/ghost/wire/wire-messages';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { JsonRecord } from '@/kernel/net/values';
import { haptic } from '@/kernel/platform/haptics';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { useIsCovered } from '@/kernel/ui/page-view/use-is-covered';
import { allowTask } from './allow-task';
import { readGhostTask } from './ghost-task-script';

export type TaskStatus = 'idle' | 'running' | 'completed' | 'yielded';

interface TaskOutcome {
  ok: boolean;
  executedSteps: number;
  skippedSteps: number;
  error?: string;
}

interface GhostTaskInputs {
  appId?: string | null;
  /** The app of the launch plan. */
  launchAppId?: string | null;
  /** The page is there and can be worked on. */
  running: boolean;
  wireTransport: GhostWireTransport | null;
  taskScriptRef: JsonRecord | null;
  /**
   * The task that was started last, so that it doesn't run twice. Belongs to the caller, because it has to outlive this
   * hook.
   */
  startedTaskRef: RefObject<string>;
  confirmGate?: {
    confirmGate(request: GhostConfirmRequest): Promise<GhostConfirmAnswer>;
  };
  overlayRef: RefObject<GhostOverlayHandle | null>;
  locale?: string;
  onTaskStarted?: () => void;
  onTaskFinished?: (outcome: TaskOutcome) => void;
}

interface Shown {
  taskStatus: TaskStatus;
  taskLabel?: string;
}

const IDLE: Shown = { taskStatus: 'idle' };
const WIRE_TIMES = { handshakeMs: 8000, timeoutMs: 10_000 };

/** Does the task that a run was opened with, as soon as the app's page is there. */
export function useGhostTaskRunner(inputs: GhostTaskInputs) {
  const { running, wireTransport, taskScriptRef, startedTaskRef, locale = 'zh' } = inputs;
  const texts = useTexts(RUN_SCREEN_TEXTS).ghost;
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(IDLE);
  const current = useRef<GhostRun>(null);
  const question = useRef<AbortController>(null);
  const [endedRuns, setEndedRuns] = useState(0);
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const taskKey = taskScriptRef ? JSON.stringify(taskScriptRef) : '';

  /** All messages share one timer, so that an earlier task's timer can't hide a newer task's message. */
  function show(next: Shown, idleAfterMs?: number) {
    clearTimeout(idleTimer.current);
    setShown(next);
    if (idleAfterMs) idleTimer.current = setTimeout(() => setShown(IDLE), idleAfterMs);
  }

  const askGate = useEffectEvent(
    async (request: GhostConfirmRequest): Promise<GhostConfirmAnswer> =>
      inputs.confirmGate?.confirmGate(request) ?? 'decline',
  );

  // Below a sheet nobody sees what is done, and the page would take the focus from what its user types there.
  const isCovered = useIsCovered();
  const holdWhileCovered = useEffectEvent(() => {
    if (isCovered) current.current?.pause();
    else current.current?.resume();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is what the run waits for
  useEffect(() => holdWhileCovered(), [isCovered]);

  const noteStep = useEffectEvent(({ op }: GhostStepEvent) => {
    const labels: Record<string, string> = {
      type: texts.inputting,
      tap: texts.finalizing,
      wait: texts.sensing,
      swipe: texts.scrolling,
      expect: texts.verifying,
    };
    show({ taskStatus: 'running', taskLabel: labels[op] ?? texts.processing });
  });

  const noteEnd = useEffectEvent((result: GhostRunResult) => {
    const { ok, executedSteps, skippedSteps } = result;
    const error = result.ok ? undefined : result.code;
    inputs.onTaskFinished?.({ ok, executedSteps, skippedSteps, error });
    if (ok) {
      haptic('success');
      show({ taskStatus: 'completed', taskLabel: texts.completed }, 3500);
    } else if (error === 'E_YIELDED') show({ taskStatus: 'yielded' }, 2400);
    else if (error === 'E_ABORTED' || error === 'E_CONFIRM_DECLINED') {
      show({ taskStatus: 'yielded', taskLabel: texts.cancelled }, 1800);
    } else show({ taskStatus: 'yielded', taskLabel: texts.smoothFinish }, 3500);
  });

  const perform = useEffectEvent(
    (
      script: GhostScript,
      driver: GhostWireDriver,
      allows?: GhostRunOptions['allows'],
    ): Promise<unknown> => {
      const run = runScript(script, {
        driver,
        allows,
        overlay: inputs.overlayRef.current?.overlayPort,
        locale,
        reducedMotion,
        confirm: inputs.confirmGate && ((request) => askGate(request)),
      });
      current.current = run;
      const report = reportTo(script);
      run.on('state', () => holdWhileCovered());
      run.on('step', (event) => {
        if (current.current === run) noteStep(event);
        report.step(event);
      });
      return run.done.then((result) => {
        driver.dispose();
        report.end(result);
        if (current.current !== run) return;
        current.current = null;
        noteEnd(result);
        setEndedRuns((count) => count + 1);
      });
    },
  );

  /**
   * Asks the user first, because the task may come from anyone: a link can contain any task, together with any page.
   */
  async function askFirst(script: GhostScript, driver: GhostWireDriver, appId: string) {
    const asked = new AbortController();
    question.current = asked;
    const allows = await allowTask(driver, script, { appId, locale, until: asked.signal });
    question.current = null;
    if (allows && !asked.signal.aborted) {
      // The task may ask again while it runs. When it ends, an open question is closed.
      return perform(script, driver, allows).then(() => asked.abort());
    }
    driver.dispose();
    if (!asked.signal.aborted) show({ taskStatus: 'yielded', taskLabel: texts.cancelled }, 1800);
  }

  const start = useEffectEvent(() => {
    // The task has been removed from the address, so the user may ask for the same one again.
    if (!taskKey) startedTaskRef.current = '';
    if (!running || !wireTransport || !taskScriptRef || current.current || question.current) return;
    if (startedTaskRef.current === taskKey) return;
    // Set before anything can fail, so that a failed task isn't tried again and again.
    startedTaskRef.current = taskKey;
    inputs.onTaskStarted?.();
    const appId = inputs.appId || inputs.launchAppId || 'app';
    const script = readGhostTask(taskScriptRef, { appId, locale });
    if (!script) return show({ taskStatus: 'yielded', taskLabel: texts.cannotStart }, 3500);

    const driver = createWireDriver({ transport: wireTransport, ...WIRE_TIMES });
    show({ taskStatus: 'running', taskLabel: texts.autoRunning });
    if (takeWishedTask(taskScriptRef)) void perform(script, driver);
    else void askFirst(script, driver, appId);
  });

  const hasTransport = wireTransport !== null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may be what the task has waited for
  useEffect(() => start(), [running, hasTransport, taskKey, endedRuns]);

  useEffect(
    () => () => {
      clearTimeout(idleTimer.current);
      question.current?.abort();
      const run = current.current;
      current.current = null;
      run?.abort();
    },
    [],
  );

  return {
    ...shown,
    /** The same task may then start again. */
    resetTask() {
      const run = current.current;
      current.current = null;
      startedTaskRef.current = '';
      question.current?.abort();
      run?.abort();
      show(IDLE);
    },
    abortTask() {
      question.current?.abort();
      current.current?.abort();
      show({ taskStatus: 'yielded', taskLabel: texts.cancelled }, 2400);
    },
  };
}

/** If the server has planned this task, it is told how each step went. */
function reportTo({ mode, steps, meta }: GhostScript) {
  const runId = meta?.runId;
  if (typeof runId !== 'string' || !runId) return { step() {}, end() {} };
  return {
    step({ index, ok, code }: GhostStepEvent) {
      // Events give the step's place among the steps that are performed. A task leaves out those that are only for
      // demonstrations.
      const performed = mode === 'task' ? steps.filter(({ demoOnly }) => !demoOnly) : steps;
      void reportOrchStepReceipt(runId, {
        stepId: performed[index]?.id || `step_${index}`,
        status: ok ? 'success' : 'failed',
        error: code,
        timestamp: Date.now(),
      });
    },
    end(result: GhostRunResult) {
      if (result.ok || !['E_YIELDED', 'E_ABORTED'].includes(result.code)) return;
      void cancelOrchRun(runId, `Runner interrupted: ${result.code}`);
    },
  };
}
