import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';

interface SpanPlace {
  span: FlameGraphNode;
  depth: number;
  /** The path from the root. The span's id is not enough, since it may occur twice. */
  key: string;
}

/** The spans to draw, from top to bottom. */
export function openSpans(
  root: FlameGraphNode,
  isCollapsed: (spanId: string) => boolean,
): SpanPlace[] {
  const places: SpanPlace[] = [];
  const add = (span: FlameGraphNode, depth: number, key: string) => {
    places.push({ span, depth, key });
    if (isCollapsed(span.spanId)) return;
    for (const [at, child] of (span.children ?? []).entries())
      add(child, depth + 1, `${key}.${at}`);
  };
  add(root, 0, '0');
  return places;
}

/** How much of its track a bar fills, in percent: even a moment can be seen. */
export function barWidth(durationMs: number, totalMs: number): number {
  return Math.min(100, Math.max(4, (durationMs / totalMs) * 100));
}

/** A value of any shape on one line. */
export function valueText(value: unknown): string {
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
