/*
 * Puts the job's status and the time of its last change on one line, with a refresh button for a
 * live job. The detail supplies the facts, while the seed only decides whether refreshing is
 * offered.
 */
import { StyleSheet, View } from 'react-native';
import type { CreateJobDetail, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import { UNKNOWN_STATUS } from '@/kernel/creation/jobs/job-detail';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useFreshStamps } from '@/kernel/ui/time/use-day-stamps';

interface JobHeadProps {
  seed: CreateJobSeed;
  detail: CreateJobDetail;
  reloading: boolean;
  onReload: () => void;
}

/** How the job stands and since when. */
export function JobHead({ seed, detail, reloading, onReload }: JobHeadProps) {
  const { job } = useTexts(CREATION_TEXTS);
  const locale = useLocale();
  const stampOf = useFreshStamps(locale, {
    now: job.updatedJustNow,
    yesterday: job.updatedYesterday,
  });
  // A job that was never updated shows when it was created.
  const time = stampOf(detail.updatedAt ?? detail.createdAt);
  const isKnown = detail.status !== UNKNOWN_STATUS;
  // An unknown status gives `false`, and a missing time something falsy. Both are filtered out, so
  // no separator is left dangling: with only the time known, the line is just the time.
  const facts = [
    isKnown && createJobStatusLabel(detail.status, locale),
    time && interpolate(job.updatedAt, { time }),
  ].filter(Boolean);

  // A live job keeps its row even without facts, because the refresh button may be what brings
  // them.
  if (facts.length === 0 && !seed.live) return null;
  return (
    <View style={styles.row}>
      <AppText size="caption" tone="muted" style={styles.words}>
        {facts.join(' · ')}
      </AppText>
      {seed.live && (
        <AppIconButton
          name="refresh"
          accessibilityLabel={job.refresh}
          busy={reloading}
          onPress={onReload}
        />
      )}
    </View>
  );
}

/**
 * `flex: 1` lets the words fill the row, so the button stays at the far end even when they are
 * empty.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1, minWidth: 0 },
});
