/*
 * Works out the tab bar's look from the chosen style, the theme and the inset at the screen's
 * lower edge. There are two shapes: an island with margins at its sides and below, and a bar flush
 * with the edge, plain for `line`, rounded and shadowed for the rest. The arc menu's height is
 * here too, as it depends on the same split.
 */
import type { ViewStyle } from 'react-native';
import { usesFloatSlots } from '@/kernel/nav/tab-bar-style';
import type { TabBarStyle } from '@/kernel/signals/pref-types';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { space } from '@/kernel/ui/theme/tokens';

const NIGHT = { bar: 'rgba(10, 11, 18, 0.94)', edge: 'rgba(255, 255, 255, 0.12)' };

const ROW: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-around',
  overflow: 'visible',
  zIndex: 4,
};

/** Where the arc menu ends above the screen's edge. */
export function arcMenuBottom(style: TabBarStyle, inset: number): number {
  // Fixed heights, not measured: they don't follow a change to the bar's paddings. An inset of 34
  // gives 100 for an island and 94 otherwise.
  return inset + (isIsland(style) ? 66 : 60);
}

/** `night` is the look on Wonder, which is dark in every theme; `side` is left free at both ends. */
export function tabBarLook(
  style: TabBarStyle,
  colors: ColorSet,
  night: boolean,
  inset: number,
  isDark: boolean,
  side = 0,
): ViewStyle {
  // On a light ground a deep shadow is a smear.
  const shadow = (offset: string, strength: number) =>
    `0px ${offset} rgba(0, 0, 0, ${night || isDark ? strength : strength / 4})`;
  const edge = night ? NIGHT.edge : colorAlpha(colors.text, 0.12);
  const surface = night ? NIGHT.bar : colorAlpha(colors.surface, 0.92);
  if (isIsland(style)) {
    // The inset goes into the margin, which lifts the whole island; the flush bar takes it as
    // padding, so its color reaches the edge.
    return {
      ...ROW,
      backgroundColor: surface,
      borderColor: edge,
      borderTopColor: night ? edge : colors.border,
      borderWidth: 1,
      borderRadius: 28,
      marginHorizontal: side + space.lg,
      marginBottom: inset + space.sm,
      paddingVertical: space.sm,
      boxShadow: shadow('16px 22px', usesFloatSlots(style) ? 0.65 : 0.45),
    };
  }
  // The larger of the two counts, not their sum: without an inset, space.xs is still left below.
  const flush: ViewStyle = {
    ...ROW,
    paddingHorizontal: side + space.sm,
    paddingBottom: Math.max(inset, space.xs),
  };
  if (style === 'line') {
    return {
      ...flush,
      backgroundColor: night ? NIGHT.bar : colors.bg,
      borderTopColor: night ? edge : colors.border,
      borderTopWidth: 1,
      paddingTop: space.xs,
    };
  }
  // The negative offset throws the shadow upwards. On a light theme its 0.35 becomes 0.0875.
  return {
    ...flush,
    backgroundColor: surface,
    borderTopColor: edge,
    borderTopWidth: 1,
    borderTopStartRadius: 28,
    borderTopEndRadius: 28,
    paddingTop: space.sm,
    boxShadow: shadow('-8px 18px', 0.35),
  };
}

function isIsland(style: TabBarStyle): boolean {
  return style === 'island' || style === 'float';
}
