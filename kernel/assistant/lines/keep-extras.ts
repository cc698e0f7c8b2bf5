import type {
  AssistantExtras,
  AssistantLine,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';
import { EPHEMERAL_IDS, keepLine } from '@/kernel/bff/threads/kept-line';
import { isRecord } from '@/kernel/net/values';
import { isLocalAssistantLineId } from './line-landings';

export const MAX_LINES = 200;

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

/** What may be stored of a thread: its last lines, each once. The same list when that is all of them. */
export function boundThread(lines: AssistantLine[]): AssistantLine[] {
  const seen = new Set<string>(EPHEMERAL_IDS);
  const kept = lines.filter(({ id }) => !seen.has(id) && seen.add(id));
  if (kept.length > MAX_LINES) return kept.slice(-MAX_LINES);
  return kept.length === lines.length ? lines : kept;
}

/** Adds the lines that `base` doesn't have yet. Lines are compared by their text. */
export function mergeExtras(base: AssistantExtras, extra: AssistantExtras): AssistantExtras {
  return mapThreads((thread) => {
    const known = new Set(base[thread].map(lineFingerprint));
    const added = extra[thread].filter((line) => !known.has(lineFingerprint(line)));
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
