import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_TYPE_TEXTS } from './en';

export const workType: TextsOf<typeof WORK_TYPE_TEXTS> = {
  app: '앱',
  video: '동영상',
  music: '음악',
  image: '이미지',
  article: '아티클',
};
