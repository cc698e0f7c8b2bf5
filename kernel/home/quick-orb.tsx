/*
 * Draws a shortcut as a coloured, rounded square with an icon and a one-line label below it. The
 * side of the square is the given size or is worked out from the width of the item, and the corner
 * radius follows from the side. The whole item, label included, takes the press.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface AppOrbProps {
  name: AppIconName;
  label: string;
  onPress: () => void;
  /**
   * The theme's accent colour when omitted.
   */
  fill?: string;
  /** Takes an equal share of its row. */
  stretch?: boolean;
  /**
   * Zero, the default, sets no width on the item and gives the largest orb.
   */
  itemWidth?: number;
  /**
   * Wins over the side that itemWidth would give.
   */
  size?: number;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** A round, coloured shortcut above its name. */
export function AppOrb({
  name,
  label,
  onPress,
  fill,
  stretch = false,
  itemWidth = 0,
  size,
  iconSize = 17,
  style,
}: AppOrbProps) {
  const { accent } = useColors();
  const side = size ?? orbSide(itemWidth);
  // The radius keeps its proportion to the side: 44 gives 15, and 36 gives 12.27, rounded to 12.
  const orb = {
    width: side,
    height: side,
    borderRadius: Math.round((side * 15) / 44),
    backgroundColor: fill ?? accent,
  };
  return (
    <Touchable
      label={label}
      onPress={onPress}
      // The shortcuts are close together, so the touch area must not be larger than the shortcut.
      hitSlop={0}
      style={[styles.item, itemWidth > 0 && { width: itemWidth }, stretch && styles.stretch, style]}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.orb, orb]}>
        <AppIcon name={name} size={iconSize} color="#fff" />
      </View>
      <AppText
        size="caption"
        tone="muted"
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={styles.label}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * Leaves 2 points of the item free and stays between the two limits: 40 gives 38, 37 gives 36
 * instead of 35, and 60 gives 44.
 */
function orbSide(itemWidth: number): number {
  return itemWidth > 0 ? Math.min(LARGEST, Math.max(SMALLEST, itemWidth - 2)) : LARGEST;
}

const LARGEST = 44;
const SMALLEST = 36;

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 5 },
  stretch: { flex: 1, minWidth: 0 },
  pressed: { opacity: 0.85, transform: [{ scale: 0.88 }] },
  orb: { alignItems: 'center', justifyContent: 'center' },
  // A long word reaches into the gaps beside it.
  label: { maxWidth: '112%', fontSize: 9.5, fontWeight: '700', textAlign: 'center' },
});
