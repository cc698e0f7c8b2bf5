import type { CreationWork } from './creation-work';

/** Apps that people ask for again and again. Whatever their titles, the newest of a kind stands for all. */
const SCENARIOS: readonly (readonly [name: string, words: RegExp])[] = [
  ['water_tracker', /喝水|饮水|补水/],
  ['travel_expense', /费用分摊|旅行分摊|旅游费用/],
  ['family_tree', /族谱|家谱|世系档案/],
  ['loan_calculator', /贷款|房贷|车贷计算/],
  ['dog_walk', /散步|遛狗|宠物狗狗/],
  ['pomodoro', /番茄钟|心流专注|专注时间/],
  ['accounting', /记账|收支|账本/],
  ['todo_board', /待办|todo|任务清单/],
  ['toy_box', /玩具盒|积木收纳/],
  ['coffee_journal', /咖啡风味|手冲咖啡/],
  ['tea_brewer', /茶叶|冲泡水温/],
  ['game_2048', /2048/],
  ['game_snake', /贪吃蛇/],
  ['game_link', /连连看/],
  ['game_match3', /消消乐/],
  ['game_minesweeper', /扫雷/],
  ['game_gomoku', /五子棋/],
  ['game_breakout', /打砖块/],
];

/** What surrounds the name of an app. The longest ending goes, and the first beginning. */
const ENDING = /(?:小微应用|微应用|应用|小程序|开发需求|工具|助手|记录器|打卡本)$/;
const BEGINNING = /^(?:做一个|开发一个|请帮我开发|极速|现代|极简|健康|今日|智能|轻量)/;
const APP_ID = /(?:app|daraz)_[a-z0-9_]+/i;

type Work = Pick<CreationWork, 'id' | 'kind' | 'title' | 'prompt' | 'mediaUrl'>;

/**
 * Two works with the same fingerprint are shown as one. Only apps can share one: people have them made again until they
 * fit. Two songs with the same title are two songs.
 */
export function extractWorkFingerprint(work: Work): string {
  const id = work.id.trim();
  const title = work.title.trim();
  if (!isAppLike(work)) return `id:${id}`;
  const words = [title, work.prompt?.trim(), id].join(' ');
  const scenario = SCENARIOS.find(([, pattern]) => pattern.test(words));
  if (scenario) return `microapp:scenario:${scenario[0]}`;
  const name = title.replace(ENDING, '').replace(BEGINNING, '').trim();
  if (name.length >= 2) return `microapp:title:${name}`;
  const appId = APP_ID.exec(`${id} ${work.mediaUrl ?? ''}`)?.[0];
  return appId ? `microapp:id:${appId.toLowerCase()}` : `id:${id}`;
}

function isAppLike({ id, kind, title, mediaUrl }: Work): boolean {
  return (
    kind === 'coding' ||
    title.includes('应用') ||
    /^(?:job_db_app|app|daraz)_/.test(id.trim()) ||
    !!mediaUrl?.includes('/apps/')
  );
}
