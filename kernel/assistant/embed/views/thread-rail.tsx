/*
 * Draws the threads as a row of chips that scrolls sideways and reports the one that is pressed.
 * It holds no choice of its own: value marks the selected chip, and a press changes nothing until
 * the caller passes a new value.
 */
import { View } from 'react-native';
import { ASSISTANT_THREADS } from '@/kernel/assistant/kit/data/threads';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantSpace } from '@/kernel/assistant/kit/providers/theme';
import { KitHScroll } from '@/kernel/assistant/kit/ui/h-scroll';
import { THREAD_ICONS } from '@/kernel/assistant/kit/views/history-row-card';
import { assistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
import { RailChip } from '@/kernel/assistant/kit/views/rail-chip';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';

interface AssistantChipRailProps {
  value: AssistantThreadId;
  /**
   * Gets the id of the pressed chip, also when that thread is already the selected one.
   */
  onChange: (thread: AssistantThreadId) => void;
  /** All of them when none are named. */
  visibleThreads?: readonly AssistantThreadId[];
}

/** The four threads, in their own order. */
export function AssistantChipRail({
  value,
  onChange,
  visibleThreads = ASSISTANT_THREADS,
}: AssistantChipRailProps) {
  const copy = useAssistantCopy();
  const { sm: gap } = useAssistantSpace();
  const words = assistantHistoryWords(copy);
  // The filter walks the fixed list, so the order of visibleThreads and any repeats in it don't
  // matter: with threads A, B, C, D and a visible list of C, A, the chips are A, C. An empty list
  // gives an empty row, as the default steps in just for undefined.
  return (
    <KitHScroll compact gap={0}>
      <View {...a11yTabList(copy.assistant.railLabel)} style={{ flexDirection: 'row', gap }}>
        {ASSISTANT_THREADS.filter((thread) => visibleThreads.includes(thread)).map((thread) => (
          <RailChip
            key={thread}
            icon={THREAD_ICONS[thread]}
            label={words.thread(thread)}
            selected={thread === value}
            onPress={() => onChange(thread)}
          />
        ))}
      </View>
    </KitHScroll>
  );
}
