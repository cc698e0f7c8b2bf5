import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppSwitch } from '@/kernel/ui/controls/app-switch';
import { space } from '@/kernel/ui/theme/tokens';
import { RowWords } from './row-words';

interface SettingsSwitchRowProps {
  label: string;
  hint?: string | null;
  value: boolean;
  onValueChange: (next: boolean) => void;
}

/** Turns something on or off. The whole row is the switch; it stands in a card. */
export function SettingsSwitchRow({ label, hint, value, onValueChange }: SettingsSwitchRowProps) {
  const flip = () => onValueChange(!value);
  return (
    <Touchable
      role="switch"
      label={[label, hint].filter(Boolean).join(', ')}
      selected={value}
      feedback="selection"
      repeats
      hitSlop={0}
      onPress={flip}
      style={styles.row}
    >
      <RowWords label={label} hint={hint} />
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.mark}>
        <AppSwitch decorative value={value} onValueChange={flip} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
  },
  mark: { pointerEvents: 'none' },
});
