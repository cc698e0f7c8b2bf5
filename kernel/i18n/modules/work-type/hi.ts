import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_TYPE_TEXTS } from './en';

export const workType: TextsOf<typeof WORK_TYPE_TEXTS> = {
  app: 'ऐप',
  video: 'वीडियो',
  music: 'संगीत',
  image: 'इमेज',
  article: 'लेख',
};
