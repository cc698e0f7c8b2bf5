import { Text, type TextProps } from 'react-native';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font } from '@/kernel/ui/theme/tokens';

export type TextTone = 'primary' | 'muted' | 'accent';
export type TextSize = keyof typeof font;

interface AppTextProps extends TextProps {
  tone?: TextTone;
  size?: TextSize;
}

export function AppText({ tone = 'primary', size = 'body', style, ...text }: AppTextProps) {
  const color = toneColor(tone, useColors());
  return <Text {...text} style={[{ color, fontSize: font[size] }, style]} />;
}

function toneColor(tone: TextTone, colors: ColorSet): string {
  if (tone === 'muted') return colors.textMuted;
  return tone === 'accent' ? colors.accent : colors.text;
}
