import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_TYPE_TEXTS } from './en';

export const workType: TextsOf<typeof WORK_TYPE_TEXTS> = {
  app: 'アプリ',
  video: '動画',
  music: '音楽',
  image: '画像',
  article: '記事',
};
