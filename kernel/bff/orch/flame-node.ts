/** A span of a trace: some work with its own time, and the spans that it started. */
export interface FlameGraphNode {
  /** Its own within the trace. */
  spanId: string;
  name: string;
  /** The children's time included. */
  durationMs: number;
  selfTimeMs: number;
  status: 'ok' | 'error';
  /** Shown in their order. A text `stepId` names the step of the plan. */
  attributes?: Record<string, unknown>;
  children?: FlameGraphNode[];
}
