/*
 * Japanese job names, in one group for categories and one for new-work titles.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * 新しい keeps one form before each noun, so replacing a noun leaves the adjective alone.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'アプリ',
    visual: 'ビジュアル',
    music: '音楽',
    video: '動画',
    manga: 'マンガ',
    writing: '文章',
    podcast: 'ポッドキャスト',
    assistant: 'アシスタント',
    analysis: '分析',
    notes: 'メモ',
    creation: '作品',
  },
  titles: {
    visual: '新しい画像',
    music: '新しい曲',
    video: '新しい動画',
    manga: '新しいマンガ',
    podcast: '新しいポッドキャスト',
    text: '新しい文章',
    app: '新しいアプリ',
    analysis: '新しい分析',
    notes: '新しいメモ',
    creation: '新しい作品',
  },
};
