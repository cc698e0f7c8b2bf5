import type { Row } from './workspace.ts';

export interface Job {
  id: string;
  kind: string;
  prompt: string;
  at: number;
  /** Ordered on another device. */
  isForeign?: boolean;
  cancelledAt?: number;
  deletedAt?: number;
}

export interface Publication {
  content_id: string;
  job_id: string;
  title: string;
  status: 'published' | 'withdrawn';
  published_at: string;
}

/** What was paid for in the market. */
export interface Purchase {
  kind: 'app' | 'licence' | 'service' | 'exchange';
  /** The wish for an app, or the id of what was bought. */
  of: string;
  at: number;
}

/** What the server has of one user. All lists begin with the newest. */
export interface Account {
  name: string;
  credits: number;
  tier: string;
  jobs: Job[];
  publications: Publication[];
  purchases: Purchase[];
  apps: { app_id: string; title: string }[];
  subscriptions: object[];
  /** What its apps have brought in, and how much of that was exchanged. */
  earned: number;
  exchanged: number;
  notes: Row[];
  tasks: Row[];
  /** Texts of those that others have replaced at once. */
  crossed: Set<string>;
}

export function openAccount(name: string): Account {
  return {
    name,
    credits: 100_000,
    tier: 'free',
    jobs: [],
    publications: [],
    purchases: [],
    apps: [],
    subscriptions: [],
    earned: 30_000,
    exchanged: 0,
    notes: [],
    tasks: [],
    crossed: new Set(),
  };
}
