/*
 * Arabic wording of the about page: the version row, the update notice and two short articles, on
 * this version and on the user's data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody separates what stays on the device from what follows the account, so it has to change
 * when either list does.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'حول التطبيق',
  versionLabel: 'الإصدار',
  versionCopied: 'نُسخ رقم الإصدار',
  updateLabel: 'يتوفر تحديث',
  updateHint: 'اطّلع على الإصدار الجديد في المتجر',
  infoTitle: 'من المفيد أن تعرف',
  infoCaption: 'عن هذا التطبيق وبياناتك',
  openHint: 'قراءة',
  editionTitle: 'هذه النسخة',
  editionBody:
    'هذا تطبيق Orvanta للهاتف. تصل الميزات الجديدة مع التحديثات، ويُتاح بعضها تدريجيًا، لذا قد يختلف تطبيقك قليلًا عن تطبيق صديقك.',
  dataTitle: 'بياناتك',
  dataBody:
    'تُحفظ عمليات البحث والمسودات والتطبيقات المفتوحة مؤخرًا على هذا الجهاز. أما أعمالك وملاحظاتك ورصيدك فتتبع حسابك، وتجدها أينما سجّلت الدخول. ويمكنك من هنا، في الإعدادات، مسح ما يحفظه الجهاز.',
};
