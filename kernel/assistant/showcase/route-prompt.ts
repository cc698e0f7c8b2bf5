import { holdsWord } from '@/kernel/i18n/holds-word';

/** What a request is about. */
type ShowcaseIntent =
  'memo' | 'water' | 'recommend' | 'refine' | 'guide' | 'workflow' | 'customize' | 'general';

const APP_REQUESTS = [
  '推荐应用',
  '推荐微应用',
  '好用的应用',
  '好用的微应用',
  '好用的工具',
  '推荐工具',
  '协同微应用',
  '协同应用',
  '找应用',
  '发现微应用',
  '推荐几个',
  '有什么应用',
  '有什么微应用',
  '微应用推荐',
  'recommend app',
  'suggest app',
  'find app',
  'best app',
];

const ASKING = ['推荐', '有什么', '找', 'recommend', 'suggest', 'find'];
const TOPICS = [
  ...['记账', '番茄', '专注', '备忘', '待办', '清单', '音乐', '创作', '计算'],
  ...['finance', 'task', 'todo', 'pomodoro', 'focus', 'music', 'art', 'calc'],
];

/** By these one knows Spanish and Portuguese, and English. "Cuéntame" and its like are the first kind. */
const OF_IBERIA =
  /[¿¡ñ]|[áéíóú][a-z]*me\b|\b(?:el|em|las|muy|para|por|quero|quiero|saber|sobre|uma)\b/gi;
const OF_ENGLISH = /\b(?:add|an|and|for|in|is|list|my|new|of|on|please|the|to|with)\b/gi;

/** The first that fits counts. */
const INTENTS: readonly [ShowcaseIntent, (prompt: string, locale: string) => boolean][] = [
  [
    'memo',
    (prompt, locale) =>
      holdsWord(prompt, [
        ...['记一下', '备忘', '待办', '清单', '写进备忘'],
        ...['memo', 'note down', ...todoIn(prompt, locale), 'remind me'],
      ]),
  ],
  [
    'water',
    naming('喝水', '打卡喝水', '记录喝水', '喝了水', 'drink water', 'hydrate', 'water log'),
  ],
  [
    'recommend',
    (prompt) =>
      asksForApps(prompt) ||
      holdsWord(prompt, ['show app']) ||
      (holdsWord(prompt, ASKING) && holdsWord(prompt, TOPICS)),
  ],
  [
    'refine',
    naming(
      '发起了一次改进',
      '持续改进',
      '演化指令',
      '完善核心功能',
      '改进界面质感',
      '新增快捷操作',
      '增加统计看板',
      '数据导出与本地备份',
      '优化交互与业务',
      '接入 AI 智能分析',
      '强化输入校验',
    ),
  ],
  [
    'guide',
    naming(
      ...['核心设计意图', '使用技巧', '主要功能', '使用指南', '功能模块'],
      ...['how to use', 'tips', 'features', 'user guide', 'instructions'],
    ),
  ],
  [
    'workflow',
    naming(
      ...['日常使用规划', '协同工作流', '日常规划', '工作流', '协同建议'],
      ...['workflow', 'daily plan', 'routine', 'best practice'],
    ),
  ],
  [
    'customize',
    naming(
      ...['定制', '功能扩展', '演化', '二次开发', '改进建议', '扩展或定制'],
      ...['customize', 'extension', 'evolve', 'improve', 'develop'],
    ),
  ],
];

export function routePrompt(prompt: string, locale: string): ShowcaseIntent {
  return INTENTS.find(([, fits]) => fits(prompt, locale))?.[0] ?? 'general';
}

/**
 * The English word for a task, which is "all" in Spanish and Portuguese. The language is that of the request, and that of
 * the app where a few words don't tell.
 */
export function todoIn(prompt: string, locale: string): string[] {
  const count = (signs: RegExp) => prompt.match(signs)?.length ?? 0;
  const lead = count(OF_IBERIA) - count(OF_ENGLISH);
  const isAll = lead === 0 ? /^(?:es|pt)\b/.test(locale) : lead > 0;
  return isAll ? [] : ['todo'];
}

/** Whether the request clearly asks for apps. This is checked first, whatever else the request mentions. */
export function asksForApps(prompt: string): boolean {
  return holdsWord(prompt, APP_REQUESTS);
}

function naming(...words: string[]): (prompt: string) => boolean {
  return (prompt) => holdsWord(prompt, words);
}
