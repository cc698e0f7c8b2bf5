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
  /** Without one nothing is drawn. */
  overlay?: GhostOverlayPort;
  plugins?: readonly GhostPlugin[];
  clock?: GhostClock;
  runId?: string;
  locale?: string;
  /** What the placeholders of a task's texts are filled from. */
  ctx?: Readonly<Record<string, unknown>>;
  /** Asks the user before a step that has to be agreed to. Without it a task with such a step fails. */
  confirm?: (request: GhostConfirmRequest) => Promise<GhostConfirmAnswer>;
  /** Whether the step may touch what was found for it, where somebody else than the user has written the script. */
  allows?: (step: GhostStep, found: readonly GhostRect[]) => Promise<boolean>;
  telemetry?: GhostTelemetry;
  signal?: AbortSignal;
  /** Of a looping showcase. */
  maxLoops?: number;
  reloadBetweenLoops?: boolean;
  reducedMotion?: boolean;
}
