import { useCreateJob } from '@/kernel/creation/jobs/use-create-job';
import { CreateJobPreview } from '@/kernel/creation/preview/preview-card';
import { resolveJobPreview } from '@/kernel/creation/preview/resolve-preview';

/** What has come of the creation that a message tells of. Nothing until there is something to show. */
export function NamedJob({ jobId }: { jobId: string }) {
  const job = useCreateJob(jobId);
  const preview = job && resolveJobPreview(job);
  return preview && <CreateJobPreview preview={preview} />;
}
