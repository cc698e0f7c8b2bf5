import { useEffect, useState } from 'react';
import { fetchCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import { CreateJobPreview } from '@/kernel/creation/preview/preview-card';
import { type JobPreview, resolveJobPreview } from '@/kernel/creation/preview/resolve-preview';

/** What has come of the creation that a message tells of. Nothing until there is something to show. */
export function NamedJob({ jobId }: { jobId: string }) {
  const [preview, setPreview] = useState<JobPreview | null>(null);

  useEffect(() => {
    let open = true;
    void fetchCreateJobDetail(jobId).then((job) => {
      if (open && job) setPreview(resolveJobPreview(job));
    });
    return () => {
      open = false;
    };
  }, [jobId]);

  return preview && <CreateJobPreview preview={preview} />;
}
