/*
 * Makes the steps of a plan from fixed, translated templates. The words and the intent of a to-do
 * choose a category, and its shortened title is put into the templates of that category. Every
 * step starts as open.
 */
import { cutText } from '@/kernel/i18n/cut-text';
import { interpolate } from '@/kernel/i18n/translate';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import type { PlanStep, TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import type { AgentTexts } from './match-agent';

type TovranePlanCategory = keyof AgentTexts['steps'];

const TITLE_MAX = 14;

/** A short plan, made on the device. */
export function generateTovranePlan(
  task: Pick<TodayTask, 'title' | 'body'>,
  texts: AgentTexts,
): PlanStep[] {
  return getTovranePlanSteps(categoryFor(task), task.title, texts);
}

export function getTovranePlanSteps(
  category: TovranePlanCategory,
  title: string,
  { steps }: AgentTexts,
): PlanStep[] {
  // Cut once, before the title goes into any step, so that a long one doesn't swamp them.
  const name = cutText(title, TITLE_MAX);
  return steps[category].map((text) => ({
    text: interpolate(text, { title: name }),
    done: false,
  }));
}

/**
 * The order decides: 水墨方案 is visual, not collaboration. Unlike the choice of the agent, this
 * doesn't look at the tag.
 */
function categoryFor({ title, body }: Pick<TodayTask, 'title' | 'body'>): TovranePlanCategory {
  const text = `${title} ${body}`.toLowerCase();
  const intent = classifyTaskIntent(body, title);
  if (/水墨|墨色|装帧/.test(text) || intent === 'visual') return 'visual';
  if (/设计中的设计|美学|留白/.test(text)) return 'aesthetic';
  if (/协同|跨团队|方案|里程碑/.test(text)) return 'collaboration';
  if (intent === 'reads' || /阅读|读书/.test(text)) return 'reads';
  return intent === 'coding' || /代码|开发|架构/.test(text) ? 'coding' : 'general';
}
