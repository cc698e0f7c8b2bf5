/*
 * Draws a 32 by 32 tile with a robot of size 14 in the theme's text colour. Its styles are made
 * once for each theme object and shared by all marks under that theme. The mint tone comes second
 * in the style list, so it replaces the ground and keeps the rest.
 */
import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import type { AssistantLineTone } from '@/kernel/bff/threads/assistant-line';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { KitIcon } from './icon';

/** The small robot beside a reply. */
export function AssistantMark({ tone }: { tone?: AssistantLineTone }) {
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  return (
    <View style={[styles.mark, tone === 'mint' && styles.mint]}>
      <KitIcon name="robot" size={14} color={theme.colors.text} />
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius }) => ({
  mark: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.accent, 0.35),
  },
  mint: { backgroundColor: colorAlpha(colors.success, 0.28) },
}));
