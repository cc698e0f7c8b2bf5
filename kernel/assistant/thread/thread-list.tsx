import { StyleSheet, View } from 'react-native';
import type { TurnPhase, UnansweredTurn } from '@/kernel/assistant/chat/turn-state';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import { useLineStamps } from '@/kernel/assistant/lines/use-line-stamps';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ConversationList } from './conversation-list';
import { AssistantThreadLiveNote } from './live-note';
import { pendingLine } from './pending-line';
import { AssistantThreadRow } from './thread-row';

interface AssistantThreadListProps {
  /** The oldest first. */
  lines: readonly AssistantLine[];
  phase: TurnPhase;
  unanswered?: UnansweredTurn | null;
  /** Brings a line to the top of the view and marks it. */
  focusLineId?: string;
  focusNonce?: number;
  /** Shows that a reply is on its way. */
  pending?: boolean;
  /** What is being done for it. */
  pendingText?: string;
  onPreviewLine?: (line: AssistantLine) => void;
  onOpenComputeLedger?: () => void;
}

/** A conversation of any length. Give each thread a list of its own, by `key`: it opens at its end. */
export function AssistantThreadList({
  lines,
  phase,
  unanswered,
  focusLineId = '',
  focusNonce,
  pending = false,
  pendingText,
  onPreviewLine,
  onOpenComputeLedger,
}: AssistantThreadListProps) {
  const { common } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const stampOf = useLineStamps();
  const focusId = focusLineId.trim();
  return (
    <View style={styles.fill}>
      <ConversationList
        label={assistant.threadA11y}
        lines={lines}
        isStreaming={phase === 'streaming'}
        focusId={focusId}
        focusNonce={focusNonce}
        renderLine={(line) => (
          <AssistantThreadRow
            line={line}
            stamp={stampOf(line)}
            focused={line.id === focusId}
            onPreviewLine={onPreviewLine}
            onOpenComputeLedger={onOpenComputeLedger}
          />
        )}
        footer={pending ? <AssistantBubble line={pendingLine(common, pendingText)} /> : null}
      />
      <AssistantThreadLiveNote phase={phase} unanswered={unanswered} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
