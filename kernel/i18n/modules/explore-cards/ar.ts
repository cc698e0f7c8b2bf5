/*
 * Arabic tag labels and titles for the explore cards, typed after the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * The title keys are identifiers shared by the languages, so only the values are translated. They
 * need quotes because a hyphen is not allowed in a bare property name.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'مميّز',
    app: 'تطبيق',
    music: 'موسيقى',
    theater: 'مسلسلات',
    art: 'فن رقمي',
    agent: 'المساعد',
    insight: 'موجز',
  },
  titles: {
    'morning-piano': 'بيانو الصباح',
    'market-drums': 'طبول السوق',
    'paper-boat': 'القارب الورقي',
    'glass-garden': 'حديقة الزجاج',
    'night-market': 'ملصق السوق الليلي',
    'trip-planner': 'مخطط الرحلات',
    'patient-tutor': 'المعلم الصبور',
    'kitchen-coach': 'مدرب المطبخ',
    'morning-light': 'ابدأ يومك بالضوء',
    'better-notes': 'ملاحظات تبقى معك',
    'short-breaks': 'استراحات قصيرة، ذهن صافٍ',
  },
};
