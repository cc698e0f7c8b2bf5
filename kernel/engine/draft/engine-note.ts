import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { LONGEST_NOTE } from '@/kernel/bff/workspace/note-row';
import { cutText } from '@/kernel/i18n/cut-text';
import { readModuleRemote } from '@/kernel/modules/module-remote';
import { isModuleOnNow } from '@/kernel/modules/module-rule';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';

/** A note as the engine reads it. */
export interface EngineNote {
  id: string;
  text: string;
  createdAt: string;
}

/** Null when it was not kept. */
export async function appendEngineNote(text: string, kind?: NoteKind): Promise<EngineNote | null> {
  const body = cutText(text.trim(), LONGEST_NOTE);
  const note = await appendTodayNote({ body, kind, source: 'home-engine' });
  return note && toEngineNote(note);
}

/** For readers outside of views. @public */
export async function loadEngineNotes(): Promise<EngineNote[]> {
  return (await todayNotes.load()).map(toEngineNote);
}

/** Keeps what was asked for, where the engine offers that. */
export async function rememberNote(text: string, kind?: NoteKind): Promise<void> {
  if (isModuleOnNow('home.engineNote', readModuleRemote())) await appendEngineNote(text, kind);
}

function toEngineNote({ id, body, createdAt }: TodayNote): EngineNote {
  return { id, text: body, createdAt };
}
