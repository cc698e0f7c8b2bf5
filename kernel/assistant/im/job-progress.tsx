/*
 * Shows the present state of a job under the title its message gave it. `useCreateJob` supplies
 * the job, and `deletedWorks` can overrule it. A job that is there and not lost gets a bar;
 * otherwise a plain card stands in, and the button to the sheet stays unless the job was deleted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isJobLost } from '@/kernel/bff/creation/creation-job';
import { CreateJobSheet } from '@/kernel/creation/job-sheet/job-sheet';
import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import { createJobPercent } from '@/kernel/creation/jobs/job-detail';
import { useCreateJob } from '@/kernel/creation/jobs/use-create-job';
import { deletedWorks } from '@/kernel/creation/works/deleted-works';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppProgress } from '@/kernel/ui/progress/app-progress';
import { space } from '@/kernel/ui/theme/tokens';
import { TitledCard } from './titled-card';

/** How a job of the user's stands now, and the way to what can be done with it. */
export function JobProgress({ jobId, title }: { jobId: string; title: string }) {
  const { job: texts } = useTexts(CREATION_TEXTS);
  const locale = useLocale();
  // Decides only whether the sheet is given a job; the sheet itself stays mounted.
  const [isOpen, setOpen] = useState(false);
  const known = useCreateJob(jobId);
  // Until the job is known, the id from the message is looked up instead.
  const isDeleted = useValue(deletedWorks).has(known?.id ?? jobId);
  // A deleted job counts as unknown from here on, so its last status and percentage are no longer
  // shown.
  const job = isDeleted ? null : known;
  const status = job ? createJobStatusLabel(job.status, locale) : '';
  return (
    <View style={styles.column}>
      {job && !isJobLost(job) ? (
        <AppProgress title={title} meta={status} percent={createJobPercent(job)} />
      ) : (
        <TitledCard title={title} detail={status} />
      )}
      {!isDeleted && (
        <AppButton variant="ghost" label={texts.title} onPress={() => setOpen(true)} />
      )}
      <CreateJobSheet
        job={isOpen ? { id: jobId, title, live: true } : null}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: space.sm } });
