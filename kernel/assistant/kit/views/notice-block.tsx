import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { AppText } from '@/kernel/assistant/kit/ui/text';

interface AssistantNoticeBlockProps {
  title: string;
  body: string;
}

export function AssistantNoticeBlock({ title, body }: AssistantNoticeBlockProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <View style={styles.column}>
      <AppText size="caption" tone="accent" style={styles.title}>
        {title}
      </AppText>
      <AppText size="caption" tone="muted">
        {body}
      </AppText>
    </View>
  );
}

const stylesOf = assistantStyles(() => ({
  column: { gap: 4 },
  title: { fontWeight: '800' },
}));
