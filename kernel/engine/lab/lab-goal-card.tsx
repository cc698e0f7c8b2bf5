import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { space } from '@/kernel/ui/theme/tokens';
import { LabCardTitle } from './lab-card-title';

interface LabGoalCardProps {
  goal: string;
  /** Hears the text as it was typed, blanks included. */
  onChangeGoal: (goal: string) => void;
}

export function LabGoalCard({ goal, onChangeGoal }: LabGoalCardProps) {
  const { home } = useTexts();
  const input = useRef<TextInputInstance>(null);
  const height = useFieldHeight({ input, text: goal, min: 92, max: 240 });
  return (
    <AppCard style={styles.card}>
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
    </AppCard>
  );
}

const styles = StyleSheet.create({ card: { gap: space.sm, padding: space.md } });
