/*
 * Writes a to-do, its agent and its numbered plan into one text for the assistant. A missing or
 * empty agent name is replaced by the matched agent's.
 */
import { interpolate } from '@/kernel/i18n/translate';
import { bodyToRead } from '@/kernel/today/notebook/body-to-read';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { type AgentTexts, matchTovraneAgent } from './match-agent';

/** What stands in the assistant's field when a to-do is handed to it. */
export function buildTovraneAssistantSeed(
  task: Pick<TodayTask, 'title' | 'body' | 'isCut' | 'tag' | 'planSteps'>,
  texts: AgentTexts,
  agentName?: string,
): string {
  const { seed } = texts;
  const agent = agentName || matchTovraneAgent(task, texts).name;
  const steps = (task.planSteps ?? []).map(
    ({ text, done }, at) => `  ${at + 1}. [${done ? seed.doneTag : seed.pendingTag}] ${text}`,
  );
  // Each line is filled in by itself before the join, so a title like "Pay {body}" keeps its
  // braces. A plan without steps joins to an empty text, which gives way to noSteps.
  return [
    seed.header,
    interpolate(seed.taskName, { title: task.title }),
    interpolate(seed.taskDetail, { body: bodyToRead(task) }),
    interpolate(seed.assignedAgent, { agent }),
    interpolate(seed.planSection, { plan: steps.join('\n') || seed.noSteps }),
    '',
    seed.footer,
  ].join('\n');
}
