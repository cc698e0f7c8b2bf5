/*
 * Holds what the loading placeholders share: a pulsing wrapper that speaks for its content, the
 * surface look of a shape, and the list of row numbers. A skeleton puts its shapes inside the
 * wrapper and maps over the numbers, using them as keys.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useStatePulse } from '@/kernel/ui/motion/ambient-motion';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface SkeletonBlockProps {
  label?: string;
  children: ReactNode;
}

/** Only this block pulses: what it holds is drawn once. */
export function SkeletonBlock({ label, children }: SkeletonBlockProps) {
  const { common } = useTexts();
  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label ?? common.loading}
      accessibilityLiveRegion="polite"
      aria-busy
      style={[styles.block, { opacity: useStatePulse(true) }]}
    >
      {children}
    </Animated.View>
  );
}

/**
 * A hook, since it reads the theme: call it once at the top of a component and share the result
 * among the shapes.
 */
export function useSkeletonLook() {
  const { border, surfaceMuted } = useColors();
  return { borderWidth: 1, borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.8) };
}

/** The numbers of the placeholder rows: at least one, at most six. */
export function skeletonRows(rows: number): number[] {
  // `|| 1` catches NaN, which would otherwise pass through both `Math.max` and `Math.min`. So 2.5
  // gives 3, -4 gives 1 and 9 gives 6.
  const count = Math.min(6, Math.max(1, Math.round(rows) || 1));
  return Array.from({ length: count }, (_, row) => row);
}

const styles = StyleSheet.create({
  block: { width: '100%', gap: space.sm },
});
