/*
 * Builds the label for each thread's chip, with a number behind the name where something waits.
 * The hook gathers the inbox rows, the read marks and the number of featured apps, and hands plain
 * numbers to `chipLabels`, which needs no React. A change in any of them gives new labels on the
 * next render.
 */
import { useEffect, useState } from 'react';
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useSessionIdentityKey } from '@/kernel/hooks';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { countInboxUnread } from '@/kernel/inbox/live-rows';
import { inboxReadMarks } from '@/kernel/inbox/read-marks';
import { useValue } from '@/kernel/signals/use-value';

/** What waits in a thread; 0 where nothing does, or nobody knows. */
interface ThreadCounts {
  chat: number;
  improve: number;
  notifs: number;
}

const TALK = ['interaction', 'agent'];

/** The names of the threads, with what waits in them. */
export function useAssistantChipLabels(): Record<AssistantThreadId, string> {
  const copy = useTexts(ASSISTANT_TEXTS);
  const { value } = useValue(inboxStore);
  const marks = new Set(useValue(inboxReadMarks));
  const improve = useFeaturedCount();
  // Sample rows count as nothing waiting, and so does an absent value.
  const rows = value === 'sample' ? [] : (value ?? []);
  return chipLabels(copy, {
    chat: rows.filter(({ category }) => TALK.includes(category)).length,
    improve,
    notifs: countInboxUnread(rows, marks),
  });
}

export function chipLabels(
  { assistant }: Pick<TextsOf<typeof ASSISTANT_TEXTS>, 'assistant'>,
  { chat, improve, notifs }: ThreadCounts,
): Record<AssistantThreadId, string> {
  // With chat 0 and notifs 2 the chat chip is the bare name; the fixed `chipChatCount` needs all
  // three at 0.
  const isQuiet = chat + improve + notifs === 0;
  return {
    chat: isQuiet
      ? `${assistant.chipChat} (${assistant.chipChatCount})`
      : counted(assistant.chipChat, chat),
    improve: counted(assistant.chipImprove, improve),
    notifs: counted(assistant.chipNotifs, notifs),
    swarm: assistant.chipSwarm,
  };
}

function counted(name: string, count: number): string {
  if (count === 0) return name;
  // 99 is written out, 100 becomes 99+.
  return `${name} (${count > 99 ? '99+' : count})`;
}

/** How many apps a guest can try. Who has signed in has apps of their own. */
function useFeaturedCount(): number {
  const isGuest = useSessionIdentityKey() === 'guest';
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (!isGuest) return;
    let isCurrent = true;
    listCatalogApps('featured').then(
      (apps) => {
        const available = apps.filter(({ availability }) => availability === 'available');
        // The request runs on after a sign-in or an unmount, so a late answer is dropped here.
        if (isCurrent) setCount(available.length);
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
      // The effect returns early for anyone but a guest, so without this the guest's number would
      // stay after a sign-in.
      setCount(0);
    };
  }, [isGuest]);
  return count;
}
