import { isCuratedAssistantLineId } from '@/kernel/assistant/kit/data/showcase';
import type { AssistantExtras, AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { SEED_LINE_ID } from '@/kernel/bff/threads/kept-line';
import { readThreadBlocks } from '@/kernel/bff/threads/line-size';

/** Finds the blocks in a text, or checks those that a line has. */
export type BlockReader = (value: unknown) => readonly unknown[] | null;

export function readSeed(value: unknown): string {
  return typeof value === 'string' ? value.trim() : '';
}

export function seedUserLine(text: string, stamp: string): AssistantLine {
  return { id: SEED_LINE_ID, role: 'user', kind: 'text', text, stamp };
}

/** The threads with the text that is about to be sent at the end of the chat, or with none. @public */
export function extrasWithSeed(
  extras: AssistantExtras,
  text: string,
  stamp: string,
): AssistantExtras {
  const chat = extras.chat.filter(({ id }) => id !== SEED_LINE_ID);
  if (text) return { ...extras, chat: [...chat, seedUserLine(text, stamp)] };
  return chat.length === extras.chat.length ? extras : { ...extras, chat };
}

/** What people wrote and were answered, without the built-in lines. */
export function extrasWithoutShowcase(lines: readonly AssistantLine[]): AssistantLine[] {
  return lines.filter(({ id }) => !isCuratedAssistantLineId(id));
}

export function lineWithBlocks(
  line: AssistantLine,
  readBlocks: BlockReader = readThreadBlocks,
): AssistantLine {
  const blocks = readBlocks(line.blocks) ?? readBlocks(line.text);
  return blocks ? { ...line, blocks } : line;
}

let lastTime = 0;

/** The present time. Lines are named by it, so that no two get the same. */
export function nextLineTime(): number {
  lastTime = Math.max(lastTime + 1, Date.now());
  return lastTime;
}

/** A reply that was made on the device. Its id is a time as a rule. */
export function localReplyLine(id: string, text: string, stamp: string): AssistantLine {
  const at = Number(id);
  return lineWithBlocks({
    id: `a-${id}`,
    role: 'assistant',
    kind: 'text',
    text,
    stamp,
    tone: 'mint',
    ...(Number.isFinite(at) && at > 0 && { at }),
  });
}
