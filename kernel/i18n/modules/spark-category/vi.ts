/*
 * Vietnamese spark category labels, with a brief action under fill and a "Biến thành" phrase under
 * send for the same seven keys. Here visual and manga have separate fill texts, unlike languages
 * that reuse one verb.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Làm ứng dụng',
    visual: 'Vẽ ngay',
    music: 'Soạn nhạc',
    video: 'Quay ngay',
    manga: 'Vẽ truyện',
    notes: 'Viết ngay',
    assistant: 'Thiết lập',
  },
  send: {
    coding: 'Biến thành ứng dụng',
    visual: 'Biến thành hình ảnh',
    music: 'Biến thành nhạc',
    video: 'Biến thành video',
    manga: 'Biến thành truyện tranh',
    notes: 'Biến thành bài viết',
    assistant: 'Biến thành agent AI',
  },
};
