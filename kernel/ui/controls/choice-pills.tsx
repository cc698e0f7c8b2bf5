/*
 * Shows every choice as a separate pill, wrapping onto further lines when the row is full. The
 * view around the pills carries the label for screen readers, while `OptionTabs` draws the pills
 * and handles the presses.
 */
import { StyleSheet, View } from 'react-native';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { type OneOfMany, type OptionLook, OptionTabs } from './option-tabs';

/** All choices in sight, in as many lines as they need. */
interface ChoicePillsProps<Id extends string> extends OneOfMany<Id> {
  /**
   * Travels with the rest of the props to `OptionTabs`, which applies it to every pill.
   */
  disabled?: boolean;
}

export function ChoicePills<Id extends string>({ label, ...choice }: ChoicePillsProps<Id>) {
  const { accentSoft, surface, border, textMuted } = useColors();
  // The chosen pill keeps a border in its own fill colour, so its size doesn't change when it is
  // selected.
  const look = (selected: boolean): OptionLook => ({
    tile: [
      styles.pill,
      selected
        ? { backgroundColor: accentSoft, borderColor: accentSoft }
        : { backgroundColor: colorAlpha(surface, 0.85), borderColor: border },
    ],
    ink: selected ? '#fff' : textMuted,
    words: styles.label,
  });
  // With `repeats`, pressing the chosen pill calls `onChange` again with the same id, so the owner
  // must cope with that.
  return (
    <View {...a11yTabList(label)} style={styles.row}>
      <OptionTabs {...choice} look={look} repeats pressedStyle={styles.pressed} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  pill: {
    maxWidth: '100%',
    minHeight: 38,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  label: { fontWeight: '600' },
});
