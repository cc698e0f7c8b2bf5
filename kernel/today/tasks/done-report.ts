/*
 * Builds the Markdown report on finished to-dos and keeps it within the length of a note. The text
 * is made with everything in it, measured, and made again from a reduced list until it fits. The
 * total and the lines on helpers come from the full list at each try, so they stay right when
 * to-dos are left out.
 */
import { LONGEST_NOTE } from '@/kernel/bff/workspace/note-row';
import { formatClock } from '@/kernel/i18n/clock-format';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { monthDayText } from '@/kernel/i18n/fresh-stamp';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { interpolate } from '@/kernel/i18n/translate';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';

type ReportTexts = TextsOf<typeof TODAY_TEXTS>['tasks']['doneBar'];

/** What got done, as a note. Of more than a note takes the steps are left out, and then the to-dos at the end. */
export function doneReport(tasks: readonly TodayTask[], texts: ReportTexts, locale: LocaleCode) {
  const now = new Date();
  const date = monthDayText(now, locale);
  const time = formatClock(now, locale);
  const helpers = agentLines(tasks, texts);
  // Made anew at each try, since the ellipsis depends on how many to-dos are listed. Its own
  // length is therefore part of what is measured.
  const report = (listed: readonly TodayTask[]) =>
    [
      texts.heading,
      interpolate(texts.generatedMeta, { time, count: tasks.length }),
      '',
      texts.completedSection,
      ...listed.flatMap((task, at) => taskLines(task, at, texts)),
      ...(listed.length < tasks.length ? ['…'] : []),
      ...(helpers.length > 0 ? ['', texts.networkSection, ...helpers] : []),
      '',
      texts.summarySection,
      texts.summaryBody,
    ].join('\n');
  let listed = tasks;
  // The steps of all to-dos go at once. The list keeps its length, so this alone adds no ellipsis.
  if (report(listed).length > LONGEST_NOTE) listed = tasks.map(withoutSteps);
  // Takes one to-do off the end per round; the check for an empty list makes sure that the loop
  // ends.
  while (listed.length > 0 && report(listed).length > LONGEST_NOTE) listed = listed.slice(0, -1);
  return {
    title: interpolate(texts.title, { date }),
    body: report(listed),
    kind: 'tasks' as const,
    tag: texts.tag,
  };
}

/**
 * The rest pattern makes a new object, so the caller's task keeps its steps.
 */
function withoutSteps({ planSteps: _, ...task }: TodayTask): TodayTask {
  return task;
}

function taskLines(task: TodayTask, at: number, texts: ReportTexts): string[] {
  const { title, body, priority, agentAssigned: agent, planSteps = [] } = task;
  const marks = { high: ` ${texts.highPriority}`, medium: '', low: ` ${texts.lowPriority}` };
  // A to-do without a priority is treated as medium, which has no mark. Each step is ticked
  // whatever its own `done` says.
  return [
    `${at + 1}. **${title || body}**${marks[priority ?? 'medium']}`,
    ...(agent ? [interpolate(texts.agentAssigned, { agent })] : []),
    ...(planSteps.length > 0 ? [texts.stepsClosed] : []),
    ...planSteps.map(({ text }) => `     - [x] ${text}`),
  ];
}

/** Who was given how many, in the order in which they come up. */
function agentLines(tasks: readonly TodayTask[], texts: ReportTexts): string[] {
  const counts = new Map<string, number>();
  for (const { agentAssigned: agent } of tasks) {
    // A Map keeps its keys in the order of their first entry: helpers a, b, a give a with 2, then
    // b with 1.
    if (agent) counts.set(agent, (counts.get(agent) ?? 0) + 1);
  }
  return [...counts].map(([agent, count]) => interpolate(texts.agentEmpower, { agent, count }));
}
