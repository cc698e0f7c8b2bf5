import { StyleSheet } from 'react-native';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { TickMark } from './tick-mark';

interface NoteSwitchProps {
  label: string;
  on: boolean;
  onPress: () => void;
  /** What it does, in a sentence: a long press shows it. */
  hint?: string;
  onLongPress?: () => void;
}

/** Turns on that what is said here becomes a note. */
export function NoteSwitch({ on, ...press }: NoteSwitchProps) {
  return (
    <PillButton
      {...press}
      role="checkbox"
      selected={on}
      feedback="selection"
      repeats
      quiet={!on}
      mark={<TickMark on={on} size={16} />}
      style={styles.pill}
    />
  );
}

const styles = StyleSheet.create({ pill: { flexShrink: 1, alignSelf: 'flex-start' } });
