import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { DRAG_HIDES_KEYBOARD } from '@/kernel/ui/layout/drag-hides-keyboard';
import { ListCell } from '@/kernel/ui/lists/list-cell';
import { space } from '@/kernel/ui/theme/tokens';
import { useThreadScroll } from './use-thread-scroll';

interface ConversationListProps {
  /** What a screen reader calls it. */
  label: string;
  /** The oldest first. */
  lines: readonly AssistantLine[];
  /** A reply grows at the end. */
  isStreaming: boolean;
  /** The line that somebody came for; empty for none. */
  focusId: string;
  focusNonce?: number;
  renderLine: (line: AssistantLine) => ReactElement;
  /** Below the last line. */
  footer: ReactElement | null;
}

/** The lines of a conversation, of which only those in view are drawn. It fills its parent. */
export function ConversationList({
  label,
  lines,
  isStreaming,
  focusId,
  focusNonce,
  renderLine,
  footer,
}: ConversationListProps) {
  const list = useRef<FlashListRef<AssistantLine>>(null);
  const scroll = useThreadScroll(list, { lines, isStreaming, focusLineId: focusId, focusNonce });
  return (
    <FlashList
      {...scroll}
      {...GROUP}
      ref={list}
      accessibilityLabel={label}
      data={lines}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={({ item }) => renderLine(item)}
      CellRendererComponent={ListCell}
      ListFooterComponent={footer}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DRAG_HIDES_KEYBOARD}
      onScrollBeginDrag={dismissKeyboard}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      bounces={false}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
    />
  );
}

const keyOf = ({ id }: AssistantLine) => id;

/** A row that has left the view is used again for a line of the same build. */
const kindOf = ({ role, kind }: AssistantLine) => `${role} ${kind}`;

const GROUP = ariaWebOnly({ role: 'group' });

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.xs, paddingVertical: space.xs },
});
