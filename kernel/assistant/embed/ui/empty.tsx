import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { AppText } from '@/kernel/assistant/kit/ui/text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface AppEmptyProps {
  title: string;
  body?: string;
}

/** For lists that a host brings. @public */
export function AppEmpty({ title, body }: AppEmptyProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <View style={styles.block}>
      <View style={styles.panel}>
        <AppText size="heading" style={styles.words}>
          {title}
        </AppText>
        {body ? (
          <AppText tone="muted" style={styles.words}>
            {body}
          </AppText>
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
