import { HOST_APP_ID } from '@/kernel/env/app-id';
import { ask, askAsUser } from '@/kernel/net/ask';
import { isLost } from '@/kernel/net/ask-for-sure';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { idOf, listOf, oneOf, recordOf, textOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import { type Result, valueOr } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { createKeyLine } from '@/kernel/signals/key-line';
import { noteSending } from './unanswered';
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

/** Who writes the same twice has two notes: the second begins when it is known what came of the first. */
const lines = createKeyLine();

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
  return lines(JSON.stringify(body), () => postOnce(body));
}

/**
 * The answer may get lost after the note was kept, and the caller would then save it a second time. So the notes that say
 * the same are looked at before it is sent, and again when no answer came: one that was not there before is this one. Its
 * time tells nothing, since the phone's clock may be wrong.
 */
async function postOnce(
  body: NewNote & { userId?: string | undefined },
): Promise<CloudNote | null> {
  const before = await findAlike(body);
  if (!before) return null;
  const ids = before.map(({ id }) => id).join(' ');
  const { mark, answered } = await noteSending(JSON.stringify([NOTES_PATH, body]), ids);
  const isNew = ({ id }: CloudNote) => !mark.split(' ').includes(id);
  const isOurs = () => sessionUserId() === (body.userId ?? null);

  const arrived = before.find(isNew);
  if (!arrived && !isOurs()) return null;
  const result: Result<CloudNote> = arrived
    ? { ok: true, value: arrived }
    : await ask({ path: NOTES_PATH, body }, (answer) => readNote(parseMobileEnvelope(answer)));
  const isUnsure = paidOf(result) === 'unknown';
  const kept = isUnsure && isOurs() ? (await findAlike(body))?.find(isNew) : valueOr(null)(result);
  if (kept || !isUnsure) void answered();
  return kept ?? null;
}

/** The app's notes that say the same; null while they can't be read. */
async function findAlike({ hostAppId, text, title }: NewNote): Promise<CloudNote[] | null> {
  const notes = await askNotes(hostAppId);
  if (isLost(notes)) return null;
  const said = asText(text, { max: LONGEST_TEXT, cut: true });
  const isAlike = (one: CloudNote) =>
    one.text === said && (title === undefined || one.title === title);
  return notes.ok ? notes.value.filter(isAlike) : [];
}

/** The user's notes in an app, none for a guest; null when they can't be read. */
export async function fetchNotes(host?: string): Promise<CloudNote[] | null> {
  return (await isSignedInSettled()) ? askNotes(host).then(valueOr(null)) : [];
}

function askNotes(host?: string): Promise<Result<CloudNote[]>> {
  const query = { host: asText(host) ?? HOST_APP_ID };
  return askAsUser({ path: NOTES_PATH, query }, (body) =>
    listOf(parseMobileEnvelope(body), ['notes', 'items'], readNote, {
      max: MOST_NOTES,
      unique: 'id',
    }),
  );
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
