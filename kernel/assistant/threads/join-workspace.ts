import type { ArchivedSession } from '@/kernel/assistant/history/chat-archive';
import {
  boundThread,
  lineFingerprint,
  localDrafts,
  mapThreads,
  mergeExtras,
  overlayLocalCache,
} from '@/kernel/assistant/lines/keep-extras';
import { isLocalAssistantLineId } from '@/kernel/assistant/lines/line-landings';
import type { AssistantExtras, AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { mergeById } from '@/kernel/workspace/merge-by-id';

interface WorkspaceThreads {
  threads: AssistantExtras;
  /** Lines of the device that the workspace does not have any more. */
  gone: ReadonlySet<string>;
}

/** The device's threads after the workspace has been read. */
export function joinWorkspace(
  device: AssistantExtras,
  { threads, gone }: WorkspaceThreads,
): AssistantExtras {
  const server = overlayLocalCache(threads, device);
  const known = mapThreads((thread) => {
    const held = device[thread].filter(({ id }) => isWorkspaceLineId(id) && !gone.has(id));
    return mergeById(server[thread], held, { preferOverlay: false });
  });
  // Lines that were not sent successfully are compared by their text. If one was stored without an answer, it comes
  // back under another id.
  const joined = mergeExtras(known, localDrafts(device));
  return mapThreads((thread) =>
    boundThread(
      placeByTime(
        joined[thread],
        device[thread].filter(({ id }) => isChatTurnId(id)),
      ),
    ),
  );
}

/** What made room for a new chat, or was cleared, stays away. */
export function withoutArchived(
  server: AssistantExtras,
  device: AssistantExtras,
  sessions: readonly ArchivedSession[],
  cleared: readonly string[],
  landedId: (id: string) => string,
): AssistantExtras {
  return mapThreads((thread) => {
    const archived = sessions
      .filter((session) => session.thread === thread)
      .flatMap(({ lines }) => lines);
    const ids = new Set([...cleared, ...archived.map(({ id }) => landedId(id))]);
    const words = new Set(
      archived.filter(({ id }) => isLocalAssistantLineId(id)).map(lineFingerprint),
    );
    const present = new Set(device[thread].map(({ id }) => id));
    return server[thread].filter(
      (line) => present.has(line.id) || !(ids.has(line.id) || words.has(lineFingerprint(line))),
    );
  });
}

/** Whether the id was given by the workspace, and not by this device or a chat session. */
export function isWorkspaceLineId(id: string): boolean {
  return !isLocalAssistantLineId(id) && !isChatTurnId(id);
}

/** Whether the line belongs to a chat with the model. */
function isChatTurnId(id: string): boolean {
  return id.startsWith('c-');
}

/** Both lists keep their order. A turn without a time stays with the one before it. */
function placeByTime(
  lines: readonly AssistantLine[],
  turns: readonly AssistantLine[],
): AssistantLine[] {
  const placed: AssistantLine[] = [];
  let next = 0;
  for (const line of lines) {
    for (; next < turns.length && isBefore(turns[next], line); next += 1) {
      placed.push(turns[next] as AssistantLine);
    }
    placed.push(line);
  }
  return [...placed, ...turns.slice(next)];
}

function isBefore(turn: AssistantLine | undefined, line: AssistantLine): boolean {
  return line.at !== undefined && (turn?.at ?? 0) < line.at;
}
