import { parseAssetRefs } from '@/kernel/bff/workspace/asset-id';
import { NOTE_KINDS, type NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { LONGEST_NOTE, LONGEST_NOTE_TITLE } from '@/kernel/bff/workspace/note-row';
import { cutText } from '@/kernel/i18n/cut-text';
import { oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import { readSyncState, type SyncState } from '@/kernel/today/notebook/sync/synced-row';
import { type ConversationRef, parseConversationRef, persistBody } from './conversation-ref';

export interface TodayNote extends SyncState {
  /** Begins with "note_" until the workspace has given one. */
  id: string;
  title: string;
  body: string;
  kind: NoteKind;
  createdAt: string;
  tag?: string;
  /** Who wrote it. */
  source?: string;
  conversation?: ConversationRef;
  /** Its files, in the workspace. */
  assetRefs?: string[];
  /**
   * A question or an answer that was saved automatically. The mark goes as soon as the user does something with the
   * note.
   */
  isTurn?: true;
  /** The workspace has more of its text than the device keeps. */
  isCut?: true;
}

export interface TodayNoteInput {
  body: string;
  title?: string;
  kind?: NoteKind;
  tag?: string;
  source?: string;
  conversation?: unknown;
  assetRefs?: unknown;
  /** Whether the note was saved automatically. By default this is true for questions to the assistant. */
  isTurn?: boolean;
}

/** The longest title that is made from the text. */
export const TITLE_MAX = 18;
const TAG_MAX = 20;
const DRAFT = 'note_';

export function isDraftNote({ id }: { id: string }): boolean {
  return id.startsWith(DRAFT);
}

export function newNoteId(): string {
  return `${DRAFT}${Date.now().toString(36)}_${Math.random().toString(36).slice(2, 8)}`;
}

/** Null for a note without a text, and for one that the workspace would not take. */
export function newNote(input: TodayNoteInput): TodayNote | null {
  const conversation = parseConversationRef(input.conversation);
  const body = persistBody(input.body, conversation);
  if (body === '' || body.length > LONGEST_NOTE) return null;
  const isTurn = input.isTurn ?? (conversation && conversation.threadId !== 'create');
  return {
    id: newNoteId(),
    title:
      asText(input.title, { max: LONGEST_NOTE_TITLE, cut: true }) ??
      cutText(body, TITLE_MAX).trim(),
    body,
    kind: input.kind ?? classifyTaskIntent(body, input.title),
    createdAt: new Date().toISOString(),
    source: input.source ?? 'today',
    ...extrasOf({ ...input, conversation }),
    ...(isTurn && { isTurn: true }),
  };
}

/** A note as the device has stored it. An earlier release called the body "text". */
export function parseStoredNote(value: unknown): TodayNote | null {
  const id = textOf(value, 'id');
  const conversation = isRecord(value) ? parseConversationRef(value.conversation) : undefined;
  const body = persistBody(textOf(value, ['body', 'text']) ?? '', conversation);
  if (!isRecord(value) || !id || !body) return null;
  const title = textOf(value, 'title');
  return {
    id,
    title: title ?? cutText(body, TITLE_MAX),
    body,
    kind: oneOf(value, 'kind', NOTE_KINDS) ?? classifyTaskIntent(body, title ?? ''),
    createdAt: textOf(value, 'createdAt') ?? new Date().toISOString(),
    ...(typeof value.source === 'string' && { source: value.source }),
    ...readSyncState(value),
    ...extrasOf({ ...value, conversation }),
    ...(value.isTurn === true && { isTurn: true }),
    ...(value.isCut === true && { isCut: true }),
  };
}

export function tagOf(value: unknown): string | null {
  return asText(value, { max: TAG_MAX, cut: true });
}

function extrasOf(from: { tag?: unknown; conversation?: ConversationRef; assetRefs?: unknown }) {
  const assetRefs = parseAssetRefs(from.assetRefs);
  return withoutNone({
    tag: tagOf(from.tag),
    conversation: from.conversation,
    assetRefs: assetRefs.length > 0 ? assetRefs : null,
  });
}
