import type { ArchivedSession } from '@/kernel/assistant/history/chat-archive';
import {
  boundThread,
  isChatTurnId,
  lineFingerprint,
  localDrafts,
  mapThreads,
  mergeExtras,
  overlayLocalCache,
} from '@/kernel/assistant/lines/keep-extras';
import { isLocalAssistantLineId } from '@/kernel/assistant/lines/line-landings';
import type { AssistantExtras, AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { getAppEnv } from '@/kernel/env/app-env';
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
  // back under an id that is new here.
  const arrived = mapThreads((thread) => {
    const held = new Set(device[thread].map(({ id }) => id));
    return server[thread].filter(({ id }) => !held.has(id));
  });
  const joined = mergeExtras(arrived, localDrafts(device));
  return mapThreads((thread) => {
    const lines = mergeById(known[thread], joined[thread], { preferOverlay: false });
    return boundThread(placeByTime(lines, device[thread]));
  });
}

/**
 * What made room for a new chat, or was cleared, stays away. A line that the workspace lists twice comes once, unless this
 * device has written it twice.
 */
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
    const isAway = (line: AssistantLine) => ids.has(line.id) || words.has(lineFingerprint(line));
    const drafts = localDrafts(device)[thread].map(lineFingerprint);
    return groupRepeats(server[thread]).flatMap(({ said, lines }) => {
      const isHere = lines.some(({ id }) => present.has(id));
      if (!isHere && lines.some(isAway)) return [];
      let others = Math.max(drafts.filter((draft) => draft === said).length, isHere ? 0 : 1);
      return lines.filter(({ id }) => present.has(id) || others-- > 0);
    });
  });
}

/**
 * Groups the lines that may be one. A browser that loses the connection may send a request again by itself until its
 * time is up, and the workspace then has the same words twice, one right after the other.
 */
function groupRepeats(lines: readonly AssistantLine[]) {
  const groups: { said: string; at: number; lines: AssistantLine[] }[] = [];
  for (const line of lines) {
    const said = lineFingerprint(line);
    const { at = 0 } = line;
    const before = groups.at(-1);
    const isRepeat = before?.said === said && Math.abs(at - before.at) < getAppEnv().timeoutMs;
    if (isRepeat) before.lines.push(line);
    else groups.push({ said, at, lines: [line] });
  }
  return groups;
}

/** Whether the id was given by the workspace, and not by this device or a chat session. */
export function isWorkspaceLineId(id: string): boolean {
  return !isLocalAssistantLineId(id) && !isChatTurnId(id);
}

/**
 * Puts the turns of the device's chat among the lines. Both keep their order, and a turn stays below the lines that are
 * above it on the device: its time counts only among lines that are new there. Without a time it stays with the turn
 * before it.
 */
function placeByTime(
  lines: readonly AssistantLine[],
  device: readonly AssistantLine[],
): AssistantLine[] {
  const places = new Map(lines.map(({ id }, place) => [id, place]));
  /** The turns above each line; those at the end stand under the number of lines. */
  const turns = new Map<number, AssistantLine[]>();
  let least = 0;
  for (const held of device) {
    if (isChatTurnId(held.id)) {
      const { at = 0 } = held;
      const later = lines.findIndex((line, place) => place >= least && at < (line.at ?? 0));
      least = later < 0 ? lines.length : later;
      turns.set(least, [...(turns.get(least) ?? []), held]);
    } else {
      least = Math.max(least, (places.get(held.id) ?? -1) + 1);
    }
  }
  const placed = lines.flatMap((line, place) => [...(turns.get(place) ?? []), line]);
  return [...placed, ...(turns.get(lines.length) ?? [])];
}
