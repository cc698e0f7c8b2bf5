/*
 * Draws a wide button whose colours depend on its weight and the current theme. The paint function
 * picks fill, border and ink together, and the component spreads the first two onto the touchable
 * while the icon and label share the ink.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** "call" is the one next step, "offer" another way on, "plain" a help by the way. */
type Weight = 'call' | 'offer' | 'plain';

interface WideButtonProps {
  label: string;
  icon: AppIconName;
  weight: Weight;
  /**
   * Passed on to the touchable; no style here changes for it, whereas busy also fades the button
   * to 0.55 opacity.
   */
  disabled?: boolean;
  busy?: boolean;
  onPress: () => void;
}

/** One of several steps that a work offers, with an icon to tell them apart. */
export function WideButton({ label, icon, weight, disabled, busy, onPress }: WideButtonProps) {
  // Ink is split off because it is not a style property; what remains can go straight into the
  // style list.
  const { ink, ...fill } = paint(weight, useColors(), useIsDark());
  return (
    <Touchable
      label={label}
      disabled={disabled}
      busy={busy}
      onPress={onPress}
      style={[styles.button, fill, busy && styles.busy]}
    >
      <AppIcon name={icon} size={14} color={ink} />
      <AppText selectable={false} style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

function paint(weight: Weight, colors: ColorSet, isDark: boolean) {
  // The border repeats the fill colour, so it can't be seen but still takes its one unit, and all
  // weights keep the same size.
  if (weight === 'call') {
    return { backgroundColor: colors.accentSoft, borderColor: colors.accentSoft, ink: '#fff' };
  }
  // Shared by the two quieter weights, which differ just in border and ink. Whatever is neither
  // "call" nor "plain" falls through to "offer".
  const backgroundColor = colorAlpha(colors.surfaceMuted, 0.85);
  if (weight === 'plain') return { backgroundColor, borderColor: colors.border, ink: colors.text };
  return {
    backgroundColor,
    borderColor: colorAlpha(colors.accent, 0.32),
    ink: accentInk(colors, isDark),
  };
}

/**
 * Buttons grow to fill their row but never beyond its width. The label may shrink and wrap, and
 * since 48 is a minimum height, the button gets taller with it.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  label: { flexShrink: 1, fontWeight: '700', textAlign: 'center' },
  busy: { opacity: 0.55 },
});
