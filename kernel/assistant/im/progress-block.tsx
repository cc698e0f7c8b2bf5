/*
 * Draws a progress block: a job id wins over the block's own numbers, and without a finite
 * progress a titled card stands in for the bar.
 */
import { AppProgress } from '@/kernel/ui/progress/app-progress';
import type { BlockView } from './block-context';
import { JobProgress } from './job-progress';
import { TitledCard } from './titled-card';

export const ProgressBlockView: BlockView = ({ block }) => {
  if (block.type !== 'progress') return null;
  const { title, status, progress, jobId } = block;
  if (jobId) return <JobProgress jobId={jobId} title={title} />;
  if (!Number.isFinite(progress)) return <TitledCard title={title} detail={status} />;
  // The block holds a fraction, so 0.25 is drawn as 25.
  return <AppProgress title={title} meta={status ?? ''} percent={(progress ?? 0) * 100} />;
};
