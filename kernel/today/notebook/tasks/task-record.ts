import { LONGEST_TASK, LONGEST_TASK_TITLE } from '@/kernel/bff/workspace/task-row';
import { cutText } from '@/kernel/i18n/cut-text';
import { listOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import { readSyncState, type SyncState } from '@/kernel/today/notebook/sync/synced-row';

const TASK_PRIORITIES = ['high', 'medium', 'low'] as const;
export type TaskPriority = (typeof TASK_PRIORITIES)[number];

const PLAN_STATES = ['idle', 'planned', 'dispatched'] as const;

export interface PlanStep {
  text: string;
  done: boolean;
}

/** The workspace knows title, body, whether it is done, and since when; the rest stays on the device. */
export interface TodayTask extends SyncState {
  /** Begins with "todo-" until the workspace has given one. */
  id: string;
  title: string;
  body: string;
  /** Stored as a word in the language that the app had then. May be empty. */
  tag: string;
  done: boolean;
  createdAt?: string;
  priority?: TaskPriority;
  /** Stored as a word, such as "Tomorrow", in the language that the app had then. It is not updated on the next day. */
  dueDate?: string;
  planSteps?: readonly PlanStep[];
  /** The name of the agent. */
  agentAssigned?: string;
  /** "dispatched": handed to the assistant. */
  tovraneStatus?: (typeof PLAN_STATES)[number];
  /** The workspace has more of its text than the device keeps. */
  isCut?: boolean;
}

export type TodayTaskInput = Omit<TodayTask, 'id' | 'done' | 'createdAt' | keyof SyncState>;

const DRAFT = 'todo-';
const TITLE_FROM_BODY = 18;

export function isDraftTask({ id }: { id: string }): boolean {
  return id.startsWith(DRAFT);
}

/**
 * Completes title and text: if one is missing, it is made from the other. Null when both are missing or one is too
 * long.
 */
export function taskWords(title: string, body: string): Pick<TodayTask, 'title' | 'body'> | null {
  const text = body.trim() || title.trim();
  // A long title alone is kept whole as the text.
  const name = body.trim() ? title.trim() : cutText(text, LONGEST_TASK_TITLE).trim();
  const head = name || cutText(text, TITLE_FROM_BODY).trim();
  if (text === '' || text.length > LONGEST_TASK || head.length > LONGEST_TASK_TITLE) return null;
  return { title: head, body: text };
}

export function newTask(input: TodayTaskInput): TodayTask | null {
  const words = taskWords(input.title, input.body);
  return words && { ...input, ...words, ...newDraft(), done: false };
}

export function newDraft(): { id: string; createdAt: string } {
  const random = Math.random().toString(36).slice(2, 7).padEnd(5, '0');
  return {
    id: `${DRAFT}${Date.now().toString(36)}-${random}`,
    createdAt: new Date().toISOString(),
  };
}

/** A to-do as the device has stored it. One field of a wrong type is dropped, not the to-do; unknown ones stay. */
export function parseStoredTask(value: unknown): TodayTask | null {
  if (!isRecord(value) || typeof value.id !== 'string' || value.id === '') return null;
  const { id, title, body, tag, done } = value;
  const isTask =
    typeof title === 'string' &&
    typeof body === 'string' &&
    typeof tag === 'string' &&
    typeof done === 'boolean';
  if (!isTask) return null;
  const { createdAt, priority, dueDate, planSteps, agentAssigned, tovraneStatus, ...rest } = value;
  return {
    ...rest,
    ...{ id, title, body, tag, done },
    ...readSyncState(value),
    ...withoutNone({
      createdAt: textOf(value, 'createdAt'),
      priority: oneOf(value, 'priority', TASK_PRIORITIES),
      dueDate: textOf(value, 'dueDate'),
      planSteps: Array.isArray(planSteps) ? listOf(planSteps, [], readStep) : null,
      agentAssigned: textOf(value, 'agentAssigned'),
      tovraneStatus: oneOf(value, 'tovraneStatus', PLAN_STATES),
    }),
  };
}

/** Has a plan, or is about to be done by one. */
export function isPlanned({ tovraneStatus, planSteps = [] }: TodayTask): boolean {
  return tovraneStatus === 'planned' || planSteps.length > 0;
}

function readStep(value: unknown): PlanStep | null {
  const text = textOf(value, 'text');
  return text ? { text, done: isRecord(value) && value.done === true } : null;
}
