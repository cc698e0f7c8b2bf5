/*
 * Supplies the Arabic wording for clearing data kept on the device and for resetting settings,
 * including confirmations and result messages. Functions insert counts or a ready-made list, and
 * their parameter types come from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'على هذا الجهاز',
  cacheDesc: 'التطبيقات المفتوحة مؤخرًا والأعمال التي أخفيتها',
  // The count follows the noun in parentheses, so one wording serves any number without Arabic
  // plural agreement.
  recents: (count) => `التطبيقات المفتوحة مؤخرًا (${count})`,
  hides: (count) => `الأعمال المخفية (${count})`,
  nothing: 'لا شيء لمسحه',
  working: 'جارٍ المسح…',
  cacheConfirm: 'تُمسح قائمة التطبيقات المفتوحة مؤخرًا، وتعود الأعمال المخفية إلى «استكشاف».',
  cleared: (list) => `تم مسح: ${list}`,
  returning: (list) => `يعود عند التشغيل التالي: ${list}`,
  terms: 'مسح عمليات البحث الأخيرة',
  termsDesc: 'آخر ما بحثت عنه في قوائمك',
  termsConfirm: 'تُمسح عمليات البحث في قوائمك، ويبقى سجل البحث العام.',
  again: 'المسح مرة أخرى',
  traces: 'مسح الإعجابات وعلامات القراءة',
  tracesDesc: 'الإعجابات والمتابعات في «عجائب» والإشعارات التي قرأتها',
  tracesConfirm: 'تُحذف إعجاباتك ومتابعاتك في «عجائب»، وقد تظهر إشعارات كأنها غير مقروءة.',
  receipts: 'مسح أرقام الطلبات والمراجع',
  receiptsDesc: 'ما تذكره عند السؤال عن عملية شراء أو رأي أرسلته',
  receiptsConfirm: 'لن تستطيع ذكرها بعد الآن عند السؤال عن عملية شراء أو رأي أرسلته.',
  resetScope: (count) => `الإعدادات المعدّلة: ${count}`,
  resetNothing: 'كل الإعدادات على وضعها الأصلي',
  resetWorking: 'جارٍ إعادة الضبط…',
  resetConfirm: 'يبقى حسابك وأعمالك كما هي.',
  resetList: (list) => `يعود إلى وضعه الأصلي: ${list}`,
  // With nothing cleared for good, the zero is left out: (0, 2) says the clearing is temporary and
  // 2 searches return, while (3, 2) reports both numbers.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `عمليات بحث تم مسحها: ${cleared}. تعود عند التشغيل التالي: ${returning}.`
      : `تم المسح مؤقتًا. عمليات بحث تعود عند التشغيل التالي: ${returning}.`,
  // Here the second number is what remains now, so both branches ask the user to clear again.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `عمليات بحث تم مسحها: ${cleared}. المتبقي: ${left}. امسح مرة أخرى.`
      : `عمليات البحث المتبقية: ${left}. امسح مرة أخرى.`,
};
