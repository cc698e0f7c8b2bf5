/*
 * Puts the state of a work into one line: the label of its job and, once the job is no longer in
 * flight, a badge for its publishing.
 */
import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import { publishBadgeLabel } from '@/kernel/creation/publish/publish-words';
import { badgePhase } from '@/kernel/creation/publish/use-publish-phases';

/** How a work stands, and how with the public. */
export function favoredWorkLine(
  phases: ReadonlyMap<string, ReceiptPhase>,
  { id, status }: Pick<CreateJob, 'id' | 'status'>,
  locale: string,
): string {
  const label = createJobStatusLabel(status, locale);
  // A job in flight gets no badge even if its id has a phase: "running" and "published" read just
  // "Generating".
  const phase = isJobInFlight({ status }) ? null : badgePhase(phases, id);
  return phase ? `${label} · ${publishBadgeLabel(phase, locale)}` : label;
}
