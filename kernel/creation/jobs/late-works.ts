import { createBroadcast } from '@/kernel/signals/broadcast';
import type { CreateJob } from './create-job';

/** A work whose answer had got lost, and which the list of jobs has by now. */
export interface LateWork {
  job: CreateJob;
  /** The user's own. Who still holds them as something to be sent lets go of them. */
  words: string;
  /** At the press the user wanted it published. */
  publish: boolean;
}

export const lateWorks = createBroadcast<LateWork>();
