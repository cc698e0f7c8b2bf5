/*
 * Draws the panel that takes the place of past turns when there are none: a chat icon in a round
 * badge, a heading and a smaller muted line below. It keeps no state and does not decide when it
 * appears; the caller does that and hands in the words.
 */
import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import type { AssistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/** Stands in a history without a turn. */
export function AssistantHistoryBlank({ words }: { words: AssistantHistoryWords }) {
  // The theme is kept whole, since the icon takes a plain colour next to the styles made from it.
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  return (
    <View style={styles.panel}>
      <View style={styles.badge}>
        <KitIcon name="chat" size={20} color={theme.colors.accent} />
      </View>
      <KitText size="heading" style={styles.words}>
        {words.blankBody}
      </KitText>
      <KitText size="caption" tone="muted" style={styles.words}>
        {words.blankStep}
      </KitText>
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  panel: {
    alignItems: 'center',
    gap: space.sm,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.22),
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.accent, 0.14),
  },
  words: { textAlign: 'center' },
}));
