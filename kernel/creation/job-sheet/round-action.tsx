import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface RoundActionProps {
  name: AppIconName;
  /** What a screen reader says. */
  label: string;
  /** The short word under the circle. */
  caption: string;
  /** Where words may be longer than the circle is wide. */
  captionLines?: number;
  /** "on" is a choice that stands. */
  tone: 'accent' | 'on' | 'danger' | 'muted';
  /** Without the ground of the circle, unless it is chosen. */
  bare?: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function RoundAction({
  name,
  label,
  caption,
  captionLines = 1,
  tone,
  bare = false,
  disabled,
  onPress,
}: RoundActionProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const isFilled = tone === 'accent' || tone === 'on';
  const danger = dangerInk(colors, isDark);
  const paint = {
    fill: isFilled ? colors.accentSoft : bare ? undefined : colors.surfaceMuted,
    ink: isFilled ? '#fff' : colors.text,
    ...(tone === 'danger' && { fill: colorAlpha(danger, 0.14), ink: danger }),
  };
  return (
    <Touchable
      label={label}
      worded
      selected={tone === 'on' || undefined}
      disabled={disabled}
      onPress={onPress}
      style={[styles.column, disabled && styles.off]}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.circle, { backgroundColor: paint.fill }]}>
        <AppIcon name={name} size={18} color={paint.ink} />
      </View>
      <AppText
        size="caption"
        tone="muted"
        numberOfLines={captionLines}
        maxFontSizeMultiplier={1.3}
        selectable={false}
        style={styles.caption}
      >
        {caption}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // A longer word takes room from the shorter ones beside it.
  column: { flexGrow: 1, flexShrink: 1, minWidth: 44, alignItems: 'center', gap: space.xs },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  caption: { textAlign: 'center' },
  pressed: { opacity: 0.82, transform: [{ scale: 0.96 }] },
  off: { opacity: 0.38 },
});
