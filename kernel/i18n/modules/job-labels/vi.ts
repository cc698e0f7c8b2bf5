/*
 * Vietnamese names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The word mới follows the noun in each title. Some nouns change between groups: creation is Sáng
 * tạo as a kind but Tác phẩm mới as a title.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'Ứng dụng',
    visual: 'Thiết kế hình ảnh',
    music: 'Âm nhạc',
    video: 'Video',
    manga: 'Truyện tranh',
    writing: 'Viết',
    podcast: 'Podcast',
    assistant: 'Trợ lý',
    analysis: 'Phân tích',
    notes: 'Ghi chú',
    creation: 'Sáng tạo',
  },
  titles: {
    visual: 'Hình ảnh mới',
    music: 'Bài hát mới',
    video: 'Video mới',
    manga: 'Truyện tranh mới',
    podcast: 'Podcast mới',
    text: 'Bài viết mới',
    app: 'Ứng dụng mới',
    analysis: 'Phân tích mới',
    notes: 'Ghi chú mới',
    creation: 'Tác phẩm mới',
  },
};
