import { linkAbortTimeout } from '@/kernel/bff/chat/abort-link';
import { createLineCutter, eventDataOf } from '@/kernel/bff/chat/event-lines';
import { getAppEnv } from '@/kernel/env/app-env';
import { firstOf, numberOf, textOf, timeOf, withoutNone } from '@/kernel/net/fields';
import type { OrchStep } from './orch-model';

const EVENTS_PATH = '/v1/orch/stream/workflow-events';
const SERVER_DELAY_MS = 100;
/** On top of what the steps take. A server that says nothing would else hold the run for ever. */
const PATIENCE_MS = 30_000;

/** Something that happened in a run. */
export interface WorkflowEvent {
  /** "workflow.started", "step.started", "step.completed", "workflow.completed", "workflow.failed", or another. */
  type: string;
  workflowId: string;
  runId: string;
  stepId?: string;
  /** In milliseconds. */
  timestamp: number;
  progressPercent?: number;
  data?: unknown;
}

/** What is to be played. */
export interface WorkflowRun {
  workflowId: string;
  runId: string;
  steps: readonly Pick<OrchStep, 'id' | 'title' | 'kind'>[];
  /** How long each step takes. */
  simulateDelayMs?: number;
}

interface RunListener {
  onEvent: (event: WorkflowEvent) => void;
  signal: AbortSignal;
}

/** Hands over each event as soon as its line is whole. False when the stream can't be had, or broke off. */
export async function streamWorkflowEvents(
  run: WorkflowRun,
  { onEvent, signal }: RunListener,
): Promise<boolean> {
  const { steps, simulateDelayMs = SERVER_DELAY_MS } = run;
  const link = linkAbortTimeout(signal, PATIENCE_MS + steps.length * simulateDelayMs);
  try {
    const body = await openStream({ ...run, simulateDelayMs }, link.signal);
    if (!body) return false;
    const lines = createLineCutter((line) => {
      const event = readEvent(eventDataOf(line), run);
      if (event && !signal.aborted) onEvent(event);
    });
    // A letter may be cut between two chunks.
    const decoder = new TextDecoder();
    while (true) {
      const { done, value } = await body.read();
      if (done || signal.aborted) return true;
      lines.push(decoder.decode(value, { stream: true }));
    }
  } catch {
    return false;
  } finally {
    link.dispose();
  }
}

async function openStream(run: WorkflowRun, signal: AbortSignal) {
  const steps = run.steps.map(({ id, title, kind }) => ({ id, title, kind }));
  const response = await fetch(getAppEnv().apiBaseUrl.replace(/\/+$/, '') + EVENTS_PATH, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'text/event-stream' },
    body: JSON.stringify({ ...run, steps }),
    signal,
    credentials: 'omit',
  });
  const isGood = response.status >= 200 && response.status < 300;
  return isGood ? response.body?.getReader?.() : undefined;
}

function readEvent(sent: unknown, { workflowId, runId }: WorkflowRun): WorkflowEvent | null {
  const type = textOf(sent, 'type');
  if (!type) return null;
  return {
    type,
    workflowId: textOf(sent, 'workflowId') ?? workflowId,
    runId: textOf(sent, 'runId') ?? runId,
    timestamp: timeOf(sent, 'timestamp') ?? Date.now(),
    ...withoutNone({
      stepId: textOf(sent, 'stepId'),
      progressPercent: numberOf(sent, 'progressPercent', { min: 0, max: 100 }),
      data: firstOf(sent, 'data'),
    }),
  };
}
