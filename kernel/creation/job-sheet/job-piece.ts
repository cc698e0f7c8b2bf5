import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { CreateJobDetail } from '@/kernel/creation/jobs/create-job';
import type { JobPreview } from '@/kernel/creation/preview/resolve-preview';
import { withoutNone } from '@/kernel/net/fields';

/** What is copied, saved, shared and made anew of the open job. */
export interface CreateJobPiece {
  jobId: string;
  title: string;
  body: string;
  prompt?: string;
  mediaUrl?: string;
  kind: CreationKind;
}

export function jobPiece(
  title: string,
  detail: CreateJobDetail,
  preview: JobPreview | null,
): CreateJobPiece {
  return withoutNone({
    jobId: detail.id,
    title,
    body: preview?.body || detail.body || detail.summary || '',
    prompt: detail.prompt,
    mediaUrl: preview?.url,
    kind: detail.kind,
  });
}

/** What was asked for, or else what came of it. */
export function pieceWords({ prompt, body }: CreateJobPiece): string {
  return prompt?.trim() || body.trim();
}
