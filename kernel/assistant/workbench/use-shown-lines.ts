import { showcaseThread } from '@/kernel/assistant/kit/data/showcase';
import { extrasWithoutShowcase, seedUserLine } from '@/kernel/assistant/lines/line-makers';
import { useAssistantCopyTree } from '@/kernel/assistant/texts/copy-tree';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { useValue } from '@/kernel/signals/use-value';
import { liveMessage } from './live-notice';

interface ShownThread {
  thread: AssistantThreadId;
  lines: readonly AssistantLine[];
  /** A text that is about to be sent. */
  waiting: string;
}

// Hooks of their own, so that the compiler keeps what they give: a line that stays the same is not drawn again while
// somebody types, or while a reply grows below it.

/** A thread below its built-in lines. */
export function useShownLines({ thread, lines, waiting }: ShownThread): readonly AssistantLine[] {
  const { nowLabel } = useTexts().common;
  const builtIn = useBuiltInLines(thread);
  const asked = waiting ? [seedUserLine(waiting, nowLabel)] : [];
  return [...builtIn, ...extrasWithoutShowcase(lines), ...asked];
}

function useBuiltInLines(thread: AssistantThreadId): readonly AssistantLine[] {
  const copy = useAssistantCopyTree();
  const { value: rows } = useValue(inboxStore);
  return showcaseThread(copy, thread).map((line) => {
    const live = liveMessage(rows, line.id);
    return live ? { ...line, stamp: '', ...(live.at && { at: live.at }) } : line;
  });
}
