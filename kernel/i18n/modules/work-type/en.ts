import { defineTexts } from '@/kernel/i18n/define-texts';

export const WORK_TYPE_TEXTS = defineTexts('workType', {
  app: 'App',
  video: 'Video',
  music: 'Music',
  image: 'Image',
  article: 'Article',
});
