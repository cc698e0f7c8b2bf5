/*
 * Draws a one-of-many choice as a single bordered row of equal segments. The row itself takes the
 * label for screen readers, and all other props go on to `OptionTabs`, which calls `look` for each
 * option and reports the pressed id.
 */
import { StyleSheet, View } from 'react-native';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { type OneOfMany, type OptionLook, OptionTabs } from './option-tabs';

export function AppSegmented<Id extends string>({ label, ...choice }: OneOfMany<Id>) {
  const { accentSoft, surfaceMuted, text, textMuted } = useColors();
  // An unselected segment puts `false` in the style list, which React Native skips, so the row's
  // own background shows through.
  const look = (selected: boolean): OptionLook => ({
    tile: [styles.segment, selected && { backgroundColor: accentSoft }],
    ink: selected ? '#fff' : textMuted,
    words: styles.label,
  });
  return (
    <View
      {...a11yTabList(label)}
      style={[
        styles.row,
        { backgroundColor: colorAlpha(surfaceMuted, 0.8), borderColor: colorAlpha(text, 0.08) },
      ]}
    >
      <OptionTabs {...choice} look={look} mostGrowth={1.4} />
    </View>
  );
}

/**
 * `flex: 1` gives the segments equal shares of the row, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 3, borderWidth: 1, borderRadius: radius.md },
  segment: {
    flex: 1,
    minHeight: 38,
    paddingHorizontal: 8,
    paddingVertical: 7,
    borderRadius: radius.sm,
  },
  label: { fontWeight: '700' },
});
