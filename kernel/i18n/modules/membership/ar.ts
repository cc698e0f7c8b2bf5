/*
 * Arabic texts for membership plans, prices and renewal; the functions place ready-made strings
 * into sentences and format nothing themselves.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'شهري',
  yearly: 'سنوي',
  basic: 'أساسية',
  basicBody: 'أنشئ واستكشف من البداية',
  basicFeatures: ['جرّب كل أنواع الإنشاء', 'تصفّح «استكشاف» وكل قنواته', 'مفضلاتك وسجلاتك ترافقك'],
  current: 'الحالية',
  renews: (date: string) => `تتجدد في ${date}`,
  upgrade: 'ترقية',
  switchToYearly: 'التحويل إلى سنوي',
  switchToMonthly: 'التحويل إلى شهري',
  changeTier: 'الانتقال إلى هذه الفئة',
  saveNote: (amount: string) => `وفّر ${amount} سنويًا`,
  perMonth: (price: string) => `${price} شهريًا`,
  // Expects whole percent: 20 shows as 20%, while 0.2 would show as 0.2%.
  savePercent: (percent: number) => `وفّر ${percent}%`,
  yearlyPitch: (amount: string) => `اختر الدفع السنوي ووفّر حتى ${amount}`,
  tierRetry: 'تحقّق مجددًا',
  // An empty date is falsy and selects the wording "starts after your current plan".
  starts: (date: string) => (date ? `تبدأ في ${date}` : 'تبدأ بعد خطتك الحالية'),
  runsUntil: (tier: string, date: string) =>
    `عضوية ${tier} سارية حتى ${date}. يمكنك التغيير بعدها.`,
};
