/*
 * Reads traced runs and their span trees from the platform, and asks it to fork a run. Both reads
 * wait until the session has settled and give a guest built-in examples without a request; forking
 * makes no such check. Answers are unwrapped by `labData` and then read field by field: a bad row
 * is left out of the list, while a missing root span or run id leaves nothing of the whole answer.
 */
import { ask } from '@/kernel/net/ask';
import { listOf, numberOf, oneOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import type { FlameGraphNode } from './flame-node';
import { labData } from './lab-calls';
import type { TraceDetail, TraceRun } from './trace-run';
import { showcaseTrace, showcaseTraceRuns } from './trace-showcase';

interface TraceQuery {
  limit?: number;
  offset?: number;
  tenantId?: string;
  userId?: string;
}

interface ForkRequest {
  baseRunId: string;
  forkFromStepId: string;
  newRunId?: string;
  /** Its `output` becomes that of the step. */
  overrideData?: JsonRecord;
}

/** A run that goes on from a step of another. */
export interface ForkSnapshot {
  runId: string;
  /** By step id, in their order. */
  steps: JsonRecord;
}

export const TRACES_PATH = '/v1/orch/tracing/runs';
export const FORK_PATH = '/v1/orch/checkpoint/fork';

/**
 * For the two reads; a fork sets no limit of its own.
 */
const TIMEOUT_MS = 4_000;
/** Deeper spans are left out: a view nests as deep as its trace. */
const DEEPEST = 24;

/** The account's latest runs; a guest has none and sees examples. */
export async function fetchTraceRuns({
  limit = 20,
  offset = 0,
  tenantId,
  userId,
}: TraceQuery = {}): Promise<Result<TraceRun[]>> {
  if (!(await isSignedInSettled())) return { ok: true, value: showcaseTraceRuns() };
  const query = { limit, offset, tenantId, userId };
  return ask({ path: TRACES_PATH, query, timeoutMs: TIMEOUT_MS }, (answer) =>
    listOf(labData(answer), 'traces', readRun, { unique: 'traceId' }),
  );
}

export async function fetchTraceFlameGraph(traceId: string): Promise<Result<TraceDetail>> {
  if (!(await isSignedInSettled())) return { ok: true, value: showcaseTrace(traceId) };
  const path = `${TRACES_PATH}/${encodeURIComponent(traceId)}`;
  return ask({ path, timeoutMs: TIMEOUT_MS }, (answer) => {
    const data = labData(answer);
    const flameGraph = readSpan(data?.flameGraph);
    // The summary may be null, but without a readable root span there is no detail at all.
    return flameGraph && { traceId, summary: readRun(data?.summary), flameGraph };
  });
}

export function forkWorkflowRun(request: ForkRequest): Promise<Result<ForkSnapshot>> {
  return ask({ path: FORK_PATH, body: request }, (answer) => {
    const snapshot = recordOf(labData(answer), 'snapshot');
    const runId = textOf(snapshot, 'runId');
    // The run id is required, while missing steps become an empty record.
    return runId ? { runId, steps: recordOf(snapshot, 'steps') ?? {} } : null;
  });
}

function readRun(row: unknown): TraceRun | null {
  const traceId = textOf(row, 'traceId');
  const rootSpanName = textOf(row, 'rootSpanName');
  const totalDurationMs = numberOf(row, 'totalDurationMs', { min: 0 });
  // Compared with null because 0 is a valid duration: `!totalDurationMs` would drop such a run.
  // Fields not tested here fall back to 0 or an empty text.
  if (!traceId || !rootSpanName || totalDurationMs === null) return null;
  const attributes = recordOf(row, 'attributes');
  return {
    traceId,
    rootSpanName,
    status: textOf(row, 'status') ?? '',
    totalDurationMs,
    spanCount: numberOf(row, 'spanCount', { min: 0, whole: true }) ?? 0,
    startTime: numberOf(row, 'startTime') ?? 0,
    endTime: numberOf(row, 'endTime') ?? 0,
    attributes: withoutNone({
      goal: textOf(attributes, 'goal'),
      kindId: textOf(attributes, 'kindId'),
    }),
  };
}

/**
 * Any status but "error" is read as "ok", unlike that of a run, which is kept as it came.
 */
function readSpan(value: unknown, depth = 0): FlameGraphNode | null {
  const spanId = textOf(value, 'spanId');
  const name = textOf(value, 'name');
  const durationMs = numberOf(value, 'durationMs', { min: 0 });
  // The root has depth 0, so 25 levels can be kept. A span at depth 25 gives null before its
  // children are read, which ends the recursion. A span that is refused takes everything below it
  // along.
  if (!isRecord(value) || !spanId || !name || durationMs === null || depth > DEEPEST) return null;
  const attributes = recordOf(value, 'attributes');
  return {
    spanId,
    name,
    durationMs,
    selfTimeMs: numberOf(value, 'selfTimeMs', { min: 0 }) ?? 0,
    status: oneOf(value, 'status', ['error']) ?? 'ok',
    ...(attributes && { attributes }),
    children: listOf(value.children, [], (child) => readSpan(child, depth + 1)) ?? [],
  };
}
