/*
 * Japanese wording for the explore cards, in two groups: tag labels and card titles.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Labels follow meaning rather than key names: theater reads as "series" and insight as "roundup",
 * so don't retranslate from the key.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: '注目',
    app: 'アプリ',
    music: '音楽',
    theater: 'シリーズ',
    art: 'デジタルアート',
    agent: 'アシスタント',
    insight: 'まとめ',
  },
  titles: {
    'morning-piano': '朝のピアノ',
    'market-drums': '市場のドラム',
    'paper-boat': '紙の船',
    'glass-garden': 'ガラスの庭',
    'night-market': '夜市のポスター',
    'trip-planner': '旅のプランナー',
    'patient-tutor': '根気強い先生',
    'kitchen-coach': 'キッチンコーチ',
    'morning-light': '一日を光で始める',
    'better-notes': '記憶に残るメモ',
    'short-breaks': '短い休憩で頭すっきり',
  },
};
