/*
 * Draws what the user wrote as a bubble at the end side. The host's content slot goes before the
 * plain text, while the press label is the line's text in both cases.
 */
import { useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import { AppChatBubble } from '@/kernel/assistant/kit/ui/chat-bubble';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import type { BubbleProps } from './bubble-props';

export function AssistantUserBubble({ line, focused, onPreview }: BubbleProps) {
  const { renderContent } = useKitSlots();
  return (
    <AppChatBubble
      align="end"
      focused={focused}
      stamp={line.stamp}
      onPress={onPreview}
      pressLabel={line.text}
    >
      {renderContent ? renderContent(line) : <KitText>{line.text}</KitText>}
    </AppChatBubble>
  );
}
