import { StyleSheet } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { Touchable } from './touchable';

interface MarkButtonProps {
  icon: AppIconName;
  label: string;
  /** The mark is set, like a star that was given. */
  on?: boolean;
  onPress: () => void;
}

/** The quiet button of a row or tile: a star, or the one other thing that can be done there. */
export function MarkButton({ icon, label, on, onPress }: MarkButtonProps) {
  const colors = useColors();
  const accent = accentInk(colors, useIsDark());
  return (
    <Touchable
      label={label}
      selected={on}
      onPress={onPress}
      hitSlop={REACH}
      style={[styles.button, on && { backgroundColor: colorAlpha(accent, 0.14) }]}
    >
      <AppIcon
        name={icon}
        weight={on ? 'solid' : 'line'}
        size={15}
        color={on ? accent : colors.textMuted}
      />
    </Touchable>
  );
}

const SIDE = 28;
/** A finger's width, known beforehand: measured, each row would be drawn twice. */
const REACH = (44 - SIDE) / 2;

const styles = StyleSheet.create({
  button: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
