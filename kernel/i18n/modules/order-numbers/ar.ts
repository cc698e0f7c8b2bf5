/*
 * Arabic texts for showing, copying and listing order numbers, and for telling the user what a
 * payment brought or which account it belongs to. Entries with variable parts are functions
 * returning a finished string; the rest are constants.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · الطلب ${reference}`,
  withRefCopied: (text, reference) => `${text} · الطلب ${reference} (تم النسخ)`,
  lastOrder: 'آخر طلب',
  lastOrderAt: (when) => `${when} · اضغط لنسخ رقم الطلب`,
  // An empty or absent time drops its separator too, so the name is followed directly by the copy
  // hint.
  lastOrderOf: (name, when) =>
    when ? `${name} · ${when} · اضغط لنسخ رقم الطلب` : `${name} · اضغط لنسخ رقم الطلب`,
  lastOrderHint: 'اضغط لنسخ رقم الطلب، واذكره عند الاستفسار عن هذه العملية',
  lastOrderCopied: 'تم نسخ رقم الطلب',
  lastOrderCopy: 'نسخ',
  // The number follows a colon, so the noun needn't agree with it and no plural branch is needed;
  // historyTaken works the same way.
  historyCount: (count) => `عدد أرقام الطلبات المحفوظة على هذا الجهاز: ${count}`,
  historyHint: 'اضغط على أي سطر لنسخ رقم طلبه',
  orderRefLine: (reference, when) => (when ? `الطلب ${reference} · ${when}` : `الطلب ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'نسخ كل أرقام الطلبات',
  historyTaken: (count) => `أرقام الطلبات المنسوخة: ${count}`,
  historyTakeFailed: 'تعذّر النسخ، اضغط على أي سطر لنسخ رقمه',
  landedCredits: (amount, unit) => `تمت إضافة ${amount} ${unit}`,
  landedTier: (tier) => `تم تفعيل ${tier}`,
  paidNotYours: 'اكتمل الدفع، وهو يخص الحساب الذي كنت مسجّلاً به من قبل',
  paidAsGuest: 'دفعت قبل تسجيل الدخول. سجّل الخروج لاستخدامه',
  paidElsewhere: 'اكتمل الدفع، وهو يخص صاحب الطلب',
};
