/*
 * Reads one note out of a server's row, whichever of several field names it uses. `noteOf` finds
 * the record, and `noteId` and `mapNote` both start from it, so they agree on the id. A row can
 * have an id and still give no note, which lets callers tell an unreadable note from a missing
 * one.
 */
import { firstOf, idOf, oneOf, recordOf, textOf } from '@/kernel/net/fields';
import { asOneOf, asWord, isRecord } from '@/kernel/net/values';
import { parseAssetRefs } from './asset-id';
import { NOTE_KINDS, type NoteKind } from './note-kinds';
import { titleFromText } from './title-from-text';
import { createdAtOf } from './workspace-page';

const SOURCES = ['home-engine', 'today', 'other-app'] as const;
export const LONGEST_NOTE = 2000;
export const LONGEST_NOTE_TITLE = 256;

/** What other apps of the platform call the same kinds. */
const OTHER_NAMES: Readonly<Record<string, NoteKind>> = {
  idea: 'ideas',
  todo: 'tasks',
  task: 'tasks',
  reading: 'reads',
  read: 'reads',
  audio: 'voice',
  code: 'coding',
  dev: 'coding',
  song: 'music',
  manga: 'comic',
  image: 'visual',
  draw: 'visual',
};

/** The texts are never shortened, because they may have to be sent back unchanged. */
export interface WorkspaceNote {
  id: string;
  title: string;
  text: string;
  source: string;
  /** Empty when the server did not say. */
  createdAt: string;
  /**
   * A word that is not known does not become 'ideas' here.
   */
  kind: NoteKind | null;
  assetRefs: string[];
}

export function noteId(row: unknown): string | null {
  return idOf(noteOf(row), 'id');
}

/**
 * Without an id or a text there is no note. Other gaps are filled: the title comes from the text,
 * and a source outside `SOURCES` becomes 'today'.
 */
export function mapNote(row: unknown): WorkspaceNote | null {
  const note = noteOf(row);
  const id = noteId(row);
  const text = textOf(note, ['text', 'content', 'body']);
  if (!id || !text) return null;
  return {
    id,
    title: textOf(note, 'title') ?? titleFromText(text),
    text,
    source: oneOf(note, 'source', SOURCES) ?? 'today',
    createdAt: createdAtOf(note, ['createdAt', 'created_at']),
    kind: asKind(firstOf(note, ['kind', 'note_type'])),
    assetRefs: parseAssetRefs(firstOf(note, ['assetRefs', 'asset_refs'])),
  };
}

/**
 * A row may hold the note under `note` or be the note itself; the inner record goes first.
 */
function noteOf(row: unknown): unknown {
  return recordOf(row, 'note') ?? (isRecord(row) ? row : null);
}

function asKind(value: unknown): NoteKind | null {
  const word = asWord(value);
  return asOneOf(word, NOTE_KINDS) ?? (word ? (OTHER_NAMES[word] ?? null) : null);
}
