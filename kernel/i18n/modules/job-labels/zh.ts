/*
 * Simplified Chinese names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Kinds name an activity and titles a result: video is 视频创作 in one and 新视频 in the other.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: '应用',
    visual: '视觉设计',
    music: '音乐创作',
    video: '视频创作',
    manga: '漫画设计',
    writing: '写作',
    podcast: '播客',
    assistant: '助理',
    analysis: '分析',
    notes: '笔记',
    creation: '创作',
  },
  titles: {
    visual: '新画作',
    music: '新歌曲',
    video: '新视频',
    manga: '新漫画',
    podcast: '新播客',
    text: '新文章',
    app: '新应用',
    analysis: '新分析',
    notes: '新笔记',
    creation: '新作品',
  },
};
