/*
 * Offers two things for the finished to-dos: a report of them, saved as a note, and clearing them
 * away. The tasks and the clearing come from the caller, while the report is built and saved from
 * here. A flag that is held during the save changes the label of the report button and marks it as
 * busy. With nothing done, no bar is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { saveAsNote } from '@/kernel/today/save-as-note';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk, dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { doneReport } from './done-report';

interface TasksDoneBarProps {
  /**
   * Has to hold finished to-dos and no others: neither the bar nor the report looks at `done`.
   */
  doneTasks: readonly TodayTask[];
  onClearCompleted: () => void;
}

/** What to do with the to-dos that are done. */
export function TasksDoneBar({ doneTasks, onClearCompleted }: TasksDoneBarProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { doneBar } = useTexts(TODAY_TEXTS).tasks;
  const locale = useLocale();
  const colors = useColors();
  const isDark = useIsDark();
  const [isWriting, setIsWriting] = useState(false);
  // Stands below the hooks on purpose. React needs the same hooks in the same order at each
  // render, also at the one in which the last finished to-do has gone.
  if (doneTasks.length === 0) return null;

  async function report(): Promise<void> {
    // Raised before the wait and lowered after it, so the label and the busy state cover the
    // building of the report as well as its saving.
    setIsWriting(true);
    await saveAsNote(doneReport(doneTasks, doneBar, locale), today.todoReportGeneratedToast);
    setIsWriting(false);
  }

  return (
    <View style={styles.bar}>
      <BarButton
        icon="doc"
        label={isWriting ? doneBar.generating : today.todoGenerateReport}
        ink={accentInk(colors, isDark)}
        busy={isWriting}
        onPress={() => void report()}
      />
      <BarButton
        icon="trash"
        label={today.todoClearCompleted}
        ink={dangerInk(colors, isDark)}
        onPress={onClearCompleted}
      />
    </View>
  );
}

interface BarButtonProps {
  icon: AppIconName;
  label: string;
  ink: string;
  /**
   * Left out by the clearing button, which shows no progress.
   */
  busy?: boolean;
  onPress: () => void;
}

/**
 * The label is used twice, as the caption and as the name given to `Touchable`, so both change
 * together when the report is being written. `ink` colours the icon and the words alike.
 */
function BarButton({ icon, label, ink, busy, onPress }: BarButtonProps) {
  return (
    <Touchable label={label} busy={busy} onPress={onPress} style={styles.button}>
      <AppIcon name={icon} size={13} color={ink} />
      <AppText size="caption" style={[styles.words, { color: ink }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: space.lg,
    paddingHorizontal: 2,
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  words: { fontWeight: '700' },
});
