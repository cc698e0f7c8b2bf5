/*
 * Arabic texts for managing a store subscription, including what to say when the store cannot be
 * opened.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'إدارة الاشتراك',
  manageHint: 'غيّره أو ألغِه من المتجر',
  manageFailed: 'اشتراكك ليس في متجر هذا الجهاز. أدِره من المكان الذي اشتريته منه',
  manageFailedCopied: 'لم يُفتح المتجر. نُسخ عنوانه، افتحه في المتصفح',
  // The address comes last, after the Arabic words, with no punctuation attached to it.
  manageFailedAt: (address: string) => `لم يُفتح المتجر. انتقل إلى ${address}`,
  cancelFirst: 'إلغاء الاشتراك أولًا',
  deleteKeepsSubscription: 'حذف حسابك لا ينهي اشتراك المتجر. ألغِه من هناك وإلا سيستمر الخصم.',
};
