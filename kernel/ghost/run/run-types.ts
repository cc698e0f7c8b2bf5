import type { GhostMode, GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';

export type GhostErrorCode =
  | 'E_NO_RECEIVER'
  | 'E_SCRIPT_INVALID'
  | 'E_VERSION_MISMATCH'
  | 'E_TARGET_NOT_FOUND'
  | 'E_EXPECT_TIMEOUT'
  | 'E_WIRE_TIMEOUT'
  | 'E_YIELDED'
  | 'E_CONFIRM_DECLINED'
  | 'E_ABORTED'
  | 'E_CONFIRM_UNAVAILABLE'
  | 'E_STALE_REF'
  | 'E_CAP_UNSUPPORTED';

/** In fractions of the web view. */
export interface GhostRect {
  x: number;
  y: number;
  w: number;
  h: number;
  /**
   * The slot of the found element or of the marked element around it; where several are marked, one of
   * `NEVER_TAP_SLOTS` comes first. The runner asks the user by it, however the script named its target.
   */
  slot?: string;
  /** What the page calls the element. */
  name?: string;
}

export type GhostWireMode = 'demo' | 'live';

export interface GhostReady {
  gtCount?: number;
  rv?: unknown;
  caps?: readonly string[];
  slots?: readonly string[];
}

export interface GhostActed {
  ok: boolean;
  code?: string;
  skipped?: boolean;
}

/** The page as the host drives it. Requests reject with a `GhostError`. */
export interface GhostWireDriver {
  readonly lastReady: GhostReady | null;
  /** Null when no page answers in time. */
  hello(mode: GhostWireMode, runId?: string): Promise<GhostReady | null>;
  resolve(target: GhostTarget): Promise<GhostRect | null>;
  act(step: GhostStep, digest?: unknown): Promise<GhostActed>;
  snapshot(): Promise<unknown>;
  read(target: GhostTarget): Promise<unknown>;
  reload(mode?: GhostWireMode): Promise<void>;
  onOutput(listener: (key: string, value: unknown) => void): () => void;
  onTouch(listener: () => void): () => void;
  onRecorded(listener: (step: GhostStep) => void): () => void;
  dispose(): void;
}

/** The pointer over the page. What gives a promise is awaited. */
export interface GhostOverlayPort {
  flyTo(rect: GhostRect, ms?: number): Promise<void>;
  press(): Promise<void>;
  doublePress?(): Promise<void>;
  longPress?(ms?: number): Promise<void>;
  fadeIn(): void;
  fadeOut(): void;
}

export interface GhostClock {
  now(): number;
  /** Rejects when the signal fires first. */
  sleep(ms: number, signal?: AbortSignal): Promise<void>;
}

export interface GhostConfirmRequest {
  /** What the script calls this step. Its author may have written anything here. */
  stepLabel: string;
  stepIndex: number;
  /** The page marks the element as one that deletes something, so the question has to say that. */
  deletes?: boolean;
}

export type GhostConfirmAnswer = 'confirm' | 'decline';

export type GhostRunState =
  | 'idle'
  | 'starting'
  | 'running'
  | 'confirming'
  | 'paused'
  | 'finished'
  | 'yielded'
  | 'aborted'
  | 'failed';

export interface GhostStepEvent {
  /** The step's place among the steps that are performed. A task leaves out its `demoOnly` steps. */
  index: number;
  op: string;
  /** False only for a step that ended the run or its pass. */
  ok: boolean;
  skipped?: boolean;
  code?: GhostErrorCode;
}

export interface GhostRunEvents {
  state: GhostRunState;
  step: GhostStepEvent;
  yield: { index: number };
  loop: { loop: number };
}

interface RunTally {
  outputs: Record<string, unknown>;
  executedSteps: number;
  skippedSteps: number;
}

export type GhostRunResult =
  | (RunTally & { ok: true; loops: number })
  | (RunTally & {
      ok: false;
      code: GhostErrorCode;
      /** -1 when the run ended before its first step. */
      atStep: number;
    });

export interface GhostRun {
  readonly runId: string;
  readonly state: GhostRunState;
  /** Holds the run before its next step. */
  pause(): void;
  resume(): void;
  abort(): void;
  on<Name extends keyof GhostRunEvents>(
    event: Name,
    listener: (value: GhostRunEvents[Name]) => void,
  ): () => void;
  /** Never rejects. */
  readonly done: Promise<GhostRunResult>;
}

export interface GhostTelemetry {
  emit(name: string, props: Record<string, unknown>): void;
}

export interface GhostStepContext {
  runId: string;
  index: number;
  mode: GhostMode;
  locale?: string;
  /** Passes completed so far. */
  loop: number;
}
