/*
 * Supplies the Traditional Chinese wording for app recommendations as constant data, typed from
 * the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Slots are enclosed in 「」 and the summaries end in the full-width colon ：, unlike the Simplified
 * text's “” quotes. Sentences say 應用程式, while the short defaultSubtitle and tagActive use 應用.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: '智能精選',
    searchMatch: '近期常搜',
    frequentlyUsed: '高頻常用',
    myCreation: '我的創作',
    defaultSubtitle: '精品應用',
  },
  featuredDefault: '精選應用程式，打開就能用',
  hotFeatured: '也值得一看',
  promptSummary: '根據你的需求挑選：',
  searchSummary: '根據你最近的搜尋：',
  recentsSummary: '根據你常用的應用程式：',
  featuredSummary: '值得一試，打開就能用：',
  empty: '沒有找到合適的應用程式。告訴我你想做什麼，我再找找。',
  header: '為你推薦的應用程式',
  basisLabel: '推薦理由',
  featureLabel: '主要功能',
  tagActive: '目前應用',
  tagSearch: '近期搜尋',
  tagRecents: '最近使用',
  instantTip: '點一下卡片，馬上打開應用程式。',
  intentReason: '符合你說的「{word}」',
  activeSynergyReason: '和「{app}」搭配很好用',
  activeDomainReason: '和目前應用程式一樣，屬於「{area}」',
  searchRecallReason: '你搜尋過「{word}」',
  domainHabitReason: '你常用「{area}」類應用程式',
  domainSceneReason: '和你用的「{area}」類應用程式很搭',
  activeSynergySummary: '這些和「{app}」搭配很好用：',
};
