/*
 * Supplies Arabic prompt pieces for rewriting a user's message as one request without carrying it
 * out.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * The pronoun in the instruction refers to الرسالة, so each opening sentence must name it and keep
 * its trailing space.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'تطلب الرسالة عملاً من نوع «{kind}». ',
  createDefault: 'تطلب الرسالة إنشاء عمل. ',
  noteChat: 'الرسالة جزء من محادثة عن ملاحظة للمستخدم. ',
  assistantChat: 'الرسالة موجهة إلى مساعد. ',
  instruction:
    'أعد كتابتها باللغة نفسها كطلب واحد واضح وكامل. احتفظ بكل رغبة ومعلومة واسم ورقم ورابط، ولا تضف شيئًا من عندك، ولا تنفّذها. استخدم أقل من 8000 حرف. أجب بالطلب المعاد كتابته فقط، دون علامات اقتباس أو تعليق.',
};
