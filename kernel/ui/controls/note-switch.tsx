import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { TickMark } from './tick-mark';

interface NoteSwitchProps {
  label: string;
  on: boolean;
  onPress: () => void;
  /** What it does, in a sentence: a long press shows it. */
  hint?: string;
  onLongPress?: () => void;
}

/** Turns on that what is said here becomes a note. */
export function NoteSwitch({ label, on, onPress, hint, onLongPress }: NoteSwitchProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const ink = on ? accentInk(colors, isDark) : colors.textMuted;
  return (
    <Touchable
      role="checkbox"
      label={label}
      selected={on}
      hint={hint}
      feedback="selection"
      repeats
      onPress={onPress}
      onLongPress={onLongPress}
      style={[
        styles.pill,
        {
          borderColor: on ? colorAlpha(colors.accent, 0.35) : colors.border,
          backgroundColor: colorAlpha(on ? colors.accent : colors.textMuted, on ? 0.12 : 0.06),
        },
      ]}
    >
      <TickMark on={on} size={16} />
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

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1, fontWeight: '600' },
});
