/*
 * Picks one of four views for a job, and the order of the checks decides: in flight, then awaiting
 * its file, then a preview, and last plain words. The detail supplies the texts and the parent
 * supplies the flags, so nothing is loaded here. Reloading is passed on to the awaiting card.
 */
import { StyleSheet, View } from 'react-native';
import type { CreateJobDetail, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import { createJobPercent } from '@/kernel/creation/jobs/job-detail';
import { CreateJobPendingCover } from '@/kernel/creation/preview/pending-cover';
import { CreateJobPreview } from '@/kernel/creation/preview/preview-card';
import type { JobPreview } from '@/kernel/creation/preview/resolve-preview';
import { JobTextHead } from '@/kernel/creation/preview/text-head';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppProgress } from '@/kernel/ui/progress/app-progress';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { CreateJobAwaiting } from './awaiting-card';

interface JobResultProps {
  /** The title at the top of the sheet. A short prompt is often the same, and is not shown twice. */
  title: string;
  /**
   * Read only for a cover, and only while the job is in flight.
   */
  seed: CreateJobSeed;
  detail: CreateJobDetail;
  preview: JobPreview | null;
  inFlight: boolean;
  /** Finished, but its file is still on its way. */
  awaiting: boolean;
  reloading: boolean;
  onReload: () => void;
}

/** What has come of a job so far. */
export function JobResult({
  title,
  seed,
  detail,
  preview,
  inFlight,
  awaiting,
  reloading,
  onReload,
}: JobResultProps) {
  const { job } = useTexts(CREATION_TEXTS);
  const locale = useLocale();
  const { status, summary = '', body = '', prompt = '' } = detail;
  // Compares exactly: a prompt `Rain` under the title `Rain` is left out, but `rain` would be
  // shown.
  const tellsMore = (text: string) => text !== '' && text !== title;

  if (inFlight) {
    // Worked out once, so that cover and progress bar show the same number.
    const percent = createJobPercent(detail);
    // The seed's cover serves as long as the detail has none.
    const cover = detail.coverUrl ?? seed.coverUrl;
    return (
      <View style={styles.parts}>
        {cover && <CreateJobPendingCover url={cover} percent={percent} label={job.working} />}
        <AppProgress
          title={job.progress}
          meta={createJobStatusLabel(status, locale)}
          percent={percent}
        />
        {tellsMore(prompt) && <AppText tone="muted">{prompt}</AppText>}
      </View>
    );
  }
  if (awaiting) {
    // The card already shows the summary as its caption, so a body with the same text isn't
    // repeated below it.
    return (
      <View style={styles.parts}>
        <CreateJobAwaiting caption={summary} reloading={reloading} onReload={onReload} />
        {body !== summary && <JobText title={job.fullText} text={body} />}
        <JobText title={job.prompt} text={prompt} />
      </View>
    );
  }
  if (preview) return <CreateJobPreview preview={preview} withoutCaption />;
  // `||` passes over empty strings, which the defaults above put in place of missing texts. With
  // no body and no summary the prompt is used.
  const words = body || summary || prompt;
  // Gives `false` when the words add nothing to the title, and React draws nothing for that.
  return tellsMore(words) && <AppText tone="muted">{words}</AppText>;
}

/**
 * A titled text with a copy button. Blank text gives nothing, so callers needn't check; other text
 * is shown untrimmed.
 */
function JobText({ title, text }: { title: string; text: string }) {
  const { job } = useTexts(CREATION_TEXTS);
  if (text.trim() === '') return null;
  return (
    <View style={styles.text}>
      <JobTextHead title={title} text={text} copyLabel={job.copyText} />
      <AppText selectable>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({ parts: { gap: space.md }, text: { gap: space.xs } });
