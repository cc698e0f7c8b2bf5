import { extrasWithoutShowcase, seedUserLine } from '@/kernel/assistant/lines/line-makers';
import { showcaseThread } from '@/kernel/assistant/lines/thread-data';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useTexts } from '@/kernel/i18n/use-texts';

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
  const copy = useTexts();
  return showcaseThread(copy, thread);
}
