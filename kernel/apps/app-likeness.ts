import { CREATION_KINDS } from '@/kernel/bff/creation/creation-job';
import { holdsWord } from '@/kernel/i18n/holds-word';

type Hint = string | null | undefined;

/** A work or an item of a feed, as far as it tells whether it is an app or something to look at or listen to. */
export interface AppLikeItem {
  kind?: Hint;
  openUrl?: Hint;
  mediaUrl?: Hint;
  appId?: Hint;
  assetId?: Hint;
  id?: Hint;
  title?: Hint;
  body?: Hint;
  meta?: Hint;
  tag?: Hint;
  prompt?: Hint;
}

const APP_KINDS = ['code', 'coding', 'app', 'miniapp', 'game'];
/** Jobs, notes and feeds have words of their own for what is looked at, read or played. */
const OTHER_KINDS = [
  ...CREATION_KINDS.filter((kind) => !APP_KINDS.includes(kind)),
  ...['image', 'photo', 'audio', 'comic', 'article', 'writing', 'note'],
];
const MEDIA_FILE = /\.(?:png|jpe?g|webp|gif|svg|mp3|wav|ogg|mp4|mov|webm)(?:\?.*)?$/;
const APP_ADDRESS = /\/apps\/|\.html$|\/run\?tenant=/;
const APP_ID = /^(?:app_|shelf\.)/;

const WANTS_PICTURE = [
  ...['画面', '原画', '立绘', '海报', '插画', '壁纸', '设计图', '渲染图', '效果图'],
  ...['画一个', '画一只', '画一张', '画个', '画幅', '视觉', '头像', '做图', '生图', '配图'],
  ...['界面设计', 'ui设计'],
  ...['poster', 'wallpaper', 'illustration', 'avatar', 'drawing', 'concept art', 'render'],
];
const WANTS_CODE = [
  ...['写代码', '写程序', '代码实现', '写算法', '开发微应用', '开发小游戏', '开发应用'],
  ...['做微应用', '做小程序', '一键开发'],
  ...['write code', 'develop app', 'build app', 'create game', 'develop mini app'],
];
const APP_WORDS = [
  ...['微应用', '小程序', '计算器', '代码', '算法', '程序', '工作台', '打卡', '番茄钟', '清单'],
  ...['备忘录', '转盘', '贪吃蛇', '2048', '扫雷', '五子棋', '象棋', '连连看', '消消乐'],
  ...['休闲游戏', '益智游戏', '可玩游戏', '小游戏'],
  ...['miniapp', 'microapp', 'calculator', 'timer', 'pomodoro', 'todo', 'checklist', 'memo'],
  ...['game', 'arcade', 'puzzle'],
];

/** Whether an item opens as a running app; anything else is shown or played. Words count where no kind is known. */
export function isAppLikeItem(item: AppLikeItem | null | undefined): boolean {
  if (!item) return false;
  const kind = item.kind?.toLowerCase() ?? '';
  if (APP_KINDS.includes(kind)) return true;
  const address = (item.openUrl || item.mediaUrl || '').toLowerCase();
  if (OTHER_KINDS.includes(kind) || MEDIA_FILE.test(address)) return false;
  const text = [item.title, item.body || item.meta, item.tag, item.prompt].join(' ');
  if (holdsWord(text, WANTS_PICTURE) && !holdsWord(text, WANTS_CODE)) return false;
  return (
    [item.assetId, item.appId, item.id].some((id) => APP_ID.test(id ?? '')) ||
    APP_ADDRESS.test(address) ||
    holdsWord(text, APP_WORDS)
  );
}
