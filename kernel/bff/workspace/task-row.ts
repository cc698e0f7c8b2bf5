import { firstOf, idOf, recordOf, textOf } from '@/kernel/net/fields';
import { asWord, isRecord } from '@/kernel/net/values';
import { titleFromText } from './title-from-text';
import { createdAtOf } from './workspace-page';

export const LONGEST_TASK_TITLE = 256;
export const LONGEST_TASK = 2000;
const DONE_WORDS = ['completed', 'done', 'true'];

/** The texts are never shortened, because they may have to be sent back unchanged. */
export interface WorkspaceTask {
  id: string;
  title: string;
  text: string;
  /** Null when the server did not say. */
  done: boolean | null;
  /** Empty when the server did not say. */
  createdAt: string;
}

export function taskId(row: unknown): string | null {
  return idOf(taskOf(row), 'id');
}

export function mapTask(row: unknown): WorkspaceTask | null {
  const task = taskOf(row);
  const id = taskId(row);
  const text = textOf(task, ['text', 'description', 'body', 'title']);
  if (!id || !text) return null;
  return {
    id,
    title: textOf(task, 'title') ?? titleFromText(text),
    text,
    done: asDone(firstOf(task, ['done', 'status'])),
    createdAt: createdAtOf(task, ['createdAt', 'created_at', 'updated_at']),
  };
}

function taskOf(row: unknown): unknown {
  return recordOf(row, ['structured', 'task']) ?? (isRecord(row) ? row : null);
}

function asDone(value: unknown): boolean | null {
  if (value === null) return null;
  return value === true || DONE_WORDS.includes(asWord(value) ?? '');
}
