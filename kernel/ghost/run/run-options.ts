import type { GhostStep } from '@/kernel/ghost/script/script-types';
import type { GhostPlugin } from './plugins';
import type {
  GhostClock,
  GhostConfirmAnswer,
  GhostConfirmRequest,
  GhostOverlayPort,
  GhostRect,
  GhostTelemetry,
  GhostWireDriver,
} from './run-types';

export interface GhostRunOptions {
  driver: GhostWireDriver;
  /** Draws the pointer. If absent, nothing is drawn. */
  overlay?: GhostOverlayPort;
  plugins?: readonly GhostPlugin[];
  clock?: GhostClock;
  runId?: string;
  locale?: string;
  /** What the placeholders of a task's texts are filled from. */
  ctx?: Readonly<Record<string, unknown>>;
  /** Asks the user before a step that has to be agreed to. Without it a task with such a step fails. */
  confirm?: (request: GhostConfirmRequest) => Promise<GhostConfirmAnswer>;
  /**
   * Decides whether a step may touch what was found for it. Needed when the script was not written for the user who
   * runs it.
   */
  allows?: (step: GhostStep, found: readonly GhostRect[]) => Promise<boolean>;
  telemetry?: GhostTelemetry;
  signal?: AbortSignal;
  /** The most rounds of a showcase that loops. */
  maxLoops?: number;
  reloadBetweenLoops?: boolean;
  reducedMotion?: boolean;
}
