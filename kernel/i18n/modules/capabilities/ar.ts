/*
 * Arabic texts for device and quick-action features, from habit and note results to sign-in,
 * biometric and connection prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * describeImage is a full request to analyse a picture, not a label, so it keeps its closing full
 * stop and its demand for detail. A repeated habit check-in has its own message, apart from the
 * success one.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'سجّلت هذه العادة اليوم بالفعل',
  habitCheckinSuccess: 'تم تسجيل العادة',
  focusSuccess: 'تم حفظ وقت التركيز',
  taskSuccess: 'اكتملت المهمة',
  noteFailed: 'تعذّر حفظ الملاحظة في السحابة',
  noteSynced: 'حُفظت الملاحظة في السحابة',
  confirm: 'حسنًا',
  cancel: 'إلغاء',
  pleaseSelect: 'اختر أحد الخيارات',
  biometricPrompt: 'أكّد هويتك',
  biometricFallback: 'استخدام قفل الشاشة',
  signInRequired: 'سجّل الدخول للمتابعة',
  actionSubmitFailed: 'تعذّر الإرسال، أعد المحاولة',
  serverFormatError: 'حدث خطأ من جهتنا، أعد المحاولة لاحقًا',
  networkNotConnected: 'لا يوجد اتصال، تحقق من الشبكة',
  noteTitle: 'ملاحظة سريعة',
  describeImage: 'يرجى تحليل هذه الصورة ووصف المعلومات الأساسية والعناصر والمشهد فيها بالتفصيل.',
  alarms: 'التذكيرات',
  silentAlarms: 'تذكيرات صامتة',
  saveImage: 'حفظ الصورة',
};
