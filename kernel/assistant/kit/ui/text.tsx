/*
 * Sets text in the assistant's theme, picking its colour by `tone` and its font size by `size`.
 * When the user has large text on, the line limit goes through `roomyLines`, and growth is capped
 * by a limit kept for each size. The remaining props, children included, pass straight to `Text`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import type { AssistantTheme } from '@/kernel/assistant/kit/providers/theme-tokens';
import { MOST_GROWTH, roomyLines } from '@/kernel/ui/text/large-text';
import { ONE_LINE } from '@/kernel/ui/text/one-line';
import { useLargeText } from '@/kernel/ui/theme/theme-bridge';

interface AppTextProps
  extends Pick<TextProps, 'ellipsizeMode' | 'numberOfLines' | 'selectable' | 'aria-hidden'> {
  tone?: 'primary' | 'muted' | 'accent';
  size?: keyof AssistantTheme['font'];
  /** Wins over tone and size. */
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function KitText({
  tone = 'primary',
  size = 'body',
  numberOfLines,
  style,
  ...text
}: AppTextProps) {
  const styles = stylesOf(useAssistantTheme());
  // The one-line style below depends on this adjusted limit, not on the number that the caller
  // gave.
  const lines = useLargeText() ? roomyLines(numberOfLines) : numberOfLines;
  return (
    <Text
      {...text}
      numberOfLines={lines}
      maxFontSizeMultiplier={MOST_GROWTH[size]}
      style={[styles[tone], styles[size], lines === 1 && ONE_LINE, style]}
    />
  );
}

/**
 * The accent tone takes its colour from `ink`, in the second argument, and not from `colors`.
 */
const stylesOf = assistantStyles(({ colors, font }, { ink }) => ({
  primary: { color: colors.text },
  muted: { color: colors.textMuted },
  accent: { color: ink },
  title: { fontSize: font.title },
  heading: { fontSize: font.heading, fontWeight: '700' },
  body: { fontSize: font.body },
  caption: { fontSize: font.caption },
}));
