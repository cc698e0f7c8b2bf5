/*
 * Arabic texts for choosing who may use a creation and what hosting it costs, from a free public
 * plan to private ones paid by month or year.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * The monthly price is filled in through `{credits}`, but the yearly 1,000 is fixed text. The 90%
 * and ~10$ appear in both `recYearlyBadge` and `private_yearly`, so update them together.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'تكلفة الإنشاء من رصيدك: {credits} (~{usd})',
  balance: 'الرصيد: {balance}',
  title: 'من يمكنه استخدامه؟',
  planFree: 'مجاني دائمًا',
  planYearly: '1,000 رصيد/سنة',
  planMonthly: '{credits} رصيد/شهر',
  recFreeBadge: 'موصى به',
  recYearlyBadge: 'وفّر 90% · ~10$/سنة',
  plans: {
    shared_free: {
      name: 'عام',
      description: 'متاح للجميع ومجاني لك دائمًا، ونصف كل عملية بيع لك رصيدًا',
    },
    private_monthly_light: {
      name: 'خاص خفيف',
      description: 'تراه أنت فقط، بقدرة حوسبة صغيرة',
    },
    private_monthly_standard: {
      name: 'خاص قياسي',
      description: 'لك وحدك، وسريع حتى مع كثرة الاستخدام',
    },
    private_monthly_pro: {
      name: 'خاص احترافي',
      description: 'للشركات، بقدرة مخصصة للذكاء الاصطناعي',
    },
    private_yearly: {
      name: 'خاص حصري',
      description: 'سنة لك وحدك، أرخص بنسبة 90% (~10$ في السنة) وموثوق جدًا',
    },
  },
};
