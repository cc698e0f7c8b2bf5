/*
 * Arabic wording for ordering paid cloud services from a balance: sheet labels, the confirmation,
 * result messages, billing periods and a title and description per service.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * {service}, {app} and {cost} sit in ordinary quoted strings, so JavaScript doesn't fill them in;
 * keep the names exactly as written when rewording. The length of 7 days is written out in
 * period.days and in both spotlight_pin texts, so a change must touch all three.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'خدمات سحابية',
  availableBalance: 'الرصيد المتاح',
  discountTag: 'سعر الأعضاء',
  btnOrder: 'اطلب',
  btnOrdering: 'جارٍ الطلب…',
  confirmTitle: 'هل تطلب هذه الخدمة؟',
  confirmBody: '{service} لتطبيق «{app}» مقابل {cost} من رصيدك.',
  ordered: 'تم طلب {service}',
  orderFailed: 'لم يتم الطلب. حاول بعد قليل',
  period: {
    yearly: 'في السنة',
    monthly: 'في الشهر',
    days: 'لمدة 7 أيام',
    per_use: 'في كل مرة',
  },
  services: {
    custom_domain: {
      title: 'نطاق خاص وشبكة CDN',
      desc: 'اربط نطاقك الخاص مع شهادة أمان وتسليم سريع',
    },
    vector_storage: {
      title: '100 ميغابايت إضافية لقاعدة المعرفة',
      desc: 'مساحة أكبر لملفات PDF والمستندات المرجعية',
    },
    dedicated_runtime: {
      title: 'بيئة تشغيل مخصصة وسريعة',
      desc: 'يفتح تطبيقك فورًا بلا انتظار',
    },
    cloud_snapshot: {
      title: 'نسخ سحابية ومزامنة',
      desc: 'نسخ مشفّرة على كل أجهزتك مع إمكانية الاستعادة',
    },
    spotlight_pin: {
      title: 'مكان مميز (7 أيام)',
      desc: 'يظهر تطبيقك في صدر مركز التطبيقات 7 أيام',
    },
    source_export: {
      title: 'تصدير الشيفرة والحاوية',
      desc: 'كامل شيفرة الويب وحزمة Docker',
    },
  },
};
