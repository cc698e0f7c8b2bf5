/*
 * Simplified Chinese tag labels and card titles for explore.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Hyphenated title keys need their quotes to be valid property names; the tag keys are plain
 * identifiers and go without.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: '精选',
    app: '应用',
    music: '音乐',
    theater: '剧集',
    art: '数字艺术',
    agent: '助理',
    insight: '简报',
  },
  titles: {
    'morning-piano': '清晨钢琴',
    'market-drums': '集市鼓声',
    'paper-boat': '纸船',
    'glass-garden': '玻璃花园',
    'night-market': '夜市海报',
    'trip-planner': '旅行规划师',
    'patient-tutor': '耐心老师',
    'kitchen-coach': '厨房教练',
    'morning-light': '用光开始一天',
    'better-notes': '记得住的笔记',
    'short-breaks': '短暂休息，头脑清醒',
  },
};
