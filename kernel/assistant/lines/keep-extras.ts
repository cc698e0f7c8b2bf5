import type {
  AssistantExtras,
  AssistantLine,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';
import { EPHEMERAL_IDS, keepLine } from '@/kernel/bff/threads/kept-line';
import { isRecord } from '@/kernel/net/values';
import { isLocalAssistantLineId } from './line-landings';

export const MAX_LINES = 200;
const SAFE_TURNS = 100;

export function emptyAssistantExtras(): AssistantExtras {
  return { chat: [], improve: [], notifs: [], swarm: [] };
}

export function mapThreads(
  change: (thread: AssistantThreadId) => AssistantLine[],
): AssistantExtras {
  return {
    chat: change('chat'),
    improve: change('improve'),
    notifs: change('notifs'),
    swarm: change('swarm'),
  };
}

export function keepThread(raw: unknown): AssistantLine[] {
  return Array.isArray(raw) ? boundThread(raw.flatMap((line) => keepLine(line) ?? [])) : [];
}

export function keepExtras(raw: unknown): AssistantExtras {
  return mapThreads((thread) => keepThread(isRecord(raw) ? raw[thread] : null));
}

/**
 * What may be stored of a thread: its last lines, each once. The same list when that is all of them. The latest turns of
 * a chat stay wherever they stand: a wrong clock may have put them first, and the workspace doesn't have them.
 */
export function boundThread(lines: AssistantLine[]): AssistantLine[] {
  const seen = new Set<string>(EPHEMERAL_IDS);
  const kept = lines.filter(({ id }) => !seen.has(id) && seen.add(id));
  let excess = kept.length - MAX_LINES;
  if (excess <= 0) return kept.length === lines.length ? lines : kept;
  const latest = new Set(kept.filter(({ id }) => isChatTurnId(id)).slice(-SAFE_TURNS));
  return kept.filter((line) => {
    if (excess === 0 || latest.has(line)) return true;
    excess -= 1;
    return false;
  });
}

/** Whether the line belongs to a chat with the model. */
export function isChatTurnId(id: string): boolean {
  return id.startsWith('c-');
}

/**
 * Adds the lines that `base` doesn't have yet. Lines are compared by their text, one for one: what somebody has written
 * twice stands there twice.
 */
export function mergeExtras(base: AssistantExtras, extra: AssistantExtras): AssistantExtras {
  return mapThreads((thread) => {
    const known = base[thread].map(lineFingerprint);
    const added = extra[thread].filter((line) => {
      const at = known.indexOf(lineFingerprint(line));
      if (at >= 0) known.splice(at, 1);
      return at < 0;
    });
    return boundThread([...base[thread], ...added]);
  });
}

/**
 * Adds to the server's lines what only this device knows about them. A line without additions stays the same object.
 */
export function overlayLocalCache(
  server: AssistantExtras,
  device: AssistantExtras,
): AssistantExtras {
  return mapThreads((thread) => {
    const lines = new Map(device[thread].map((line) => [line.id, line]));
    return server[thread].map((line) => {
      const held = lines.get(line.id);
      if (!held) return line;
      const { blocks, at, points, ending } = held;
      const joined = {
        ...(blocks && { blocks }),
        ...(at && { at }),
        ...(points && { points }),
        ...(ending && { ending }),
        ...line,
      };
      return isSameLine(joined, held) ? held : joined;
    });
  });
}

/** Lines that wait to be posted. */
export function localDrafts(extras: AssistantExtras): AssistantExtras {
  return mapThreads((thread) => extras[thread].filter(({ id }) => isLocalAssistantLineId(id)));
}

export function lineFingerprint({ role, kind, text }: AssistantLine): string {
  return `${role}:${kind}:${text}`;
}

function isSameLine(a: AssistantLine, b: AssistantLine): boolean {
  const fields = ['role', 'kind', 'text', 'stamp', 'tone', 'at'] as const;
  return (
    fields.every((field) => a[field] === b[field]) &&
    JSON.stringify(a.blocks) === JSON.stringify(b.blocks)
  );
}
