/*
 * Draws one shortcut of the arc menu, a circle with an icon above a caption pill, as a single
 * press target. The slot's position gives both its place in the dial and how far the pill may
 * outgrow the slot. The peak slot is larger and takes the theme's accent in place of its own fill.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { arcPlace, captionSpill, SLOT_WIDTH } from './arc-geometry';
import type { ArcSlot } from './arc-slots';

interface ArcSlotButtonProps {
  slot: ArcSlot;
  onPress: () => void;
}

export function ArcSlotButton({ slot, onPress }: ArcSlotButtonProps) {
  const { accent, accentSoft, surface } = useColors();
  const isDark = useIsDark();
  // Border, glow, icon and pill edge all use this color at their own strengths, except the peak's
  // icon, which is white on a light theme.
  const color = slot.peak ? accent : slot.fill;
  // A tint makes it glow among dark circles, but fade among white ones.
  const peakFill = isDark ? colorAlpha(accent, 0.32) : accentSoft;
  // The peak's list comes after the base circle in the style array, so its 52 by 52 and border of
  // 2 replace 44 by 44 and 1.6.
  const circle = slot.peak
    ? [styles.peak, { backgroundColor: peakFill, borderColor: accent }]
    : { backgroundColor: colorAlpha(surface, 0.94), borderColor: colorAlpha(color, 0.75) };
  const glow = slot.peak
    ? `0px 4px 18px ${colorAlpha(color, 0.8)}`
    : `0px 4px 12px ${colorAlpha(color, 0.5)}`;

  // The negative margin lets the pill grow past the slot: at `left1`, with a spill of 28, it may
  // be 68 + 2 × 28 = 124 wide before the caption is cut.
  return (
    <Touchable
      label={slot.label}
      onPress={onPress}
      style={[styles.slot, arcPlace(slot.pos)]}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.circle, circle, { boxShadow: glow }]}>
        <AppIcon
          name={slot.icon}
          color={slot.peak && !isDark ? '#FFFFFF' : color}
          size={slot.peak ? 24 : 20}
          filled
        />
      </View>
      <View
        style={[
          styles.pill,
          { marginHorizontal: -captionSpill(slot.pos) },
          { backgroundColor: colorAlpha(surface, 0.96), borderColor: colorAlpha(color, 0.45) },
        ]}
      >
        <AppText numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.caption}>
          {slot.label}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * The slot has no height and is placed by its lower edge, so a larger circle or text grows
 * upwards.
 */
const styles = StyleSheet.create({
  slot: { position: 'absolute', zIndex: 2, width: SLOT_WIDTH, alignItems: 'center', gap: space.xs },
  circle: {
    width: 44,
    height: 44,
    borderWidth: 1.6,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  peak: { width: 52, height: 52, borderWidth: 2 },
  pill: {
    paddingHorizontal: 7,
    paddingVertical: 2.5,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  caption: { fontSize: 10.5, fontWeight: '600', letterSpacing: 0.2, userSelect: 'none' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.92 }] },
});
