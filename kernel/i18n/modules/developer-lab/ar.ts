/*
 * Supplies the Arabic wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * None of these strings has a slot, so each can be reworded freely. Keys stay in English because
 * they are shared by the other languages.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'اصنع تطبيقك الخاص',
  bannerBody: 'أنت تصفه ونحن نبنيه',
  draftBadge: 'مسودة',
  tabCreate: 'تطبيق جديد',
  tabEvolve: 'تحسين',
  tabTest: 'تجربة',
  testHint: 'شاهد صفحة أي تطبيق كما سيراها الآخرون. اختر تطبيقًا أو أدخل عنوانًا.',
  inputA11y: 'عنوان الصفحة',
  launchApp: 'فتح الصفحة',
  enterUrlToast: 'أدخل عنوانًا أولًا',
  defaultAppTitle: 'صفحة تجريبية',
  economicConsoleBtn: 'لوحة الاقتصاد',
  windowLead: 'قل ماذا يجب أن يفعل ونحن نبنيه. تكسب رصيدًا عندما يشتريه الآخرون.',
};
