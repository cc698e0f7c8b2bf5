/*
 * Switches between a list of past turns and the detail of one of them. The opened row is the only
 * state set here: a row takes the place of the list, and null brings the list back. A thread's
 * lines are asked for only while one of its rows is open.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { a11yList } from '@/kernel/assistant/embed/ui/a11y';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantSpace } from '@/kernel/assistant/kit/providers/theme';
import { AssistantHistoryRowCard } from '@/kernel/assistant/kit/views/history-row-card';
import { assistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useHiddenScrollBar } from '@/kernel/ui/layout/hidden-scroll-bar';
import { AssistantHistoryBlank } from './history-blank';
import { KitHistoryDetail } from './history-detail';
import { HISTORY_LIST_TUNING } from './history-list-tuning';

interface AssistantHistorySectionProps {
  /** In the order in which they are shown. */
  rows: readonly AssistantHistoryRow[];
  /**
   * May return an empty list; the detail then falls back on the row's own lines.
   */
  linesOfThread: (thread: AssistantThreadId) => readonly AssistantLine[];
  onHaptic?: () => void;
}

/** Past turns, and the one that was opened. */
export function KitHistorySection({ rows, linesOfThread, onHaptic }: AssistantHistorySectionProps) {
  const words = assistantHistoryWords(useAssistantCopy());
  const { sm: gap } = useAssistantSpace();
  const scrollBar = useHiddenScrollBar();
  // Holds the row itself and not its place in the list, so the detail stays on the same turn if
  // the rows change.
  const [open, setOpen] = useState<AssistantHistoryRow | null>(null);

  // Opens a row or, with null, goes back to the list; both ways give the haptic first.
  function show(row: AssistantHistoryRow | null): void {
    onHaptic?.();
    setOpen(row);
  }

  if (open) {
    return (
      <KitHistoryDetail
        row={open}
        lines={linesOfThread(open.thread)}
        words={words}
        onBack={() => show(null)}
      />
    );
  }
  return (
    <FlatList
      {...HISTORY_LIST_TUNING}
      {...scrollBar}
      {...a11yList(words.title)}
      data={rows}
      keyExtractor={keyOfRow}
      renderItem={({ item }) => <AssistantHistoryRowCard row={item} words={words} onOpen={show} />}
      ItemSeparatorComponent={() => <View style={{ height: gap }} />}
      ListEmptyComponent={<AssistantHistoryBlank words={words} />}
      style={styles.list}
      contentContainerStyle={rows.length === 0 && styles.blank}
    />
  );
}

function keyOfRow({ thread, line }: AssistantHistoryRow): string {
  return `${thread}-${line.id}`;
}

/**
 * Only an empty list gets the blank style: its content then grows to the full height, and the
 * panel sits in the middle.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  blank: { flexGrow: 1, justifyContent: 'center' },
});
