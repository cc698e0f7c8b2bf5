/*
 * Shows the day in a bottom sheet: a leading card, more rows of the brief, then the tasks if there
 * are any. The caller passes in the brief and the visibility, while notes and tasks are read here
 * from their own sources. The card and the button at the end both ask about the same head, so they
 * must go on sharing it.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { askAbout } from '@/kernel/today/ask-about';
import type { DayBrief } from '@/kernel/today/brief/use-day-brief';
import { useDayTasks } from '@/kernel/today/brief/use-day-tasks';
import { TodayBriefRow } from '@/kernel/today/cards/brief-row';
import { AppPromo } from '@/kernel/today/cards/promo-card';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import { briefHead } from './brief-head';

/**
 * Limits the brief rows and the tasks separately. Of 8 brief rows, slice(1, 6) lists indexes 1 to
 * 5, as index 0 leads the sheet when it has a title; of 7 tasks the first 5 are listed.
 */
const MOST_ROWS = 5;

interface TodayBriefSheetProps {
  visible: boolean;
  brief: DayBrief;
  onClose: () => void;
}

/** The day at a glance, from whichever room. */
export function TodayBriefSheet({ visible, brief, onClose }: TodayBriefSheetProps) {
  const { today } = useTexts(TODAY_TEXTS);
  return (
    <AppBottomSheet visible={visible} title={today.brief} onClose={onClose}>
      <BriefOfDay rows={brief.rows} />
    </AppBottomSheet>
  );
}

function BriefOfDay({ rows }: Pick<DayBrief, 'rows'>) {
  const { today } = useTexts(TODAY_TEXTS);
  const signedIn = useSession().kind === 'signed-in';
  // The list has no value until it is loaded; until then the sheet goes on without notes.
  const notes = useValue(todayNotes) ?? [];
  const { tasks } = useDayTasks();
  // The order is the precedence: a note leads only when no brief row has a title, and a task only
  // when no note has one either. The session matters just for the wording when all three give
  // nothing.
  const head = briefHead([...rows, ...notes, ...tasks], { signedIn, today });
  return (
    <View style={styles.body}>
      <View style={styles.rows}>
        <AppPromo {...head} onPress={() => askAbout(head)} />
        {rows.slice(1, 1 + MOST_ROWS).map((item) => (
          <TodayBriefRow key={item.id} item={item} onPress={askAbout} />
        ))}
      </View>
      {tasks.length > 0 && (
        <AppSection flush title={today.todosTitle} subtitle={today.todosSub}>
          {tasks.slice(0, MOST_ROWS).map(({ id, title, body, done }) => (
            <TodayBriefRow
              key={id}
              item={{ id, title, body, done }}
              enabledLabel={today.enabled}
              onPress={askAbout}
            />
          ))}
        </AppSection>
      )}
      <AppButton label={today.briefContinue} onPress={() => askAbout(head)} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: space.xl }, rows: { gap: space.sm } });
