import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_TYPE_TEXTS } from './en';

export const workType: TextsOf<typeof WORK_TYPE_TEXTS> = {
  app: '應用程式',
  video: '短影音',
  music: '音樂',
  image: '圖像',
  article: '資訊',
};
