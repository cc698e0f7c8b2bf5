import type { Hono } from 'hono';
import type { Accounts } from './accounts.ts';
import type { Purses } from './purses.ts';

/** A work that somebody has published. */
export interface Publication {
  username: string;
  key: string;
  contentId: string;
  jobId: string;
  title: string;
  kind?: string;
  summary?: string;
  coverUrl?: string;
  publishedAt: number;
  withdrawn: boolean;
}

/** A goal that was planned for a device. */
export interface OrchRun {
  runId: string;
  username: string;
  goal: string;
  kind: string;
  steps: { id: string; kind: string; title: string }[];
  startedAt: number;
  /** How the steps went, as the device told it. */
  receipts: { stepId: string; status: string; durationMs: number }[];
}

/** What the services share. It lasts until the next `POST /_test/reset`, and so does what a service keeps. */
export interface Platform {
  accounts: Accounts;
  purses: Purses;
  /** The latest first. */
  publications: Publication[];
  /** The latest first. */
  runs: OrchRun[];
  /**
   * How a test steers a service: `POST /_test/steer` with `{ [name]: { … } }` changes the record, which the
   * service reads at each request. It begins as what the service does unasked.
   */
  wishes<T extends object>(name: string, unasked: T): T;
}

export type Service = (platform: Platform) => Hono;
