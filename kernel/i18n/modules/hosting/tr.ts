/*
 * Turkish texts for the hosting choice: labels, two badges, and five plans that differ in
 * visibility, computing power and billing period. It is a constant object whose imports are erased
 * after type checking.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Turkish puts the percent sign first, so 90 percent reads "%90" in both recYearlyBadge and
 * private_yearly. The dollar sign follows its number in those two strings, while {usd} brings its
 * own format.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Yapım ücreti: {credits} kredi (~{usd})',
  balance: 'Bakiye: {balance}',
  title: 'Kimler kullanabilir?',
  planFree: 'Hep ücretsiz',
  planYearly: '1,000 kredi/yıl',
  planMonthly: '{credits} kredi/ay',
  recFreeBadge: 'Önerilen',
  recYearlyBadge: '%90 indirim · ~10 $/yıl',
  plans: {
    shared_free: {
      name: 'Herkese açık',
      description: 'Herkese açık, sana hep ücretsiz; her satışın yarısı kredi olarak senin',
    },
    private_monthly_light: {
      name: 'Özel hafif',
      description: 'Yalnızca sen görürsün, az işlem gücüyle',
    },
    private_monthly_standard: {
      name: 'Özel standart',
      description: 'Yalnızca senin için, yoğunken de hızlı',
    },
    private_monthly_pro: {
      name: 'Özel pro',
      description: 'Şirketler için, yapay zekâya ayrılmış işlem gücüyle',
    },
    private_yearly: {
      name: 'Özel ayrıcalıklı',
      description: 'Bir yıl yalnızca senin, %90 daha ucuz (~10 $/yıl) ve çok güvenilir',
    },
  },
};
