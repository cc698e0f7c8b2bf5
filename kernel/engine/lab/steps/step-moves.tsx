/*
 * Draws the two buttons that move a step up or down by one place. They change nothing themselves:
 * onMove gets the old and the new index, and the owner of the list reorders it.
 */
import { StyleSheet, View } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface StepMovesProps {
  index: number;
  total: number;
  locked: boolean;
  /**
   * Both indexes count from 0 and lie within the list, since a button that would lead outside is
   * disabled.
   */
  onMove: (from: number, to: number) => void;
}

export function StepMoves({ index, total, locked, onMove }: StepMovesProps) {
  const home = useTexts(HOME_TEXTS);
  const { textMuted } = useColors();
  const ways = [
    { icon: 'chevronUp', label: home.labStepUp, to: index - 1 },
    { icon: 'chevronDown', label: home.labStepDown, to: index + 1 },
  ] as const;
  return (
    <View style={styles.row}>
      {ways.map(({ icon, label, to }) => {
        // With 3 steps, the first can't go up (to is -1) and the last can't go down (to is 3). The
        // button is dimmed and not removed, so the row keeps its layout.
        const disabled = locked || to < 0 || to >= total;
        return (
          <Touchable
            key={icon}
            label={label}
            disabled={disabled}
            onPress={() => onMove(index, to)}
            repeats
            hitSlop={0}
            style={[styles.button, disabled && styles.off]}
          >
            <AppIcon name={icon} size={14} color={textMuted} />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The buttons touch each other, so they are large in themselves and take no hit slop, which would
 * make their areas overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
});
