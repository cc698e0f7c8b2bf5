/*
 * Makes a settings row that acts as one switch, with the drawn switch as mere decoration hidden
 * from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { AppSwitch } from '@/kernel/ui/controls/app-switch';
import { PressRow } from './press-row';

interface SettingsSwitchRowProps {
  label: string;
  hint?: string | null;
  value: boolean;
  onValueChange: (next: boolean) => void;
}

/** Turns something on or off. The whole row is the switch; it stands in a card. */
export function SettingsSwitchRow({ value, onValueChange, ...words }: SettingsSwitchRowProps) {
  // Keeps no state: it asks for the opposite of `value`, and the row changes only once the parent
  // passes the new one.
  const flip = () => onValueChange(!value);
  return (
    <PressRow {...words} role="switch" selected={value} feedback="selection" repeats onPress={flip}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.mark}>
        <AppSwitch decorative value={value} onValueChange={flip} />
      </View>
    </PressRow>
  );
}

/**
 * Lets a touch on the drawn switch fall through to the row, which does the flipping.
 */
const styles = StyleSheet.create({ mark: { pointerEvents: 'none' } });
