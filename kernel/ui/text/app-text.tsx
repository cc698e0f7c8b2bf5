import { Text, type TextProps } from 'react-native';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { font } from '@/kernel/ui/theme/tokens';

export type TextTone = 'primary' | 'muted' | 'accent';
export type TextSize = keyof typeof font;

interface AppTextProps extends TextProps {
  tone?: TextTone;
  size?: TextSize;
}

export function AppText({ tone = 'primary', size = 'body', style, ...text }: AppTextProps) {
  const color = toneColor(tone, useColors(), useIsDark());
  return <Text {...text} style={[{ color, fontSize: font[size] }, style]} />;
}

function toneColor(tone: TextTone, colors: ColorSet, isDark: boolean): string {
  if (tone === 'muted') return colors.textMuted;
  return tone === 'accent' ? accentInk(colors, isDark) : colors.text;
}
