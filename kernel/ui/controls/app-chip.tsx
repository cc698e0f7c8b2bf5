import { Pressable, StyleSheet, View } from 'react-native';
import { hapticSelection } from '@/kernel/platform/haptics';
import { a11yToggle } from '@/kernel/ui/a11y/a11y-props';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppChipProps {
  label: string;
  selected?: boolean;
  disabled?: boolean;
  /** Without it the chip is a plain tag. */
  onPress?: () => void;
}

export function AppChip({ label, selected, disabled, onPress }: AppChipProps) {
  const colors = useColors();
  const on = selected === true;
  const off = disabled === true;
  const a11y = a11yToggle(undefined, { disabled: off, selected: on });
  const look = [
    styles.chip,
    on
      ? { backgroundColor: colors.accentSoft, borderColor: colors.accentSoft }
      : { backgroundColor: colorAlpha(colors.surfaceMuted, 0.8), borderColor: colors.border },
    off && !on && styles.off,
  ];
  const text = (
    <AppText
      size="caption"
      selectable={false}
      style={[styles.label, { color: on ? '#fff' : colors.textMuted }]}
    >
      {label}
    </AppText>
  );

  if (!onPress) {
    return (
      <View accessible {...a11y} {...TAG_IN_A_PAGE} style={look}>
        {text}
      </View>
    );
  }

  function press() {
    hapticSelection();
    onPress?.();
  }

  return (
    <Pressable
      {...a11y}
      disabled={off}
      onPress={press}
      hitSlop={TOUCH_SLOP}
      style={({ pressed }) => [look, pressed && !off && styles.pressed]}
    >
      {text}
    </Pressable>
  );
}

/** A page would make a tag a real button, one that does nothing and may not stand inside another. */
const TAG_IN_A_PAGE = ariaWebOnly({
  role: 'none',
  'aria-pressed': undefined,
  'aria-disabled': undefined,
});

const TOUCH_SLOP = { top: 6, bottom: 6, left: 4, right: 4 };

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: {
    maxWidth: '100%',
    fontWeight: '600',
    textAlign: 'center',
    pointerEvents: 'none',
    userSelect: 'none',
  },
  pressed: { opacity: 0.85 },
  off: { opacity: 0.45 },
});
