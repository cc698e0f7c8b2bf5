/*
 * Shows the list of past chats and, once one is tapped, that chat in its place. Two sources feed
 * the list: rows built from the live threads, which come in as props, and the archive on the
 * device, which is read as a signal. Archived chats that a live thread already contains are left
 * out before both are combined into entries. The only state here is the opened entry; clearing and
 * continuing are passed on to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AssistantHistoryRowCard } from '@/kernel/assistant/kit/views/history-row-card';
import { assistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
import { useLineStamps } from '@/kernel/assistant/lines/use-line-stamps';
import { useAssistantCopyTree } from '@/kernel/assistant/texts/copy-tree';
import { AssistantTurnLandingMark } from '@/kernel/assistant/thread/landing-mark';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { useValue } from '@/kernel/signals/use-value';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppList } from '@/kernel/ui/lists/app-list';
import { space } from '@/kernel/ui/theme/tokens';
import { HistoryAccountBanner } from './account-banner';
import { type HistoryEntry, historyEntries } from './archived-rows';
import { archivedSessions, isPartOf } from './chat-archive';
import { AssistantHistoryDetail } from './history-detail';
import type { AssistantHistoryRow } from './history-records';

interface AssistantHistorySectionProps {
  /**
   * May hold the built-in examples, unlike what `linesOfThread` returns.
   */
  rows: readonly AssistantHistoryRow[];
  /** Without the built-in ones. */
  linesOfThread: (thread: AssistantThreadId) => readonly AssistantLine[];
  onClearHistory: () => Promise<void>;
  onContinueChat: (thread: AssistantThreadId, lines: readonly AssistantLine[]) => void;
  onOpenComputeHistory: () => void;
}

/** All past chats, and each of them in full. */
export function AssistantHistorySection({
  rows,
  linesOfThread,
  onClearHistory,
  onContinueChat,
  onOpenComputeHistory,
}: AssistantHistorySectionProps) {
  const { listA11y, blankTitle, blankBody } = useTexts(ASSISTANT_TEXTS).historySection;
  const words = assistantHistoryWords(useAssistantCopyTree());
  const stampOf = useLineStamps();
  // One that was taken up again stands in its thread.
  const archive = (useValue(archivedSessions) ?? []).filter(
    ({ lines, thread }) => !isPartOf(lines, linesOfThread(thread)),
  );
  // Examples are meant for an empty history, so a single archived chat is enough to remove them,
  // even when the live threads hold nothing.
  const turns = archive.length > 0 ? rows.filter(({ isExample }) => !isExample) : rows;
  // The entry itself is kept, not its key, so an opened chat stays on screen even if it leaves the
  // list in the meantime.
  const [open, setOpen] = useState<HistoryEntry | null>(null);

  // This return has to stay below all hooks, since React needs the same hooks to run whether or
  // not an entry is open.
  if (open) {
    // An archived entry brings its own lines. One without them belongs to a live thread, whose
    // lines are looked up at each render, so new ones appear while it is open.
    const { row, lines } = open;
    return (
      <AssistantHistoryDetail
        row={row}
        lines={lines ?? linesOfThread(row.thread)}
        onBack={() => setOpen(null)}
        onContinue={onContinueChat}
      />
    );
  }

  return (
    <AppList
      label={listA11y}
      rows={historyEntries(archive, turns, stampOf)}
      rowKey={({ key }) => key}
      renderRow={(entry) => (
        <View>
          <AssistantHistoryRowCard
            row={entry.row}
            words={words}
            onOpen={() => {
              hapticLight();
              setOpen(entry);
            }}
          />
          <AssistantTurnLandingMark row={entry.row} />
        </View>
      )}
      header={
        <HistoryAccountBanner
          onClearHistory={onClearHistory}
          onOpenComputeLedger={onOpenComputeHistory}
        />
      }
      empty={<SignedEmpty icon="chat" title={blankTitle} body={blankBody} />}
      contentContainerStyle={styles.list}
    />
  );
}

// The assistant's own places are without its round button.
const styles = StyleSheet.create({ list: { paddingBottom: space.lg } });
