import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { previewSeedFromLine } from '@/kernel/assistant/history/message-preview';
import { homePrinciples } from '@/kernel/assistant/principles';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type LiveMessage, useAssistantBubbleLive } from './live-notice';

/** The message that was opened, with all that its bubble says by now: a reply may still grow. */
export function useShownPreview(
  opened: MessagePreview | null,
  lines: readonly AssistantLine[],
): MessagePreview | null {
  const copy = useTexts();
  const live = useAssistantBubbleLive(opened?.id ?? '');
  const line = opened && lines.find(({ id }) => id === opened.id);
  if (!line) return opened;
  const said = live ? asText(live) : line.kind === 'principles' ? withPrinciples(line, copy) : line;
  return previewSeedFromLine(copy, { ...line, ...said, stamp: opened.stamp });
}

function asText({ title, body }: LiveMessage): Partial<AssistantLine> {
  return { kind: 'text', text: title, blocks: [title, body] };
}

function withPrinciples({ text }: AssistantLine, copy: CopyTree): Partial<AssistantLine> {
  const cards = homePrinciples(copy).map(({ title, body }) => ({
    type: 'card',
    title,
    summary: body,
  }));
  return { blocks: [text, ...cards] };
}
