import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { withoutOpenTag } from './app-tags';
import { blocksOf } from './json-blocks';

const BLOCKS = /^\s*(?:\{\s*"blocks"\s*:\s*\[|\[\s*\{)/;
const MAYBE_BLOCKS = /^\s*(?:\{[\s"a-z:]*|\[\s*)$/;

/**
 * What can be read of a reply that has come so far: nobody can read half a record. Empty while there is nothing yet.
 */
export function readableSoFar(text: string): string {
  if (MAYBE_BLOCKS.test(text)) return '';
  if (!BLOCKS.test(text)) return withoutOpenTag(text);
  const parsed = parseOpenJson(text);
  const list = isRecord(parsed) ? parsed.blocks : parsed;
  if (!Array.isArray(list)) return text;
  const said = list.filter((entry) => blocksOf([entry]).length > 0);
  return said.length > 0 ? JSON.stringify({ blocks: said }) : '';
}

/** Reads JSON that breaks off anywhere, up to its last whole value, or into the words of its last text. */
function parseOpenJson(text: string): unknown {
  let closers = '';
  let whole = { end: 0, closers };
  let end = text.length;
  let inText = false;
  for (let at = 0; at < end; at += 1) {
    const sign = text[at];
    if (inText && sign === '\\') {
      const length = text[at + 1] === 'u' ? 6 : 2;
      if (at + length > end) end = at;
      else at += length - 1;
    } else if (sign === '"') inText = !inText;
    else if (inText) continue;
    else if (sign === ',') whole = { end: at, closers };
    else if (sign === '}' || sign === ']') closers = closers.slice(1);
    else if (sign === '{' || sign === '[') {
      closers = (sign === '{' ? '}' : ']') + closers;
      whole = { end: at + 1, closers };
    }
  }
  return (
    parseJson(text.slice(0, end) + (inText ? '"' : '') + closers) ??
    parseJson(text.slice(0, whole.end) + whole.closers)
  );
}
