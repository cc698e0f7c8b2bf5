import type { FeatureBlock } from './blocks/feature-block';

/** A block by the name under which a page has it once. */
export interface NamedBlock extends FeatureBlock {
  name: string;
}

/** Where a page wants its new blocks. It stays, so that the next ones stand below. */
const ANCHOR = '<!-- [VOKT_INJECT_ANCHOR] -->';

/**
 * Adds blocks to a page. If the page already has a block of that name, it is replaced, or there would be two of each
 * button.
 */
export function insertBlocks(page: string, blocks: readonly NamedBlock[]): string {
  const bare = blocks.reduce((text, { name }) => withoutBlock(text, name), page);
  const markup = blocks.map(({ name, htmlSnippet }) => marked(name, htmlSnippet)).join('');
  // Each in a script of its own: the failure of one stops no other.
  const scripts = blocks
    .filter(({ scriptSnippet }) => scriptSnippet.trim())
    .map(({ name, scriptSnippet }) => marked(name, guardedScript(scriptSnippet)))
    .join('');
  const anchor = bare.indexOf(ANCHOR);
  const filled = insertAt(bare, anchor < 0 ? endOfBody(bare) : anchor, markup);
  return insertAt(filled, endOfBody(filled), scripts);
}

function guardedScript(script: string): string {
  return `<script>
(() => {
try {
${script}
} catch (error) { console.error(error); }
})();
</script>`;
}

function marked(name: string, markup: string): string {
  return `${openMark(name)}\n${markup}\n${closeMark(name)}\n`;
}

function withoutBlock(page: string, name: string): string {
  const close = `${closeMark(name)}\n`;
  const start = page.indexOf(openMark(name));
  const end = page.indexOf(close, start);
  if (start < 0 || end < 0) return page;
  return withoutBlock(page.slice(0, start) + page.slice(end + close.length), name);
}

/** Joins the parts by hand, because `replace` would treat a "$&" in the text as a command. */
function insertAt(page: string, place: number, text: string): string {
  return page.slice(0, place) + text + page.slice(place);
}

/** Finds the last closing tag, since a script in the page may contain the same text. */
function endOfBody(page: string): number {
  const end = page.toLowerCase().lastIndexOf('</body>');
  return end < 0 ? page.length : end;
}

function openMark(name: string): string {
  return `<!--evolved ${name}-->`;
}

function closeMark(name: string): string {
  return `<!--/evolved ${name}-->`;
}
