import { mediaKindOf } from '@/kernel/bff/discover/media-kind';
import { isPublicAppId } from '@/kernel/env/app-id';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { holdsWord } from '@/kernel/i18n/holds-word';

/** How a row of the feed draws its card. */
export type ContentType = 'app' | 'music' | 'video' | 'article' | 'visual';

const MEDIA_KINDS = [
  ...['visual', 'image', 'photo', 'music', 'audio', 'video', 'manga', 'article', 'note'],
];
const APP_KINDS = ['app', 'coding', 'game'];
const APP_ID = /^(?:app_|shelf\.)/;
const APP_PAGE = /\/apps\/|\.html$/;

const PICTURE_WORDS = [
  ...['画面', '原画', '立绘', '海报', '插画', '壁纸', '设计图', '渲染图', '效果图'],
  ...['画一个', '画一只', '画一张', '画个', '画幅', '视觉', '头像', '做图', '生图', '配图'],
  ...['界面设计', 'ui设计'],
  ...['visual', 'illustration', 'poster', 'wallpaper', 'render', 'avatar', 'portrait'],
];
const CODE_WORDS = [
  ...['写代码', '写程序', '代码实现', '写算法', '开发微应用', '开发小游戏', '开发应用', '一键开发'],
  ...['code', 'coding', 'dev', 'script', 'algorithm'],
];
const APP_TAGS = [
  ...['微应用', '小程序', '工具', '小游戏'],
  ...['microapp', 'lumekit', 'tool', 'game', 'widget', 'app'],
];
const APP_TITLES = [
  ...['微应用', '小程序', '时钟', '族谱', '分摊', '清单', '打卡', '备忘', '开发', '计算器', '代码'],
  ...['小游戏', '贪吃蛇', '2048', '五子棋', '象棋', '扫雷', '消消乐'],
  ...['clock', 'timer', 'split', 'todo', 'habits', 'calculator', 'game', 'snake', 'chess'],
];

/** In this order: the first that matches decides. */
const BY_WORDS: readonly {
  type: ContentType;
  kinds: readonly string[];
  tags: readonly string[];
  titles: readonly string[];
}[] = [
  {
    type: 'music',
    kinds: ['audio', 'music'],
    tags: [
      ...['音乐', '单曲', '回声', '夜行者', '夜曲', '音楽', '음악'],
      ...['music', 'audio', 'sound', 'musik'],
    ],
    titles: ['回声', '夜行者', '单曲', '夜曲', 'audio', 'music', 'sound', 'ost'],
  },
  {
    type: 'video',
    kinds: ['video'],
    tags: ['影视', '漫剧', '短剧', '短片', '動画', '비디오', 'theater', 'video'],
    titles: [
      ...['短片', '剪辑', '成片', '花开瞬间', '雨夜来信'],
      ...['video', 'clip', 'movie', 'animation'],
    ],
  },
  {
    type: 'article',
    kinds: ['article'],
    tags: [
      ...['研报', '资讯', '笔记', '脑图', '洞察'],
      ...['notes', 'report', 'article', 'news', 'insight', 'doc'],
    ],
    titles: ['生成器', 'generator', 'report', 'article', 'whitepaper'],
  },
];

/** Whether a press on the card runs an app. What is known to be a picture, a sound or a text never does. */
export function isCardApp({ id, title, tag, kind, appId, cdnUrl, cover }: ChannelCard): boolean {
  // An app of the catalog. Its kind is only a label and its cover only an icon, so both are ignored.
  if (appId === id && isPublicAppId(id)) return true;
  const named = kind?.toLowerCase() ?? '';
  if (MEDIA_KINDS.includes(named) || mediaKindOf(cdnUrl ?? cover)) return false;
  const words = `${title} ${tag}`;
  if (holdsWord(words, PICTURE_WORDS) && !holdsWord(words, CODE_WORDS)) return false;
  return (
    (appId !== undefined && isPublicAppId(appId)) ||
    APP_ID.test(id) ||
    APP_PAGE.test(cdnUrl ?? '') ||
    APP_KINDS.includes(named) ||
    holdsWord(tag, APP_TAGS) ||
    holdsWord(title, APP_TITLES)
  );
}

/** Remembers the type of each card. Lists ask for it often, and finding it means searching for many words. */
const known = new WeakMap<ChannelCard, ContentType>();

export function detectContentType(card: ChannelCard): ContentType {
  const type = known.get(card) ?? contentTypeOf(card);
  known.set(card, type);
  return type;
}

function contentTypeOf(card: ChannelCard): ContentType {
  if (isCardApp(card)) return 'app';
  const kind = card.kind?.toLowerCase() ?? '';
  const match = BY_WORDS.find(
    ({ type, kinds, tags, titles }) =>
      kinds.includes(kind) ||
      (type === 'video' && card.play) ||
      holdsWord(card.tag, tags) ||
      holdsWord(card.title, titles),
  );
  return match?.type ?? 'visual';
}

/** For addresses without a card. @public */
export function isVideoMedia(address: string | null | undefined): boolean {
  return mediaKindOf(address) === 'film';
}
