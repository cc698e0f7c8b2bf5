import type { JsonRecord } from '@/kernel/net/values';

/** What a goal can be planned for. */
export const ORCH_KINDS = [
  'app',
  'music',
  'visual',
  'video',
  'research',
  'general',
  'coding',
  'writing',
  'analysis',
] as const;

export type OrchKind = (typeof ORCH_KINDS)[number];

/** The kinds that end in a job. */
export const ORCH_JOB_KINDS = ['music', 'visual', 'video'] as const satisfies OrchKind[];

export type OrchJobKind = (typeof ORCH_JOB_KINDS)[number];

/** What a step can do. A step of any other kind is kept, and does nothing. */
export const ORCH_STEP_KINDS = [
  'open.lumekit',
  'invoke.decl',
  'create.job',
  'memory.write',
  'notify.im',
  'confirm.human',
  'invoke',
  'confirm',
  'branch',
  'rag.search',
  'webhook.dispatch',
  'loop.eval',
  'crew.delegate',
] as const;

/** One step of a plan. Plans are linear: steps run in the order of their list. */
export interface OrchStep {
  /** Its own within the plan. */
  id: string;
  kind: string;
  title: string;
  /** The kind of media to make, the app to open, or what to invoke. */
  port?: string;
  capability?: string;
  inputMappings?: Record<string, unknown>;
  /** A ghost task, given whole. */
  script?: unknown;
  /** Ids of earlier steps. */
  dependsOn?: string[];
}

/** A plan that is kept, to be found again for goals that begin alike. */
export interface Playbook {
  id: string;
  title: string;
  kind: string;
  fingerprint: string;
  steps: readonly OrchStep[];
}

/** What a device does for a step. */
export type OrchAction =
  | { type: 'create.job'; kind: OrchJobKind; prompt: string }
  | { type: 'open.lumekit'; appId: string; prompt: string; script?: unknown }
  | { type: 'im.send' | 'memory.write' | 'confirm.human'; prompt: string }
  | { type: 'invoke'; capability: string; input: JsonRecord };

/** A goal with its plan, to be carried out on this device. */
export interface OrchRun<Action = OrchAction> {
  runId: string;
  /** "replay" of a playbook as it was, "match" of one in another order, or a new "plan". */
  mode: string;
  kind: string;
  playbookId: string;
  fingerprint: string;
  steps: readonly OrchStep[];
  /** In their order. */
  actions: readonly Action[];
  compiled: boolean;
}

/** How one step of a run went on this device. */
export interface StepReceipt {
  stepId: string;
  status: 'success' | 'failed' | 'skipped';
  durationMs?: number;
  output?: unknown;
  error?: string;
  telemetry?: {
    executedSteps?: number;
    skippedSteps?: number;
    skipRatio?: number;
    gestures?: string[];
  };
  /** In milliseconds. */
  timestamp: number;
}
