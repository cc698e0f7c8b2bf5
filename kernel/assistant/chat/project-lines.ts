import type { ChatLine } from '@/kernel/assistant/kit/core/chat-lines';
import { type BlockReader, lineWithBlocks } from '@/kernel/assistant/lines/line-makers';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

export interface ProjectionOptions {
  /** Puts the model into the stamp of a new reply: by this name, or else by its own. */
  model?: string;
  readBlocks?: BlockReader;
}

/** The lines of a thread after its chat session has changed. What has not changed stays the same object. */
export function projectChatLines(
  lines: readonly ChatLine[],
  current: readonly AssistantLine[],
  stamp: string,
  { model, readBlocks }: ProjectionOptions = {},
): AssistantLine[] {
  const chat = new Map(lines.map((line) => [line.id, line]));
  const shown = (line: ChatLine, held?: AssistantLine) =>
    projectLine(line, held, { model, readBlocks, stamp });
  const projected = current.flatMap((held) => {
    const line = chat.get(held.id);
    chat.delete(held.id);
    if (!line) return [held];
    return isShown(line) ? [shown(line, held)] : [];
  });
  for (const line of chat.values()) if (isShown(line)) projected.push(shown(line));
  return projected;
}

/** A reply shows with its first words. */
function isShown({ role, status, text }: ChatLine): boolean {
  const isEmptyReply = status === 'pending' || (role === 'assistant' && status === 'error');
  return !isEmptyReply || text.trim() !== '';
}

function projectLine(
  { id, role, text, status, offline, model: answeredBy }: ChatLine,
  held: AssistantLine | undefined,
  { model, readBlocks, stamp }: ProjectionOptions & { stamp: string },
): AssistantLine {
  const ending = offline ? 'offline' : status === 'error' ? 'cut' : undefined;
  // A session that was made from stored lines knows nothing of how they ended.
  const hasNews = status !== undefined && held?.ending !== ending;
  if (held && held.text === text && held.role === role && !hasNews) return held;
  const { blocks: _old, ending: _before, points: _price, ...kept } = held ?? newLine();
  return lineWithBlocks({ ...kept, role, text, ...(ending && { ending }) }, readBlocks);

  function newLine(): AssistantLine {
    const line: AssistantLine = { id, role, kind: 'text', text, stamp, at: timeOfChatId(id) };
    if (role === 'user') return line;
    const label = model !== undefined && (model || answeredBy?.trim());
    return { ...line, stamp: label ? `${stamp} · ${label}` : stamp, tone: 'mint' };
  }
}

/** A chat session names its lines by the time at which it made them: each look at one gives the same. */
function timeOfChatId(id: string): number {
  const made = Number.parseInt(/^c-([0-9a-z]+)-/.exec(id)?.[1] ?? '', 36);
  return made > 0 ? made : Date.now();
}
