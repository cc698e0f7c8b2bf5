/*
 * Builds a fixed tree of spans that the trace view falls back on when it has neither a recorded
 * trace nor steps. Its times add up: the children's 4, 9, 48, 302 and 5 ms and the root's own 14
 * make 382. No span has a `stepId`, so the details offer no step to inspect.
 */
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';

/** Shown where there is no plan yet. */
export const DEFAULT_DEMO_TRACE_NODE: FlameGraphNode = {
  ...span('sp_root_orch', 'orch.pipeline.execute', 382, 14),
  attributes: { tenantId: 'default', routeTier: 'standard', speculativeRacing: true },
  children: [
    {
      ...span('sp_guardrail_redact', 'guardrails.pii_redact', 4),
      attributes: { redactedCount: 0, strategy: 'zero_leakage' },
    },
    {
      ...span('sp_semantic_cache', 'cache.semantic_lookup', 9),
      attributes: { hit: false, similarity: 0.62 },
    },
    {
      ...span('sp_rag_hybrid', 'rag.hybrid_search', 48, 12),
      attributes: { topK: 3, strategy: 'bm25_rrf' },
      children: [
        {
          ...span('sp_vector_knn', 'vector.pgvector_knn', 36),
          attributes: { indexType: 'hnsw', dimension: 1536 },
        },
      ],
    },
    {
      ...span('sp_llm_call', 'model.speculative_race', 302, 22),
      attributes: {
        primaryProvider: 'deepseek_r1',
        fallbackProvider: 'fast_edge',
        winner: 'primary',
        promptTokens: 412,
        completionTokens: 256,
      },
      children: [
        {
          ...span('sp_eval_gate', 'evals.faithfulness_gate', 280),
          attributes: { score: 0.96, threshold: 0.85, passed: true },
        },
      ],
    },
    {
      ...span('sp_checkpoint_wal', 'checkpoint.wal_persist', 5),
      attributes: { driver: 'postgres_jsonb', rowLevelIsolated: true },
    },
  ],
};

/**
 * Must stay a function declaration: the constant above calls it while the module loads, before
 * this line is reached. Without `selfTimeMs` a span counts all its time as its own, which fits
 * those without children.
 */
function span(
  spanId: string,
  name: string,
  durationMs: number,
  selfTimeMs = durationMs,
): FlameGraphNode {
  return { spanId, name, durationMs, selfTimeMs, status: 'ok' };
}
