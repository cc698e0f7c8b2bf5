/*
 * Draws the field in which the goal is written, with a title line that offers to clear it. The
 * text lives with the parent: typing and clearing both go through onChangeGoal, and the new goal
 * comes back as a prop.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';
import { space } from '@/kernel/ui/theme/tokens';
import { LabCardTitle } from './lab-card-title';

interface LabGoalCardProps {
  goal: string;
  /** Hears the text as it was typed, blanks included. */
  onChangeGoal: (goal: string) => void;
}

/**
 * The clear button depends on the exact text, untrimmed: a goal of three blanks still shows it.
 */
export function LabGoalCard({ goal, onChangeGoal }: LabGoalCardProps) {
  const home = useTexts(HOME_TEXTS);
  const input = useRef<TextInputInstance>(null);
  // The hook gets the same ref as the field, and the text, to work out a height between 92 and
  // 240.
  const height = useFieldHeight({ input, text: goal, min: 92, max: 240 });
  return (
    <View style={styles.section}>
      <LabCardTitle
        icon="wrench"
        title={home.labGoal}
        action={goal !== '' && <InputClearButton size="sm" onClear={() => onChangeGoal('')} />}
      />
      <AppInput
        ref={input}
        label={home.labGoal}
        value={goal}
        onChangeText={onChangeGoal}
        placeholder={home.labGoalPlaceholder}
        multiline
        style={height}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: space.sm } });
