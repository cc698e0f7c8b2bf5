import { AssistantReplyBubble, type ReplyBubbleProps } from './reply-bubble';
import { AssistantUserBubble } from './user-bubble';

/** One line of a conversation, on the side of whoever wrote it. */
export function AssistantBubble({ principleItems, ...bubble }: ReplyBubbleProps) {
  if (bubble.line.role === 'user') return <AssistantUserBubble {...bubble} />;
  return <AssistantReplyBubble {...bubble} principleItems={principleItems} />;
}
