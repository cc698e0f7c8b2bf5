import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createCell, type Source } from '@/kernel/signals/cell';

const shown = createCell<CreateJobSeed | null>(null);

/** The job whose sheet stands over all screens: for whoever has none of its own, or leaves its place for it. */
export const jobInFront: Source<CreateJobSeed | null> = shown;

export function openJobSheet(job: CreateJobSeed): void {
  shown.set(job);
}

export function closeJobSheet(): void {
  shown.set(null);
}
