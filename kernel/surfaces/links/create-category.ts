import { firstParam, type RouteParam } from '@/kernel/nav/route-param';

/** What the studio makes. */
export const CREATE_CATEGORIES = [
  'visual',
  'music',
  'video',
  'manga',
  'notes',
  'coding',
  'assistant',
] as const;
export type CreateCategory = (typeof CREATE_CATEGORIES)[number];

const OTHER_NAMES: Readonly<Record<string, CreateCategory>> = {
  writing: 'notes',
  article: 'notes',
  doc: 'notes',
  essay: 'notes',
  app: 'coding',
  dev: 'coding',
  code: 'coding',
  program: 'coding',
  image: 'visual',
  photo: 'visual',
  draw: 'visual',
  picture: 'visual',
  art: 'visual',
};

/** The first that a text speaks of wins. The words count inside longer ones too. */
const WORDS: readonly (readonly [CreateCategory, RegExp])[] = [
  [
    'coding',
    new RegExp(
      '开发|应用|代码|编程|组件|时钟|番茄钟|分账|清单|待办|打卡|计算器|算法|看板|系统|网页|交互|' +
        'app|code|dev|program|software|widget|tool|calculator|timer|clock|dashboard|system|script|' +
        'component|algorithm',
    ),
  ],
  [
    'visual',
    new RegExp(
      // Comics are drawn too, and have a category of their own.
      '(?:^|[^漫])画|海报|壁纸|视觉|光影|渲染|3d|头像|拟态|图片|图景|摄影|' +
        'image|photo|picture|wallpaper|poster|illustration|portrait|render|drawing|visual|art|sketch',
    ),
  ],
  [
    'music',
    new RegExp(
      '音乐|音频|旋律|歌曲|伴奏|声学|白噪音|纯音|作曲|编曲|乐谱|声音|' +
        'music|audio|song|melody|beat|soundtrack|compose|acoustic|lo-fi|synth|sound',
    ),
  ],
  [
    'video',
    new RegExp(
      '视频|短片|镜头|分镜|剪辑|微电影|动态|帧|' +
        'video|movie|film|clip|cinema|animation|shot|scene|trailer',
    ),
  ],
  ['manga', /漫画|四格|条漫|manga|comic|cartoon|storyboard|anime/],
  [
    'assistant',
    new RegExp(
      '助理|对话|伴侣|机器人|角色设定|智能体|' +
        'assistant|agent|chat|bot|dialogue|companion|prompt|partner',
    ),
  ],
];

export function keepCreateCategoryId(text: string | null | undefined): CreateCategory | null {
  const id = text?.trim();
  return CREATE_CATEGORIES.find((category) => category === id) ?? null;
}

export function readCreateCategoryParam(value: RouteParam): CreateCategory | null {
  return keepCreateCategoryId(firstParam(value));
}

/** The category that an id means, in whatever words it is written; else the one that the texts speak of. */
export function normalizeSparkCategory(
  id?: string | null,
  text?: string | null,
  title?: string | null,
): CreateCategory {
  const key = id?.trim().toLowerCase() ?? '';
  const named = Object.hasOwn(OTHER_NAMES, key) ? OTHER_NAMES[key] : keepCreateCategoryId(key);
  if (named) return named;
  const probe = `${title ?? ''} ${text ?? ''}`.toLowerCase();
  return WORDS.find(([, words]) => words.test(probe))?.[0] ?? 'notes';
}
