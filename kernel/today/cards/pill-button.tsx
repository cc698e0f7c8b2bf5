/*
 * Draws a small rounded button with an optional icon in one of three looks: solid, tinted with the
 * given colour, or grey. `color` and `solid` decide the look, while busy, selected and the press
 * handler go on to Touchable untouched.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

interface PillButtonProps extends Pick<TouchableProps, 'busy' | 'selected'> {
  label: string;
  /** What a screen reader says, where the label alone tells too little. */
  reading?: string;
  icon?: AppIconName;
  /** Grey without one. */
  color?: string;
  /** White words on the full colour. */
  solid?: boolean;
  /**
   * Applied last, so it wins over the pill's own layout and colours.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches Touchable through `press`, as would any prop added here that PillButton doesn't
   * destructure.
   */
  onPress: () => void;
}

/** A small button on or beside the cards of Today. */
export function PillButton({
  label,
  reading = label,
  icon,
  color,
  solid = false,
  style,
  ...press
}: PillButtonProps) {
  const { textMuted } = useColors();
  const isDark = useIsDark();
  const tint = color ?? textMuted;
  const ink = solid ? '#fff' : color ? tagInk(color, isDark) : textMuted;
  // `solid` is tested first: border and fill are then at full strength, even without a colour,
  // which gives white words on the muted text colour. Otherwise a colour gets 0.35 and 0.12, and
  // grey the fainter 0.2 and 0.06.
  const look = {
    borderColor: colorAlpha(tint, solid ? 1 : color ? 0.35 : 0.2),
    backgroundColor: colorAlpha(tint, solid ? 1 : color ? 0.12 : 0.06),
  };
  return (
    <Touchable {...press} label={reading} style={[styles.pill, look, style]}>
      {icon && <AppIcon name={icon} size={12} color={ink} />}
      <AppText
        size="caption"
        numberOfLines={1}
        selectable={false}
        style={[styles.label, { color: ink }]}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * The width limit and the shrinking label work together: a long label is cut to one line instead
 * of widening the pill past its parent.
 */
const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1, fontWeight: '700' },
});
