/*
 * Draws a pill-shaped button with an icon and a one-line label, tinted by whether it is selected.
 * One ink colours both icon and label, and the same hue at a strength of 0.1 fills the background.
 * The pill keeps no selection of its own: the caller passes it in and changes it in onPress.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface RowPillProps {
  icon: AppIconName;
  label: string;
  /** What a screen reader says, where the label alone tells too little. */
  reading?: string;
  selected?: boolean;
  onPress: () => void;
}

/** A small button under a card of the feed. */
export function RowPill({ icon, label, reading = label, selected, onPress }: RowPillProps) {
  const colors = useColors();
  const accent = accentInk(colors, useIsDark());
  // Icon and label share this ink; the background repeats the same choice, so a new state has to
  // be added in both places.
  const ink = selected ? accent : colors.textMuted;
  return (
    <Touchable
      label={reading}
      selected={selected}
      onPress={onPress}
      hitSlop={REACH}
      style={[
        styles.pill,
        { backgroundColor: colorAlpha(selected ? accent : colors.textMuted, 0.1) },
      ]}
    >
      <AppIcon name={icon} size={12} color={ink} />
      <AppText
        size="caption"
        selectable={false}
        numberOfLines={1}
        style={[styles.label, { color: ink }]}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * At 30 high, the pill gets (44 - 30) / 2 = 7 of extra reach above and below, so 44 in all. It is
 * a minimum: larger text can make the pill taller, and the reach then grows with it.
 */
const HEIGHT = 30;
/** A finger's height, known beforehand: measured, each pill would be drawn twice. */
const REACH = { top: (44 - HEIGHT) / 2, bottom: (44 - HEIGHT) / 2 };

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1, fontWeight: '600' },
});
