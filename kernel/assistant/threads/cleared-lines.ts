import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { listOf } from '@/kernel/net/fields';
import { asText } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { isWorkspaceLineId } from './join-workspace';
import { landedLineId } from './post-lines';

const MOST_IDS = 1000;

/** Lines that the user has put away here, the latest first. The workspace still has them, and would bring them back. */
export const clearedLines = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.assistant.cleared_lines',
  empty: [],
  parse: (stored) => listOf(stored, [], (id) => asText(id), { max: MOST_IDS }),
  kind: 'mark',
});

export async function noteClearedLines(lines: readonly AssistantLine[]): Promise<void> {
  const ids = lines.map(({ id }) => landedLineId(id)).filter(isWorkspaceLineId);
  if (ids.length === 0) return;
  await clearedLines.change((known) => [...new Set([...ids, ...known])].slice(0, MOST_IDS));
}
