import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { a11yToggle } from '@/kernel/ui/a11y/a11y-props';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { CornerBadge, countText } from '@/kernel/ui/buttons/corner-badge';
import { touchSlop } from '@/kernel/ui/buttons/touch-slop';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { DANGER_FILL } from '@/kernel/ui/theme/ink';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

interface AppToolIconProps {
  accessibilityLabel: string;
  onPress?: () => void;
  size?: number;
  active?: boolean;
  round?: boolean;
  name?: AppIconName;
  color?: string;
  /** Drawn instead of the icon. */
  children?: ReactNode;
  /** True is a dot, a number above 0 a count. */
  badge?: boolean | number | null;
  hitSlop?: PressableProps['hitSlop'];
}

export function AppToolIcon({
  accessibilityLabel,
  onPress,
  size = 30,
  active,
  round = false,
  name = 'spark',
  color,
  children,
  badge,
  hitSlop = touchSlop(size),
}: AppToolIconProps) {
  const { accent, bg, border, surface, textMuted } = useColors();
  const on = active === true;
  const counted = countText(badge);
  // A page's control must be named by all the text it shows; a phone leaves the count unspoken.
  const named = counted ? ariaWebOnly({ 'aria-label': `${accessibilityLabel}, ${counted}` }) : null;
  const tile = on
    ? { backgroundColor: colorAlpha(accent, 0.16), borderColor: colorAlpha(accent, 0.4) }
    : { backgroundColor: colorAlpha(surface, 0.9), borderColor: border };

  return (
    <Pressable
      {...a11yToggle(accessibilityLabel, { selected: on })}
      {...named}
      onPress={onPress}
      hitSlop={hitSlop}
      style={({ pressed }) => [
        styles.tile,
        tile,
        { width: size, height: size, borderRadius: round ? size / 2 : radius.sm },
        pressed && styles.pressed,
      ]}
    >
      {children ?? (
        <AppIcon
          name={name}
          size={Math.round(size * 0.46)}
          color={color ?? (on ? accent : textMuted)}
        />
      )}
      {(badge === true || counted) && (
        <CornerBadge text={counted} dotSize={8} color={DANGER_FILL} ringColor={bg} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.94 }] },
});
