import { useState } from 'react';
import { ASSISTANT_THREADS } from '@/kernel/assistant/kit/data/threads';
import type { AssistantRailItem } from '@/kernel/assistant/kit/views/section-rail';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

export interface DestinationOptions {
  /** Without any there is nothing to choose. */
  items?: readonly AssistantRailItem[];
  /** For a host that holds the choice. */
  destination?: string;
  defaultDestination?: string;
  onDestinationChange?: (id: string) => void;
}

export function isAssistantThreadId(value: unknown): value is AssistantThreadId {
  return (ASSISTANT_THREADS as readonly unknown[]).includes(value);
}

export function isThreadRailItem(item: AssistantRailItem | undefined): boolean {
  if (!item) return false;
  return item.kind === 'thread' || (item.kind !== 'tool' && isAssistantThreadId(item.id));
}

/** What the rail has led to. An id that names no item stands for the first one. */
export function useWorkbenchDestination({
  items = [],
  destination,
  defaultDestination,
  onDestinationChange,
}: DestinationOptions) {
  const [own, setOwn] = useState(defaultDestination);
  const wanted = destination ?? own;
  const item = items.find(({ id }) => id === wanted) ?? items[0];
  return {
    item,
    setValue(id: string): void {
      setOwn(id);
      onDestinationChange?.(id);
    },
  };
}
