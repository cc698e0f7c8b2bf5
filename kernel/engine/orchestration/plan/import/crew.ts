/*
 * Turns the members of an agent crew into a list of plan steps, matching each member's words
 * against an ordered table of work. Members without a role and managers who only manage are left
 * out. The result is all or nothing: one member whose work matches no row empties the whole plan.
 */
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { cutText } from '@/kernel/i18n/cut-text';
import { isAdapterFlagOn } from './adapter-table';

export const CREWAI_ADAPTER_FLAG = 'ORCH_ADAPTER_CREWAI';

/** One of a crew of agents. */
interface CrewMember {
  role: string;
  goal?: string;
  task?: string;
}

/**
 * A further member with work doesn't shorten the plan to eight steps but empties it.
 */
const MOST_STEPS = 8;
const LONGEST_TITLE = 80;

const MANAGER = /经理|管理者|总监|coordinator|manager|lead|scrum/i;
/** What a manager does with their own hands. */
const OWN_WORK =
  /\b(?:confirm|invoke|memory|create\.job|open\.lumekit|确认|审阅|评审|报价|打开)\b/i;

/** The first that a member's words match decides. */
const WORK: readonly { words: RegExp; kind: string; port?: string }[] = [
  { words: /create\.job|作曲|写歌|编曲|歌词|melody|music/i, kind: 'create.job', port: 'music' },
  { words: /短视频|宣传片|分镜|口播|\bvideo\b/i, kind: 'create.job', port: 'video' },
  { words: /海报|插画|logo|封面|banner|visual/i, kind: 'create.job', port: 'visual' },
  { words: /open\.lumekit|微应用|lumekit|打开应用/i, kind: 'open.lumekit' },
  { words: /invoke\.decl|报价|decl/i, kind: 'invoke.decl' },
  { words: /confirm\.human|审阅|评审|critic|reviewer|确认/i, kind: 'confirm.human' },
  { words: /memory\.write|研究员|调研|研究|researcher|analyst|笔记/i, kind: 'memory.write' },
  { words: /notify\.im|写手|起草|文案|writer|author|助理/i, kind: 'notify.im' },
];

/**
 * Used only when a member has neither a task nor a goal to serve as the title.
 */
const TITLES: Readonly<Record<string, (role: string) => string>> = {
  'memory.write': (role) => `记下「${role}」要点`,
  'notify.im': (role) => `在助理里展开「${role}」`,
  'confirm.human': (role) => `确认「${role}」结论是否够用`,
  'create.job': () => '提交创作作业',
  'open.lumekit': () => '打开可运行的货架应用',
  'invoke.decl': () => '按声明调用能力',
};

export function isCrewAdapterEnabled(): boolean {
  return isAdapterFlagOn(CREWAI_ADAPTER_FLAG);
}

/** What a crew would do, one member after the other; empty when somebody's work can't be done here. */
export function crewPlanToSteps(members: readonly CrewMember[]): OrchStep[] {
  const steps: OrchStep[] = [];
  // Anything that isn't an array counts as an empty crew.
  for (const { role: name, goal = '', task = '' } of Array.isArray(members) ? members : []) {
    const role = name.trim();
    const words = `${name} ${goal} ${task}`;
    // Skipped before the table is searched, so a pure manager can't empty the plan by matching no
    // row.
    if (!role || (MANAGER.test(role) && !OWN_WORK.test(words))) continue;
    const work = WORK.find((row) => row.words.test(words));
    if (!work || steps.length === MOST_STEPS) return [];
    const { kind, port } = work;
    const title = cutText(task.trim() || goal.trim(), LONGEST_TITLE) || TITLES[kind]?.(role);
    // Ids count the steps kept, not the members. For a "Manager" followed by a "Researcher" with
    // the task "Find prices", the manager is skipped and the researcher becomes "s1", a
    // memory.write titled "Find prices".
    steps.push({ id: `s${steps.length + 1}`, kind, title: title ?? kind, ...(port && { port }) });
  }
  return steps;
}

export async function planWithCrew(): Promise<OrchStep[] | null> {
  return null;
}
