import { createTurns, type LinesChange } from '@/kernel/assistant/chat/turns';
import type { ChatDesk } from '@/kernel/assistant/send/ask-platform';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import {
  changeNoteChat,
  loadNoteChat,
  subscribeNoteChats,
} from '@/kernel/today/notebook/chat-record';
import { todayNoteId } from '@/kernel/today/notebook/notes/note-store';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type ChatContext, type NoteChatHost, resolveNoteChatHost } from './chat-host';

type Chats = ReadonlyMap<string, readonly AssistantLine[]>;

/** The lines of each chat that was opened, by the id of what it is kept with. */
const chats = createCell<Chats>(new Map());

export const noteChatLines: Source<Chats> = chats;

function linesOf(noteId: string): readonly AssistantLine[] {
  return chats.get().get(noteId) ?? [];
}

/** Adds the change to what the device has stored now, since another tab may have written to the same chat. */
function changeThread(noteId: string, change: LinesChange): unknown {
  chats.set(new Map(chats.get()).set(noteId, change([...linesOf(noteId)])));
  return changeNoteChat(todayNoteId(noteId), ({ lines, ...record }) => ({
    ...record,
    lines: change([...lines]),
  }));
}

export const noteTurns = createTurns<string>({ linesOf, changeThread });

export const noteChatDesk: ChatDesk<string> = { linesOf, changeThread, turns: noteTurns };

const follow = createOnce(() => {
  subscribeAccountChange((_session, before) => {
    // Who signs in halfway through a chat takes it along.
    if (before.kind === 'guest') return;
    noteTurns.drop();
    chats.reset();
  });
  subscribeNoteChats(() => {
    for (const noteId of chats.get().keys()) void readAgain(noteId);
  });
});

async function readAgain(noteId: string): Promise<void> {
  const shown = chats.get().get(noteId);
  if (!shown) return;
  const { lines } = await loadNoteChat(todayNoteId(noteId));
  // What was said here meanwhile is not in these lines yet.
  if (chats.get().get(noteId) !== shown) return readAgain(noteId);
  // The other tab may have stored the chat under the note's new id, which this one doesn't know yet.
  if (lines.length > 0) chats.set(new Map(chats.get()).set(noteId, lines));
}

export async function openNoteChat(context: ChatContext): Promise<NoteChatHost> {
  follow();
  const bucket = workspaceCacheBucket();
  const host = await resolveNoteChatHost(context);
  if (!stillSameHand(bucket)) return openNoteChat(context);
  chats.set(new Map(chats.get()).set(host.noteId, host.lines));
  return host;
}
