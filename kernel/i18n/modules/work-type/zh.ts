import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_TYPE_TEXTS } from './en';

export const workType: TextsOf<typeof WORK_TYPE_TEXTS> = {
  app: '应用',
  video: '短视频',
  music: '音乐',
  image: '图像',
  article: '资讯',
};
