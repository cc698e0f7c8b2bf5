import { type NoticeCopy, noticeBody } from '@/kernel/assistant/kit/data/showcase';
import type { BlockReader } from '@/kernel/assistant/lines/line-makers';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { readThreadBlocks } from '@/kernel/bff/threads/line-size';
import type { MessagePreview } from './history-records';
import { snippetFromText } from './snippet';

export interface PreviewCopy extends NoticeCopy {
  assistant: NoticeCopy['assistant'] & { previewTitle: string };
}

/** The text of a line as the views for messages need it. */
export function imPayloadForLine(
  { blocks, text }: Pick<AssistantLine, 'blocks' | 'text'>,
  readBlocks: BlockReader = readThreadBlocks,
): string {
  const read = readBlocks(blocks);
  return read ? JSON.stringify({ blocks: read }) : text;
}

/** The same, with all that there is to say of a notice. */
export function previewBodyForLine(
  copy: PreviewCopy,
  line: AssistantLine,
  readBlocks?: BlockReader,
): string {
  if (line.kind !== 'notice') return imPayloadForLine(line, readBlocks);
  const body = noticeBody(copy, line.id).trim();
  const text = line.text.trim();
  return text && body && text !== body ? `${text}\n\n${body}` : body || line.text;
}

/** What a preview shows of a line. If the line is a question, the reply is included. */
export function previewSeedFromLine(
  copy: PreviewCopy,
  line: AssistantLine,
  reply?: AssistantLine,
  readBlocks?: BlockReader,
): MessagePreview {
  const body = previewBodyForLine(copy, line, readBlocks);
  const answer = line.role === 'user' && reply?.role === 'assistant' ? reply : undefined;
  const answered = answer && previewBodyForLine(copy, answer, readBlocks);
  return {
    id: line.id,
    title: snippetFromText(line.text) || snippetFromText(body) || copy.assistant.previewTitle,
    stamp: line.stamp || answer?.stamp || '',
    body,
    ...(answered?.trim() && { reply: answered }),
  };
}
