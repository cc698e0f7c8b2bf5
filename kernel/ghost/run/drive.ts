import type { GhostMode, GhostPoint } from '@/kernel/ghost/script/script-types';
import type { GhostMiddleware, GhostPluginOp } from './plugins';
import type { RunLife } from './run-life';
import type { GhostRunOptions } from './run-options';
import type { GhostClock } from './run-types';

/** The lower middle of the page, where a thumb rests. */
export const POINTER_START: GhostPoint = { x: 0.5, y: 0.85 };

/** One run, as its steps share it. */
export interface Drive
  extends Pick<
    GhostRunOptions,
    'driver' | 'overlay' | 'locale' | 'ctx' | 'confirm' | 'allows' | 'reducedMotion'
  > {
  readonly runId: string;
  readonly mode: GhostMode;
  readonly clock: GhostClock;
  readonly life: RunLife;
  readonly ops: ReadonlyMap<string, GhostPluginOp>;
  readonly middleware: readonly GhostMiddleware[];
  report(name: string, props: Record<string, unknown>): void;
  /** What the page can do. */
  caps: readonly string[];
  pointer: GhostPoint;
  /** The current step; -1 before the first. */
  at: number;
  loops: number;
  executedSteps: number;
  skippedSteps: number;
}
