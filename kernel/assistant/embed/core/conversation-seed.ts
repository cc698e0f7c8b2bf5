import { wholeCount } from '@/kernel/assistant/kit/core/chat-lines';
import { cutText } from '@/kernel/i18n/cut-text';
import { asText, isRecord } from '@/kernel/net/values';

interface SeedOptions {
  maxTurns?: number;
  maxChars?: number;
  preface?: string;
}

const MOST_TURNS = 8;
const MOST_CHARS = 1200;

/** The end of a conversation as plain text, for another one to go on from. */
export function buildAssistantSeed(
  lines: unknown,
  { maxTurns, maxChars, preface }: SeedOptions = {},
): string {
  const mostTurns = wholeCount(maxTurns, MOST_TURNS);
  const room = wholeCount(maxChars, MOST_CHARS);
  const turns = mostTurns > 0 && room > 0 ? writtenTurns(lines).slice(-mostTurns) : [];
  if (turns.length === 0) return '';
  const opening = asText(preface) ?? '';
  const head = opening && `${opening}\n\n`;
  if (head.length >= room) return cutText(opening, room);
  return head + lastThatFit(turns, room - head.length).join('\n');
}

function writtenTurns(lines: unknown): string[] {
  if (!Array.isArray(lines)) return [];
  return lines.flatMap((line) => {
    const text = isRecord(line) ? asText(line.text) : null;
    if (!text || (line.role !== 'user' && line.role !== 'assistant')) return [];
    return [`${line.role === 'user' ? 'User' : 'Assistant'}: ${text}`];
  });
}

/** The newest turn is cut rather than left out; the others come whole or not at all. */
function lastThatFit(turns: readonly string[], room: number): string[] {
  const kept: string[] = [];
  let left = room;
  for (const turn of [...turns].reverse()) {
    if (kept.length > 0 && turn.length + 1 > left) break;
    kept.unshift(cutText(turn, left));
    left -= turn.length + (kept.length > 1 ? 1 : 0);
  }
  return kept;
}
