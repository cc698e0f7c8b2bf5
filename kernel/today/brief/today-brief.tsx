/*
 * Lays out the day's brief with the progress of the to-dos below it. The rows come from the
 * caller, so the brief is not fetched here. The first row becomes a large card and the rest a
 * list, in which a press opens either the sheet of a finished or running job or the assistant. The
 * state panel is given the kind of the brief, along with content for a showcase and for an empty
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import type { DayflowBriefItem } from '@/kernel/bff/dayflow/brief';
import { openJobSheet } from '@/kernel/creation/job-sheet/job-in-front';
import { seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { createJobs } from '@/kernel/creation/jobs/job-list';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { useValue } from '@/kernel/signals/use-value';
import { askAbout } from '@/kernel/today/ask-about';
import { TodayBriefRow } from '@/kernel/today/cards/brief-row';
import { AppPromo } from '@/kernel/today/cards/promo-card';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { space } from '@/kernel/ui/theme/tokens';
import { TodayRhythm } from './today-rhythm';
import type { DayBrief } from './use-day-brief';

/** What is worth knowing today, and how far the day is. */
export function TodayBrief({ brief: { kind, rows } }: { brief: DayBrief }) {
  const { today } = useTexts(TODAY_TEXTS);
  // With no rows `lead` is undefined, and the section below is left out.
  const [lead, ...others] = rows;
  const { rows: jobs } = useValue(createJobs);
  const ask = () => getImHost().openAssistant();

  function open(item: DayflowBriefItem): void {
    // Rows and jobs are matched by id: a row "job_a1" opens the job "job_a1", while "c7" finds
    // none and goes to the assistant. Until the job list is there, nothing matches.
    const job = jobs?.find(({ id }) => id === item.id);
    if (job) {
      hapticLight();
      // The sheet starts from the job as the list knows it, together with the title of the row.
      openJobSheet(seedFromAcceptedJob(job, item.title));
    } else askAbout(item);
  }

  // The rhythm stands outside the panel, so it appears whatever state the brief is in. It has a
  // panel of its own for the to-dos.
  return (
    <View style={styles.room}>
      <TodayStatePanel
        kind={kind}
        icon="news"
        showcase={
          <View style={styles.rows}>
            <AppPromo
              title={today.briefTitle}
              body={today.briefBody}
              onPress={() => askAbout({ title: today.briefTitle, body: today.briefBody })}
            />
            <AppButton label={today.briefContinue} onPress={ask} />
          </View>
        }
        emptyTitle={today.briefEmptyTitle}
        emptyBody={today.briefEmptyBody}
        actionLabel={today.briefContinue}
        onAction={ask}
      >
        {lead && (
          <AppSection flush title={today.briefTitle}>
            <AppPromo title={lead.title} body={lead.body} onPress={() => askAbout(lead)} />
            <AppButton label={today.briefContinue} onPress={() => askAbout(lead)} />
            {others.map((item) => (
              <TodayBriefRow key={item.id} item={item} onPress={open} />
            ))}
          </AppSection>
        )}
      </TodayStatePanel>
      <TodayRhythm />
    </View>
  );
}

const styles = StyleSheet.create({ room: { gap: space.xl }, rows: { gap: space.sm } });
