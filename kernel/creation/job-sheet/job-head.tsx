import { StyleSheet, View } from 'react-native';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import { type CreateJobDetail, UNKNOWN_STATUS } from '@/kernel/creation/jobs/job-detail';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { CREATE_TODAY_TEXTS } from '@/kernel/i18n/modules/create-today/en';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useFreshStamps } from '@/kernel/ui/time/use-day-stamps';

interface JobHeadProps {
  seed: CreateJobSeed;
  detail: CreateJobDetail;
  title: string;
  reloading: boolean;
  onReload: () => void;
}

/** What the work is called, how it stands and since when. */
export function JobHead({ seed, detail, title, reloading, onReload }: JobHeadProps) {
  const { job } = useTexts(CREATE_TODAY_TEXTS);
  const locale = useLocale();
  const stampOf = useFreshStamps(locale, {
    now: job.updatedJustNow,
    yesterday: job.updatedYesterday,
  });
  const time = stampOf(detail.updatedAt ?? detail.createdAt);
  const isKnown = detail.status !== UNKNOWN_STATUS;
  const facts = [
    isKnown && createJobStatusLabel(detail.status, locale),
    time && interpolate(job.updatedAt, { time }),
  ].filter(Boolean);

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Heading>
          <AppText size="heading" numberOfLines={3} style={styles.title}>
            {title}
          </AppText>
        </Heading>
        {facts.length > 0 && (
          <AppText size="caption" tone="muted">
            {facts.join(' · ')}
          </AppText>
        )}
      </View>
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.sm },
  words: { flex: 1, minWidth: 0, gap: space.xs },
  title: { fontWeight: '700' },
});
