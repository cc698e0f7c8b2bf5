/*
 * Picks one agent of the team for a to-do and joins its translated name and role with an icon. The
 * choice rests on the intent that the classifier finds in title and body, and on Chinese keywords
 * that are also looked for in the tag.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

export type AgentTexts = TextsOf<typeof TODAY_TEXTS>['agents'];
type AgentKey = keyof AgentTexts['team'];

export interface TovraneAgent {
  id: `agent-${AgentKey}`;
  name: string;
  role: string;
  avatarIcon: AppIconName;
}

/**
 * The Record type makes the compiler ask for an icon for each key of the team.
 */
const ICONS: Readonly<Record<AgentKey, AppIconName>> = {
  visual: 'wand',
  aesthetic: 'palette',
  dev: 'grid',
  writer: 'chat',
  analyst: 'chart',
  general: 'robot',
};

/** The agent that takes care of a to-do. The to-do stores its name, not its id. */
export function matchTovraneAgent(
  task: Pick<TodayTask, 'title' | 'body' | 'tag'>,
  { team }: AgentTexts,
): TovraneAgent {
  const key = agentFor(task);
  return { id: `agent-${key}`, ...team[key], avatarIcon: ICONS[key] };
}

/**
 * The first rule that fits wins, so 设计方案 goes to aesthetic and not to analyst, unless its intent
 * is visual.
 */
function agentFor({ title, body, tag }: Pick<TodayTask, 'title' | 'body' | 'tag'>): AgentKey {
  const text = `${title} ${body} ${tag}`.toLowerCase();
  const intent = classifyTaskIntent(body, title);
  if (/水墨|墨色|装帧/.test(text) || intent === 'visual') return 'visual';
  if (/设计|美学/.test(text) || intent === 'reads') return 'aesthetic';
  if (intent === 'coding' || /开发|代码|架构/.test(text)) return 'dev';
  if (intent === 'writing' || /文案|随笔|撰写/.test(text)) return 'writer';
  if (intent === 'analysis' || /调研|分析|方案/.test(text)) return 'analyst';
  return 'general';
}
