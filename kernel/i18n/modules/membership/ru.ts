/*
 * Russian texts for membership plans, prices and renewal; inserted strings are not inflected, so
 * the wording around them has to fit as it stands.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Месяц',
  yearly: 'Год',
  basic: 'Стандарт',
  basicBody: 'Создавайте и открывайте новое сразу',
  basicFeatures: [
    'Все виды творчества на пробу',
    '«Интересное» и все каналы',
    'Избранное и записи всегда с вами',
  ],
  current: 'Текущий',
  renews: (date: string) => `Продление ${date}`,
  upgrade: 'Повысить тариф',
  switchToYearly: 'Перейти на год',
  switchToMonthly: 'Перейти на месяц',
  changeTier: 'Перейти на этот тариф',
  saveNote: (amount: string) => `Экономия ${amount} в год`,
  perMonth: (price: string) => `${price} в месяц`,
  // Takes whole percent: 20 gives "Выгода 20%".
  savePercent: (percent: number) => `Выгода ${percent}%`,
  yearlyPitch: (amount: string) => `Перейдите на год и сэкономьте до ${amount}`,
  tierRetry: 'Проверить ещё раз',
  // An empty date gives only "after the current plan", with no verb.
  starts: (date: string) => (date ? `Начнётся ${date}` : 'После текущего тарифа'),
  // The tier name opens the sentence as its subject, so it is expected in its base form.
  runsUntil: (tier: string, date: string) =>
    `${tier} действует до ${date}. После этого можно сменить тариф.`,
};
