/*
 * Russian texts for a balance, the price of a run and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * Counts and units stand after a colon, after a comma or in brackets, which avoids case endings.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Кредиты ({unit})',
  subtitle: 'Цены и доступные запуски по видам',
  currentBalance: 'Текущий баланс, {unit}',
  costPerRun: 'За запуск: {cost} {unit}',
  runsAvailable: 'Доступно запусков: {count}',
  signInToCreate: 'Войдите, чтобы создавать',
  runAvailable: 'Доступен 1 запуск',
  left: 'Есть {count}',
  more: 'Хватит на {count}',
};
