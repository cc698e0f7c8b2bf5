/*
 * Arabic job names, grouped as category labels under kinds and default-style "new …" titles under
 * titles.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Adjectives follow the noun's gender, as in صورة جديدة but فيديو جديد, so changing a noun may
 * change its adjective.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'تطبيق',
    visual: 'تصميم بصري',
    music: 'موسيقى',
    video: 'فيديو',
    manga: 'قصص مصورة',
    writing: 'كتابة',
    podcast: 'بودكاست',
    assistant: 'مساعد',
    analysis: 'تحليل',
    notes: 'ملاحظات',
    creation: 'إبداع',
  },
  titles: {
    visual: 'صورة جديدة',
    music: 'أغنية جديدة',
    video: 'فيديو جديد',
    manga: 'قصة مصورة جديدة',
    podcast: 'بودكاست جديد',
    text: 'نص جديد',
    app: 'تطبيق جديد',
    analysis: 'تحليل جديد',
    notes: 'ملاحظة جديدة',
    creation: 'عمل جديد',
  },
};
