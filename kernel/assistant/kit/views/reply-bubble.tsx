/*
 * Draws one line of the assistant's side as a chat bubble. The content comes from the host's slot
 * if it has one, otherwise from a fallback that chooses by the line's kind and ends in plain text.
 * Embeds of the host stand below either of them.
 */
import { View } from 'react-native';
import { imPayloadForLine } from '@/kernel/assistant/history/message-preview';
import { plainTextOf, spokenTextOf } from '@/kernel/assistant/history/snippet';
import {
  type AssistantPrinciple,
  assistantPrinciples,
  noticeBody,
} from '@/kernel/assistant/kit/data/showcase';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import { useAssistantSpace } from '@/kernel/assistant/kit/providers/theme';
import { AssistantMark } from '@/kernel/assistant/kit/ui/assistant-mark';
import { AppChatBubble } from '@/kernel/assistant/kit/ui/chat-bubble';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import type { BubbleProps } from './bubble-props';
import { AssistantNoticeBlock } from './notice-block';
import { AssistantPrincipleCard } from './principle-card';

export interface ReplyBubbleProps extends BubbleProps {
  /** Of a line that lists principles; without them the kit's own. */
  principleItems?: readonly AssistantPrinciple[];
}

export function AssistantReplyBubble({
  line,
  focused,
  principleItems,
  onPreview,
}: ReplyBubbleProps) {
  const { renderContent, renderEmbeds } = useKitSlots();
  const { sm: gap } = useAssistantSpace();
  // Asked for before the bubble is drawn, so that a host without embeds leaves no empty box under
  // the content.
  const embeds = renderEmbeds?.(line);
  return (
    <AppChatBubble
      mark={<AssistantMark tone={line.tone} />}
      focused={focused}
      stamp={line.stamp}
      onPress={onPreview}
      // A host may have other words for a notice than its line.
      pressLabel={line.kind === 'notice' ? undefined : spokenTextOf(imPayloadForLine(line))}
      worded={line.kind !== 'text'}
    >
      {renderContent ? (
        renderContent(line)
      ) : (
        <ReplyContent line={line} principleItems={principleItems} />
      )}
      {embeds && <View style={{ gap }}>{embeds}</View>}
    </AppChatBubble>
  );
}

function ReplyContent({
  line: { id, kind, text, blocks },
  principleItems,
}: Pick<ReplyBubbleProps, 'line' | 'principleItems'>) {
  const copy = useAssistantCopy();
  // The line's text is only the title here; the body is looked up by the line's id.
  if (kind === 'notice') return <AssistantNoticeBlock title={text} body={noticeBody(copy, id)} />;
  if (kind === 'principles') {
    // An empty list from the caller counts as given and does not bring back the kit's own: [] has
    // length 0, so the line falls through to its text.
    const items = principleItems ?? assistantPrinciples(copy);
    if (items.length > 0) return <AssistantPrincipleCard title={text} items={items} />;
  }
  // With blocks the text can be their JSON, which nobody should read raw; a card "Trip" with the
  // summary "Three days" becomes "Trip · Three days".
  return <KitText>{blocks ? plainTextOf(text) : text}</KitText>;
}
