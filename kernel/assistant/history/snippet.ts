import type { ImBlock } from '@/kernel/assistant/im/im-payload';
import { type MarkdownEntry, markdownEntries, wordsOf } from '@/kernel/assistant/im/markdown-lines';
import { parseImPayload } from '@/kernel/assistant/im/parse-im-payload';
import { cutText } from '@/kernel/i18n/cut-text';

const SNIPPET_MAX = 72;

/** A message in one line. */
export function snippetFromText(text: string, max = SNIPPET_MAX): string {
  const said = inOneLine(spokenTextOf(text));
  return said.length <= max ? said : `${cutText(said, max).trimEnd()}…`;
}

/** Its words alone: to the ear and in one line the signs of Markdown mean nothing. */
export function spokenTextOf(text: string): string {
  return parseImPayload(text).map(readBlock).join('\n').trim() || text.trim();
}

function readBlock(block: ImBlock): string {
  if (block.type !== 'text') return flattenBlock(block);
  return markdownEntries(block.markdown).map(readEntry).join('\n');
}

function readEntry(entry: MarkdownEntry): string {
  if ('rows' in entry)
    return entry.rows.map((cells) => joined(...cells.map(plainWords))).join('\n');
  if (!('text' in entry)) return '';
  return entry.kind === 'code' ? entry.text : plainWords(entry.text);
}

function plainWords(line: string): string {
  return wordsOf(line)
    .map(({ text }) => text)
    .join('');
}

/** A message as people would write it down, whatever it is made of. */
export function plainTextOf(text: string): string {
  return parseImPayload(text).map(flattenBlock).join('\n\n').trim() || text.trim();
}

function flattenBlock(block: ImBlock): string {
  switch (block.type) {
    case 'text':
      return block.markdown;
    case 'card':
      return joined(block.title, block.summary);
    case 'options':
      return joined(block.prompt, ...block.items.map(({ label }) => label));
    case 'miniapp':
      return block.title;
    case 'progress':
      // How far a job had come when the message was written says nothing later on.
      return joined(block.title, block.jobId ? undefined : block.status);
    case 'confirm':
      return joined(block.title, block.body);
  }
}

function joined(...parts: (string | undefined)[]): string {
  return parts.filter((part) => part?.trim()).join(' · ');
}

function inOneLine(text: string): string {
  return text.replace(/\s+/g, ' ').trim();
}
