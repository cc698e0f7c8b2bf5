/*
 * Arabic action labels for seven spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * visual and manga share one fill label, so the send label is what tells an image from a comic.
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'أنشئها',
    visual: 'ارسمها',
    music: 'لحّنها',
    video: 'صوّرها',
    manga: 'ارسمها',
    notes: 'اكتبها',
    assistant: 'جهّزها',
  },
  send: {
    coding: 'حوّلها إلى تطبيق',
    visual: 'حوّلها إلى صورة',
    music: 'حوّلها إلى موسيقى',
    video: 'حوّلها إلى فيديو',
    manga: 'حوّلها إلى قصة مصورة',
    notes: 'حوّلها إلى نص',
    assistant: 'حوّلها إلى وكيل',
  },
};
