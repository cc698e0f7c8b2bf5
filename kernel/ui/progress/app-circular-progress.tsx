/*
 * Draws a percentage as a ring with an optional number in its middle. The raw input passes through
 * `readPercent` once, and its results part ways: the unrounded value sets the length of the arc,
 * the rounded one goes to the screen reader and the label. The outer view is the single accessible
 * element, so the number inside is hidden from screen readers and not read twice.
 */
import { StyleSheet, Text, View } from 'react-native';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { readPercent } from './percent';
import { Ring } from './ring';

interface AppCircularProgressProps {
  /**
   * Missing, null or NaN draws an empty ring with "0%".
   */
  percent?: number | null;
  size?: number;
  strokeWidth?: number;
  /**
   * Tints the arc and the number alike.
   */
  color?: string;
  trackColor?: string;
  showLabel?: boolean;
  fontSize?: number;
  label?: string;
}

export function AppCircularProgress({
  percent,
  size = 42,
  strokeWidth = 3.5,
  color,
  trackColor,
  showLabel = true,
  fontSize = 10,
  label,
}: AppCircularProgressProps) {
  const colors = useColors();
  // With 42.6 the ring gets a fraction of 0.426, while label and speech say "43%".
  const { exact, rounded, text } = readPercent(percent);
  const isDark = useIsDark();
  // For the arc only: without a `color` the number takes `accentInk` instead, which also depends
  // on the dark theme.
  const tint = color ?? colors.accent;
  return (
    <View
      accessible
      {...a11yProgress(rounded, { label, valueText: text })}
      style={[styles.centred, { width: size, height: size }]}
    >
      <Ring
        size={size}
        strokeWidth={strokeWidth}
        fraction={exact / 100}
        color={tint}
        trackColor={trackColor ?? colorAlpha(colors.textMuted, 0.22)}
      />
      {showLabel && (
        <View
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[StyleSheet.absoluteFill, styles.centred]}
        >
          {/* The ring does not grow with the system's text size, so its number may only a little. */}
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[styles.value, { color: color ?? accentInk(colors, isDark), fontSize }]}
          >
            {text}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  value: { fontWeight: '800', letterSpacing: -0.2, textAlign: 'center' },
});
