/*
 * Builds the example traces that guests see in place of their own. The list and the detail share
 * their ids: `example` puts the common prefix before each, `showcaseTrace` finds the summary by
 * the full id, and `templateOf` derives the template name from it, so that a run and its root span
 * are named alike.
 */
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { textsNow } from '@/kernel/i18n/texts';
import type { FlameGraphNode } from './flame-node';
import type { TraceDetail, TraceRun } from './trace-run';

const HOUR_MS = 3_600_000;
/**
 * Taken once, so that repeated calls give the same start times. With the current time in its
 * place, the list and a detail opened later would disagree.
 */
const LOADED_AT = Date.now();
const SHOWCASE_ID = 'tr_showcase_';

/** Runs as a guest may have some later. */
export function showcaseTraceRuns(): TraceRun[] {
  // Looked up on each call, not once at load like the time above.
  const texts = textsNow(LAB_TEXTS).trace;
  return [
    example({
      id: 'rag_qa',
      hoursAgo: 1,
      totalDurationMs: 468,
      spanCount: 5,
      goal: texts.sampleRagGoal,
      kindId: 'research',
    }),
    example({
      id: 'microapp_daraz',
      hoursAgo: 2,
      totalDurationMs: 1250,
      spanCount: 6,
      goal: texts.sampleAppGoal,
      kindId: 'app',
    }),
    example({
      id: 'crew_pipeline',
      hoursAgo: 4,
      totalDurationMs: 820,
      spanCount: 4,
      goal: texts.sampleCrewGoal,
      kindId: 'coding',
    }),
  ];
}

/** Nothing can be made from a run that never was. */
export function isShowcaseTrace(traceId: string): boolean {
  return traceId.startsWith(SHOWCASE_ID);
}

export function showcaseTrace(traceId: string): TraceDetail {
  // An unknown id gets a null summary, but still a flame graph.
  const summary = showcaseTraceRuns().find((run) => run.traceId === traceId) ?? null;
  return { traceId, summary, flameGraph: showcaseFlame(traceId) };
}

interface Example {
  id: string;
  hoursAgo: number;
  totalDurationMs: number;
  spanCount: number;
  goal: string;
  kindId: string;
}

/**
 * With `hoursAgo` 1 and a duration of 468, the run starts 3,600,000 ms before loading and ends 468
 * ms after its start.
 */
function example({ id, hoursAgo, goal, kindId, ...run }: Example): TraceRun {
  const traceId = SHOWCASE_ID + id;
  const startTime = LOADED_AT - hoursAgo * HOUR_MS;
  return {
    ...run,
    traceId,
    rootSpanName: templateOf(traceId),
    status: 'ok',
    startTime,
    endTime: startTime + run.totalDurationMs,
    attributes: { goal, kindId },
  };
}

function templateOf(traceId: string): string {
  // Looks for a part of the id, so a new example needs a branch here or gets the crew template.
  if (traceId.includes('rag')) return 'workflow_tpl_hybrid_rag_qa';
  if (traceId.includes('daraz')) return 'workflow_tpl_microapp_daraz';
  return 'workflow_tpl_multiagent_crew';
}

/**
 * The times add up: the children take 120 + 180 + 126 = 426 ms, and the root's own 42 make 468.
 */
function showcaseFlame(traceId: string): FlameGraphNode {
  return {
    spanId: `span_root_${traceId}`,
    name: templateOf(traceId),
    durationMs: 468,
    selfTimeMs: 42,
    status: 'ok',
    attributes: { traceId, engine: 'Orvanta universal native orchestrator' },
    children: [
      {
        spanId: 'span_s1',
        name: 'step_tokenization_rrf',
        durationMs: 120,
        selfTimeMs: 25,
        status: 'ok',
        attributes: { kind: 'rag.search', port: 8221 },
        children: [],
      },
      {
        spanId: 'span_s2',
        name: 'step_vector_rerank',
        durationMs: 180,
        selfTimeMs: 30,
        status: 'ok',
        attributes: { kind: 'rerank', algorithm: 'RRF-60' },
        children: [],
      },
      {
        spanId: 'span_s3',
        name: 'step_llm_synthesize',
        durationMs: 126,
        selfTimeMs: 126,
        status: 'ok',
        attributes: { kind: 'llm.generate', model: 'claude-3-5-sonnet' },
        children: [],
      },
    ],
  };
}
