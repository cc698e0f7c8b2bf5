/** A text, or one text a language under locale tags such as "zh" or "zh-TW". `pickLocalized` reads both. */
export type GhostText = string | { readonly [locale: string]: string | undefined };

/** "showcase" demonstrates and may loop; "task" does a job for the user, once. */
export type GhostMode = 'showcase' | 'task';

export type GhostDirection = 'up' | 'down' | 'left' | 'right';

/** In fractions of the page: 0 to 1, `y` growing downwards. */
export interface GhostPoint {
  x: number;
  y: number;
}

/** One element of the page. At least one of the first five fields says which. */
export interface GhostTarget {
  /** The name that the page gives the element for the ghost. */
  gt?: string;
  slot?: string;
  role?: unknown;
  point?: GhostPoint;
  /** A node of a live snapshot. Scripts hold none. */
  ref?: unknown;
  /** Which of several that match, from 0. */
  nth?: number;
  name?: GhostText;
}

/** What each operation reads of it stands in `step-rules.ts`. */
export interface GhostStep {
  /** One of `CORE_OPS`, or the name of a plugin's operation. */
  op: string;
  id?: string;
  label?: GhostText;
  /** May be skipped when the page has no place for it. */
  optional?: true;
  /** Left out of tasks. */
  demoOnly?: true;
  /** Of a tap: the user is asked first. */
  confirm?: true;
  target?: GhostTarget;
  from?: GhostTarget;
  to?: GhostTarget;
  text?: GhostText;
  dir?: GhostDirection;
  value?: unknown;
  index?: number;
  /** Of "toggle" the state wanted, of "wait_for" what to wait for. */
  state?: boolean | 'visible' | 'hidden';
  scale?: number;
  ms?: number;
  delayMs?: number;
  durationMs?: number;
  timeoutMs?: number;
}

export interface GhostScript {
  v: 1;
  appId: string;
  mode: GhostMode;
  steps: readonly GhostStep[];
  loop?: boolean;
  source?: 'template' | 'autotour';
  contentHash?: string;
  meta?: { runId?: string; intent?: string; traceId?: string };
}

export interface GhostScriptIssue {
  /** The step's index; null for the whole script. */
  at: number | null;
  message: string;
}
