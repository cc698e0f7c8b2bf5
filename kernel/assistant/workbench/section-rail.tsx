/*
 * Builds the rail from the caller's threads and three fixed destinations, and reports which one
 * was chosen. The selection isn't kept here: it comes in as a value, and moves only when the
 * caller answers onChange with a new one.
 */
import { type AssistantRailItem, KitSectionRail } from '@/kernel/assistant/kit/views/section-rail';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticSelection } from '@/kernel/platform/haptics';
import { useAssistantChipLabels } from './use-chip-labels';
import type { AssistantDestination } from './workbench-state';

interface AssistantSectionRailProps {
  threads: readonly AssistantThreadId[];
  value: AssistantDestination;
  onChange: (destination: AssistantDestination) => void;
}

interface RailItem extends AssistantRailItem {
  id: AssistantDestination;
}

/**
 * The record type demands an entry for each thread id, so a new thread without an icon fails the
 * type check.
 */
const ICONS: Record<AssistantThreadId, string> = {
  chat: 'chat',
  improve: 'wrench',
  notifs: 'bell',
  swarm: 'people',
};

/** Where one can go in the assistant. */
export function AssistantSectionRail({ threads, value, onChange }: AssistantSectionRailProps) {
  const { label, railLabel } = useTexts(ASSISTANT_TEXTS).sections;
  const names = useAssistantChipLabels();
  // The first thread is split off so that the history can stand right behind it. Given chat,
  // improve and notifs, the rail reads chat, history, improve, notifs, feedback, more. Without
  // threads it begins with the history.
  const [first, ...rest] = threads.map(
    (id): RailItem => ({ id, label: names[id], icon: ICONS[id], kind: 'thread' }),
  );
  const items: RailItem[] = [
    ...(first ? [first] : []),
    // Old chats belong to the chats.
    { id: 'history', label: label.history, icon: 'clock', kind: 'thread' },
    ...rest,
    { id: 'feedback', label: label.feedback, icon: 'bulb', kind: 'tool' },
    { id: 'more', label: label.more, icon: 'sliders', kind: 'tool' },
  ];
  return (
    <KitSectionRail
      items={items}
      value={value}
      label={railLabel}
      onChange={(id) => {
        // Finding the item turns the kit's id into a known destination without a cast. An id that
        // isn't in the rail is dropped before the haptic, so nothing is felt when nothing happens.
        const chosen = items.find((item) => item.id === id);
        if (!chosen) return;
        hapticSelection();
        onChange(chosen.id);
      }}
    />
  );
}
