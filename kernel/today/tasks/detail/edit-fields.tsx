/*
 * Lets the user change the words and the due day of an existing to-do. The edit belongs to the
 * owner and carries the to-do as first seen, against which a save is compared: a real change goes
 * to `onSave`, an unchanged edit ends as a cancel.
 */
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hasWords } from '@/kernel/today/capture/capture-fields';
import { type TodayTask, taskWords } from '@/kernel/today/notebook/tasks/task-record';
import { titleStill } from '@/kernel/today/notebook/title-to-read';
import { DueChips } from '@/kernel/today/tasks/creator/due-chips';
import { DUE_OPTIONS } from '@/kernel/today/tasks/creator/task-input';
import { WordFields } from '@/kernel/today/tasks/creator/word-fields';
import { tellTooLong } from '@/kernel/today/too-long';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { space } from '@/kernel/ui/theme/tokens';

/** What a to-do is to say. It keeps what is typed, whatever becomes of the to-do meanwhile. */
export interface TaskEdit extends Pick<TodayTask, 'title' | 'body' | 'dueDate'> {
  /** The to-do as it was when somebody began to change it. */
  seen: TodayTask;
}

interface EditFieldsProps {
  edit: TaskEdit;
  onChange: (edit: TaskEdit) => void;
  onSave: (edit: TaskEdit) => void;
  onCancel: () => void;
}

/**
 * The keys that decide whether something changed. A further field of the edit has to be added
 * here, or a change to it alone would be taken for none.
 */
const WORDS = ['title', 'body', 'dueDate'] as const;

export function EditFields({ edit, onChange, onSave, onCancel }: EditFieldsProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { creator } = useTexts(TODAY_TEXTS).tasks;
  const { due } = useTexts(TODAY_TEXTS).taskOptions;

  function save(): void {
    // With the title left blank, one is derived from the body and the to-do as first seen. This
    // comes before the comparison, so the derived title is what is compared.
    const title = edit.title.trim() || titleStill(edit.body.trim(), edit.seen);
    const words = taskWords(title, edit.body);
    if (tellTooLong('task', edit, edit.seen) || !words) return;
    // The words from `taskWords` replace the typed ones, so what is compared is what would be
    // kept. The due day and `seen` pass through unchanged.
    const next = { ...edit, ...words };
    // The to-do may be gone by now, and nobody asked to have it back.
    if (WORDS.some((key) => next[key] !== edit.seen[key])) onSave(next);
    else onCancel();
  }

  // The due day is stored as words, so its chip is found by comparing those words with the present
  // texts. A day that matches none of them, such as one stored in another language, shows no chip
  // but stays in the edit until a chip is pressed. Clearing the choice sets it to undefined.
  return (
    <View style={styles.fields}>
      <WordFields
        title={edit.title}
        body={edit.body}
        onChange={(words) => onChange({ ...edit, ...words })}
      />
      <DueChips
        label={creator.dueLabel}
        value={DUE_OPTIONS.find((key) => due[key] === edit.dueDate) ?? null}
        onChange={(key) => onChange({ ...edit, dueDate: key ? due[key] : undefined })}
      />
      <AppButton label={today.todoSaveEdit} disabled={!hasWords(edit)} onPress={save} />
      <AppButton variant="ghost" feedback="none" label={today.todoCancelEdit} onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.md } });
