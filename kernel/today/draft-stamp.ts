import { formatNoteCreatedAt } from '@/kernel/i18n/note-stamp';

interface Dated {
  id: string;
  createdAt?: string;
}

/** Draft ids contain the time of their creation. An earlier time than this can't be right: the app didn't exist yet. */
const EARLIEST = 1e11;

/** "2026-01-05 09:30"; empty when nobody knows. */
export function resolveNoteStamp(note: Dated): string {
  return stampOf(note, /^note_([0-9a-z]+)/);
}

export function resolveTodoStamp(todo: Dated): string {
  return stampOf(todo, /^todo-([0-9a-z]+)/);
}

function stampOf({ id, createdAt }: Dated, draftId: RegExp): string {
  const stamp = formatNoteCreatedAt(createdAt?.trim());
  if (stamp) return stamp;
  const time = Number.parseInt(draftId.exec(id)?.[1] ?? '', 36);
  return time > EARLIEST ? formatNoteCreatedAt(time) : '';
}
