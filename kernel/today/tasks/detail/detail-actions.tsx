/*
 * Shows the row of round buttons below a to-do. Marking it done, editing and deleting are left to
 * the owner through callbacks, while turning it into a note and copying it are done here, from
 * texts made out of the task.
 */
import { StyleSheet, View } from 'react-native';
import { RoundAction } from '@/kernel/creation/job-sheet/round-action';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { saveAsNote } from '@/kernel/today/save-as-note';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { space } from '@/kernel/ui/theme/tokens';
import { taskAsNote, taskAsText } from './task-text';

interface TaskDetailActionsProps {
  task: TodayTask;
  onToggleDone: () => void;
  onStartEdit: () => void;
  onDelete: () => void;
}

export function TaskDetailActions({
  task,
  onToggleDone,
  onStartEdit,
  onDelete,
}: TaskDetailActionsProps) {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const { detail } = useTexts(TODAY_TEXTS).tasks;

  // Each entry is spread over the defaults below, so what it leaves out is filled in: 'sliders'
  // has no caption and shows its label, and without a tone it is muted. The name is also the key,
  // so no two entries may share one. Toggling swaps 'check' for 'undo', which gives that button a
  // new key.
  const actions = [
    {
      name: task.done ? 'undo' : 'check',
      label: task.done ? detail.markPending : detail.markCompleted,
      caption: task.done ? detail.markPending : today.enabled,
      tone: 'accent',
      onPress: onToggleDone,
    },
    { name: 'sliders', label: today.todoEdit, onPress: onStartEdit },
    {
      name: 'note',
      label: today.todoConvertToNote,
      caption: today.tabNotes,
      // Makes the note from the task as it is now rendered. The to-do itself is not touched here.
      onPress: () => void saveAsNote(taskAsNote(task, detail), today.todoConvertedToNoteToast),
    },
    {
      name: 'copy',
      label: today.todoCopyDetail,
      caption: common.copy,
      onPress: () => void copyAndTell(taskAsText(task, detail), today.todoCopiedDetailToast),
    },
    { name: 'trash', label: today.todoDelete, tone: 'danger', onPress: onDelete },
  ] as const;
  return (
    <View style={styles.row}>
      {actions.map((action) => (
        <RoundAction
          key={action.name}
          caption={action.label}
          tone="muted"
          disabled={false}
          {...action}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: space.xs } });
