import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Подробно: {unit}',
  subtitle: 'Цены и доступные запуски по видам',
  currentBalance: 'Текущий баланс ({unit})',
  costPerRun: 'За запуск: {cost} ({unit})',
  runsAvailable: 'Хватит на запусков: {count}',
  signInToCreate: 'Войдите, чтобы создавать',
  runAvailable: 'Хватит на 1 запуск',
  left: 'Есть {count}',
  more: 'Ещё {count}',
};
