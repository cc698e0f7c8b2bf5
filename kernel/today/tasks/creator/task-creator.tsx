/*
 * Shows the form for a new to-do, to be saved as it stands or with a plan. The owner holds the
 * form: each change goes up through `onChange` and comes back as a new `form`, from which the
 * input to save is worked out on every render. Both ways of saving close the keyboard, check the
 * length and then hand the input and the form to `onSave`. The plan takes its way through a short
 * timer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { hasWords } from '@/kernel/today/capture/capture-fields';
import type { TodayTaskInput } from '@/kernel/today/notebook/tasks/task-record';
import { tellTooLong } from '@/kernel/today/too-long';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { DueChips } from './due-chips';
import {
  BLANK_FORM,
  PRIORITY_OPTIONS,
  plannedInput,
  TAG_OPTIONS,
  type TaskForm,
  taskInput,
} from './task-input';
import { WordFields } from './word-fields';

/**
 * The owner has to pass the changed form back in, or the fields keep showing the old words.
 */
interface TaskCreatorProps {
  /** The form comes along, for an owner who has to open it again. */
  onSave: (input: TodayTaskInput, form: TaskForm) => void;
  onCancel: () => void;
  form: TaskForm;
  onChange: (form: TaskForm) => void;
}

/** Making the plan takes no time. The short wait lets the user see that something happens. */
const PLANNING_MS = 380;

export function TaskCreator({ form, onChange, onSave, onCancel }: TaskCreatorProps) {
  const { common } = useTexts();
  const { creator } = useTexts(TODAY_TEXTS).tasks;
  // The same texts label the chips and go into the saved input, so the tag and the day are stored
  // in the words the user saw.
  const options = useTexts(TODAY_TEXTS).taskOptions;
  const agents = useTexts(TODAY_TEXTS).agents;
  const danger = dangerInk(useColors(), useIsDark());
  // Set when planning starts. It disables the save button, so that the to-do is not also saved
  // without a plan during the wait.
  const [isPlanning, setIsPlanning] = useState(false);
  // Null while the title and body give nothing to keep, so both `save` and `plan` test it before
  // they go on.
  const input = taskInput(form, options);
  const ready = hasWords(form);
  // Merges into the form of this render, so each field can report its own part and leave the
  // others as they are.
  const change = (changes: Partial<TaskForm>) => onChange({ ...form, ...changes });

  // A truthy answer from `tellTooLong` ends the save here, and the form stays as it is.
  function save(): void {
    dismissKeyboard();
    if (!tellTooLong('task', form) && input) onSave(input, form);
  }

  // The input, the form and `onSave` are those of the moment of the press: the timer holds on to
  // them and is not cleared on unmount. The checks come before the waiting state, so a refused
  // form does not show as planning.
  function plan(): void {
    dismissKeyboard();
    if (tellTooLong('task', form) || !input) return;
    setIsPlanning(true);
    // The to-do is saved even if the form was closed meanwhile.
    setTimeout(() => onSave(plannedInput(input, agents), form), PLANNING_MS);
  }

  // The form counts as new by identity, not by content. The owner has to pass `BLANK_FORM` itself
  // for the title to take the focus; a copy with the same values would not do. The first change
  // makes a new object, which ends it.
  return (
    <AppCard style={styles.card}>
      <WordFields
        title={form.title}
        body={form.body}
        isNew={form === BLANK_FORM}
        onChange={change}
      />
      <AppFilterRail
        label={creator.tagLabel}
        options={TAG_OPTIONS.map((id) => ({ id, label: options.tags[id] }))}
        value={form.tag}
        onChange={(tag) => change({ tag })}
      />
      <AppFilterRail
        label={creator.priorityLabel}
        options={PRIORITY_OPTIONS.map((id) => ({
          id,
          label: options.priority[id],
          ...(id === 'high' && { swatch: danger }),
        }))}
        value={form.priority}
        onChange={(priority) => change({ priority })}
      />
      <DueChips label={creator.dueLabel} value={form.due} onChange={(due) => change({ due })} />
      <AppButton label={creator.saveTask} disabled={!ready || isPlanning} onPress={save} />
      <View style={styles.pair}>
        <View style={styles.cancel}>
          <AppButton variant="ghost" feedback="light" label={common.cancel} onPress={onCancel} />
        </View>
        <View style={styles.plan}>
          <AppButton
            variant="ghost"
            label={isPlanning ? creator.planning : creator.planAndCreate}
            busy={isPlanning}
            disabled={!ready}
            onPress={plan}
          />
        </View>
      </View>
    </AppCard>
  );
}

/**
 * The plan button may also shrink, which the cancel button may not, so in a narrow row the longer
 * label gives way.
 */
const styles = StyleSheet.create({
  card: { gap: space.md },
  pair: { flexDirection: 'row', gap: space.sm },
  // As wide as their words ask for: in half of the width many would break.
  cancel: { flexGrow: 1 },
  plan: { flexGrow: 1, flexShrink: 1 },
});
