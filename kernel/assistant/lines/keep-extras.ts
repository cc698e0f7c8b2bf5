import {
  type AssistantExtras,
  type AssistantLine,
  type AssistantThreadId,
  LINE_ENDINGS,
  LINE_KINDS,
  LINE_TONES,
} from '@/kernel/bff/threads/assistant-line';
import { readThreadBlocks } from '@/kernel/bff/threads/line-size';
import { asOneOf, isRecord } from '@/kernel/net/values';
import { isLocalAssistantLineId } from './line-landings';

export const MAX_LINES = 200;

/** A text that is about to be sent. */
export const SEED_LINE_ID = 'u-seed';

/** Lines that are only shown. */
export const EPHEMERAL_IDS: ReadonlySet<string> = new Set(['pending', SEED_LINE_ID]);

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

/** Reads a line that was stored; null for what is none. */
export function keepLine(raw: unknown): AssistantLine | null {
  if (!isRecord(raw)) return null;
  const id = wordOf(raw.id).trim();
  const text = wordOf(raw.text);
  const role = asOneOf(raw.role, ['user', 'assistant']);
  const kind = asOneOf(raw.kind, LINE_KINDS);
  if (!id || EPHEMERAL_IDS.has(id) || !role || !kind) return null;
  const tone = asOneOf(raw.tone, LINE_TONES);
  const blocks = readThreadBlocks(raw.blocks) ?? readThreadBlocks(text);
  const at = positive(raw.at);
  const points = positive(raw.points);
  const ending = asOneOf(raw.ending, LINE_ENDINGS);
  return {
    id,
    role,
    kind,
    text,
    stamp: wordOf(raw.stamp).trim(),
    ...(tone && { tone }),
    ...(blocks && { blocks }),
    ...(at && { at }),
    ...(points && { points }),
    ...(ending && { ending }),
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

/** `base` with the lines that it lacks, by what they say. */
export function mergeExtras(base: AssistantExtras, extra: AssistantExtras): AssistantExtras {
  return mapThreads((thread) => {
    const known = new Set(base[thread].map(lineFingerprint));
    const added = extra[thread].filter((line) => !known.has(lineFingerprint(line)));
    return boundThread([...base[thread], ...added]);
  });
}

/** The server's lines, with what only the device knows of them. One without news stays the object that it was. */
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

function wordOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

function positive(value: unknown): number | null {
  return typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : null;
}
