/*
 * Traditional Chinese names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Kinds name an activity and titles name a result, so music reads 音樂創作 in one and 新歌曲 in the
 * other.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: '應用程式',
    visual: '視覺設計',
    music: '音樂創作',
    video: '影片創作',
    manga: '漫畫設計',
    writing: '寫作',
    podcast: 'Podcast',
    assistant: '助理',
    analysis: '分析',
    notes: '筆記',
    creation: '創作',
  },
  titles: {
    visual: '新畫作',
    music: '新歌曲',
    video: '新影片',
    manga: '新漫畫',
    podcast: '新 Podcast',
    text: '新文章',
    app: '新應用程式',
    analysis: '新分析',
    notes: '新筆記',
    creation: '新作品',
  },
};
