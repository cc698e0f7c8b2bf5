/*
 * Supplies the Arabic wonder quests, six small creative tasks that each carry a badge, a title and
 * a description.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Strings are stored in reading order, and an editor may show the right-to-left text and the
 * punctuation around it in a different order, so check edits by content, not by screen position.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'صورة',
    title: 'باب للفأر',
    description: 'ارسم أصغر باب في المدينة ولمّح إلى من يسكن خلفه',
  },
  kettle: {
    badge: 'موسيقى',
    title: 'افتتاحية الإبريق',
    description: 'ثلاثون ثانية من الموسيقى تبدأ بصوت إبريق يغلي',
  },
  sock: {
    badge: 'فيديو',
    title: 'إلى أين تذهب الجوارب',
    description: 'فيلم من عشر ثوانٍ عن مغامرة جورب ضائع',
  },
  bus: {
    badge: 'قصة مصورة',
    title: 'بطل الحافلة التاسعة',
    description: 'أربعة مشاهد عن شخص ينقذ الصباح بتذكرة زائدة',
  },
  moon: {
    badge: 'نص',
    title: 'رسالة إلى القمر',
    description: 'خمسة أسطر عما فاته هنا في الأسفل مؤخرًا',
  },
  plant: {
    badge: 'تطبيق',
    title: 'راديو للنباتات',
    description: 'تطبيق صغير يحيّي نباتاتك ويذكّرك بسقيها',
  },
};
