/*
 * Draws a small icon button, square with rounded corners or fully round, that can look switched on
 * and carry a badge in its corner. The tile, the icon and the corner radius are all worked out
 * from `size`. The badge value decides both what is drawn in the corner and, on a web page, what
 * the button is called.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { CornerBadge, countText } from '@/kernel/ui/buttons/corner-badge';
import type { TouchSlop } from '@/kernel/ui/buttons/touch-reach-types';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { DANGER_FILL } from '@/kernel/ui/theme/ink';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

interface AppToolIconProps {
  accessibilityLabel: string;
  onPress?: () => void;
  /**
   * Side of the tile. The icon takes 46% of it, rounded: the default 30 gives 13.8, so 14.
   */
  size?: number;
  active?: boolean;
  round?: boolean;
  name?: AppIconName;
  /**
   * Wins over both state colours, but for the icon only; the tile still shows whether it is on.
   */
  color?: string;
  /** Drawn instead of the icon. */
  children?: ReactNode;
  /** True is a dot, a number above 0 a count. */
  badge?: boolean | number | null;
  hitSlop?: TouchSlop;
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
  hitSlop,
}: AppToolIconProps) {
  const { accent, bg, border, surface, textMuted } = useColors();
  // Leaving `active` out counts as off, so `selected` gets a plain boolean.
  const on = active === true;
  // Falsy where there is no number to show. A badge of `true` is therefore tested apart below, or
  // its dot would not appear.
  const counted = countText(badge);
  // A page's control must be named by all the text it shows; a phone leaves the count unspoken.
  const page = ariaWebOnly({ 'aria-label': `${accessibilityLabel}, ${counted}` });
  // Without a count the name stays as given. With "Inbox" and a count of 3 a page gets "Inbox, 3";
  // where no `aria-label` comes back, the plain name is used.
  const label = counted ? `${page['aria-label'] ?? accessibilityLabel}` : accessibilityLabel;
  const tile = on
    ? { backgroundColor: colorAlpha(accent, 0.16), borderColor: colorAlpha(accent, 0.4) }
    : { backgroundColor: colorAlpha(surface, 0.9), borderColor: border };

  // Children that are null or undefined fall back to the icon. The ring of the badge takes the
  // page background, which sets it off from the tile.
  return (
    <Touchable
      label={label}
      selected={on}
      feedback="none"
      onPress={onPress}
      repeats
      hitSlop={hitSlop}
      style={[
        styles.tile,
        tile,
        { width: size, height: size, borderRadius: round ? size / 2 : radius.sm },
      ]}
      pressedStyle={styles.pressed}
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
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.94 }] },
});
