/*
 * Korean job names, with category labels and new-work titles in separate groups.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * 새 does not inflect; it stands before the noun with a space, as in 새 노래.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: '앱',
    visual: '비주얼 디자인',
    music: '음악',
    video: '동영상',
    manga: '만화',
    writing: '글쓰기',
    podcast: '팟캐스트',
    assistant: '어시스턴트',
    analysis: '분석',
    notes: '메모',
    creation: '작품',
  },
  titles: {
    visual: '새 이미지',
    music: '새 노래',
    video: '새 동영상',
    manga: '새 만화',
    podcast: '새 팟캐스트',
    text: '새 글',
    app: '새 앱',
    analysis: '새 분석',
    notes: '새 메모',
    creation: '새 작품',
  },
};
