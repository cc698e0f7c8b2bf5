import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { DRAG_HIDES_KEYBOARD } from '@/kernel/ui/layout/drag-hides-keyboard';
import { space } from '@/kernel/ui/theme/tokens';
import { AssistantThreadLiveNote, type TurnPhase } from './live-note';
import { AssistantThreadRow } from './thread-row';
import { useThreadScroll } from './use-thread-scroll';

interface AssistantThreadListProps {
  /** The oldest first. */
  lines: readonly AssistantLine[];
  phase: TurnPhase;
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
  focusLineId = '',
  focusNonce,
  pending = false,
  pendingText,
  onPreviewLine,
  onOpenComputeLedger,
}: AssistantThreadListProps) {
  const { assistant } = useTexts();
  const list = useRef<FlashListRef<AssistantLine>>(null);
  const focusId = focusLineId.trim();
  const scroll = useThreadScroll(list, {
    lines,
    isStreaming: phase === 'streaming',
    focusLineId: focusId,
    focusNonce,
  });

  return (
    <View style={styles.fill}>
      <FlashList
        {...scroll}
        {...GROUP}
        ref={list}
        accessibilityLabel={assistant.threadA11y}
        data={lines}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={({ item }) => (
          <AssistantThreadRow
            line={item}
            focused={item.id === focusId}
            onPreviewLine={onPreviewLine}
            onOpenComputeLedger={onOpenComputeLedger}
          />
        )}
        initialScrollIndex={Math.max(0, lines.length - 1)}
        ListFooterComponent={pending ? <PendingReply text={pendingText} /> : null}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={DRAG_HIDES_KEYBOARD}
        onScrollBeginDrag={dismissKeyboard}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        bounces={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      />
      <AssistantThreadLiveNote phase={phase} />
    </View>
  );
}

function PendingReply({ text = '' }: { text?: string }) {
  const { common } = useTexts();
  return (
    <AssistantBubble
      line={{
        id: 'pending',
        role: 'assistant',
        kind: 'text',
        text: text.trim() || common.loading,
        stamp: common.nowLabel,
        tone: 'mint',
      }}
    />
  );
}

const keyOf = ({ id }: AssistantLine) => id;

/** A row that has left the view is used again for a line of the same build. */
const kindOf = ({ role, kind }: AssistantLine) => `${role} ${kind}`;

const GROUP = ariaWebOnly({ role: 'group' });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: space.xs, paddingVertical: space.sm },
});
