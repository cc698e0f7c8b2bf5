/*
 * Arabic wording for improving an app in exchange for credits: the request field, the price, the
 * outcome messages and the way back to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * appendTag joins its two slots with the Arabic comma ،, not the Latin one. notedToast tells the
 * user nothing was charged, so it suits just the case where no credits were taken.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'هذا التطبيق',
  ownerBadge: 'لك',
  balance: 'الرصيد: {credits}',
  placeholder: 'ما الذي تريد تحسينه؟',
  submitBtn: 'تحسين مقابل {cost} من الرصيد',
  resetBtn: 'الأصل',
  resetA11y: 'العودة إلى التطبيق الأصلي',
  defaultPrompt: 'UI جديد ونصائح AI',
  addTag: 'أضف: {tag}',
  appendTag: '{trimmed}، {tag}',
  insufficientCreditsToast: 'السعر {cost} ورصيدك {balance}',
  deductedToast: 'استُخدم {cost} من الرصيد',
  refinementSubmitted: 'حسّنتُ للتو هذا التطبيق: {prompt}',
  evolvedToast: 'تم تحسين تطبيقك',
  resetSuccessToast: 'عاد التطبيق إلى أصله',
  directExecute: 'نفّذ الآن',
  clearBtn: 'مسح',
  notedToast: 'لا يمكن ذلك بعد، فسُجّل في التطبيق فقط دون أي رسوم. ما يمكن إضافته: {features}.',
};
