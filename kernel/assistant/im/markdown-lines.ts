// The little of Markdown that replies are written in. Everything else shows as it was typed.

export type MarkdownEntry =
  | { kind: 'heading'; level: 1 | 2 | 3; text: string }
  | { kind: 'paragraph'; text: string }
  | { kind: 'gap' }
  | { kind: 'rule' }
  | { kind: 'code'; text: string }
  | { kind: 'table'; rows: string[][] };

interface MarkdownWords {
  text: string;
  look?: 'bold' | 'italic' | 'code';
}

const HEADING = /^(#{1,6}) /;
/** A single asterisk may also be a sign of sums: it marks words only where it touches them. */
const MARKED = /(\*\*[^*]+\*\*|`[^`]+`|(?<![\w*])\*[^\s*](?:[^*]*[^\s*])?\*(?![\w*]))/;
const LINE = /^\s*-{3,}\s*$/;
const FENCE = /^\s*```/;
const ROW = /^\s*\|.*\|\s*$/;
const RULE = /^[\s|:-]+$/;

/**
 * Cuts a text below its blank lines, code and tables apart from the rest. All but the last of the parts stay as they
 * are while a reply grows, so that only that one is read and drawn again.
 */
export function markdownParts(markdown: string): string[] {
  const parts: string[] = [];
  let lines: string[] = [];
  let inCode = false;
  for (const line of linesOf(markdown)) {
    lines.push(line);
    if (FENCE.test(line)) inCode = !inCode;
    if (inCode || line.trim() !== '') continue;
    parts.push(lines.join('\n'));
    lines = [];
  }
  return lines.length > 0 ? [...parts, lines.join('\n')] : parts;
}

export function markdownEntries(part: string): MarkdownEntry[] {
  const entries: MarkdownEntry[] = [];
  const lines = linesOf(part);
  for (let at = 0; at < lines.length; at += 1) {
    const line = lines[at] ?? '';
    if (FENCE.test(line)) {
      // One that is not closed yet is still being written.
      const end = endOf(lines, at + 1, (other) => !FENCE.test(other));
      entries.push({ kind: 'code', text: lines.slice(at + 1, end).join('\n') });
      at = end;
    } else if (ROW.test(line) && isRule(lines[at + 1] ?? '')) {
      const end = endOf(lines, at + 2, (other) => ROW.test(other));
      const rows = [line, ...lines.slice(at + 2, end)].map(cellsOf);
      entries.push({ kind: 'table', rows });
      at = end - 1;
    } else {
      entries.push(readLine(line));
    }
  }
  return entries;
}

/** In two steps: one pattern for both takes seconds over a long line. */
function isRule(line: string): boolean {
  return line.includes('-') && RULE.test(line);
}

function linesOf(text: string): string[] {
  return text.split(/\r?\n/);
}

function endOf(lines: readonly string[], start: number, goesOn: (line: string) => boolean): number {
  const end = lines.findIndex((line, at) => at >= start && !goesOn(line));
  return end < 0 ? lines.length : end;
}

function readLine(line: string): MarkdownEntry {
  if (line.trim() === '') return { kind: 'gap' };
  if (LINE.test(line)) return { kind: 'rule' };
  const marker = HEADING.exec(line);
  if (!marker) return { kind: 'paragraph', text: line };
  const level = Math.min(marker[0].length - 1, 3) as 1 | 2 | 3;
  return { kind: 'heading', level, text: line.slice(marker[0].length) };
}

function cellsOf(row: string): string[] {
  return row
    .trim()
    .slice(1, -1)
    .split('|')
    .map((cell) => cell.trim());
}

/** The words of a line, cut where their look changes. */
export function wordsOf(line: string): MarkdownWords[] {
  return line
    .split(MARKED)
    .filter((piece) => piece !== '')
    .map((piece) => {
      if (piece.length > 4 && piece.startsWith('**') && piece.endsWith('**')) {
        return { text: piece.slice(2, -2), look: 'bold' };
      }
      if (piece.length > 2 && piece.startsWith('`') && piece.endsWith('`')) {
        return { text: piece.slice(1, -1), look: 'code' };
      }
      if (MARKED.test(piece)) return { text: piece.slice(1, -1), look: 'italic' };
      return { text: piece };
    });
}
