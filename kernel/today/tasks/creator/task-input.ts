import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { type AgentTexts, matchTovraneAgent } from '@/kernel/today/agents/match-agent';
import { generateTovranePlan } from '@/kernel/today/agents/plan-steps';
import {
  type TaskPriority,
  type TodayTaskInput,
  taskWords,
} from '@/kernel/today/notebook/tasks/task-record';

type TaskOptionTexts = TextsOf<typeof TODAY_TEXTS>['taskOptions'];

export const TAG_OPTIONS = ['work', 'design', 'reading', 'coding', 'life', 'research'] as const;
export const PRIORITY_OPTIONS = ['low', 'medium', 'high'] as const;
export const DUE_OPTIONS = ['today', 'tomorrow', 'weekend', 'next_week'] as const;

/** What the form holds. */
export interface TaskForm {
  title: string;
  body: string;
  tag: (typeof TAG_OPTIONS)[number];
  priority: TaskPriority;
  due: (typeof DUE_OPTIONS)[number] | null;
}

export const BLANK_FORM: TaskForm = {
  title: '',
  body: '',
  tag: 'work',
  priority: 'medium',
  due: null,
};

/** Tag and day are kept in the words of this moment. Null while there is nothing to keep. */
export function taskInput(
  { tag, priority, due, ...form }: TaskForm,
  options: TaskOptionTexts,
): TodayTaskInput | null {
  const words = taskWords(form.title, form.body);
  return (
    words && {
      ...words,
      tag: options.tags[tag],
      priority,
      ...(due && { dueDate: options.due[due] }),
      tovraneStatus: 'idle',
    }
  );
}

/** Adds steps and an agent. A low priority becomes medium, since the user wants a plan for it. */
export function plannedInput(input: TodayTaskInput, texts: AgentTexts): TodayTaskInput {
  return {
    ...input,
    priority: input.priority === 'low' ? 'medium' : input.priority,
    planSteps: generateTovranePlan(input, texts),
    agentAssigned: matchTovraneAgent(input, texts).name,
    tovraneStatus: 'planned',
  };
}
