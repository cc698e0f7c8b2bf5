import { View } from 'react-native';
import type { AssistantPrinciple } from '@/kernel/assistant/kit/data/showcase';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantSpace } from '@/kernel/assistant/kit/providers/theme';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import { ConversationList } from '@/kernel/assistant/thread/conversation-list';
import { pendingLine } from '@/kernel/assistant/thread/pending-line';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

interface AssistantThreadProps {
  /** The oldest first. */
  lines: readonly AssistantLine[];
  /** A reply is on its way, and has no words yet. */
  pending?: boolean;
  /** What is being done for it. */
  pendingText?: string;
  /** Its words come in. */
  streaming?: boolean;
  /** The line to bring into view and mark. */
  focusLineId?: string | null;
  focusNonce?: number;
  principleItems?: readonly AssistantPrinciple[];
  onPreviewLine?: (line: AssistantLine) => void;
}

/** One thread, which follows its end for whoever is there. */
export function AssistantThread({
  lines,
  pending = false,
  pendingText,
  streaming = false,
  focusLineId,
  focusNonce,
  principleItems,
  onPreviewLine,
}: AssistantThreadProps) {
  const { assistant, common } = useAssistantCopy();
  const { md: paddingBottom } = useAssistantSpace();
  const focusId = focusLineId?.trim() ?? '';
  return (
    <ConversationList
      label={assistant.tabChat}
      lines={lines}
      isStreaming={streaming}
      focusId={focusId}
      focusNonce={focusNonce}
      renderLine={(line) => (
        <View style={{ paddingBottom }}>
          <AssistantBubble
            line={line}
            focused={line.id === focusId}
            principleItems={principleItems}
            onPreview={onPreviewLine && (() => onPreviewLine(line))}
          />
        </View>
      )}
      footer={pending ? <AssistantBubble line={pendingLine(common, pendingText)} /> : null}
    />
  );
}
