/*
 * Draws text in the theme's colours and sizes, and adapts it to its script and to the phone's text
 * size. The side comes from the children, the colour from the tone, the limit of growth from the
 * size.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark, useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { font } from '@/kernel/ui/theme/tokens';
import { MOST_GROWTH, roomyLines } from './large-text';
import { ONE_LINE } from './one-line';
import { useTextSide } from './text-side';

export type TextTone = 'primary' | 'muted' | 'accent';
export type TextSize = keyof typeof font;

interface AppTextProps extends TextProps {
  tone?: TextTone;
  size?: TextSize;
}

export function AppText({
  tone = 'primary',
  size = 'body',
  numberOfLines,
  maxFontSizeMultiplier,
  style,
  ...text
}: AppTextProps) {
  const tones = toneStyles(useColors(), useIsDark());
  const side = useTextSide(text.children);
  // A caller that sets its own limit of growth keeps its number of lines; otherwise one line
  // becomes two under large text.
  const grows = useLargeText() && maxFontSizeMultiplier === undefined;
  const lines = grows ? roomyLines(numberOfLines) : numberOfLines;
  // The caller's style comes last and wins, so a centred text stays centred whatever side its
  // letters ask for.
  return (
    <Text
      {...text}
      numberOfLines={lines}
      maxFontSizeMultiplier={maxFontSizeMultiplier ?? MOST_GROWTH[size]}
      style={[tones[tone], SIZES[size], side, lines === 1 && ONE_LINE, style]}
    />
  );
}

const toneStyles = themedStyles((colors, isDark) => ({
  primary: { color: colors.text },
  muted: { color: colors.textMuted },
  accent: { color: accentInk(colors, isDark) },
}));

const SIZES = StyleSheet.create({
  title: { fontSize: font.title },
  heading: { fontSize: font.heading, fontWeight: '700' },
  body: { fontSize: font.body },
  caption: { fontSize: font.caption },
});
