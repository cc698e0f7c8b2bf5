/*
 * Korean tag labels and titles for the explore cards, filed under the keys that ./en defines.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Titles are worded freely: 'better-notes' reads "memos that stay in memory". Change the text, but
 * keep the keys.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: '추천',
    app: '앱',
    music: '음악',
    theater: '시리즈',
    art: '디지털 아트',
    agent: '어시스턴트',
    insight: '브리핑',
  },
  titles: {
    'morning-piano': '아침 피아노',
    'market-drums': '시장의 북소리',
    'paper-boat': '종이배',
    'glass-garden': '유리 정원',
    'night-market': '야시장 포스터',
    'trip-planner': '여행 플래너',
    'patient-tutor': '친절한 선생님',
    'kitchen-coach': '주방 코치',
    'morning-light': '빛으로 하루 시작하기',
    'better-notes': '기억에 남는 메모',
    'short-breaks': '짧은 휴식, 맑은 머리',
  },
};
