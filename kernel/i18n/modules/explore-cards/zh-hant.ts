/*
 * Traditional Chinese tag labels and card titles for explore.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Vocabulary differs from zh.ts, not just the characters: art uses 數位 against 数字, and theater 影集
 * against 剧集, so automatic character conversion won't do.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: '精選',
    app: '應用程式',
    music: '音樂',
    theater: '影集',
    art: '數位藝術',
    agent: '助理',
    insight: '快訊',
  },
  titles: {
    'morning-piano': '清晨鋼琴',
    'market-drums': '市集鼓聲',
    'paper-boat': '紙船',
    'glass-garden': '玻璃花園',
    'night-market': '夜市海報',
    'trip-planner': '旅行規劃師',
    'patient-tutor': '耐心老師',
    'kitchen-coach': '廚房教練',
    'morning-light': '用光開始一天',
    'better-notes': '記得住的筆記',
    'short-breaks': '短暫休息，頭腦清醒',
  },
};
