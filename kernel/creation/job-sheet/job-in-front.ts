import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createCell, type Source } from '@/kernel/signals/cell';

const shown = createCell<CreateJobSeed | null>(null);

/**
 * The job whose sheet lies over all screens. Screens open it that have no sheet of their own, or are about to close.
 */
export const jobInFront: Source<CreateJobSeed | null> = shown;

export function openJobSheet(job: CreateJobSeed): void {
  shown.set(job);
}

export function closeJobSheet(): void {
  shown.set(null);
}
