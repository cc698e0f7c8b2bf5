import type { ImBlock } from '@/kernel/assistant/im/im-payload';
import { parseImPayload } from '@/kernel/assistant/im/parse-im-payload';

const SNIPPET_MAX = 72;

/** A message in one line. */
export function snippetFromText(text: string, max = SNIPPET_MAX): string {
  const said = inOneLine(parseImPayload(text).map(flattenBlock).join(' ')) || inOneLine(text);
  return said.length <= max ? said : `${said.slice(0, max).trimEnd()}…`;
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
      return joined(block.title, block.status);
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
