/*
 * Russian texts for the hosting choice: cost, balance, badges and five plans in one static object.
 * Type-only imports link it to the English table, so that link costs nothing at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * The word after {credits} is fixed in the genitive plural, as in "500 кредитов"; the string has
 * no branch on the number. The yearly discount and price are spelled out in both recYearlyBadge
 * and private_yearly.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Создание: {credits} кредитов (~{usd})',
  balance: 'Баланс: {balance}',
  title: 'Кто сможет пользоваться?',
  planFree: 'Всегда бесплатно',
  planYearly: '1,000 кредитов/год',
  planMonthly: '{credits} кредитов/мес.',
  recFreeBadge: 'Рекомендуем',
  recYearlyBadge: 'Скидка 90 % · ~10 $/год',
  plans: {
    shared_free: {
      name: 'Для всех',
      description:
        'Открыто всем, для вас всегда бесплатно, а половина каждой продажи — ваша, в кредитах',
    },
    private_monthly_light: {
      name: 'Личный лёгкий',
      description: 'Видите только вы, небольшая мощность',
    },
    private_monthly_standard: {
      name: 'Личный стандарт',
      description: 'Только для вас, быстрое и под нагрузкой',
    },
    private_monthly_pro: {
      name: 'Личный про',
      description: 'Для компаний, со своей мощностью для ИИ',
    },
    private_yearly: {
      name: 'Личный эксклюзив',
      description: 'Год только для вас, на 90 % дешевле (~10 $ в год) и очень надёжно',
    },
  },
};
