/*
 * Works out what the preview of an opened message shows on this render. It finds the message among
 * the current lines by its id, swaps in the live notice or the principle cards where they apply,
 * and makes a fresh preview from the result.
 */
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { previewSeedFromLine } from '@/kernel/assistant/history/message-preview';
import { homePrinciples } from '@/kernel/assistant/principles';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { HOME_TEXTS, type HomeTexts } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type LiveMessage, useAssistantBubbleLive } from './live-notice';

/** The message that was opened, with all that its bubble says by now: a reply may still grow. */
export function useShownPreview(
  opened: MessagePreview | null,
  lines: readonly AssistantLine[],
): MessagePreview | null {
  const copy = useTexts(ASSISTANT_TEXTS);
  const home = useTexts(HOME_TEXTS);
  const live = useAssistantBubbleLive(opened?.id ?? '');
  const line = opened && lines.find(({ id }) => id === opened.id);
  // A message that is not among these lines keeps the preview it was opened with, and null stays
  // null.
  if (!line) return opened;
  const said = live ? asText(live) : line.kind === 'principles' ? withPrinciples(line, home) : line;
  // `said` is spread after `line` so that its fields win.
  return previewSeedFromLine(copy, { ...line, ...said, stamp: opened.stamp });
}

function asText({ title, body }: LiveMessage): Partial<AssistantLine> {
  return { kind: 'text', text: title, blocks: [title, body] };
}

function withPrinciples({ text }: AssistantLine, home: HomeTexts): Partial<AssistantLine> {
  const cards = homePrinciples(home).map(({ title, body }) => ({
    type: 'card',
    title,
    summary: body,
  }));
  return { blocks: [text, ...cards] };
}
