/*
 * Turns a plan into an estimated trace: a root span with one child for each step, in the order of
 * the plan. Durations come from the kind of step, not from a clock, and the root lasts as long as
 * its children together. The trace view uses it when it has steps but no recorded trace.
 */
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';

/** Values that belong to the whole run, in the order in which they are shown. */
export type Baggage = Readonly<Record<string, string>>;

const KIND_MS: { readonly [kind: string]: number } = {
  'rag.search': 46,
  'webhook.dispatch': 24,
  'loop.eval': 110,
  'crew.delegate': 78,
};
const MODEL_MS = 240;

/** How the run of a plan may look, by what its kinds of steps usually take. */
export function buildFlameGraphFromSteps(
  steps: readonly OrchStep[],
  traceId = `tr_${Date.now()}`,
  baggage: Baggage = {},
): FlameGraphNode {
  if (steps.length === 0) return EMPTY;
  const children = steps.map((step, at) => spanOf(step, at, baggage));
  const sum = children.reduce((total, { durationMs }) => total + durationMs, 0);
  return {
    spanId: `sp_root_${traceId.slice(-8)}`,
    name: 'orch.pipeline.execute',
    durationMs: Math.max(1, sum),
    selfTimeMs: Math.max(6, Math.floor(sum * 0.08)),
    status: 'ok',
    attributes: { stepCount: steps.length, traceId, ...baggage },
    children,
  };
}

const EMPTY: FlameGraphNode = {
  spanId: 'sp_empty',
  name: 'orch.pipeline.empty',
  durationMs: 0,
  selfTimeMs: 0,
  status: 'ok',
  children: [],
};

/**
 * Keeps the step's id among the attributes, because the details read it there to inspect or fork
 * the step.
 */
function spanOf(step: OrchStep, at: number, baggage: Baggage): FlameGraphNode {
  const { id, title, kind, capability, dependsOn = [] } = step;
  const durationMs = usualMs(kind, at);
  return {
    spanId: `sp_${id}`,
    name: title || kind,
    durationMs,
    selfTimeMs: durationMs,
    status: 'ok',
    attributes: {
      stepId: id,
      kind,
      ...(capability && { capability }),
      dependsOnCount: dependsOn.length,
      ...baggage,
    },
  };
}

/**
 * Kinds that aren't listed vary by position: 28, 40, 52, then 28 again. So `rag.search`, a
 * `model.` step and a `checkpoint` in third place take 46 + 240 + 52 = 338 ms.
 */
function usualMs(kind: string, at: number): number {
  if (kind.startsWith('model.')) return MODEL_MS;
  return KIND_MS[kind] ?? 28 + 12 * (at % 3);
}
