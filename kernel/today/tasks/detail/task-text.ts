/*
 * Turns a to-do into plain text, once for other apps and once as a note, and tells whether its
 * words hint at an app. Both texts begin as a list of lines in which a field that is not set
 * leaves a falsy entry, and these are dropped before the lines are joined. The plan steps of both
 * come from one helper and so look the same.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { interpolate } from '@/kernel/i18n/translate';
import type { PlanStep, TodayTask } from '@/kernel/today/notebook/tasks/task-record';

type DetailTexts = TextsOf<typeof TODAY_TEXTS>['tasks']['detail'];

const APP_WORDS = [
  ...['微应用', '应用', '开发', '代码', '開発', 'アプリ', '개발'],
  ...['microapp', 'lumekit', 'app', 'code', 'coding', 'dev', 'programm'],
];

/** Whether an app may be what the to-do needs. */
export function isAppLike({ title, body, tag }: TodayTask): boolean {
  // Lower case is needed because the list is in lower case. Words are also found inside longer
  // ones: `programm` matches `Programming`.
  const text = `${title} ${body} ${tag}`.toLowerCase();
  return APP_WORDS.some((word) => text.includes(word));
}

/** A to-do as text for other apps. */
export function taskAsText(task: TodayTask, texts: DetailTexts): string {
  const { title, body, done, priority, dueDate, agentAssigned, planSteps = [] } = task;
  const priorities = {
    high: texts.priorityHigh,
    medium: texts.priorityMedium,
    low: texts.priorityLow,
  };
  const status = done ? texts.statusCompleted : texts.statusPending;
  // The filter would drop an empty entry, so the blank line before the steps is made by the line
  // break in front of their header.
  return [
    interpolate(texts.todoTaskTitle, { title: title || body }),
    interpolate(texts.todoStatusLine, { status }),
    priority && interpolate(texts.priorityLine, { prio: priorities[priority] }),
    dueDate && interpolate(texts.dueLine, { due: dueDate }),
    agentAssigned && interpolate(texts.agentLine, { agent: agentAssigned }),
    ...(planSteps.length > 0 ? [`\n${texts.tovraneHeader}`, ...stepLines(planSteps)] : []),
  ]
    .filter(Boolean)
    .join('\n');
}

export function taskAsNote(task: TodayTask, texts: DetailTexts) {
  const { title, body, tag, dueDate, agentAssigned, planSteps = [] } = task;
  const lines = [
    // As it is, even if the device has only its beginning: with a sign for the rest the longest would be no note.
    body || title,
    dueDate && interpolate(texts.noteDueLine, { due: dueDate }),
    ...(planSteps.length > 0 ? [texts.noteTovraneRecord, ...stepLines(planSteps)] : []),
    agentAssigned && interpolate(texts.noteAgentLine, { agent: agentAssigned }),
  ];
  // A to-do without a tag gets the one that says where the note came from.
  return {
    title,
    body: lines.filter(Boolean).join('\n'),
    kind: 'tasks' as const,
    tag: tag || texts.fromTodoTag,
  };
}

/**
 * Counts from 1, while `at` starts at 0: a finished second step reads `2. [x] Pay it`.
 */
function stepLines(steps: readonly PlanStep[]): string[] {
  return steps.map(({ text, done }, at) => `${at + 1}. [${done ? 'x' : ' '}] ${text}`);
}
