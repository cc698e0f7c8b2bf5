import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { keepLine } from '@/kernel/bff/threads/kept-line';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { runOnKvLine } from '@/kernel/signals/key-line';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { deleteKv, setKv } from '@/kernel/storage/kv-store';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { readCarriedKv } from '@/kernel/workspace/guest-carry';
import { NOTE_CHAT, noteChatKey } from '@/kernel/workspace/stored-records';
import { type ConversationRef, parseConversationRef } from './notes/conversation-ref';

/** What was said about one note. It goes with the note. */
interface NoteChatRecord {
  lines: readonly AssistantLine[];
  /** The last question and answer. The chat goes on from there. */
  conversation?: ConversationRef;
}

const MOST_LINES = 100;

/** The chat with every change that was begun here before. */
export function loadNoteChat(noteId: string): Promise<NoteChatRecord> {
  return inOrder(noteId, () => read(noteId));
}

/** Hears at once, each time, that another tab has written to a chat: a question may be waiting here for its answer. */
export function subscribeNoteChats(listener: () => void): () => void {
  return subscribeKvChange(NOTE_CHAT, () => {}, listener);
}

/** False when the device did not take it, or the account has changed. */
export function changeNoteChat(
  noteId: string,
  update: (record: NoteChatRecord) => NoteChatRecord,
): Promise<boolean> {
  return inOrder(noteId, async (key, bucket) => {
    const { lines, conversation } = update(await read(noteId));
    if (!stillCurrentWorkspace(bucket)) return false;
    return setKv(key, JSON.stringify({ lines: lines.slice(-MOST_LINES), conversation }));
  });
}

/** Moves a chat after its note got another id. Messages that were stored under the new id already come last. */
export async function moveNoteChat(fromId: string, toId: string): Promise<void> {
  if (fromId === toId) return;
  await inOrder(fromId, async (key, bucket) => {
    const old = await read(fromId);
    if ((old.lines.length === 0 && !old.conversation) || !stillCurrentWorkspace(bucket)) return;
    const moved = await changeNoteChat(toId, ({ lines, conversation = old.conversation }) => {
      const ids = new Set(lines.map(({ id }) => id));
      return { lines: [...old.lines.filter(({ id }) => !ids.has(id)), ...lines], conversation };
    });
    if (moved) await deleteKv(key);
  });
}

export function removeNoteChat(noteId: string): Promise<boolean> {
  return inOrder(noteId, deleteKv);
}

function inOrder<T>(
  noteId: string,
  task: (key: string, bucket: WorkspaceBucket) => Promise<T>,
): Promise<T> {
  const bucket = workspaceCacheBucket();
  const key = noteChatKey(noteId, bucket);
  return runOnKvLine(key, () => task(key, bucket));
}

async function read(noteId: string): Promise<NoteChatRecord> {
  const text = await readCarriedKv((bucket) => noteChatKey(noteId, bucket));
  const stored = parseJson(text);
  if (!isRecord(stored)) return { lines: [] };
  const lines = Array.isArray(stored.lines) ? stored.lines : [];
  const conversation = parseConversationRef(stored.conversation);
  return {
    lines: lines.flatMap((line) => keepLine(line) ?? []),
    ...(conversation && { conversation }),
  };
}
