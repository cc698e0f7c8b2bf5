import type { FlameGraphNode } from './flame-node';

/** A run that the platform has traced. */
export interface TraceRun {
  traceId: string;
  /** The template that it followed. */
  rootSpanName: string;
  /** "ok", "error", or what a later platform may say. */
  status: string;
  totalDurationMs: number;
  spanCount: number;
  /** In milliseconds. */
  startTime: number;
  endTime: number;
  attributes?: { goal?: string; kindId?: string };
}

export interface TraceDetail {
  traceId: string;
  summary: TraceRun | null;
  flameGraph: FlameGraphNode;
}
