import { HOST_APP_ID } from '@/kernel/env/app-id';
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { idOf, listOf, oneOf, recordOf, textOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import { valueOr } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import type { NoteKind } from './workspace/note-kinds';
import { titleFromText } from './workspace/title-from-text';

const SOURCES = ['today', 'home-engine', 'other-app'] as const;
/** The kinds of notes that micro-apps write. */
export const APP_NOTE_KINDS = [
  'ideas',
  'tasks',
  'reads',
  'voice',
] as const satisfies readonly NoteKind[];
type NoteSource = (typeof SOURCES)[number];
type AppNoteKind = (typeof APP_NOTE_KINDS)[number];

/** What the user has noted down, in this app or in one of its micro-apps. */
export interface CloudNote {
  id: string;
  title: string;
  text: string;
  /** The app in which the note is at home. */
  hostAppId: string;
  /** Empty when the server gave none. */
  userId: string;
  source: NoteSource;
  createdAt: string;
  kind: AppNoteKind;
}

interface NewNote {
  text: string;
  title?: string;
  kind?: AppNoteKind;
  source: NoteSource;
  hostAppId?: string;
}

export const NOTES_PATH = '/v1/notes';

const MOST_NOTES = 50;
const LONGEST_TEXT = 2000;
/**
 * How far a note's time may be from now and still count as just created. Generous, because the phone's clock and the
 * server's differ.
 */
const RECENT_MS = 600_000;

/** The note as it was kept; null for whatever went wrong. */
export async function postNote(note: NewNote): Promise<CloudNote | null> {
  const text = asText(note.text);
  if (!text) return null;
  await isSignedInSettled();
  const body = {
    hostAppId: asText(note.hostAppId) ?? HOST_APP_ID,
    source: note.source,
    text,
    title: asText(note.title) ?? undefined,
    kind: note.kind,
    userId: sessionUserId() ?? undefined,
  };
  const kept = await ask({ path: NOTES_PATH, body }, (answer) =>
    readNote(parseMobileEnvelope(answer)),
  );
  const isOurs = sessionUserId() === (body.userId ?? null);
  // Without an answer, the note may have been stored all the same. Look for it first: the caller would otherwise save
  // it a second time.
  const isUnsure = !kept.ok && paidOf(kept) === 'unknown' && isOurs;
  const held = isUnsure ? await findUntold(body) : valueOr(null)(kept);
  if (held) told.add(held.id);
  return held;
}

/** The ids of notes whose saving has already been reported to a caller. */
const told = new Set<string>();

/** Finds a recent note with these words that has not been reported to any caller yet. */
async function findUntold({ hostAppId, text, title }: Omit<NewNote, 'source'>) {
  const notes = await fetchNotes(hostAppId);
  const isIt = (one: CloudNote) =>
    one.text === text &&
    (title === undefined || one.title === title) &&
    !told.has(one.id) &&
    Math.abs(Date.now() - Date.parse(one.createdAt)) < RECENT_MS;
  return notes?.find(isIt) ?? null;
}

/** The user's notes in an app, none for a guest; null when they can't be read. */
export async function fetchNotes(host?: string): Promise<CloudNote[] | null> {
  if (!(await isSignedInSettled())) return [];
  const query = { host: asText(host) ?? HOST_APP_ID };
  return ask({ path: NOTES_PATH, query }, (body) =>
    listOf(parseMobileEnvelope(body), ['notes', 'items'], readNote, {
      max: MOST_NOTES,
      unique: 'id',
    }),
  ).then(valueOr(null));
}

function readNote(row: unknown): CloudNote | null {
  const note = recordOf(row, 'note') ?? row;
  const id = idOf(note, 'id');
  const text = textOf(note, ['text', 'body', 'content'], { max: LONGEST_TEXT, cut: true });
  if (!id || !text) return null;
  const cutOf = (max: number, ...keys: string[]) => textOf(note, keys, { max, cut: true });
  return {
    id,
    title: cutOf(256, 'title') ?? titleFromText(text),
    text,
    hostAppId: cutOf(64, 'hostAppId', 'host_app_id') ?? HOST_APP_ID,
    userId: cutOf(128, 'userId', 'user_id') ?? '',
    source: oneOf(note, 'source', SOURCES) ?? 'today',
    createdAt: cutOf(64, 'createdAt', 'created_at') ?? new Date().toISOString(),
    kind: oneOf(note, 'kind', APP_NOTE_KINDS) ?? 'ideas',
  };
}
