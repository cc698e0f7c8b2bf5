/*
 * Stacks an accented title over a muted body, and leaves the body out when it is empty, so that no
 * gap remains under the title.
 */
import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitText } from '@/kernel/assistant/kit/ui/text';

interface AssistantNoticeBlockProps {
  title: string;
  /**
   * Pass an empty string for a title alone; text of only spaces is still drawn.
   */
  body: string;
}

export function AssistantNoticeBlock({ title, body }: AssistantNoticeBlockProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <View style={styles.column}>
      <KitText size="caption" tone="accent" style={styles.title}>
        {title}
      </KitText>
      {body !== '' && (
        <KitText size="caption" tone="muted">
          {body}
        </KitText>
      )}
    </View>
  );
}

const stylesOf = assistantStyles(() => ({
  column: { gap: 4 },
  title: { fontWeight: '800' },
}));
