import type { Hono } from 'hono';
import type { Accounts } from './accounts.ts';
import type { AppShelf } from './app-shelf.ts';
import type { CreationJobs } from './creation-jobs.ts';
import type { Orders } from './orders.ts';
import type { Purses } from './purses.ts';
import type { Wishes } from './wishes.ts';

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
  /** What else it was published with, by the names that it was sent under. */
  more?: Record<string, unknown>;
  publishedAt: number;
  withdrawn: boolean;
}

/** Everybody can see it now. */
export function isPublic({ publishedAt, withdrawn }: Publication): boolean {
  return !withdrawn && publishedAt <= Date.now();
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
  shelf: AppShelf;
  purses: Purses;
  orders: Orders;
  jobs: CreationJobs;
  /** The latest first. */
  publications: Publication[];
  /** The latest first. */
  runs: OrchRun[];
  wishes: Wishes;
}

export type Service = (platform: Platform) => Hono;
