import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TASK_OPTIONS_TEXTS } from '@/kernel/i18n/modules/task-options/en';
import { TODAY_TASKS_TEXTS } from '@/kernel/i18n/modules/today-tasks/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type TodayTask, taskWords } from '@/kernel/today/notebook/tasks/task-record';
import { DueChips } from '@/kernel/today/tasks/creator/due-chips';
import { DUE_OPTIONS } from '@/kernel/today/tasks/creator/task-input';
import { WordFields } from '@/kernel/today/tasks/creator/word-fields';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { space } from '@/kernel/ui/theme/tokens';

type Edit = Pick<TodayTask, 'title' | 'body' | 'dueDate'>;

interface EditFieldsProps {
  task: TodayTask;
  onSave: (edit: Edit) => void;
  onCancel: () => void;
}

/** They keep what is typed, whatever becomes of the to-do meanwhile. */
export function EditFields({ task, onSave, onCancel }: EditFieldsProps) {
  const { today } = useTexts();
  const { creator } = useTexts(TODAY_TASKS_TEXTS);
  const { due } = useTexts(TASK_OPTIONS_TEXTS);
  const [words, setWords] = useState({ title: task.title, body: task.body });
  const [dueDate, setDueDate] = useState(task.dueDate);
  const kept = taskWords(words.title, words.body);
  const change = (changes: Partial<typeof words>) => setWords((held) => ({ ...held, ...changes }));

  return (
    <View style={styles.fields}>
      <WordFields title={words.title} body={words.body} onChange={change} />
      <DueChips
        label={creator.dueLabel}
        value={DUE_OPTIONS.find((key) => due[key] === dueDate) ?? null}
        onChange={(key) => setDueDate(key ? due[key] : undefined)}
      />
      <AppButton
        label={today.todoSaveEdit}
        disabled={!kept}
        onPress={() => kept && onSave({ ...kept, dueDate })}
      />
      <AppButton variant="ghost" feedback="none" label={today.todoCancelEdit} onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.md } });
