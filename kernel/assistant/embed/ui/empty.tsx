/*
 * Draws a centred, bordered panel with a heading and, when there is one, a muted text below it. It
 * holds no state and takes only its words from the caller; colours and spacing come from the
 * assistant theme.
 */
import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface AppEmptyProps {
  title: string;
  /**
   * Undefined and an empty string both leave the second text out, so no blank line and no extra
   * gap is drawn.
   */
  body?: string;
}

/** For lists that a host brings. @public */
export function KitEmpty({ title, body }: AppEmptyProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <View style={styles.block}>
      <View style={styles.panel}>
        <KitText size="heading" style={styles.words}>
          {title}
        </KitText>
        {body ? (
          <KitText tone="muted" style={styles.words}>
            {body}
          </KitText>
        ) : null}
      </View>
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  block: { alignItems: 'center', padding: space.lg },
  panel: {
    width: '100%',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.xl,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  words: { textAlign: 'center' },
}));
