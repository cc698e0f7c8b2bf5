/*
 * Supplies the Simplified Chinese wording for app recommendations as constant data, typed from the
 * English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * The curly quotes around the slots differ from the straight ones delimiting the strings, so they
 * need no escaping. With word set to 音乐, searchRecallReason reads: 你搜索过“音乐”.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: '智能精选',
    searchMatch: '近期常搜',
    frequentlyUsed: '高频常用',
    myCreation: '我的创作',
    defaultSubtitle: '精品应用',
  },
  featuredDefault: '精选应用，打开就能用',
  hotFeatured: '也值得一看',
  promptSummary: '根据你的需求挑选：',
  searchSummary: '根据你最近的搜索：',
  recentsSummary: '根据你常用的应用：',
  featuredSummary: '值得一试，打开就能用：',
  empty: '没有找到合适的应用。告诉我你想做什么，我再找找。',
  header: '为你推荐的应用',
  basisLabel: '推荐理由',
  featureLabel: '主要功能',
  tagActive: '当前应用',
  tagSearch: '近期搜索',
  tagRecents: '最近使用',
  instantTip: '点一下卡片，马上打开应用。',
  intentReason: '符合你说的“{word}”',
  activeSynergyReason: '和“{app}”搭配很好用',
  activeDomainReason: '和当前应用一样，属于“{area}”',
  searchRecallReason: '你搜索过“{word}”',
  domainHabitReason: '你常用“{area}”类应用',
  domainSceneReason: '和你用的“{area}”类应用很搭',
  activeSynergySummary: '这些和“{app}”搭配很好用：',
};
