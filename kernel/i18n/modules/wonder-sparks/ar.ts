/*
 * Arabic labels and toasts for browsing daily ideas, sending one to the text box and keeping it in
 * a bag.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The bag is حقيبة in kept, both keep toasts and tooLong, so a new word has to replace all four.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'ابدأ الإنشاء',
  routeDiscover: 'تصفّح',
  routeInsights: 'اقرأ الموجز',
  routeMarket: 'افتح تطبيقًا',
  brief: 'الفكرة',
  toastSeeded: 'الفكرة في مربع الكتابة، عدّلها وابدأ',
  keep: 'احتفظ بها',
  kept: 'في الحقيبة',
  toastKept: 'حُفظت في الحقيبة',
  toastReleased: 'أُخرجت من الحقيبة',
  undo: 'تراجع',
  almanacTitle: 'أفكار اليوم',
  almanacSub: 'ثلاث أفكار لليوم، أولاها في «عجائب»',
  almanacMore: 'أفكار أخرى',
  almanacSheetSub: 'اختر طريقك',
  capsuleToastLaunched: 'الخطة في مربع الكتابة',
  tooLong: 'نص الطلب أطول من أن تتسع له الحقيبة',
};
