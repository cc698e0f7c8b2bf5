/*
 * Supplies the Arabic wording for note search, list controls, AI labels, note categories and
 * length errors, shaped by the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * The length errors put {most} after a colon, as in "الملاحظة: 500", because an Arabic noun after
 * a number changes form with that number. Text is stored in reading order, so an editor that lays
 * it out right to left may show a slot somewhere other than its true position.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'ابحث في ملاحظاتك',
    emptyTitle: 'لا توجد ملاحظة مطابقة',
    emptyBody: 'لا شيء هنا يطابق «{q}». جرّب صياغة أخرى أو امسح البحث.',
    emptyAction: 'مسح البحث',
    emptySearchAll: 'البحث عن «{q}» في كل مكان',
    recentTitle: 'عمليات البحث الأخيرة',
    recentClear: 'مسح',
  },
  listMore: 'عرض {count} أخرى',
  listFold: 'طيّ',
  removeTag: 'إزالة الوسم',
  highlights: '{name} · أهم النقاط',
  keyNote: 'ملاحظة مهمة من الذكاء الاصطناعي',
  aiSuggestions: 'اقتراحات الذكاء الاصطناعي',
  noteChatAiTitle: 'دردشة الملاحظة · اقتراحات الذكاء الاصطناعي',
  categories: {
    ideas: 'فكرة',
    analysis: 'تحليل',
    coding: 'برمجة',
    writing: 'كتابة',
    tasks: 'مهمة',
    reads: 'القراءة',
  },
  chatHint: 'اطلب أفكارًا أو ملخصًا أو الخطوة التالية.',
  tooLong: {
    note: 'تعذّر الحفظ، الحد الأقصى لأحرف الملاحظة: {most}',
    task: 'تعذّر الحفظ، الحد الأقصى لأحرف المهمة: {most}',
    title: 'تعذّر الحفظ، الحد الأقصى لأحرف العنوان: {most}',
  },
};
